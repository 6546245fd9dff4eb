// The shell's few pieces, in plain DOM: it draws before the app has loaded, and when the app cannot.
// Texts only ever become text nodes, as some of them come from the network.

/** False and undefined draw nothing. */
export type Content = Node | string | false | undefined;

export function element<T extends keyof HTMLElementTagNameMap>(
  tag: T,
  classes: string,
  ...content: Content[]
): HTMLElementTagNameMap[T] {
  const made = document.createElement(tag);
  if (classes) made.className = classes;
  fill(made, ...content);
  return made;
}

export function fill(parent: HTMLElement, ...content: Content[]): void {
  parent.textContent = "";
  for (const child of content) if (child) parent.append(child);
}

export function heading(text: string, level: "h1" | "h2" = "h2"): HTMLElement {
  return element(level, "title", text);
}

export function note(text: string): HTMLElement {
  return element("p", "shell-note", text);
}

/** Takes no room while it is empty, and is read aloud when it is filled. */
export function messageLine(text = ""): HTMLElement {
  const line = element("p", "shell-message", text);
  line.setAttribute("role", "alert");
  return line;
}

export function button(label: Content, onPress: () => void, classes = ""): HTMLButtonElement {
  const key = element("button", `btn ${classes}`, label);
  key.type = "button";
  key.addEventListener("click", onPress);
  key.addEventListener("pointerdown", () => key.toggleAttribute("data-pressed", !key.disabled));
  for (const end of ["pointerup", "pointerleave", "pointercancel"])
    key.addEventListener(end, () => key.removeAttribute("data-pressed"));
  return key;
}

/** A large button with a line under its title. */
export function choice(title: string, line: string, onPress: () => void, classes = ""): HTMLButtonElement {
  const key = button(element("b", "", title), onPress, `shell-choice ${classes}`);
  key.append(element("span", "", line));
  return key;
}

/** The last button is the next step. */
export function actions(...keys: Content[]): HTMLElement {
  return element("footer", "shell-actions", ...keys);
}

/** For ids, codes and addresses, which a touch keyboard must not correct. */
export function textField(properties: Partial<HTMLInputElement>): HTMLInputElement {
  const field = element("input", "field");
  field.setAttribute("autocorrect", "off");
  return Object.assign(field, { autocapitalize: "off", autocomplete: "off", spellcheck: false }, properties);
}

export function onEnter(field: HTMLInputElement, key: HTMLButtonElement): void {
  field.addEventListener("keydown", (event) => event.key === "Enter" && key.click());
}

export function selectField<T extends string>(labels: Record<T, string>, chosen: T): HTMLSelectElement {
  const options = Object.entries<string>(labels).map(([value, label]) => new Option(label, value));
  return Object.assign(element("select", "field", ...options), { value: chosen });
}

export function labelled(label: string, field: HTMLElement, hint?: string): HTMLElement {
  const named = element("label", "labelled", element("span", "label", label), field);
  return element("div", "labelled", named, hint && element("small", "muted", hint));
}

export function checkbox(state: { checked?: boolean; disabled?: boolean }): HTMLInputElement {
  return Object.assign(element("input", ""), { type: "checkbox" }, state);
}

export function checkRow(label: string, box: HTMLInputElement): HTMLElement {
  return element("label", "check", box, label);
}
