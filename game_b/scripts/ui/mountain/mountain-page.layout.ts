import { skeleton } from "#engine/figures";
import { at, box, part, picture, use } from "#engine/layout";
import { page, signKey } from "../../../assets/pieces";
import { menuGold } from "../prefabs/menu/menu-gold.layout";
import { cityGlow, nightSky, openAir } from "../prefabs/street/night.layout";
import { passer } from "../prefabs/street/street.layout";
import { darkSky } from "../prefabs/street/weather.layout";
import { MountainPage } from "./mountain-page";

const BOARDS = [
  [470, 950, -8],
  [250, 1060, 9],
  [566, 1108, 6],
  [330, 1216, -10],
  [600, 1262, -4],
];

export const mountainPage = page("MountainPage", { parts: [part(MountainPage)] }, [
  box("scene", at(0, 0, 750, 1624), [
    picture("clearing", "mountain://clearing"),
    darkSky(710),
    passer("deer", 420, 872, 0.62, { distance: 150, speed: 28, rest: 6, rests: "eat" }),
    skeleton("$hero", "figures://hero", { x: 118, y: 1010, pivot: [0.5, 1], scale: 0.82, plays: "idle" }),
    box(
      "$boardLayer",
      { w: 750, h: 1624 },
      BOARDS.map(([x, y, turn], i) =>
        box(`board_${i + 1}`, { x, y, w: 250, h: 104, pivot: [0.5, 0.5] }, [
          picture("picture", "mountain://board", { ...at(0, 0), turn }),
        ]),
      ),
    ),
    box("$flyLayer", { w: 750, h: 1624 }),
  ]),
  picture("leaves", "publicRes://scenery/leaves", { x: 0, y: 1354, pivot: [0, 1], follow: { x: 0, y: 1 } }),
  openAir,
  nightSky,
  box("city", at(0, 0, 750, 1624), [cityGlow]),
  signKey("$backBtn", "back", { x: 22, y: 26, follow: { y: 0 } }),
  use(menuGold, { x: 126, y: 41, follow: { y: 0 } }),
  box("$orderNd", { x: 22, y: 150, follow: { y: 0 } }),
]);
