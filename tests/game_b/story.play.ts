import { expect, test } from "vitest";
import { playStory } from "./story/run";

test("the story's beginning is played by touch, though the game ends three times", async () => {
  const { tasks, restarts, errors } = await playStory({ seed: 1, restarts: 3, tasks: 6 });
  expect(errors).toEqual([]);
  expect(restarts).toBe(3);
  expect(tasks).toBeGreaterThanOrEqual(6);
}, 300_000);
