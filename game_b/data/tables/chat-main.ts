/*
 * Builds the contact list: first single people, then group chats. Every name, including those of
 * the groups, must exist in the character table, or loading throws.
 */
import type { ChatMainRow } from "../../scripts/core/tables/rows";
import { npcOf } from "./npc";

const PEOPLE =
  "苗青禾 白三娘 宋大夫 大舅妈 大舅 钱多宝 二舅 二舅妈 三舅 钱多珠 小舅 陈婆婆 阿强 老石 鱼伯 田小穗 阿布 行商老郝 马队长 糖糖 弹弓 气球妈妈 苗老爷 唐八斗";

/** Group chats, and the member whose portrait they show. */
const GROUPS = { 钱家一家亲: "大舅", 石巷热心群: "陈婆婆" };

/**
 * A person is their own face; a group borrows the portrait id of one member.
 */
const contact = (name: string, GroupChat: number, face: string): ChatMainRow => ({
  HumanId: npcOf(name).NpcId,
  name,
  GroupChat,
  icon: npcOf(face).NpcId,
});

export const chatMain = [
  ...PEOPLE.split(" ").map((name) => contact(name, 0, name)),
  ...Object.entries(GROUPS).map(([name, face]) => contact(name, 1, face)),
];
