import { box, type ElementOptions, FILL, middle, type Place, part, picture, text } from "#engine/layout";
import { button } from "#engine/widgets";
import { FMButton } from "../../scripts/core/components/fm-button";
import { sized, TALK } from "./letters";

/** The scroll before a task's title, 76 by 76. Without a name it is no button. */
export const taskScroll = (name: string | null, place: Place) => {
  const scroll = picture("scroll", "publicRes://hud/scroll", middle(38, 38));
  const options = { ...place, w: 76, h: 76 };
  return name === null ? box("", options, [scroll]) : button(name, { ...options, parts: [part(FMButton)] }, [scroll]);
};

/**
 * A task's title on a plate, which its script makes wider than the label by 85. It begins behind the scroll, folds
 * towards that by its horizontal scale, and grows upwards with the lines of the title. A tap on it is one on `fold`.
 */
export const taskPlate = (name: string, label: string, fold: string | null, options: ElementOptions = {}) =>
  picture(name, "publicRes://ui/chip", { x: 20, y: 64, w: 485, h: 64, pivot: [0, 1], ...options }, [
    text(label, "", sized(TALK, 27), { x: 46, y: 32, pivot: [0, 0.5], rich: true, align: "left", follow: { y: 0.5 } }),
    fold !== null &&
      button(fold, { w: 485, h: 64, transition: "none", follow: FILL, parts: [part(FMButton)] }, [
        picture("", "publicRes://hud/fold", { ...middle(461, 31), follow: { x: 1, y: 0.5 } }),
      ]),
  ]);
