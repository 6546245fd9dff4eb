/*
 * Lays out a long German sentence in a banner 900 px wide and checks that its text does not run
 * out of its paragraph to the right.
 */
import { expect, test } from "vitest";
import { page } from "vitest/browser";
import { render } from "vitest-browser-solid";
import { Banner } from "./banner.tsx";
import { NoticeRoom } from "./notice-room.tsx";
import "./styles.css";

test("a banner that is alone on a till shows its whole sentence", () => {
  const text =
    "Diese Kasse läuft noch auf dem gestrigen Geschäftstag (Mi., 30. Dez.): Jeder Verkauf wird auf dieses Datum gebucht. Schließen Sie den Tag ab und eröffnen Sie den heutigen.";
  render(() => (
    <div style={{ width: "900px" }}>
      <NoticeRoom />
      <Banner text={text} action="Tagesabschluss" onPress={() => {}} />
    </div>
  ));
  const shown = page.getByText(text).element();
  // A range measures the laid-out text itself; the paragraph's own box would not grow with
  // overflowing columns.
  const words = document.createRange();
  words.selectNodeContents(shown);
  // Lines without room go into a next column.
  expect(words.getBoundingClientRect().right).toBeLessThanOrEqual(shown.getBoundingClientRect().right);
});
