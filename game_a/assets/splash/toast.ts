import { Label } from "#engine/draw";
import { box, FILL, middle, part, partAt, picture, text } from "#engine/layout";
import { UIToast } from "../../shell/splash";
import { ON_WOOD, PAGE, sized } from "../pieces";

const PLATE = { w: 640, h: 92 };

/** Shown above the dialogs of the splash scene. */
export const toast = box(
  "Toast",
  { ...PAGE, follow: FILL, parts: [part(UIToast, { label: partAt("plate/label", Label) })] },
  [
    picture("plate", "resources://ui/slate", { ...middle(PAGE.w / 2, 242), ...PLATE, follow: { x: 0.5, y: 0.5 } }, [
      text("label", "", sized(ON_WOOD, 34), middle(PLATE.w / 2, PLATE.h / 2 - 2, PLATE.w - 60, 60)),
    ]),
  ],
);
