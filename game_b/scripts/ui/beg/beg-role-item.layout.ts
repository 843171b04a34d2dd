import { box, middle, part, picture, shape, text } from "#engine/layout";
import { AMOUNT, sized } from "../../../assets/pieces";
import { BegRoleItem } from "./beg-role-item";

const SIZE = 132;

export const begRoleItem = box("BegRoleItem", { w: SIZE, h: SIZE, pivot: [0.5, 0.5], parts: [part(BegRoleItem)] }, [
  picture("$iconSp", null, middle(SIZE / 2, SIZE / 2, SIZE - 10, SIZE - 10)),
  box("$unlockLayer", { w: SIZE, h: SIZE }, [
    shape("cover", { x: 5, y: 5, w: SIZE - 10, h: SIZE - 10, fill: "#3a1f45b0", radius: 24 }),
    picture("lock", "publicRes://hud/padlock", middle(SIZE / 2, 50)),
  ]),
  picture("frame", "publicRes://hud/frame", { w: SIZE, h: SIZE }),
  picture("$checkedSign", "publicRes://hud/frame-chosen", { w: SIZE, h: SIZE, hidden: true }),
  box("$adUnlockNd", { hidden: true }, [
    picture("video", "publicRes://ui/video", middle(36, 108, 36, 28)),
    text("$adNumLb", "", sized(AMOUNT, 25), middle(86, 108, 70, 36)),
  ]),
]);
