import { skeleton } from "#engine/figures";
import { at, box, part, picture, use } from "#engine/layout";
import { DECK, SHORE } from "../../../assets/fishery/places";
import { ABOVE, BELOW, mainButton, page, signKey, videoButton } from "../../../assets/pieces";
import { BUILDING_ID } from "../../core";
import { menuGold } from "../prefabs/menu/menu-gold.layout";
import { taskPromise } from "../prefabs/order/task-promise.layout";
import { secretaryItem } from "../prefabs/secretary/secretary-item.layout";
import { cityGlow, nightSky, openAir } from "../prefabs/street/night.layout";
import { darkSky } from "../prefabs/street/weather.layout";
import { FisheryPage } from "./fishery-page";

export const fisheryPage = page("FisheryPage", { parts: [part(FisheryPage)] }, [
  box("scene", at(0, 0, 750, 1624), [
    picture("lake", "fishery://lake"),
    darkSky(SHORE - 16),
    skeleton("ducks", "fishery://skel/lakeLife", { x: 375, y: SHORE + 60, plays: "play" }),
    skeleton("angler", "fishery://skel/rod", {
      x: 236,
      y: DECK + 40,
      pivot: [0.5, 1],
      scale: 1.26,
      skin: "cast",
      plays: "idle",
    }),
    picture("bucket", "fishery://bucket", { x: 560, y: DECK + 196, pivot: [0.5, 0.72] }),
  ]),
  openAir,
  nightSky,
  box("city", at(0, 0, 750, 1624), [cityGlow]),
  videoButton("$openFiveBtn", "钓五下", { x: 22, y: 1144, w: 316, h: 102, size: 42, ...BELOW }),
  taskPromise(BUILDING_ID.fishery, { x: 180, y: 1262, ...BELOW }),
  mainButton("$openOneBtn", "钓一下", { x: 354, y: 1132, w: 374, h: 118, size: 50, ...BELOW }),
  signKey("$backBtn", "back", { x: 22, y: 26, ...ABOVE }),
  use(menuGold, { x: 126, y: 41, ...ABOVE }),
  use(secretaryItem, { name: "$SecretaryItem", x: 612, y: 26, ...ABOVE }),
  box("$orderNd", { x: 22, y: 136, ...ABOVE }),
]);
