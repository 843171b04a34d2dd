import { tile } from "#tools/tile";
import { box, middle, part, shape, text } from "../layout";
import { ease } from "../time";
import { build, CoversWindow, list, PressEffect, type StageLabel, type StageList, stage, timer, tweenTo } from ".";

const WORDS = { font: "Noto Sans SC", size: 34, fill: "#fff4e4" };

const row = shape("row", { w: 560, h: 110, radius: 24, fill: "#2e6fc4" }, [text("words", "", WORDS, middle(280, 55))]);

const scene = box("scene", { w: 750, h: 1334 }, [
  shape("window", { fill: "#12233f", parts: [part(CoversWindow)] }),
  shape("stage", { w: 750, h: 1334, radius: 40, fill: "#1c3a66" }),
  text("clock", "", WORDS, middle(375, 110)),
  list("rows", { x: 95, y: 200, w: 560, h: 760, cell: row, cells: 12, gap: [0, 16] }),
  shape("button", { ...middle(375, 1150, 420, 116), radius: 58, fill: "#ffb91f", parts: [part(PressEffect)] }, [
    text("words", "Turn grey and spin", { ...WORDS, fill: "#5a2c0a" }, middle(210, 58)),
  ]),
]);

export const whole = tile("The stage, shown whole: a list, a button, a timer", { bare: true }, () => {
  stage.setUp({ width: 750, height: 1334 });
  const shown = stage.show(build(scene));
  const rows = shown.at<StageList<number>>("rows");
  rows.array = Array.from({ length: 12 }, (_, index) => index + 1);
  rows.render = (cell, number) => Object.assign(cell.at<StageLabel>("words"), { text: `Row ${number}` });
  rows.refresh();
  const button = shown.at("button");
  button.on("click", shown, () => {
    button.grey = !button.grey;
    tweenTo(button, { rotation: button.rotation + 360 }, 600, { easing: ease.circInOut });
  });
  timer.every(100, shown, () =>
    Object.assign(shown.at<StageLabel>("clock"), { text: `${(timer.now / 1000).toFixed(1)} s` }),
  );
});
