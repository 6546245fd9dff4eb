// A head office and a printer for tests: they keep what they are given, and answer what the test scripts.
import type { HeadOffice, HeadOfficeOp, OfferAnswer } from "../agent/head-office.ts";
import type { AgentPrinter } from "../agent/tables/printing.ts";
import type { DerivedOrder } from "../orders/derived-order.ts";

const unanswered = () => Promise.reject(new Error("timeout"));

export class TestHeadOffice implements HeadOffice {
  online = true;
  /** An `Error` is a refusal, a promise a late answer. What has no entry times out, at once. */
  answers: Partial<Record<HeadOfficeOp, unknown>> = {};
  readonly requests: { op: HeadOfficeOp; args: unknown; timeoutMs: number }[] = [];
  readonly offerAnswers: OfferAnswer[] = [];

  search: HeadOffice["search"] = unanswered;
  history: HeadOffice["history"] = unanswered;
  addresses: HeadOffice["addresses"] = unanswered;

  connected(): boolean {
    return this.online;
  }

  async request(op: HeadOfficeOp, args: unknown, timeoutMs: number): Promise<unknown> {
    this.requests.push({ op, args, timeoutMs });
    const answer = this.answers[op] ?? unanswered();
    if (answer instanceof Error) throw answer;
    return answer;
  }

  answerOffer(answer: OfferAnswer): void {
    this.offerAnswers.push(answer);
  }

  /** The arguments of each request of that kind. */
  asked(op: HeadOfficeOp): unknown[] {
    return this.requests.filter((request) => request.op === op).map(({ args }) => args);
  }
}

export class TestPrinter implements AgentPrinter {
  onNetwork = true;
  readonly printed: object[] = [];

  networked(): boolean {
    return this.onNetwork;
  }

  receipt(order: DerivedOrder, form: object): string {
    this.printed.push({ order_id: order.id, ...form });
    return "test";
  }

  lines(lines: string[], title: string): string {
    this.printed.push({ title, lines });
    return "test";
  }
}

export const testStaff = [
  { id: "ann", name: "Ann", role: "cashier", pin: "1111" },
  { id: "sam", name: "Sam", role: "supervisor", pin: "2222" },
  { id: "max", name: "Max", role: "manager", pin: "9999" },
] as const;
