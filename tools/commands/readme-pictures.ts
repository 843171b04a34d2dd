// Creates docs/game_x.webp from the step "cover" of tests/game_x/cover.play.ts, or else from the game's first screen.
import { existsSync, mkdirSync, mkdtempSync, readdirSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import sharp from "sharp";
import { games, ROOT } from "../project";
import { run } from "./run";

const shots = mkdtempSync(join(tmpdir(), "covers-"));
mkdirSync(join(ROOT, "docs"), { recursive: true });

for (const game of games()) {
  const step = existsSync(join(ROOT, "tests", game, "cover.play.ts")) ? "cover" : "start";
  const script = step === "cover" ? [step] : [];
  if (!(await run("tsx", ["tools/shot/main.ts", game, ...script, "--out", shots]))) process.exit(1);
  const folder = join(shots, game, step);
  const file = readdirSync(folder).find((name) => name.endsWith(`-${step}.png`));
  if (!file) throw new Error(`The script of ${game} has no step named "cover"`);
  await sharp(join(folder, file))
    .resize(585)
    .webp({ quality: 86 })
    .toFile(join(ROOT, "docs", `${game}.webp`));
  console.log(`docs/${game}.webp`);
}
rmSync(shots, { recursive: true });
