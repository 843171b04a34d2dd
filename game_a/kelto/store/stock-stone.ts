import type { JadeLoc } from "../geometry";

/** World pose of a stone or its carving at the moment when the carving was sent. */
export interface WorldPose {
  x: number;
  y: number;
  /** Degrees. */
  rot: number;
  scale: number;
}

export interface CarvedJadeData {
  type: string;
  price: number;
  stoneWorld: WorldPose;
  jadeWorld: WorldPose;
  /** Its place on the stone, until it is sent. */
  loc?: JadeLoc;
  /**
   * Its scale in thousandths, until it is sent. `loc` has it too, but is stored with two decimals, which would change
   * the size of small carvings.
   */
  size?: number;
}

/** A raw stone, on offer or owned. Its look and contents are generated from `seed` and `quality`. */
export interface StockStoneData {
  seed: string;
  /** 0 to 1, rounded to two decimals as in the store: otherwise a reload would generate a different stone. */
  quality: number;
  price: number;
  /** Whether the whole skin has been removed. */
  skinned: boolean;
  /** 0 until the stone is first shown. */
  scale: number;
  /** Whether its carvings are with the carver. */
  sent: boolean;
  /** Storage key of the picture of its scraped windows. */
  mask?: string;
  jades?: CarvedJadeData[];
  /** Its position on the workshop's table. */
  x?: number;
  y?: number;
}
