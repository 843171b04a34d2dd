import { createServer as createListener } from "node:net";
import { join } from "node:path";
import { parseArgs } from "node:util";
import { createServer } from "vite";
import { HOST } from "#tools/site";
import { games, ROOT } from "../project";
import { makeArt } from "./run";

const asked = parseArgs({ options: { port: { type: "string" } } }).values.port;

if (!(await makeArt())) console.error("Some art could not be drawn; the games are served without it.");

let port = Number(asked ?? 5173);
while (!asked && !(await isFree(port))) port++;
// Servers that run at the same time need separate caches, or they would overwrite each other's files.
const cacheDir = join(ROOT, `.cache/vite/${port}`);
const server = await createServer({ root: ROOT, cacheDir, clearScreen: false, server: { port, strictPort: true } });
await server.listen();

const address = `http://${HOST}:${port}/`;
console.log(`\n  All games  ${address}`);
for (const game of games()) console.log(`  Game ${game.at(-1)!.toUpperCase()}     ${address}${game}/`);
console.log(`  Gallery    ${address}tools/gallery/\n`);

function isFree(port: number): Promise<boolean> {
  return new Promise((answer) => {
    const listener = createListener().on("error", () => answer(false));
    listener.listen(port, HOST, () => listener.close(() => answer(true)));
  });
}
