// Not on the first screen: @late
export const JADE_TYPES = [
  "shouzhuo",
  "pingan",
  "wushi",
  "suidi",
  "zhuzi",
  "fazan",
  "ruyi",
  "suo",
  "hulu",
  "guanyin",
  "fo",
  "long",
] as const;

export type JadeType = (typeof JADE_TYPES)[number];

export interface JadeRow {
  id: number;
  type: JadeType;
  name: string;
  /** 1: locked until the player has watched a video for it. */
  ad: 0 | 1;
  scale: number;
  /** Range of scales at which it can be carved. */
  min_scale: number;
  max_scale: number;
  /** Factor on the value of the jade that it is cut from. */
  price: number;
}

/** The rows of the table "config/JadeConfig". */
export const JADE_ROWS: readonly JadeRow[] = [
  { id: 1, type: "shouzhuo", name: "手镯", ad: 0, scale: 1, min_scale: 0.65, max_scale: 1.3, price: 3.5 },
  { id: 2, type: "pingan", name: "平安扣", ad: 0, scale: 0.6, min_scale: 0.39, max_scale: 0.78, price: 2.7 },
  { id: 3, type: "wushi", name: "无事牌", ad: 0, scale: 0.6, min_scale: 0.39, max_scale: 0.78, price: 2.5 },
  { id: 4, type: "suidi", name: "水滴坠", ad: 0, scale: 0.2, min_scale: 0.13, max_scale: 0.26, price: 0.6 },
  { id: 5, type: "zhuzi", name: "珠子", ad: 1, scale: 0.2, min_scale: 0.13, max_scale: 0.26, price: 0.7 },
  { id: 6, type: "fazan", name: "发簪", ad: 1, scale: 0.8, min_scale: 0.52, max_scale: 1.04, price: 0.75 },
  { id: 7, type: "ruyi", name: "如意", ad: 1, scale: 0.7, min_scale: 0.455, max_scale: 0.91, price: 2.7 },
  { id: 8, type: "suo", name: "锁", ad: 1, scale: 0.65, min_scale: 0.4225, max_scale: 0.845, price: 2.8 },
  { id: 9, type: "hulu", name: "葫芦", ad: 1, scale: 0.45, min_scale: 0.2925, max_scale: 0.585, price: 1.9 },
  { id: 10, type: "guanyin", name: "观音", ad: 1, scale: 0.5, min_scale: 0.325, max_scale: 0.65, price: 1.8 },
  { id: 11, type: "fo", name: "佛", ad: 1, scale: 0.5, min_scale: 0.325, max_scale: 0.65, price: 2.3 },
  { id: 12, type: "long", name: "龙", ad: 1, scale: 0.5, min_scale: 0.325, max_scale: 0.65, price: 2.5 },
];

/** Side of the square that holds a jade's pictures, at scale 1. */
export const JADE_SIZE = 420;
