import { skeleton } from "#engine/figures";
import { at, box, part, picture, text } from "#engine/layout";
import { sized, TALK } from "../../../assets/pieces";
import { HuntItem } from "./hunt-item";

/** Ten next to each other are wider than the screen by at least one. */
const [WIDTH, HEIGHT] = [168, 190];

/** The anchor is at its feet. */
export const huntItem = box("HuntItem", { w: WIDTH, h: HEIGHT, pivot: [0.5, 1], parts: [part(HuntItem)] }, [
  skeleton("$animSkel", null, { ...at(0, 0), scale: [-1, 1] }),
  skeleton("$peopleSkel", null, { ...at(0, 0), scale: [-1, 1] }),
  box("$neckNd"),
  box("$waistNd"),
  picture("$dialogNd", "publicRes://ui/bubble", at(0, 270, 240, 88), [
    picture("$tailNd", "publicRes://ui/bubble-tail", { ...at(0, -43), pivot: [0.5, 0] }),
    text("$dialogLb", "", sized(TALK, 24), at(0, 0, 208, 76)),
  ]),
]);
