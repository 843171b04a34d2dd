/*
 * Holds the configuration tables as typed literals, keyed by the paths under which the bundle
 * offers them. Rows are written as lists and indexed by `rowsById`.
 */
import { rowsById } from "../../framework/tables/config-table";
import type { ResRow, SampleRow, SubGameRow } from "../../framework/tables/resources-tables";

/**
 * Has a value for each kind of column, including nested lists and maps with differing keys. The
 * second sample row is a shallow copy, so both are passed with the same lists and maps.
 */
const sample: SampleRow = {
  id: 1,
  id2: 20,
  id3: 1e21,
  name: "sample",
  value: 1.5,
  isAA: true,
  stringArr: ["a", "b"],
  intArr: [1, 2],
  floatArr: [0.5, 1.25],
  stringArr2: [["a"], ["b", "c"]],
  intArr2: [[1], [2, 3]],
  floatArr2: [[0.5], [1.5, 2.5]],
  enum1: "aaa",
  enum2: "aa",
  map: { count: 3, kind: "gold" },
  mapArr: [{ count: 1 }, { kind: "energy" }],
};

/**
 * The icons of `ResConfig` are addresses of pictures in this bundle, so they must change together
 * with the names in `pictures.ts`.
 */
export const TABLES = {
  "config/AudioConfig": {},
  "config/ResConfig": rowsById<ResRow>([
    { id: 1, name: "金币", init_cnt: 100, icon: "resources://gold", res: "gold" },
    { id: 2, name: "钻石", init_cnt: 0, icon: "resources://diamond", res: "diamond" },
    { id: 101, name: "体力", init_cnt: 5, icon: "resources://energy", res: "energy" },
  ]),
  "config/SampleConfig": rowsById<SampleRow>([sample, { ...sample, id: 2, isAA: false, enum1: "cvv", enum2: "bb" }]),
  "config/SubGameConfig": rowsById<SubGameRow>([
    {
      id: 1,
      icon: "icon/pd",
      name: "副玩法1",
      bundle: "sub_test01",
      slot: 1,
      ad: 1,
      cd: 1800,
      unlockLevel: 3,
      index: 0,
      enabled: 1,
      highlight: 0,
      remove_res: 0,
    },
  ]),
};
