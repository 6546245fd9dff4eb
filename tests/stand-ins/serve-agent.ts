// `npm run agent [port]`: a store agent on the demo catalogue, for trying several screens on one store
// beside `npm start`. Its sales last until it is stopped.
import { failureText } from "#core";
import { defaultAgentPort } from "#frame/page/page-address.ts";
import { StandInAgent } from "./store-agent.ts";

const screens = { Till: "/", "Kitchen display": "/kds" };

function giveUp(problem: string): never {
  console.error(`${problem}\nUsage: npm run agent [port]   (${defaultAgentPort} when none is given)`);
  process.exit(1);
}

const asked = process.argv.slice(2).join(" ") || String(defaultAgentPort);
if (!/^\d+$/.test(asked) || Number(asked) > 65_535) giveUp(`"${asked}" is not a port.`);

const agent = await new StandInAgent({ port: Number(asked) })
  .start()
  .catch((failure) => giveUp(`The agent could not start: ${failureText(failure)}`));

console.log(`A store agent listens at ${agent.url}. With \`npm start\` running, open:`);
for (const [screen, path] of Object.entries(screens)) {
  console.log(`  ${screen.padEnd(16)} http://localhost:5173${path}?agent=${agent.port}`);
}
