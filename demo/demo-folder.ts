// What the demo keeps from one start to the next: the store's log, and small records that its peers name.
import {
  appendFileSync,
  existsSync,
  mkdirSync,
  readFileSync,
  renameSync,
  truncateSync,
  writeFileSync,
} from "node:fs";
import { join } from "node:path";
import type { EventEnvelope } from "#core";

export interface KeptRecord<T> {
  read(): T;
  write(value: T): void;
}

export class DemoFolder {
  /** Without a path, nothing outlasts the process. */
  constructor(private readonly path?: string) {
    if (path) mkdirSync(path, { recursive: true });
  }

  /** A last line that was cut off belongs to a command that was never answered, and is dropped. */
  readLog(): EventEnvelope[] {
    const file = this.file("log.jsonl");
    if (!file || !existsSync(file)) return [];
    const bytes = readFileSync(file);
    const whole = bytes.subarray(0, bytes.lastIndexOf("\n") + 1);
    if (whole.length < bytes.length) truncateSync(file, whole.length);
    const lines = String(whole).split("\n").filter(Boolean);
    return lines.flatMap((line) => parsed<EventEnvelope[]>(line, file));
  }

  /** One line a command, so that its events are kept together or not at all. */
  appendToLog(events: readonly EventEnvelope[]): void {
    const file = this.file("log.jsonl");
    if (file) appendFileSync(file, `${JSON.stringify(events)}\n`);
  }

  record<T>(name: string, initial: T): KeptRecord<T> {
    const file = this.file(`${name}.json`);
    let value = file && existsSync(file) ? parsed<T>(readFileSync(file, "utf8"), file) : initial;
    return {
      read: () => value,
      write(next) {
        if (file) {
          writeFileSync(`${file}.new`, JSON.stringify(next));
          renameSync(`${file}.new`, file);
        }
        value = next;
      },
    };
  }

  private file(name: string): string | undefined {
    return this.path && join(this.path, name);
  }
}

function parsed<T>(text: string, file: string): T {
  try {
    return JSON.parse(text);
  } catch (cause) {
    throw new Error(`${file} is damaged. \`npm start -- --fresh\` starts the demo over.`, { cause });
  }
}
