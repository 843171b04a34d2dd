import { expect, test } from "vitest";
import { Core } from "../../../game_b/scripts/core/core";
import { startGame } from "../../../game_b/scripts/core/rules/test-game";
import { DATA_NAME } from "../../../game_b/scripts/core/save/data-name";
import { useUpJades } from "./greed";
import { Player } from "./player";

const seeds = (count: number) => Array.from({ length: count }, (_, at) => at + 1);

/** Checks that the whole story was played, and returns its duration in hours. */
async function playStory(seed: number, player: Player): Promise<number> {
  await startGame({}, seed);
  player.playStory();
  const finished = Core.data.get(DATA_NAME.taskDataArr).filter(({ bFinished }) => bFinished);
  expect(finished.map(({ taskId }) => taskId)).toEqual(Core.config.get("Task").map(({ TaskId }) => TaskId));
  const scripts = [...Core.config.get("Chat").keys(), ...Core.config.get("Dialogue").keys()];
  expect(Core.data.get(DATA_NAME.chatOrDialogueIdArr)).toEqual(scripts.sort((a, b) => a - b));
  return player.hands.seconds / 3600;
}

test.each(seeds(20))("the story can be played to its end without a video (seed %i)", async (seed) => {
  const hours = await playStory(seed, new Player());
  // The story should take neither too long nor only one evening.
  expect(hours).toBeGreaterThan(3);
  expect(hours).toBeLessThan(6);
});

test.each(seeds(5))("it can also be finished by someone who uses up all jades and tools (seed %i)", async (seed) => {
  await playStory(seed, new Player(useUpJades));
});
