import { middle, part, picture, text } from "#engine/layout";
import { dialog, mainButton, page, price, rays, sized, TALK, travelButton } from "../../../assets/pieces";
import { SidebarPage } from "./sidebar-page";

const W = 640;
const KEY = { x: 130, y: 396, w: 380 };

export const sidebarPage = page("SidebarPage", { parts: [part(SidebarPage)] }, [
  dialog(
    "侧边栏奖励",
    { w: W, h: 534, close: "$closeBtn", behind: [rays("$lightNd", middle(W / 2, 150, 1000, 1000))] },
    [
      picture("gift", "sidebar://gift", middle(W / 2, 154)),
      price("$coinLb", "", W / 2, 290, 46),
      text("descLb", "从侧边栏进入游戏，就能领取", sized(TALK, 28), middle(W / 2, 350, W - 60, 50)),
      travelButton("$openSidebarBtn", "去侧边栏", KEY),
      mainButton("$getSidebarAwardBtn", "领取奖励", KEY),
    ],
  ),
]);
