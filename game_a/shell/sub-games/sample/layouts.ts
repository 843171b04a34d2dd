// Only a tile shows them: @unseen
import { Label, Sprite } from "#engine/draw";
import { box, type Child, FILL, middle, nodeAt, part, partAt, picture, shape, text } from "#engine/layout";
import { button } from "#engine/widgets";
import { CENTRED, GOLDEN, ON_GOLD, ON_WOOD, PAGE, pill, sized, slate, ui } from "../../../assets/pieces";
import { SubgameBtn } from "../subgame-btn";

/**
 * The content sits at `middle/page`, the path that `partOf` and the sub-game buttons use. The
 * inner box is moved back by half the page size, so children are placed from the page's corner and
 * not from its centre.
 */
const page = (name: string, children: readonly Child[]) =>
  box(name, { ...PAGE, follow: FILL }, [
    picture("", "resources://places/planks", { ...PAGE, follow: FILL }),
    box("middle", CENTRED, [box("page", { x: -PAGE.w / 2, y: -PAGE.h / 2 }, children)]),
  ]);

/**
 * From x 175 and 400 wide, it is centred on 375 like the title.
 */
const key = (name: string, title: string, y: number) =>
  button(name, { x: 175, y, w: 400, h: 116 }, [
    ui("button-gold", { w: 400, h: 116 }),
    text("", title, sized(ON_GOLD, 48), middle(200, 52)),
  ]);

/**
 * The component finds its parts by their path from the page's root, so the path must change
 * together with the button's name. The buttons start at x 75 and 385, which leaves a gap of 20.
 */
const subGameButton = (index: number) => {
  const own = `middle/page/sub${index}`;
  return button(
    `sub${index}`,
    {
      ...{ x: 75 + index * 310, y: 360, w: 290, h: 300 },
      parts: [
        part(SubgameBtn, {
          icon: partAt(`${own}/icon`, Sprite),
          label: partAt(`${own}/label`, Label),
          red: nodeAt(`${own}/red`),
        }),
      ],
    },
    [
      slate({ w: 290, h: 300 }, [ui("glow", middle(145, 120, 260))]),
      picture("icon", "resources://icon", middle(145, 120, 150)),
      text("label", "", sized(ON_WOOD, 44), middle(145, 244, 250, 60)),
      shape("red", { ...middle(272, 16, 34, 34), fill: "#c9472f", radius: 17 }),
    ],
  );
};

export const hall = page("Hall", [
  text("", "主界面", sized(ON_WOOD, 64), middle(375, 240)),
  [0, 1].map(subGameButton),
  key("more", "更多玩法", 760),
  key("settings", "设置", 910),
]);

/**
 * `CoinState` looks up `time`, `pause` and `coins` by name. The `coins` box is empty until a level
 * fills it.
 */
export const field = page("Field", [
  pill({ x: 40, y: 60, w: 200 }, []),
  text("time", "", GOLDEN, middle(140, 90)),
  button("pause", { x: 610, y: 44, w: 92, h: 92 }, [ui("knob"), ui("gear", middle(46, 46, 52))]),
  box("coins"),
]);

/**
 * This is a prefab of its own because a level makes one copy per coin.
 */
export const coin = button("coin", { w: 130, h: 130 }, [picture("", "resources://gold", { w: 130, h: 130 })]);
