// Questions to head office, each settled once: by the answer with its id, or by its timer.
import { type CloudMessageOf, type DeviceMessage, type HeadOffice, translateFormatted } from "#core";
import type { Surroundings } from "./surroundings.ts";

const lookupTimeoutMs = 4000;

interface Line {
  connected(): boolean;
  send(message: DeviceMessage): boolean;
}

/**
 * Each call makes its own map and its own count of ids, so an id is unique only among questions
 * answered by the same kind of message.
 */
function pendingRequests<Answer extends { id: number }>(line: Line, { after }: Surroundings) {
  const waiting = new Map<number, (answer: Answer) => void>();
  let lastId = 0;

  return {
    ask: (question: (id: number) => DeviceMessage, timeoutMs: number, late = "timeout") =>
      new Promise<Answer>((resolve, reject) => {
        // A throw in here rejects the promise. A failed send still uses up its id, so no id is
        // given out twice.
        if (!line.connected() || !line.send(question(++lastId))) throw new Error("offline");
        const id = lastId;
        // A dropped link does not reject what is waiting; this timer does.
        const stopTimer = after(timeoutMs, () => {
          waiting.delete(id);
          reject(new Error(late));
        });
        waiting.set(id, (answer) => {
          waiting.delete(id);
          stopTimer();
          resolve(answer);
        });
      }),
    // An answer that comes after its timer, or a second time, finds no entry and is ignored.
    settle: (answer: Answer) => waiting.get(answer.id)?.(answer),
  };
}

/**
 * An empty error text counts as no error.
 */
function unlessRefused<Answer extends { error?: string }>(answer: Answer): Answer {
  if (answer.error) throw new Error(translateFormatted(answer.error));
  return answer;
}

export function cloudRequests(line: Line, world: Surroundings) {
  const requests = pendingRequests<CloudMessageOf<"REQ_RESULT">>(line, world);
  // Searches and histories share one count, because CUSTOMER_RESULT answers both.
  const customers = pendingRequests<CloudMessageOf<"CUSTOMER_RESULT">>(line, world);
  const places = pendingRequests<CloudMessageOf<"GEO_RESULT">>(line, world);

  const headOffice: HeadOffice = {
    connected: line.connected,
    async request(op, args, timeoutMs) {
      return unlessRefused(await requests.ask((id) => ({ kind: "REQ", id, op, args }), timeoutMs)).result;
    },
    async search(q) {
      const answer = await customers.ask((id) => ({ kind: "CUSTOMER_SEARCH", id, q }), lookupTimeoutMs);
      return unlessRefused(answer).cards ?? [];
    },
    async history({ id: customer, phone }) {
      const question = (id: number): DeviceMessage => ({ kind: "CUSTOMER_HISTORY", id, customer, phone });
      return unlessRefused(await customers.ask(question, lookupTimeoutMs)).history;
    },
    async addresses(q, limit) {
      // Silence rejects with the same "offline" as a missing link.
      const answer = await places.ask(
        (id) => ({ kind: "GEO_SUGGEST", id, q, limit }),
        lookupTimeoutMs,
        "offline",
      );
      // Hits win over an error that comes with them; the error is thrown only when there are none.
      return answer.hits.length > 0 ? answer.hits : unlessRefused(answer).hits;
    },
    answerOffer(answer) {
      // Has no timer, and without a link the answer is dropped, not queued.
      if (line.connected()) line.send({ kind: "AGG_ACK", ...answer });
    },
  };

  return {
    headOffice,
    answers: { REQ_RESULT: requests.settle, CUSTOMER_RESULT: customers.settle, GEO_RESULT: places.settle },
  };
}
