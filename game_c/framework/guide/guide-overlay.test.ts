import { expect, it } from "vitest";
import { screen } from "#engine/draw";
import { input } from "#engine/input";
import { StageNode, stage } from "#engine/stage";
import { loop } from "#engine/time";
import { GuideOverlay } from "./guide-overlay";

const guide = GuideOverlay.I;
const heard: string[] = [];

screen.setWindowSize(750, 1334);
stage.setUp({ width: 750, height: 1334 });
stage.show(new StageNode("scene")).on("click", null, () => heard.push("control"));
guide.init();

function tap(x: number, y: number): string {
  input.press(stage.toWorld({ x, y }));
  input.lift(stage.toWorld({ x, y }));
  return heard.splice(0).join(" ");
}

it("completes steps with an area, with a condition and without both", async () => {
  let isReady = false;
  guide.guide(
    [
      { hitAreaX: 100, hitAreaY: 100, hitAreaRadius: 0, run: false, hand: "click" },
      { name: "wait", hitAreaShape: "rect", hitAreaX: 300, hitAreaY: 300, condition: () => isReady },
      { hitArea: false, onEnd: (name, share) => heard.push(`end:${name}:${share}`) },
    ],
    () => heard.push("complete"),
    (name, share) => heard.push(`${name}:${share.toFixed(2)}`),
  );
  expect([guide.runStatus, tap(400, 400), tap(150, 100)]).toEqual([false, "", ""]);
  expect(tap(149, 100)).toBe("control step_0:0.33");

  await loop.step(0.5);
  expect([tap(345, 345), tap(100, 100), stage.at("guide/hand").visible]).toEqual(["control", "", true]);
  isReady = true;
  await loop.step(0.5);
  expect(tap(700, 1300)).toBe("wait:0.67 control end:step_2:1 complete");
  expect([guide.status, tap(400, 400)]).toEqual([false, "control"]);
});

it("ends an empty guide at the first click", () => {
  guide.guide([], () => heard.push("complete"));
  expect(tap(5, 5)).toContain("complete");
});
