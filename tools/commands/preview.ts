import { parseArgs } from "node:util";
import { serve } from "#tools/site";
import { games } from "../project";
import { builtGames } from "./builds";
import { makeArt } from "./run";

const { port = "0" } = parseArgs({ options: { port: { type: "string" } } }).values;

if (!(await makeArt())) process.exit(1);
console.log("Building with the driver …");
const { address } = await serve(await builtGames("test"), Number(port));
for (const game of games()) console.log(`  ${address}${game}/`);
