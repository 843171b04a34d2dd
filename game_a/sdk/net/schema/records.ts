import { MessageType } from "./message-type";

// These are only sent as parts of messages, so they have no ids.

export const LoginInfo = new MessageType("LoginInfo", {
  openId: "text",
  isAccept: "flag",
  totalDays: "number",
  lastLoginTime: "number",
});
export const PlayerInfo = new MessageType("PlayerInfo", { openId: "text", name: "text", avatar: "text" });
export const QueryData = new MessageType("QueryData", { type: "number", unique_id: "text" });
export const SaveData = new MessageType("SaveData", { type: "number", unique_id: "text", data: "text" });
export const OtherInfo = new MessageType("OtherInfo", { player: PlayerInfo, data: "text" });
export const RankItem = new MessageType("RankItem", { rank: "number", score: "number", info: OtherInfo });
export const HistoryRankItem = new MessageType("HistoryRankItem", {
  season: "number",
  rank: "number",
  isRewarded: "flag",
});
