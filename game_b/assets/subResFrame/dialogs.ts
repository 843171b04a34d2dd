import { at, middle, part, shape, text } from "#engine/layout";
import { DialogToast } from "../../FrameWork/dialogs/dialog-toast";
import { DialogUIBase } from "../../FrameWork/dialogs/dialog-ui-base";
import { LoadingSign } from "../../FrameWork/dialogs/loading-sign";
import { dialog, mainButton, page, sized, slate, TALK, TALK_LIGHT, travelButton, videoButton } from "../pieces";

/** Above the ribbon of the reward dialog. */
const PLACE = at(0, 368, 300, 80);

export const dialogToast = slate("DialogToast", { ...PLACE, w: 300, h: 80, parts: [part(DialogToast)] }, [
  text("words", "提示信息", { ...sized(TALK_LIGHT, 32), lineHeight: 1.4 }, at(0, 0)),
]);

export const dialogLoading = shape(
  "DialogLoading",
  { ...at(0, 0, 220, 110), fill: "#2f1a3dcc", radius: 55, parts: [part(LoadingSign)] },
  [-56, 0, 56].map((x) => shape("", { ...at(x, 0, 30, 30), fill: "#ffcf4a", radius: 15 })),
);

const frameDialog = (name: string, ...holds: Parameters<typeof dialog>) =>
  page(name, { parts: [part(DialogUIBase)] }, dialog(...holds));

export const dialogAddPower = frameDialog("DialogAddPower", "体力不足", { h: 420 }, [
  text("words", "赶紧领取体力吧", sized(TALK, 36), middle(353, 150)),
  travelButton("cancel", "算了", { x: 38, y: 250 }),
  videoButton("get", "领取", { x: 368, y: 250 }),
]);

export const dialogAddPowerAll = frameDialog("DialogAddPowerAll", "无限体力", { h: 480 }, [
  text("hours", "24小时", sized(TALK, 52), middle(353, 140)),
  text("count", "0/3", sized(TALK, 34), middle(353, 220)),
  travelButton("cancel", "不了，谢谢", { x: 38, y: 310 }),
  videoButton("get", "免费领取", { x: 368, y: 310 }),
]);

export const dialogSetting = frameDialog("DialogSetting", "设置", { h: 420, close: "close" }, [
  mainButton("sound", "声音", { x: 203, y: 100 }),
  mainButton("shake", "震动", { x: 203, y: 240 }),
]);
