// Plays the whole story of game B through its pages: `npm run story -- --seed 3 --restarts 50 --shots`. `--videos`
// watches videos where that gives a reward. `--out FOLDER` sets the output folder, by default shots/story. `--from 7`
// continues with the save that an earlier run has left at the start of chapter 7; `--tasks 20` stops after 20 tasks.
import { parseArgs } from "node:util";
import { playStory } from "../../tests/game_b/story/run";
import { makeArt } from "./run";

const text = { type: "string" } as const;
const flag = { type: "boolean" } as const;
const { values } = parseArgs({
  options: { seed: text, restarts: text, from: text, tasks: text, out: text, shots: flag, videos: flag },
});
const number = (value?: string) => (value === undefined ? undefined : Number(value));
const { seed, restarts, from, tasks, shots, videos } = values;
if (!(await makeArt("game_b"))) console.error("The art has failed; going on with what there is.");
const result = await playStory({
  seed: number(seed) ?? 1,
  restarts: number(restarts),
  from: number(from),
  tasks: number(tasks),
  shots,
  videos,
  folder: values.out,
});
console.log(JSON.stringify(result));
process.exit(result.errors.length > 0 ? 1 : 0);
