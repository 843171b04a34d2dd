import { PICTURE } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { TouchArea } from "#engine/input";
import { asset, at, box, middle, part, picture, text, use } from "#engine/layout";
import { AMOUNT, BELOW, page, SIGN, signKey, sized, sparks, videoButton } from "../../../assets/pieces";
import { menuGold } from "../prefabs/menu/menu-gold.layout";
import { nightGlow, openAir } from "../prefabs/street/night.layout";
import { darkSky } from "../prefabs/street/weather.layout";
import { StallItem } from "./stall-item";
import { StallPage } from "./stall-page";
import { StallRole } from "./stall-role";

const SLOT = { w: 218, h: 186 };
/** Position on the shortest phone. Taller phones show more sky, and leave more space for the customers. */
const STAND_TOP = 214;
const HIGHER = { follow: { y: 0.4 } };

const stallItem = box("StallItem", { ...SLOT, pivot: [0.5, 0.5], parts: [part(TouchArea), part(StallItem)] }, [
  box("$stall", { ...middle(SLOT.w / 2, SLOT.h / 2), ...SLOT, pivot: [0.5, 0.5] }, [
    picture("crate", "stall://crate"),
    picture("$addIconNd", "stall://plus", middle(109, 78)),
    picture("$iconSp", null, middle(109, 66, 98, 98)),
    text("$nameLb", "", { ...sized(SIGN, 25), fill: "#ffffff" }, middle(109, 130, 186, 36)),
    picture("$goldNd", "publicRes://ui/chip-gold", { x: 33, y: 150, w: 152, h: 46 }, [
      picture("coin", "publicRes://ui/coin", middle(26, 22, 40, 40)),
      text("$goldLb", "0", sized(AMOUNT, 27), middle(94, 22, 96, 40)),
    ]),
    sparks("$sparksNd", middle(109, 78)),
    picture("$adIconNd", "stall://shut", {}, [picture("", "publicRes://ui/video", middle(109, 78, 84, 66))]),
  ]),
]);

const slots = [0, 1, 2, 3, 4, 5].map((i) =>
  use(stallItem, { name: `StallItem_${i + 1}`, x: 149 + (i % 3) * 226, y: 214 + Math.floor(i / 3) * 200 }),
);

export const stallPage = page("StallPage", { parts: [part(StallPage)] }, [
  picture("street", "stall://street", { y: STAND_TOP + 30 - 480, ...HIGHER }),
  darkSky(480, { y: STAND_TOP + 30 - 480, w: 750, h: 1760, ...HIGHER }),
  picture("pavement", "stall://pavement", { y: 1334 - 340, ...BELOW }),
  openAir,
  nightGlow({ ...middle(375, STAND_TOP + 640), scale: [4.4, 2.6], ...HIGHER }),
  box("stand", { y: STAND_TOP, w: 750, h: 600, ...HIGHER }, [
    picture("boards", "stall://stand"),
    box("$stallLayer", { w: 750, h: 600 }, slots),
    skeleton("cat", "figures://cat", { x: 600, y: 16, scale: 0.5, plays: "idle" }),
  ]),
  box("$stallRoleLayer", { x: 375, y: 1180, w: 750, pivot: [0.5, 0.5], ...BELOW }),
  videoButton("$raisePriceBtn", "售价 x150%", { x: 22, y: 1200, w: 346, h: 108, size: 39, ...BELOW }),
  videoButton("$sellAllBtn", "一键兜售", { x: 382, y: 1200, w: 346, h: 108, size: 41, ...BELOW }),
  signKey("$closeBtn", "back", { x: 22, y: 26, follow: { y: 0 } }),
  use(menuGold, { x: 122, y: 40, follow: { y: 0 } }),
  box("$orderNd", { x: 22, y: 124, follow: { y: 0 } }),
]);

const rings = ["patient", "hurried"].map((name) => asset(PICTURE, `stall://${name}`));

/** The anchor is between the feet. */
export const stallRole = box("StallRole", { parts: [part(StallRole, { progressSpFrArr: rings })] }, [
  skeleton("$roleSkel", null, at(0, 0)),
  picture("$dialogNd", "stall://wish", { ...at(0, 0, 150, 166), hidden: true, parts: [part(TouchArea)] }, [
    picture("track", "stall://track", middle(75, 70)),
    picture("$frameSp", "stall://patient", { ...middle(75, 70), fill: "radial", fillStart: 0.25, fillRange: -1 }),
    picture("$iconSp", null, middle(75, 70, 78, 78)),
  ]),
]);
