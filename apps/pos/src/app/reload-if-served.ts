/** Never while the server is away: the browser's own error page has no button to come back by. */
export function reloadIfServed(otherwise: () => void): Promise<void> {
  return fetch(location.href, { cache: "no-store" }).then(
    (answer) => (answer.ok ? location.reload() : otherwise()),
    otherwise,
  );
}
