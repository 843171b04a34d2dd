import { at, box, mask, middle, nodeAt, part, picture } from "#engine/layout";
import { tile } from "#tools/tile";
import "../fill-core";
import { ImgLoop } from "./img-loop";
import { ImgZoom } from "./img-zoom";

const zoom = part(ImgZoom, { maskNode: nodeAt("mask"), imgNode: nodeAt("mask/picture"), maxScale: 2 });

export const map = tile("A map for one finger or two, below passing boards", async ({ add }) => {
  await add(
    box("map", { ...middle(375, 750, 600, 800), parts: [zoom] }, [
      mask("mask", at(0, 0, 600, 800), [picture("picture", "publicRes://scenery/day", at(0, 0, 750, 1624))]),
    ]),
  );
  const strip = part(ImgLoop, { speed: 120 });
  await add(
    box("strip", { ...middle(375, 180), parts: [strip] }, [
      picture("", "publicRes://scenery/boards", at(0, 0)),
      picture("", "publicRes://scenery/tin", at(0, 0)),
      picture("", "publicRes://scenery/boards", at(0, 0)),
      picture("", "publicRes://scenery/tin", at(0, 0)),
    ]),
  );
});
