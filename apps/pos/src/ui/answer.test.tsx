/*
 * Keeps the promise of each question open in `asked`, so that the test can settle them in any
 * order and compare the text on the page after each step.
 */
import { createSignal } from "solid-js";
import { expect, test } from "vitest";
import { render } from "vitest-browser-solid";
import { Answered, createAnswer } from "./answer.tsx";

test("only the answer to the latest question shows, be it a list, nothing or a failure", async () => {
  const asked: { resolve(list: string[]): void; reject(failure: Error): void }[] = [];
  const [week, setWeek] = createSignal(1);
  let refetch = async () => {};
  const { container } = render(() => {
    const answer = createAnswer(() => {
      week();
      return new Promise<string[]>((resolve, reject) => asked.push({ resolve, reject }));
    });
    refetch = answer.refetch;
    return (
      <Answered answer={answer} loading="Loading" empty="Nobody">
        {(names) => <p>{names().join()}</p>}
      </Answered>
    );
  });
  const shows = (text: string) => expect.poll(() => container.textContent).toBe(text);

  setWeek(2);
  asked[1]?.resolve(["Sipho"]);
  asked[0]?.resolve(["overtaken"]);
  await shows("Sipho");

  void refetch();
  await shows("Sipho");
  asked[2]?.resolve([]);
  await shows("Nobody");

  // A changed signal asks a new question and clears the outcome, so "Loading" returns, whereas the
  // refetch above kept the old list up.
  setWeek(3);
  await shows("Loading");
  asked[3]?.reject(new Error("No answer"));
  await shows("No answer");
});
