import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { MemoryStore, storage } from "#engine/page";
import { clock } from "#engine/time";
import { begindata, beginmdata } from "./records";
import { loaddata, loadinserttime } from "./saves";
import { state } from "./state";

function load(texts: Record<string, unknown> = {}): typeof state {
  const entries = Object.entries(texts).map(([key, text]) => [
    key,
    typeof text === "string" ? text : JSON.stringify(text),
  ]);
  storage.use(new MemoryStore(Object.fromEntries(entries)));
  loaddata();
  return state;
}

beforeEach(() => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  vi.spyOn(console, "error").mockImplementation(() => {});
  clock.wallTime = new Date(2026, 2, 9, 23, 30).getTime();
});
afterEach(() => vi.restoreAllMocks());

test("the first start stores the defaults, and uses copies of them", () => {
  const { data, mdata } = load();
  expect(storage.get("GameData")).toBe(
    '{"level":1,"sound":true,"vibrate":true,"mygoldnum":0,"coin":0,"skindata":[[1,0,0,0,0,0,0,0,0],' +
      `${"[0,0,0,0,0,0,0,0,0],".repeat(5)}[0,0,0,0,0,0,0,0,0]],"usingskin":0,"watchvideotimes":0,"signday":0,` +
      '"lastsignday":{"day":1,"month":0,"year":0},"shiyongskin":-1,"shiyongtime":0,"lasttime":0,"tips":[1,1,1,1,1],' +
      '"today":{"day":1,"month":0,"year":0},"freechoujinag":1,"lastlevel":1,"inserttime":8,"bannertime":5,' +
      '"getsignskin":5,"spskins":[0,0,0,0,0,0,0,0,0]}',
  );
  expect(storage.get("MissionData")).toBe(
    '{"sign":[1,0,0],"vedio":[6,0,0],"skip":[2,0,0],"zhuanpan":[5,0,0],"box":[5,0,0]}',
  );
  data.skindata[0][3] = mdata.sign[1] = 1;
  expect([begindata.skindata[0][3], beginmdata.sign[1]]).toEqual([0, 0]);
});

test.each([
  [{ level: 9, lastlevel: 7 }, { lastlevel: 5 }],
  [{ level: 10, lastlevel: 10 }, { lastlevel: 4 }],
  [{ level: 40 }, { lastlevel: 4 }],
  [{ level: 21 }, { lastlevel: 5 }],
  [
    { level: 7, lastlevel: 99, usingskin: 40 },
    { lastlevel: 7, usingskin: 0 },
  ],
  [{ signday: 5 }, { getsignskin: 5 }],
  [{ signday: 6 }, { getsignskin: 12 }],
  [{ signday: 13 }, { getsignskin: 19 }],
  [
    { level: null, mygoldnum: 70, sound: false, lastsignday: 3 },
    { level: 1, mygoldnum: 70, sound: false, lastsignday: { year: 0 } },
  ],
  [{ skindata: [[0, 1]] }, { skindata: [[1, 1, 0, 0, 0, 0, 0, 0, 0], ...begindata.skindata.slice(1)] }],
])("the record %j loads as %j", (GameData, expected) => {
  load({ GameData });
  expect(JSON.parse(storage.get("GameData")!)).toMatchObject(expected);
});

test("missions in an older format keep their progress", () => {
  const { mdata } = load({ MissionData: { share: [3, 1, 0], box: [5, 2, 0], sign: [1, 1, 2] } });
  expect(JSON.stringify(mdata)).toBe(JSON.stringify({ ...beginmdata, sign: [1, 1, 2], box: [5, 2, 0] }));
});

test.each(['{"level":', "null", "[1]"])("the text %s counts as missing", (GameData) => {
  expect(load({ GameData }).data).toEqual(begindata);
  expect(console.error).toHaveBeenCalledOnce();
});

test.each([
  ["an earlier version's", { ...begindata, tips: undefined, lastlevel: undefined }, 0],
  ["a half-filled", { level: 8 }, 1],
  ["a broken", { ...begindata, skindata: [[1]] }, 1],
])("%s record is loaded with the right number of complaints", (_, GameData, lines) => {
  load({ GameData });
  expect(console.error).toHaveBeenCalledTimes(lines);
});

test.each([
  ["20260309", 0, 4],
  ["20260308", 1, 0],
  ["20260310", 1, 0],
])("after %s, %i spins are free and %i are counted, in the store too", (Data_Day, free, counted) => {
  load({ GameData: { freechoujinag: 0 }, MissionData: { zhuanpan: [5, 4, 0] }, Data_Day });
  loadinserttime();
  expect(JSON.parse(storage.get("GameData")!).freechoujinag).toBe(free);
  expect(JSON.parse(storage.get("MissionData")!).zhuanpan[1]).toBe(counted);
  expect(storage.get("Data_Day")).toBe("20260309");
});
