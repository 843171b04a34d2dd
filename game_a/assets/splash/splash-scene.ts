// Letters: @late
import { Camera, Canvas, Label, PICTURE, Sprite } from "#engine/draw";
import { Blocker } from "#engine/input";
import { asset, box, FILL, middle, part, partAt, text, use } from "#engine/layout";
import { Button, button } from "#engine/widgets";
import { GUI } from "../../framework/boot/gui";
import { AgeTips, RealName, Splash, UIStatement } from "../../shell/splash";
import { CAPTION, GOLDEN, ON_PAPER, ON_WOOD, PAGE, shopfront, sized, slate, veil, WINDOW_WIDTH } from "../pieces";
import { privacyPolicy, userAgreement } from "./legal-texts";
import { GAME_NAME, goldKey, sheet } from "./pieces";
import { realName } from "./real-name";
import { statement } from "./statement";

const ADVICE = "本游戏适合年满18周岁的玩家。\n\n请合理安排游戏时间，\n注意休息，理性消费。";

const ageTips = box(
  "AgeTips",
  {
    ...PAGE,
    follow: FILL,
    hidden: true,
    parts: [part(Blocker), part(AgeTips, { btnOk: partAt("sheet/btnOk", Button) })],
  },
  [
    veil(""),
    sheet(600, "适龄提示", [
      text("", ADVICE, { ...sized(ON_PAPER, 34), lineHeight: 1.5 }, middle(WINDOW_WIDTH / 2, 272, 490, 240)),
      goldKey("btnOk", "知道了", { x: 154, y: 432, w: 300, h: 108 }),
    ]),
  ],
);

/** Above the dialogs, since it must always be accessible. */
const ageButton = button("ageBtn", { x: 596, y: 1166, w: 124, h: 144, follow: { x: 0.5, y: 1 } }, [
  slate({ w: 124, h: 148 }),
  text("", "18+", sized(GOLDEN, 52), middle(62, 56)),
  text("", "适龄提示", sized(CAPTION, 24), middle(62, 112)),
]);

const splash = part(Splash, {
  statement: partAt("Canvas/UIStatement", UIStatement),
  realName: partAt("Canvas/RealName", RealName),
  ageTips: partAt("Canvas/AgeTips", AgeTips),
  ageBtn: partAt("Canvas/ageBtn", Button),
  copyright: partAt("Canvas/page/column/copyright", Label),
  logo: partAt("Canvas/page/column/logo", Sprite),
  logoImage: asset(PICTURE, "logo://logo"),
  gameName: GAME_NAME,
});

/** The first scene of builds that ask for consent. The operator must fill in the copyright notice. */
export const splashScene = box("Splash", { parts: [splash] }, [
  box(
    "Canvas",
    { ...middle(0, 0, PAGE.w, PAGE.h), parts: [part(GUI), part(Canvas, { camera: partAt("Canvas/Camera", Camera) })] },
    [
      box("Camera", { parts: [part(Camera)] }),
      box("page", { ...PAGE, follow: FILL }, [
        box("column", { ...PAGE, follow: { x: 0.5, h: 1 } }, [
          shopfront(),
          text("copyright", "", sized(ON_WOOD, 26), { x: 40, y: 1196, w: 530, h: 90, align: "left", follow: { y: 1 } }),
        ]),
      ]),
      use(statement(privacyPolicy, userAgreement), { hidden: true }),
      use(realName),
      ageButton,
      use(ageTips),
    ],
  ),
]);
