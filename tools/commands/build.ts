import { cpSync, rmSync } from "node:fs";
import { join } from "node:path";
import { games, ROOT } from "../project";
import { builtGames } from "./builds";
import { makeArt } from "./run";

if (!(await makeArt())) process.exit(1);
console.log("Building …");
const built = await builtGames("shipped");
rmSync(join(ROOT, "dist"), { recursive: true, force: true });
cpSync(built, join(ROOT, "dist"), { recursive: true });
console.log(
  `Put dist/ whole into any folder of a static server. Its pages: ${games()
    .map((game) => `${game}/`)
    .join(", ")}`,
);
