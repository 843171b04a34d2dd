/*
 * Previews the reward dialog in its two layouts, with sample crops in place of real winnings.
 * `reward` picks the layout from the number of things, and the two tiles at the end call it with
 * four and with nine of them.
 */
import { type Child, middle } from "#engine/layout";
import { autoLayout, scrollView } from "#engine/widgets";
import { tile } from "#tools/tile";
import { backdrop, dialog, itemCell, mainButton, PRICE, page, price, turningRays, videoButton } from ".";

const CROPS: [icon: number, name: string, count: number][] = [
  [80010, "金玉米", 3],
  [80003, "番茄", 2],
  [80006, "紫茄子", 1],
  [80041, "雪梨", 2],
  [80005, "黄瓜", 1],
  [80008, "荷兰豆", 1],
  [80047, "头茬草莓", 1],
  [80036, "毛桃", 1],
  [80032, "向日葵", 1],
];

/**
 * Cells are named by position, from `cell0`. Only the second is marked as wanted, so both tiles
 * show that state.
 */
const cells = (things: typeof CROPS): Child[] =>
  things.map(([icon, title, count], i) =>
    itemCell(`cell${i}`, { icon: `publicRes://img/itemIcon/${icon}`, title, count: `x${count}`, isWanted: i === 1 }),
  );

/** What was won: up to five things stand in a row, more of them in a grid that scrolls. */
function reward(things: typeof CROPS, total: string) {
  const many = things.length > 5;
  // Everything below the list is placed from this height: a height of 800 gives a list of 508 and
  // buttons at 634, while 560 gives 268 and 394.
  const h = many ? 800 : 560;
  const content = many
    ? autoLayout("content", { runs: "grid", w: 668, gap: [51, 26], margins: { left: 25, top: 24 } }, cells(things))
    : autoLayout("content", { ...middle(334, 134, 0, 158), runs: "row", gap: 18 }, cells(things));
  return page("GetItemPage", {}, [
    backdrop(),
    dialog("获得物品", { h, up: -20, behind: [turningRays("$lightNd", middle(353, 120, 1080, 1080))] }, [
      scrollView("$itemSv", { x: 19, y: 30, w: 668, h: h - 292, runs: many ? "down" : "none" }, content),
      price("$allPriceLb", `总价值：[color=${PRICE}]${total}[/color]`, 353, h - 228, 33),
      mainButton("$getAwardBtn", "放入背包", { x: 34, y: h - 166, w: 296, size: 38 }),
      videoButton("$getDoubleAwardBtn", "双倍领取", { x: 354, y: h - 166, w: 318, size: 38 }),
    ]),
  ]);
}

export const few = tile("Reward: a row", { background: "#5fbfe8" }, ({ add }) =>
  add(reward(CROPS.slice(0, 4), "1240")),
);
export const many = tile("Reward: a grid", { background: "#5fbfe8" }, ({ add }) => add(reward(CROPS, "1590")));
