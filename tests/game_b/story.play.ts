import { expect, test } from "vitest";
import { playStory } from "./story/run";

test("the whole story is played by touch and without a video, though the game ends five times", async () => {
  const { tasks, scripts, restarts, errors } = await playStory({ seed: 1, restarts: 5 });
  expect(errors).toEqual([]);
  expect([tasks, scripts, restarts]).toEqual([182, 171, 5]);
}, 1_200_000);
