import { BUILDING_ID } from "../../../game_b/scripts/core/enums";
import { driver } from "./game";
import { centreOf, drag, tap, tapAt, wait } from "./touch";

export const PAGE_OF: Record<BUILDING_ID, string> = {
  [BUILDING_ID.house]: "HousePage",
  [BUILDING_ID.slum]: "SlumPage",
  [BUILDING_ID.richArea]: "RichAreaPage",
  [BUILDING_ID.shop]: "ShopPage",
  [BUILDING_ID.quarry]: "QuarryPage",
  [BUILDING_ID.stall]: "StallPage",
  [BUILDING_ID.wish]: "WishPage",
  [BUILDING_ID.farm]: "FarmPage",
  [BUILDING_ID.fishery]: "FisheryPage",
  [BUILDING_ID.hunt]: "HuntPage",
  [BUILDING_ID.pub]: "PubPage",
  [BUILDING_ID.jade]: "JadePage",
  [BUILDING_ID.jadeSlicing]: "JadeSlicingPage",
  [BUILDING_ID.jadeSculpture]: "JadeSculpturePage",
  [BUILDING_ID.auction]: "AuctionPage1",
  [BUILDING_ID.mountain]: "MountainPage",
  [BUILDING_ID.downstairs]: "DownstairsPage",
  [BUILDING_ID.refuge]: "RefugePage",
};

const DISTRICTS = ["HousePage", "SlumPage", "RichAreaPage", "RefugePage"] as const;
type District = (typeof DISTRICTS)[number];

/** For each page: the district from which it is reached, and what must be tapped there. */
const DOORS: Record<string, [district: District | "any", door: string]> = {
  ShopPage: ["SlumPage", "shop"],
  QuarryPage: ["SlumPage", "quarry"],
  StallPage: ["SlumPage", "stall"],
  WishPage: ["SlumPage", "mountain"],
  HuntPage: ["SlumPage", "mountain"],
  MountainPage: ["SlumPage", "mountain"],
  FarmPage: ["SlumPage", "farm"],
  FisheryPage: ["SlumPage", "fishery"],
  MerchantPage: ["SlumPage", "npc"],
  MerchantPage2: ["SlumPage", "npc"],
  "Contract 8": ["SlumPage", "farm"],
  "Contract 9": ["SlumPage", "fishery"],
  "Contract 12": ["RichAreaPage", "jade"],
  "Contract 13": ["RichAreaPage", "slicing"],
  "Contract 14": ["RichAreaPage", "sculpture"],
  "Contract 15": ["RichAreaPage", "auction"],
  "Earnings 8": ["SlumPage", "farm/BuildEarningItem/sureBtn"],
  "Earnings 9": ["SlumPage", "fishery/BuildEarningItem/sureBtn"],
  "Earnings 12": ["RichAreaPage", "jade/BuildEarningItem/sureBtn"],
  "Earnings 13": ["RichAreaPage", "slicing/BuildEarningItem/sureBtn"],
  "Earnings 14": ["RichAreaPage", "sculpture/BuildEarningItem/sureBtn"],
  "Earnings 15": ["RichAreaPage", "auction/BuildEarningItem/sureBtn"],
  PubPage: ["RichAreaPage", "pub"],
  JadePage: ["RichAreaPage", "jade"],
  JadePlotPage: ["RichAreaPage", "jade"],
  JadeSlicingPage: ["RichAreaPage", "slicing"],
  JadeSculpturePage: ["RichAreaPage", "sculpture"],
  AuctionPage1: ["RichAreaPage", "auction"],
  AuctionPlotPage: ["RichAreaPage", "auction"],
  DownstairsPage: ["HousePage", "goDownstairsBtn"],
  HousePropertyPage: ["HousePage", "MenuItem/housePropertyBtn"],
  ChatListPage: ["any", "MenuItem/phoneBtn"],
  BegPage: ["any", "MenuItem/begBtn"],
};

const KEYS: Record<District, Partial<Record<District, string>>> = {
  HousePage: { SlumPage: "goOutBtn", RichAreaPage: "goOutBtn", RefugePage: "goOutBtn" },
  SlumPage: { HousePage: "houseBtn", RichAreaPage: "richAreaBtn" },
  RichAreaPage: { HousePage: "houseBtn", SlumPage: "slumBtn", RefugePage: "slumBtn" },
  RefugePage: { HousePage: "goOutBtn", SlumPage: "goOutBtn", RichAreaPage: "goOutBtn" },
};

export const isDistrict = (page: string): page is District => DISTRICTS.includes(page as District);

/** Makes one tap towards the page, starting in the current district. Returns false if there was nothing to tap. */
export async function goTowards(page: string, from: District): Promise<boolean> {
  const [district, door] = isDistrict(page) ? [page, ""] : (DOORS[page] ?? []);
  if (!district) throw new Error(`There is no way to ${page}`);
  if (district !== from && district !== "any") {
    if (from === "SlumPage" && district === "RefugePage") return enter("SlumPage/refugeBtn");
    return tap(`${from}/MenuItem/${KEYS[from][district]}`);
  }
  const isOnFrame = door.includes("Btn") && !page.startsWith("Earnings");
  return isOnFrame ? tap(`${from}/${door}`) : enter(`${from}/${door}`);
}

const SIDE = 45;
const WIDTH = 390;

/** Positions on a building. Each attempt uses another one, since bubbles and hints may cover a part of it. */
const SPOTS = [
  [0.5, 0.5],
  [0.5, 0.25],
  [0.3, 0.4],
  [0.7, 0.7],
];
let taps = 0;

/** Scrolls the street until the building can be tapped. */
async function enter(path: string): Promise<boolean> {
  for (let tries = 0; tries < 8; tries++) {
    const place = centreOf(path);
    if (!place) return false;
    const way = place.x < SIDE ? SIDE - place.x : Math.min(0, WIDTH - SIDE - place.x);
    if (way === 0) break;
    const by = Math.max(-260, Math.min(260, way + Math.sign(way) * 40));
    const from = { x: WIDTH / 2 - by / 2, y: 480 };
    await drag([from, { x: from.x + by, y: from.y }], 0.4);
    await wait(0.5);
  }
  const found = driver.find(path);
  if (!found?.visible) return false;
  const [across, down] = SPOTS[taps++ % SPOTS.length];
  await tapAt({ x: found.x + across * found.width, y: found.y + down * found.height });
  return true;
}

const WAYS_OUT = ["closeBtn", "backBtn", "putDownPhoneBtn", "finishChatBtn", "sureBtn"];

export async function leave(page: string): Promise<boolean> {
  for (const button of WAYS_OUT) if (await tap(`${page}/${button}`)) return true;
  return false;
}
