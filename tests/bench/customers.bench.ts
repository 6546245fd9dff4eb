// A search runs on every keystroke, so a hundred times the customers must not cost a hundred times as much.
// Each run types the same texts letter by letter: some that many match, some that nobody does.
import { CustomerBook, CustomerCopy, customerSavedEvent } from "#core";
import { testEvent } from "#core/testing";
import { compare, prepared } from "./measure.ts";

const syllables = "an be cho da el fa gu ha is jo ka le ma no pi ra si th um va wi ya zu".split(" ");
const streetKinds = ["Road", "Street", "Avenue", "Lane", "Drive"];

/** Made-up words that the seed alone decides. */
function word(seed: number, length: number): string {
  const syllable = (place: number) =>
    syllables[Math.floor(seed / syllables.length ** place) % syllables.length];
  return Array.from({ length }, (_, place) => syllable(place)).join("");
}

function person(n: number) {
  return {
    phone: `0${["82", "83", "72", "61"][n % 4]}${String((n * 7_654_321) % 1e7).padStart(7, "0")}`,
    name: `${word(n * 31, 2)} ${word(n * 7919, 3)}`,
    address: { line: `${1 + (n % 199)} ${word((n * 613) % 2003, 3)} ${streetKinds[n % streetKinds.length]}` },
  };
}

function tillWith(size: number) {
  const book = new CustomerBook();
  for (let n = 0; n < size; n++)
    book.apply(testEvent(n, "CustomerSaved", customerSavedEvent(person(n), n).data));
  const file = { write() {}, remove() {} };
  const copy = new CustomerCopy({
    book,
    file,
    deviceKey: () => "",
    cloud: () => undefined,
    events: () => [],
  });
  return { name: `among ${size.toLocaleString("en")}`, book, copy };
}

type Till = ReturnType<typeof tillWith>;

function keystrokes(...texts: string[]): string[] {
  return texts.flatMap((text) =>
    Array.from({ length: text.length - 2 }, (_, more) => text.slice(0, 3 + more)),
  );
}

/** A first search starts an index, which is then filed in a few hundred turns of the event loop. */
async function indexesFiled(): Promise<void> {
  for (let turn = 0; turn < 500; turn++) await new Promise((resolve) => setTimeout(resolve, 0));
}

export default async function* () {
  const [many, few] = [tillWith(50_000), tillWith(500)];
  const { phone, name, address } = person(123);
  const searches = [
    {
      what: "a phone number",
      texts: keystrokes(phone, phone.slice(-4), "0999000111"),
      search: ({ copy }: Till, text: string) => copy.search(text),
    },
    {
      what: "a name",
      texts: keystrokes(name, name.split(" ").reverse().join(" "), "jo nobody"),
      search: ({ copy }: Till, text: string) => copy.search(text),
    },
    {
      what: "an address",
      texts: keystrokes(address.line, "7 Nowhere Road"),
      search: ({ book }: Till, text: string) => book.search(text),
    },
  ];
  for (const { what, texts, search } of searches) {
    search(many, texts[0] ?? "");
    search(few, texts[0] ?? "");
    await indexesFiled();
    const typing = (till: Till) => {
      let typed = 0;
      return prepared(
        `a search for ${what} ${till.name}`,
        () => texts[typed++ % texts.length] ?? "",
        (text) => search(till, text),
      );
    };
    yield await compare(typing(many), typing(few), { atMost: 20, runs: texts.length * 20 });
  }
}
