import { beforeEach, expect, test } from "vitest";
import { fastForward, fastForwardToScene } from "../../../../trial/fast-forward";
import { startGame } from "../test-game";
import { currentSky } from "./weather";

beforeEach(() => startGame());

test.each([
  ["before anybody speaks of clouds", () => fastForward(10126), "clear"],
  ["while roofs are covered", () => fastForward(10127), "overcast"],
  ["in later chats, which don't mention it", () => fastForward(10131), "overcast"],
  ["from the first line of the scene in which the rain arrives", () => fastForwardToScene(10124), "rain"],
  ["below the bridge", () => fastForwardToScene(10126), "rain"],
  ["from the line that sends everybody home", () => fastForward(10136), "clear"],
])("the weather follows the story: %s", (_, play, sky) => {
  expect(currentSky()).toBe("clear");
  play();
  expect(currentSky()).toBe(sky);
});
