import { particles } from "#engine/layout";
import { component } from "#engine/ui";

const GOLD = ["#ffe9a8", "#ffc94a", "#fff6d8"];

/** Its position is the middle of the thing that was sold. The number and the size of the particles depend on the price. */
export const sale = component("sale", { bound: false, touchable: false }, [
  particles(
    "beams",
    {
      life: 1.3,
      size: 600,
      angle: [0, 360],
      spin: [-16, 16],
      colors: ["#ffb636"],
      sizeOverLife: [0.3, 0.85, 1, 1.05, 1.1],
      alphaOverLife: [0, 0.9, 0.6, 0.25, 0],
      blend: "add",
    },
    { idle: true, pictures: ["kelto://stone/beams"] },
  ),
  particles(
    "coins",
    {
      life: [0.9, 1.5],
      speed: [500, 1150],
      spread: 100,
      gravity: 1900,
      size: [34, 56],
      angle: [0, 360],
      spin: [-200, 200],
      tumble: [1.2, 2.8],
      alphaOverLife: [1, 1, 1, 1, 0],
    },
    { idle: true, pictures: ["resources://gold"] },
  ),
  particles(
    "glints",
    {
      life: [0.4, 1.1],
      speed: [80, 620],
      drag: 2.5,
      size: [20, 54],
      colors: GOLD,
      sizeOverLife: [0.2, 1, 0.6, 0.9, 0],
      blend: "add",
    },
    { idle: true, pictures: ["kelto://stone/glint"] },
  ),
]);
