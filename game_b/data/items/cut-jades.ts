import { BUILDING_ID, ITEM_TYPE } from "../../scripts/core/enums";
import { things } from "./things";

const KIND = { Type: ITEM_TYPE.jadeSlicing, Dup: 1 };

/** Can't be carved or auctioned, only sold on the street stall. */
const PLAIN_STONE = things(BUILDING_ID.jadeSlicing, [[130001, "普通石头", 0, 100]], KIND);

const JADES = things(
  BUILDING_ID.jadeSlicing,
  [
    [130002, "豆种白底青", 0, 60000],
    [130003, "豆种淡绿", 1, 80000],
    [130004, "糯种苹果绿", 1, 110000],
    [130005, "糯冰种鸡油黄", 2, 150000],
    [130006, "冰种帝王紫", 2, 250000],
    [130007, "高冰种正阳绿", 3, 450000],
    [130008, "玻璃种帝王绿", 3, 900000],
    [130009, "玻璃种帝王绿", 3, 900000, 900000, 1],
    [130010, "帝王绿", 3, 900000, 900000, 1],
    [130011, "罕见帝王绿", 3, 900000, 900000, 1],
    [130012, "高冰种帝王紫", 3, 900000, 900000, 1],
    [130013, "高冰种帝王黄", 3, 900000, 900000, 1],
    [130014, "高冰种阳绿", 3, 900000, 900000, 1],
  ],
  { ...KIND, Auction: 1 },
);

export const CUT_JADES = [...PLAIN_STONE, ...JADES];
