import { box, middle, type Place, picture, text } from "#engine/layout";
import { button } from "#engine/widgets";
import { sized, TALK } from "./letters";

const TITLE = sized(TALK, 27);

/**
 * The open task's title beside a scroll, 64 high. "taskBar" folds towards the scroll by its horizontal scale; it is
 * wider than its label by 85. `w` is its width until a script has measured the title.
 */
export const taskStrip = (name: string, title: string, w: number, place: Place = {}) =>
  box(name, { ...place, w: w + 20, h: 64 }, [
    picture("taskBar", "publicRes://ui/chip", { x: 20, w, h: 64 }, [
      text("taskDescRt", title, TITLE, { x: 46, y: 32, pivot: [0, 0.5], rich: true }),
      text("taskDescLb", title, TITLE, { x: 46, y: 32, pivot: [0, 0.5], alpha: 0 }),
      button("foldBtn", { x: w - 56, w: 56, h: 64, follow: { x: 1 } }, [
        picture("", "publicRes://hud/fold", middle(32, 31)),
      ]),
    ]),
    button("taskBtn", { x: -16, y: -6, w: 76, h: 76 }, [picture("", "publicRes://hud/scroll", middle(38, 38))]),
  ]);
