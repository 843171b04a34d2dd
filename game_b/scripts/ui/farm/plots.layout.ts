import { PICTURE } from "#engine/draw";
import { SKELETON, skeleton } from "#engine/figures";
import { asset, at, box, middle, part, picture, text } from "#engine/layout";
import { AMOUNT, sized, turningButton } from "../../../assets/pieces";
import { Dusk } from "../prefabs/street/dusk";
import { OUTDOORS } from "../prefabs/street/night.layout";
import { Sway } from "../prefabs/street/sway";
import { CropItem } from "./crop-item";
import { FarmItem } from "./farm-item";

const PLOT = { w: 216, h: 150 };
const GROUNDS = ["stony", "grassy", "soil"].map((name) => asset(PICTURE, `farm://plot/${name}`));
const STAGES = [1, 2, 3, 4];
const DUSK = [part(Dusk, OUTDOORS)];

export const farmItem = box(
  "FarmItem",
  { ...PLOT, pivot: [0.5, 0.5], parts: [part(FarmItem, { bgSpFrArr: GROUNDS })] },
  [
    picture("$bgSp", "farm://plot/soil", { ...at(0, 0), parts: DUSK }),
    picture("$addNd", "farm://plus", at(0, 0), [
      picture("$seedsNd", "farm://seedling", {
        ...at(30, 34),
        pivot: [0.5, 0.8],
        hidden: true,
        parts: [part(Sway, { degrees: 12, seconds: 1.5 })],
      }),
    ]),
    picture("$unlockNd", "publicRes://hud/padlock", { ...at(0, 0), parts: DUSK }),
    turningButton(
      "$unlockBtn",
      { ...at(0, 6), w: 188, h: 84, size: 35, title: "扩建", videoName: "$adUnlockLayer", hidden: true },
      [
        picture("$goldUnlockLayer", "publicRes://ui/chip-gold", { ...middle(94, 92, 132, 46) }, [
          picture("coin", "publicRes://ui/coin", middle(26, 22, 42, 42)),
          text("$goldLb", "", sized(AMOUNT, 28), middle(82, 23, 80, 42)),
        ]),
      ],
    ),
  ],
);

/** The bubble shows what the crop needs next. */
export const cropItem = box(
  "CropItem",
  {
    ...PLOT,
    pivot: [0.5, 0.5],
    parts: [part(CropItem, { careArr: STAGES.map((stage) => asset(SKELETON, `farm://skel/care${stage}`)) })],
  },
  [
    picture("$iconSp", null, { ...at(0, 23, 210, 190), parts: DUSK }),
    skeleton("$careSkel", null, { ...at(0, -75), hidden: true }),
    box("$stageDialog", at(0, 128, 124, 116), [
      picture(
        "face",
        "farm://bubble",
        at(0, 0),
        STAGES.map((stage) => picture(`stage_${stage}`, `farm://care/${stage}`, { ...at(0, 5), scale: 0.84 })),
      ),
    ]),
  ],
);
