// Plays the whole story of game B through its pages: `npm run story -- --seed 3 --restarts 50 --shots`. With `--stray
// 10` the player is careless at 10 % of all moments. `--greedy` buys, cuts and carves all stones as soon as possible.
// `--videos` watches videos where that gives a reward. `--ads late` plays on a mini-game host whose videos come late;
// "refused": they are closed early, "failed": they can't be shown, "silent": the host never answers. `--out FOLDER` sets
// the output folder, by default shots/story. `--from 7` continues with the save that an earlier run has left at the
// start of chapter 7, `--from FILE` with any save; `--tasks 20` stops after 20 tasks.
import { parseArgs } from "node:util";
import { playStory } from "../../tests/game_b/story/run";
import { VIDEO_HOSTS, type VideoHost } from "../../tests/game_b/story/videos";
import { makeArt } from "./run";

const text = { type: "string" } as const;
const flag = { type: "boolean" } as const;
const { values } = parseArgs({
  options: {
    seed: text,
    restarts: text,
    stray: text,
    ads: text,
    from: text,
    tasks: text,
    out: text,
    shots: flag,
    videos: flag,
    greedy: flag,
  },
});
const number = (value?: string) => (value === undefined ? undefined : Number(value));
const { seed, restarts, stray, ads, from, tasks, shots, videos, greedy } = values;
if (ads && !VIDEO_HOSTS.includes(ads as VideoHost)) throw new Error(`--ads can be: ${VIDEO_HOSTS.join(", ")}`);
if (!(await makeArt("game_b"))) console.error("The art has failed; going on with what there is.");
const { errors, ...result } = await playStory({
  seed: number(seed) ?? 1,
  restarts: number(restarts),
  stray: number(stray),
  ads: ads as VideoHost | undefined,
  from,
  tasks: number(tasks),
  shots,
  videos,
  greedy,
  folder: values.out,
});
for (const error of errors) console.error(error);
console.log(JSON.stringify({ ...result, errors: errors.length }));
process.exit(errors.length > 0 ? 1 : 0);
