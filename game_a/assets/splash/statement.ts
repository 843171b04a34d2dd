// The splash comes before the shop's first screen, which doesn't need its letters: @late
import { Label, type TextStyle } from "#engine/draw";
import { Blocker } from "#engine/input";
import { box, FILL, middle, nodeAt, part, partAt, text } from "#engine/layout";
import { autoLayout, Button, button, ScrollView, scrollView } from "#engine/widgets";
import { type LegalText, UIStatement } from "../../shell/splash";
import { ON_PAPER, PAGE, sized, ui, veil, WINDOW_WIDTH } from "../pieces";
import { GAME_NAME, goldKey, sheet, woodKey } from "./pieces";

const HEIGHT = 640;
const BLOCKS = 4;
const PROSE: TextStyle = { font: "sans-serif", size: 28, lineHeight: 1.6, fill: "#3a1d0d" };
/** Leaves space at the bottom for the age rating. */
const PAPER = { x: 32, y: 32, w: PAGE.w - 64, h: PAGE.h - 212 };
const COLUMN = { x: PAPER.x + 56, w: PAPER.w - 112 };

const link = (name: string, title: string, x: number) =>
  button(name, { x, y: 306, w: 228, h: 92 }, [
    ui("tile", { w: 228, h: 92 }),
    text("", title, { ...sized(ON_PAPER, 36), fill: "#a5281a" }, middle(114, 44)),
  ]);

const legalPage = box("view", { ...PAGE, follow: FILL, hidden: true, parts: [part(Blocker)] }, [
  veil(""),
  ui("window", { ...PAPER, follow: { x: 0.5, h: 1 } }),
  text("title", "", sized(ON_PAPER, 40), { ...middle(PAGE.w / 2, 116, 470, 64), follow: { x: 0.5 } }),
  button("BtnBack", { x: 66, y: 72, w: 88, h: 88, follow: { x: 0.5 } }, [
    ui("knob", { w: 88, h: 88 }),
    ui("sign-back", middle(44, 44, 46)),
  ]),
  scrollView(
    "scroll",
    { ...COLUMN, y: 180, h: PAPER.h - 190, follow: { x: 0.5, h: 1 } },
    autoLayout(
      "content",
      { gap: 28, margins: 8 },
      Array.from({ length: BLOCKS }, (_, index) =>
        text(`block${index}`, "", PROSE, { x: 0, w: COLUMN.w, align: "left", verticalAlign: "top" }),
      ),
    ),
  ),
]);

const buttonAt = (path: string) => partAt(path, Button);

const CONSENT = "进入游戏前，请阅读并同意\n以下协议与政策。";

/** The dialog that shows these texts. */
export const statement = (privacyPolicy: LegalText, userAgreement: LegalText, request = CONSENT) =>
  box(
    "UIStatement",
    {
      ...PAGE,
      follow: FILL,
      parts: [
        part(Blocker),
        part(UIStatement, {
          btnOk: buttonAt("sheet/btnOk"),
          btnOk1: buttonAt("sheet/btnOk1"),
          BtnNo: buttonAt("sheet/BtnNo"),
          BtnYS: buttonAt("sheet/BtnYS"),
          BtnXY: buttonAt("sheet/BtnXY"),
          view: nodeAt("view"),
          BtnBack: buttonAt("view/BtnBack"),
          title: partAt("view/title", Label),
          scroll: partAt("view/scroll", ScrollView),
          content: nodeAt("view/scroll/content"),
          gameName: GAME_NAME,
          privacyPolicy,
          userAgreement,
        }),
      ],
    },
    [
      veil(""),
      sheet(HEIGHT, "用户协议与隐私政策", [
        text("", request, { ...sized(ON_PAPER, 34), lineHeight: 1.5 }, middle(WINDOW_WIDTH / 2, 220)),
        link("BtnXY", "用户协议", 66),
        link("BtnYS", "隐私政策", 314),
        woodKey("BtnNo", "不同意", { x: 66, y: 464, w: 228, h: 108 }),
        goldKey("btnOk", "同意", { x: 314, y: 464, w: 228, h: 108 }),
        goldKey("btnOk1", "关闭", { x: 154, y: 464, w: 300, h: 108 }),
      ]),
      legalPage,
    ],
  );
