// `npm run agent [port]`: a store agent on the demo catalogue, for trying several screens on one store
// beside `npm start`. Its sales last until it is stopped.
import { StandInAgent } from "./store-agent.ts";

const agent = await new StandInAgent({ port: Number(process.argv[2] ?? 7101) }).start();

console.log(`A store agent listens at ${agent.url}. With \`npm start\` running, open:`);
for (const [screen, path] of [
  ["Till", "/"],
  ["Kitchen display", "/kds"],
  ["Menu board", "/board"],
] as const) {
  console.log(`  ${screen.padEnd(16)} http://localhost:5173${path}?agent=${agent.port}`);
}
