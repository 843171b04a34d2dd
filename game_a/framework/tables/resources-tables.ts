import type { AudioRow } from "../audio/audio-manager";
import { ConfigTable } from "./config-table";

export type E_res = "gold" | "diamond" | "energy";

export interface ResRow {
  id: number;
  name: string;
  init_cnt: number;
  /** "bundle://path". */
  icon: string;
  res: E_res;
}

export interface SubGameRow {
  id: number;
  /** A path in the bundle "resources". */
  icon: string;
  name: string;
  bundle: string;
  /** Above 0: has a button on the main screen. Below 0: is in the list of more games. */
  slot: number;
  ad: number;
  cd: number;
  /** The chapter of the main game that unlocks it. */
  unlockLevel: number;
  index: number;
  enabled: number;
  /** Above 0: has a red dot until it is first tapped. */
  highlight: number;
  remove_res: number;
}

/** A sample table with every supported type of cell. */
export interface SampleRow {
  id: number;
  id2: number;
  id3: number;
  name: string;
  value: number;
  isAA: boolean;
  stringArr: string[];
  intArr: number[];
  floatArr: number[];
  stringArr2: string[][];
  intArr2: number[][];
  floatArr2: number[][];
  enum1: "aaa" | "cvv";
  enum2: "aa" | "bb";
  map: Record<string, number | string>;
  mapArr: Record<string, number | string>[];
}

export const AudioConfig2 = new ConfigTable<AudioRow>("AudioConfig");
export const ResConfig = new ConfigTable<ResRow>("ResConfig");
export const SampleConfig = new ConfigTable<SampleRow>("SampleConfig");
export const SubGameConfig = new ConfigTable<SubGameRow>("SubGameConfig");
