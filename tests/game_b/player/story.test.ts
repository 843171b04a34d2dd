import { expect, test } from "vitest";
import { Core } from "../../../game_b/scripts/core/core";
import { startGame } from "../../../game_b/scripts/core/rules/test-game";
import { DATA_NAME } from "../../../game_b/scripts/core/save/data-name";
import { Player } from "./player";

const SEEDS = Array.from({ length: 20 }, (_, at) => at + 1);

test.each(SEEDS)("the story can be played to its end without a video (seed %i)", async (seed) => {
  await startGame({}, seed);
  const player = new Player();
  player.playStory();
  const finished = Core.data.get(DATA_NAME.taskDataArr).filter(({ bFinished }) => bFinished);
  expect(finished.map(({ taskId }) => taskId)).toEqual(Core.config.get("Task").map(({ TaskId }) => TaskId));
  const scripts = [...Core.config.get("Chat").keys(), ...Core.config.get("Dialogue").keys()];
  expect(Core.data.get(DATA_NAME.chatOrDialogueIdArr)).toEqual(scripts.sort((a, b) => a - b));
  // The story should take neither too long nor only one evening.
  const hours = player.hands.seconds / 3600;
  expect(hours).toBeGreaterThan(3);
  expect(hours).toBeLessThan(6);
});
