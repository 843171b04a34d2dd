// Letters: @late
import { Blocker } from "#engine/input";
import { box, FILL, part, partAt, shape, text } from "#engine/layout";
import { Button, EditBox, editBox } from "#engine/widgets";
import { RealName } from "../../shell/splash";
import { ON_PAPER, PAGE, sized, veil } from "../pieces";
import { goldKey, sheet } from "./pieces";

const field = (name: string, caption: string, prompt: string, y: number, maxLength?: number) => [
  text("", caption, { ...sized(ON_PAPER, 32), fill: "#a5281a" }, { x: 64, y, w: 480, h: 44, align: "left" }),
  editBox(name, { ...sized(ON_PAPER, 34), weight: 700 }, { x: 64, y: y + 52, w: 480, h: 88, prompt, maxLength }, [
    shape("", { w: 480, h: 88, fill: "#b0763a", radius: 16 }),
    shape("", { x: 2, y: 4, w: 476, h: 82, fill: "#fdf5df", radius: 14 }),
  ]),
];

export const realName = box(
  "RealName",
  {
    ...PAGE,
    follow: FILL,
    hidden: true,
    parts: [
      part(Blocker),
      part(RealName, {
        inputName: partAt("sheet/inputName", EditBox),
        inputNumber: partAt("sheet/inputNumber", EditBox),
        commitBtn: partAt("sheet/commitBtn", Button),
      }),
    ],
  },
  [
    veil(""),
    sheet(724, "实名认证", [
      field("inputName", "姓名", "请输入真实姓名", 164),
      field("inputNumber", "身份证号", "请输入身份证号", 340, 18),
      goldKey("commitBtn", "提交", { x: 144, y: 552, w: 320, h: 112 }),
    ]),
  ],
);
