// Plays the jobs through the stations, from one event to the next, until all are done. It counts from
// `now` as 0, so its answers for the same work at a later instant are the same, only later.
import type { KitchenModel, KitchenStation } from "../catalog/catalog.ts";
import { insertSorted } from "../values/sorted-list.ts";
import { compareText } from "../values/text.ts";
import type { KitchenJob } from "./kitchen-jobs.ts";

/** A job as the simulation moves it. `rank` is its place in every queue. */
interface Run {
  job: KitchenJob;
  rank: number;
  step: number;
  availableAt: number;
}

interface Capacity {
  /** The instant from which the station takes another job. */
  opensAt(): number;
  take(start: number, finish: number): void;
  /** The least time between two visits that find it full. */
  pauseMs: number;
}

interface StationRun {
  code: string;
  capacity: Capacity;
  waiting: Run[];
}

export function capacityOf({ slots }: KitchenStation): number {
  return Math.max(1, slots);
}

const capacities: Record<KitchenStation["kind"], (station: KitchenStation) => Capacity> = {
  parallel(station) {
    const freeAt = Array.from({ length: capacityOf(station) }, () => 0);
    return {
      opensAt: () => Math.min(...freeAt),
      take(start, finish) {
        freeAt[freeAt.findIndex((free) => free <= start)] = finish;
      },
      pauseMs: 0,
    };
  },
  conveyor(station) {
    const intervalMs = (station.seconds * 1000) / capacityOf(station);
    let lastStart = Number.NEGATIVE_INFINITY;
    return {
      opensAt: () => lastStart + intervalMs,
      take(start) {
        lastStart = start;
      },
      pauseMs: 1,
    };
  },
};

const byRank = (a: Run, b: Run) => a.rank - b.rank;
const byAvailability = (a: Run, b: Run) => a.availableAt - b.availableAt;

export function simulateKitchen(
  jobs: readonly KitchenJob[],
  model: KitchenModel,
  now: number,
): { done: Map<string, number> } {
  const done = new Map<string, number>();
  const stations = model.stations.map(
    (station): StationRun => ({
      code: station.code,
      capacity: capacities[station.kind](station),
      waiting: [],
    }),
  );
  const underWay: Run[] = [];

  function moveOn(run: Run, t: number): void {
    const step = run.job.steps[run.step];
    const station = stations.find(({ code }) => code === step?.station);
    if (!step) done.set(run.job.id, now + run.availableAt);
    else if (run.availableAt > t) insertSorted(underWay, run, byAvailability);
    else if (station) insertSorted(station.waiting, run, byRank);
  }

  function startJobs(t: number): void {
    for (const { capacity, waiting } of stations) {
      for (let run = waiting[0]; run && capacity.opensAt() <= t; run = waiting[0]) {
        waiting.shift();
        run.availableAt = t + (run.job.steps[run.step++]?.seconds ?? 0) * 1000;
        capacity.take(t, run.availableAt);
        moveOn(run, t);
      }
    }
  }

  /** `t` itself when a step of no time has left a job at a free station that was already visited. */
  function nextInstant(t: number): number {
    let next = underWay[0]?.availableAt ?? Number.POSITIVE_INFINITY;
    for (const { capacity, waiting } of stations) {
      if (waiting.length === 0) continue;
      const opensAt = capacity.opensAt();
      next = Math.min(next, opensAt <= t ? t : Math.max(opensAt, t + capacity.pauseMs));
    }
    return next;
  }

  for (const [rank, job] of [...jobs].sort(compareJobs).entries()) {
    moveOn({ job, rank, step: 0, availableAt: Math.max(0, job.release - now) }, 0);
  }
  for (let t = 0; Number.isFinite(t); t = nextInstant(t)) {
    for (let run = underWay[0]; run && run.availableAt <= t; run = underWay[0]) {
      underWay.shift();
      moveOn(run, t);
    }
    startJobs(t);
  }
  return { done };
}

function compareJobs(a: KitchenJob, b: KitchenJob): number {
  return a.priority - b.priority || a.release - b.release || compareText(a.id, b.id);
}
