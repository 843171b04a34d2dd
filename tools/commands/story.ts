// Plays Ferrimo's whole story through its pages: `npm run story -- --seed 3 --restarts 50 --shots`.
// `--from 7` goes on with the store that an earlier run has left at the start of chapter 7; `--tasks 20` stops after 20.
import { parseArgs } from "node:util";
import { playStory } from "../../tests/game_b/story/run";

const text = { type: "string" } as const;
const { values } = parseArgs({
  options: { seed: text, restarts: text, from: text, tasks: text, shots: { type: "boolean" } },
});
const number = (value?: string) => (value === undefined ? undefined : Number(value));
const { seed, restarts, from, tasks } = values;
const result = await playStory({
  seed: number(seed) ?? 1,
  restarts: number(restarts),
  from: number(from),
  tasks: number(tasks),
  shots: values.shots,
});
console.log(JSON.stringify(result));
process.exit(result.errors.length > 0 ? 1 : 0);
