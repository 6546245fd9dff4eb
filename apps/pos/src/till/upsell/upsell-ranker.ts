// Head office's ranking of suggestions. Nobody waits for it, and an order keeps the ordering it first showed.
import {
  type ArgsOf,
  BoundedMap,
  hourMs,
  orderByKeys,
  type UpsellSuggestion,
  type upsellBasket,
  upsellCacheKey,
} from "#core";

const upsellRankTtl = 12 * hourMs;
const upsellRankRetry = 60_000;
const upsellRankMax = 500;

interface RankRequest {
  scope: string;
  basket: ReturnType<typeof upsellBasket>;
  trigger?: string;
  channel: string;
  daypart?: string;
  candidates: UpsellSuggestion[];
}

type Ask = (question: ArgsOf<"upsellRank">) => Promise<string[] | null>;

export class UpsellRanker {
  private readonly known = new BoundedMap<string, { at: number; order: string[] }>(upsellRankMax);
  private readonly asked = new BoundedMap<string, number>(upsellRankMax);
  /**
   * Per scope, which is the order's id, the ordering first used for each cache key. An empty list
   * is kept as well, and means the candidates' own order.
   */
  private readonly shown = new BoundedMap<string, BoundedMap<string, string[]>>(300);
  private readonly ask: Ask;
  private readonly now: () => number;

  constructor(ask: Ask, now = () => Date.now()) {
    this.ask = ask;
    this.now = now;
  }

  order(request: RankRequest): UpsellSuggestion[] {
    const { scope, basket, candidates } = request;
    if (candidates.length < 2) return candidates;
    const key = upsellCacheKey(basket, { ...request, candidates: candidates.map(({ key }) => key) });
    const shown = this.shown.get(scope) ?? new BoundedMap<string, string[]>(50);
    if (!this.shown.has(scope)) this.shown.set(scope, shown);
    // The choice is made once per scope and key. With no fresh answer, `[]` is stored and the
    // question goes out; the answer then serves other orders, so suggestions do not change places
    // in front of the cashier.
    if (!shown.has(key)) {
      const known = this.known.get(key);
      const fresh = known && this.now() - known.at < upsellRankTtl;
      if (!fresh) void this.request(key, request);
      shown.set(key, fresh ? known.order : []);
    }
    return orderByKeys(candidates, shown.get(key) ?? []);
  }

  async request(key: string, { basket, trigger, candidates }: RankRequest): Promise<void> {
    // A key never asked counts as asked infinitely long ago, so it passes. One asked 59 seconds
    // ago is turned away, whether its question is still out, failed or came back empty.
    if (this.now() - (this.asked.get(key) ?? Number.NEGATIVE_INFINITY) < upsellRankRetry) return;
    this.asked.set(key, this.now());
    const order = await this.ask({
      skus: [...new Set(basket.flatMap(({ skus }) => skus))].slice(0, 30),
      trigger,
      candidates: candidates.slice(0, 12).map(({ key, price, text }) => ({ key, price, text })),
    }).catch(() => null);
    if (!order?.length) return;
    // Only a usable answer lifts the wait; from here its age in `known` decides when to ask again.
    this.asked.delete(key);
    this.known.set(key, { at: this.now(), order });
  }
}
