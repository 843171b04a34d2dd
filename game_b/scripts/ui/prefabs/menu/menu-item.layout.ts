import { Label } from "#engine/draw";
import { at, box, middle, nodeAt, part, partAt, picture } from "#engine/layout";
import { autoLayout } from "#engine/widgets";
import { districtKey, hudKey, infoFrame, page, phoneKey, roadmapKey } from "../../../../assets/pieces";
import { MenuItem } from "./menu-item";
import { PhoneBell } from "./phone-bell";
import { RoadmapCountdown } from "./roadmap-countdown";

const ROADMAP = "$topUi/$gamePlanBtn/top";
const countdown = part(RoadmapCountdown, {
  plate: nodeAt(`${ROADMAP}/plate`),
  label: partAt(`${ROADMAP}/plate/$gamePlanLb`, Label),
});

const PHONE = "$bottomUi/$phoneBtn/top";
const bell = part(PhoneBell, {
  icon: nodeAt(`${PHONE}/icon`),
  waves: nodeAt(`${PHONE}/waves`),
  dot: nodeAt(`${PHONE}/$phoneRedDotNd`),
});

const VIDEO = picture("$blowAdIcon", "publicRes://ui/video", middle(104, 8));

/** Information about the player is at the top; buttons that lead elsewhere are at the bottom, near the thumb. */
export const menuItem = page("MenuItem", { parts: [part(MenuItem)] }, [
  box("$topUi", { x: 375, w: 750, h: 400, pivot: [0.5, 0], follow: { x: 0.5, y: 0 } }, [
    infoFrame("$infoFrame", { x: 18, y: 26 }),
    roadmapKey("$gamePlanBtn", "$gamePlanLb", { ...at(87, -72), parts: [countdown] }),
    hudKey("$setBtn", "gear", "", { x: 652, y: 26, w: 76, h: 76 }),
    autoLayout("offers", { x: 612, y: 150, w: 116, gap: 22 }, [
      hudKey("$sidebarBtn", "gift", "领取奖励", { finish: "leaf", hidden: true }),
      hudKey("$blowBtn", "blow", "吹气挑战", {}, [VIDEO]),
    ]),
  ]),
  box("$bottomUi", { x: 375, y: 1334, w: 750, h: 420, pivot: [0.5, 1], follow: { x: 0.5, y: 1 } }, [
    districtKey("$richAreaBtn", "city", "富人区", { x: 608, y: 112 }),
    districtKey("$slumBtn", "slum", "贫民区", { x: 608, y: 112 }),
    autoLayout("ways", { x: 24, y: 280, h: 112, runs: "row", gap: 20 }, [
      hudKey("$goOutBtn", "door", "出门"),
      hudKey("$houseBtn", "home", "回家"),
      hudKey("$bagBtn", "bag", "背包"),
      hudKey("$housePropertyBtn", "estates", "房产"),
      hudKey("$begBtn", "beg", "乞讨"),
    ]),
    phoneKey("$phoneBtn", "$phoneRedDotNd", { x: 584, y: 238, parts: [bell] }),
  ]),
]);
