import { type ElementOptions, FILL, middle, type Place, part, picture, text } from "#engine/layout";
import { button } from "#engine/widgets";
import { FMButton } from "../../scripts/core/components/fm-button";
import { hudKey } from "./hud";
import { sized, TALK } from "./letters";

/** The button that remains when the plate is folded, 80 by 80. */
export const taskKey = (name: string, place: Place) => hudKey(name, "task", "", { ...place, w: 80, h: 80 });

/** The scroll in front of the title of a completed task, 76 by 76. */
export const taskScroll = picture("scroll", "publicRes://hud/scroll", middle(38, 38));

/**
 * The title of a task on a plate, which its script makes 85 wider than the label. It begins behind its button, is
 * folded by
 * scaling it horizontally, and grows upwards with the number of lines. A tap on it has the same effect as one on
 * `fold`.
 */
export const taskPlate = (name: string, label: string, fold: string | null, options: ElementOptions = {}) =>
  picture(name, "publicRes://ui/chip", { x: 32, y: 64, w: 485, h: 64, pivot: [0, 1], ...options }, [
    text(label, "", sized(TALK, 27), { x: 46, y: 32, pivot: [0, 0.5], rich: true, align: "left", follow: { y: 0.5 } }),
    fold !== null &&
      button(fold, { w: 485, h: 64, transition: "none", follow: FILL, parts: [part(FMButton)] }, [
        picture("", "publicRes://hud/fold", { ...middle(461, 31), follow: { x: 1, y: 0.5 } }),
      ]),
  ]);
