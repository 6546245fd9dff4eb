/*
 * Feeds the strip an agent status and a link state, then compares its banner and chips as plain
 * strings. `strip` puts the tone of a chip's dot before its text, so one line checks both colour
 * and wording.
 */
import { expect, test } from "vitest";
import { render } from "vitest-browser-solid";
import type { AgentStatus, Peer } from "#core";
import { testCatalog } from "#core/testing";
import { now } from "#ui/clock.ts";
import { type LinkStatus, setLinkStatus } from "../agent/link-state.ts";
import { agentMirror, introduceAgent } from "../agent/mirrors.ts";
import { StatusStrip } from "./status-strip.tsx";

const peer = (online: boolean): Peer => ({ device: "other", role: "till", online, last_seen: 0, behind: 0 });

/** What stands before the menu version and the device, each with the tone of its dot. */
function strip(status: AgentStatus, link: LinkStatus = "open"): string[] {
  // A kitchen display is never asked to set up a receipt printer, so `printer_setup` in the first
  // case adds no chip.
  introduceAgent({ device: "kds-1", role: "kds", catalog: testCatalog({ version: 214 }) });
  agentMirror.replaceStatus(status);
  setLinkStatus(link);
  const { container } = render(() => <StatusStrip />);
  // The device name and the menu version are left out by their class and title. The banner has no
  // dot, so its text stands alone after the trim.
  return [...container.querySelectorAll(".banner-lost, .chip:not(.device, [title])")].map((chip) =>
    `${chip.querySelector(".dot")?.classList[1] ?? ""} ${chip.textContent}`.trim(),
  );
}

// With one of two peers online the count is 2/3, as this device counts itself. A platform that is
// "off" gets no chip. Of two offline printers only the first is shown, so "no paper" from the
// second does not appear.
test.each<[AgentStatus, string[]]>([
  [{ cloud: "none", peers: [], printer_setup: true }, ["ok All saved"]],
  [{ cloud: "up", last_sync: now() - 90_000 }, ["ok Online", "ok All saved · synced 1m ago"]],
  [
    { cloud: "down", peers: [peer(true), peer(false)], outbox: 1 },
    ["warn Store network 2/3", "bad Offline", "warn Saved here · 1\u00a0change to sync"],
  ],
  [
    { aggregators: { ubereats: "paused", mrd: "off" }, outbox: 3 },
    ["bad Uber Eats paused", "warn Saved here · 3\u00a0changes to sync"],
  ],
  [
    {
      printers: [
        { id: "a", online: false },
        { id: "b", online: false, error: "no paper" },
      ],
    },
    ["ok All saved", "bad Printer offline"],
  ],
])("the chips of %j", (status, chips) => {
  expect(strip(status)).toEqual(chips);
});

// The waiting count and "Online" repeat the last status, while "All saved" would be a claim about
// now.
test("while the link is down the last chips stay behind the banner, but nothing is said to be saved", () => {
  const banner = expect.stringContaining("lost its connection");
  expect(strip({ outbox: 1 }, "closed")).toEqual([banner, "warn Saved here · 1\u00a0change to sync"]);
  expect(strip({ cloud: "up" }, "closed")).toEqual([banner, "ok Online"]);
});
