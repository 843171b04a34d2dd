import type { JadeLoc } from "../geometry";

/** Where a stone or its carving lay in the world when the carving was sent. */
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
  /** Its place on the stone: read when an unsent stone comes to the bench, never written by sending. */
  loc?: JadeLoc;
}

/** One raw stone, on offer or owned. Its look and its inside are made anew from `seed` and `quality`. */
export interface StockStoneData {
  seed: string;
  /** 0 to 1, in hundredths: it is stored so, and a finer one would give another stone after a restart. */
  quality: number;
  price: number;
  /** The whole skin is off. */
  skinned: boolean;
  /** 0 until the stone is first shown. */
  scale: number;
  /** Its carvings are with the carver. */
  sent: boolean;
  /** Key of the stored picture of its windows. */
  mask?: string;
  jades?: CarvedJadeData[];
  /** Its place on the table. */
  x?: number;
  y?: number;
}
