import { middle } from "#engine/layout";
import { component, loader } from "#engine/ui";
import { JADE_SIZE } from "../../../kelto/jade/jade-rows";
import { knobButton, POPS_IN } from "../../pieces";

/** From the middle, to each side, at scale 1. */
const FAR = 150;
const KNOB = 64;

const handle = (name: string, sign: string, right: number, down: number) =>
  knobButton(name, `resources://ui/sign-${sign}`, {
    ...middle(right * FAR, down * FAR, KNOB, KNOB),
    share: 0.56,
    parts: POPS_IN,
  });

/** It has no size: its place is the middle of the picture. */
export const jadeCtrl = component("jade_ctrl", { w: 0, h: 0 }, [
  handle("rotate", "turn", 1, -1),
  handle("scale", "stretch", 1, 1),
  handle("close", "cross", -1, -1),
  loader("preview", middle(0, 0, JADE_SIZE, JADE_SIZE)),
]);
