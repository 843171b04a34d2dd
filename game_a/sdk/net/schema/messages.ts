/*
 * Builds all lookups between message names, ids and types from a single table, so a new message
 * needs just one new row. `messages` and `Message` are indexed by name for code that creates or
 * listens for messages. The functions below search the same rows: from a type to its id when
 * sending, and from an id back to its type. Both directions answer null for what the table doesn't
 * contain.
 */
import { type Fields, MessageType } from "./message-type";
import { HistoryRankItem, LoginInfo, OtherInfo, PlayerInfo, QueryData, RankItem, SaveData } from "./records";

/** The id and fields of each message. The id of a reply is that of its request plus 100; enums are sent as numbers. */
const TABLE = {
  C2S_Login: [101, { token: "text" }],
  C2S_Heart: [102, {}],
  S2C_Login: [201, { login_result: "number", login_info: LoginInfo }],
  S2C_Heart: [202, { timestamp: "number" }],
  S2C_Logout: [204, {}],

  C2S_GetRankList: [501, { rank_type: "number" }],
  C2S_GetMyRank: [502, { rank_type: "number" }],
  C2S_UpdateRankData: [503, { rank_type: "number", score: "number", data: "text" }],
  C2S_SeasonInfo: [504, {}],
  C2S_GeneratorChanllengeCode: [505, { data: "text" }],
  C2S_ChanllengeByCode: [506, { code: "text" }],
  C2S_GetChanllengeList: [507, { refresh_type: "number" }],
  C2S_GetMyHistoryRank: [508, {}],
  C2S_GetHistoryRankReward: [509, { season: "number" }],
  S2C_GetRankList: [601, { items: [RankItem] }],
  S2C_GetMyRank: [602, { item: RankItem }],
  S2C_UpdateRankData: [603, { result: "number" }],
  S2C_SeasonInfo: [604, { season: "number", start_time: "number", end_time: "number" }],
  S2C_GeneratorChanllengeCode: [605, { code: "text" }],
  S2C_ChanllengeByCode: [606, { result: "number", rival: OtherInfo }],
  S2C_GetChanllengeList: [607, { rivals: [OtherInfo] }],
  S2C_GetMyHistoryRank: [608, { items: [HistoryRankItem] }],
  S2C_GetHistoryRankReward: [609, { result: "number" }],

  C2S_GetPlayerInfo: [801, { openId: "text" }],
  C2S_CheckName: [802, { name: "text" }],
  C2S_ModifyName: [803, { name: "text" }],
  C2S_WatchAd: [804, { ad_type: "number" }],
  C2S_SaveData: [805, { save_datas: [SaveData] }],
  C2S_QueryData: [806, { query_data: [QueryData] }],
  C2S_GetUploadUrl: [807, { upload_type: "number" }],
  C2S_ModifyAvatar: [808, { avatar: "text" }],
  S2C_GetPlayerInfo: [901, { player: PlayerInfo }],
  S2C_CheckName: [902, { result: "number" }],
  S2C_ModifyName: [903, { result: "number" }],
  S2C_SaveData: [905, { result: "number" }],
  S2C_QueryData: [906, { query_datas: [SaveData] }],
  S2C_GetUploadUrl: [907, { url: "text" }],
  S2C_ModifyAvatar: [908, { result: "number" }],
} as const satisfies Record<string, readonly [number, Fields]>;

type Table = typeof TABLE;
export type MessageName = keyof Table;

/**
 * Ids are looked up by URLs with this prefix. One made with the default prefix of `getTypeUrl`
 * isn't found.
 */
export const TYPE_PREFIX = "vq";

/**
 * The field types are widened to `Fields`, so that messages of different shapes fit into one
 * array.
 */
const rows = Object.entries(TABLE).map(([name, [id, fields]]) => ({ id, type: new MessageType<Fields>(name, fields) }));

/**
 * `Object.fromEntries` loses which name has which fields. The cast restores this from the table,
 * so that `create` and `decode` are typed for each message.
 */
export const messages = Object.fromEntries(rows.map(({ type }) => [type.name, type])) as {
  [Name in MessageName]: MessageType<Table[Name][1]>;
};

/** Message ids by name. */
export const Message = Object.fromEntries(rows.map(({ id, type }) => [type.name, id])) as Record<MessageName, number>;

/**
 * For example, "vq/C2S_Login" gives 101. The comparison is exact, including upper and lower case.
 */
export function getMessageId(typeUrl: string): number | null {
  return rows.find(({ type }) => type.getTypeUrl(TYPE_PREFIX) === typeUrl)?.id ?? null;
}

/**
 * Compares by name, not by identity, so an equally named type from another module instance is
 * found as well.
 */
export function getMessageIdByType(type: Pick<MessageType, "getTypeUrl">): number | null {
  return getMessageId(type.getTypeUrl(TYPE_PREFIX));
}

/**
 * Ids must be unique in the table, because the first matching row wins.
 */
export function getTypeById(id: number): MessageType | null {
  return rows.find((row) => row.id === id)?.type ?? null;
}
