/*
 * Lists the characters and finds them for the other tables. One person may have several rows with
 * the same name but different ids, for other figures or outfits. Since a search by name stops at
 * the first match, the main row must stay above the variants.
 */
import type { NpcRow } from "../../scripts/core/tables/rows";

/**
 * Variants may share the portrait of the main row: 7001 and 7003 both use Profile 3003. Skin is
 * only given where a figure wears another outfit.
 */
const ROWS: [NpcId: number, Name: string, File: string | null, Profile: number, Skin?: string][] = [
  [1001, "林远", "hero", 1001],
  [1101, "唐八斗", "auctioneer", 1101],
  [2001, "苗青禾", "heiress", 2001],
  [2003, "白三娘", "boss", 2003],
  [2004, "宋大夫", "sage", 2004],
  [3001, "大舅妈", "aunt", 3001],
  [3002, "大舅", "uncle", 3002],
  [3003, "钱多宝", "cousin", 3003],
  [3101, "二舅", "cook", 3101],
  [3102, "二舅妈", null, 3102],
  [3201, "三舅", "actor", 3201],
  [3401, "钱多珠", "madam", 3401],
  [3501, "小舅", "beggar", 3501],
  [4001, "胡大吉", "banker", 4001],
  [5001, "陈婆婆", "granny", 5001],
  [5002, "阿强", "bruiser", 5002],
  [5003, "老石", "miner", 5003],
  [5004, "鱼伯", "fisherman", 5004],
  [5005, "田小穗", "farmer", 5005],
  [5006, "阿布", "drummer", 5006],
  [5007, "行商老郝", "merchant", 5007],
  [5008, "马队长", "officer", 5008],
  [5009, "糖糖", "girl", 5009],
  [5010, "弹弓", "boy", 5010],
  [5011, "气球妈妈", null, 5011],
  [5012, "气球", "tot", 5012],
  [6001, "苗老爷", "squire", 6001],
  [7001, "钱多宝", "cousin", 3003],
  [7002, "钱多珠", "madam", 3401],
  [7003, "钱多宝", "cousin", 3003],
  [7004, "老石", "miner", 5003, "father"],
  [7005, "小舅", "beggar", 3501, "gown"],
  [8001, "猫先生", "cat", 8001],
  [8002, "巷口黄狗", "dog", 8002],
  [8003, "山羊", "goat", 8003],
  [8004, "野猪", "pig", 8004],
  [8005, "梅花鹿", "deer", 8005],
  [8006, "公鸡", "rooster", 8006],
  [8007, "大舅的鹅", "goose", 8007],
  [8008, "白鹤", "crane", 8008],
  [9001, "苗青禾", "heiress", 9001],
  [9101, "钱家一家亲", null, 9101],
  [9102, "石巷热心群", null, 9102],
];

/**
 * A character without a File gets null as FileAction too, so no animation is named for a missing
 * figure.
 */
export const npc: NpcRow[] = ROWS.map(([NpcId, Name, File, Profile, Skin = null]) => ({
  NpcId,
  Name,
  File,
  FileAction: File && "idle",
  Skin,
  Profile,
}));

/** Finds a character by id, or the first with this name. */
export function npcOf(person: string | number): NpcRow {
  // The name 钱多宝 gives row 3003, while the id 7001 gives his later figure. Comparison is strict,
  // so an id passed as a string finds nothing.
  const row = npc.find(({ NpcId, Name }) => NpcId === person || Name === person);
  // Failing at once shows a misspelt name while the tables are built, not later in a scene.
  if (!row) throw new Error(`Nobody is called "${person}"`);
  return row;
}
