// A line drawing in the colour of the text. It only adorns a label, so screen readers pass it by.

/** `path` is drawn on a square of 24. */
export function Icon(props: { path: string }) {
  return (
    <svg class="icon" viewBox="0 0 24 24" aria-hidden="true">
      <path d={props.path} />
    </svg>
  );
}
