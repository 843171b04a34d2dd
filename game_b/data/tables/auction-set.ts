/*
 * Turns one typed object of auction settings into rows of field and value, with ids counted from 1
 * in the order of the properties. A new setting in the middle shifts the ids after it.
 */
import type { AuctionSetRow, AuctionSetValues } from "../../scripts/core/tables/rows";

const VALUES: AuctionSetValues = {
  StartingPrice: 50,
  BannerRange: [5, 8],
  NPCShillRange: [75, 90],
  NPCBattleRate: [
    [3, 100],
    [6, 60],
    [9, 40],
    [999, 10],
  ],
  PlayerBattleRate: [
    [3, 60],
    [6, 80],
    [999, 100],
  ],
  BannerNum: [3, 3],
  SpecialEventRate: 20,
  FirstNPCTalk: "%s#拍品登台，诸位坐稳！起拍价%s，每次加价%s！",
  AfterNPCTalk: "这位老板出价%s！手比心跳还快！还有没有？",
  SpecialEventText: "几个混混占住前排，不让别人举牌。你怎么办？",
  SystemPlanRange: [2, 4],
  GridUnlockCost: [0, 0, 0, -1, -1, -1],
  Brokerage: 20,
};

/**
 * Object.entries loses the link between a field and the type of its value, so the cast restores
 * it.
 */
export const auctionSetRows = Object.entries(VALUES).map(([Field, Value], at) => ({
  Id: at + 1,
  Field,
  Value,
})) as AuctionSetRow[];
