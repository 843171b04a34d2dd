import { expect, test } from "vitest";
import { playStory } from "./story/run";

test("a careless player reaches the end of the story by touch, though the game ends five times", async () => {
  const { tasks, scripts, restarts, errors } = await playStory({ seed: 1, stray: 10, restarts: 5 });
  expect(errors).toEqual([]);
  expect([tasks, scripts, restarts]).toEqual([182, 171, 5]);
}, 1_200_000);
