import type { Draft, MessageType } from "./message-type";
import { Message, type MessageName, messages } from "./messages";

/** Passed as the body of a call that got no reply. Compare it by identity, since a real reply may be empty too. */
export const NO_REPLY = new Uint8Array();

export type ReplyCallback = (error: Error | null, body: Uint8Array) => void;
export type Transport = (method: string, request: Uint8Array) => Promise<Uint8Array>;

/** Each method, with the common name of its request and reply messages. */
const METHODS = {
  login: "Login",
  saveData: "SaveData",
  queryData: "QueryData",
  getPlayerInfo: "GetPlayerInfo",
  checkName: "CheckName",
  modifyName: "ModifyName",
  getUploadUrl: "GetUploadUrl",
  modifyAvatar: "ModifyAvatar",
  getRankList: "GetRankList",
  getMyRank: "GetMyRank",
  updateRankData: "UpdateRankData",
  getSeasonInfo: "SeasonInfo",
  generatorChallengeCode: "GeneratorChanllengeCode",
  challengeByCode: "ChanllengeByCode",
  getChallengeList: "GetChanllengeList",
  getHistoryRankReward: "GetHistoryRankReward",
  getMyHistoryRank: "GetMyHistoryRank",
} as const;

type Methods = typeof METHODS;
type Decoded<Name extends MessageName> = ReturnType<(typeof messages)[Name]["decode"]>;

/** Without a valid reply, the result has default values and `unanswered` set. */
interface Call<Request, Reply> {
  (request: Draft<Request>): Promise<Reply & { unanswered?: true }>;
  (request: Draft<Request>, callback: (error: Error | null, reply?: Reply & { unanswered?: true }) => void): void;
}

export type RpcService = {
  [Method in keyof Methods]: Call<Decoded<`C2S_${Methods[Method]}`>, Decoded<`S2C_${Methods[Method]}`>>;
};

export const RpcService = class {
  constructor(transport: Transport) {
    for (const [method, name] of Object.entries(METHODS)) {
      const [requestType, replyType] = [messages[`C2S_${name}`], messages[`S2C_${name}`]] as MessageType[];
      const call = async (request: object) =>
        readReply(replyType, await transport(method, requestType.encode(request)));
      Reflect.set(this, method, (request: object, callback?: (error: Error | null, reply?: object) => void) =>
        callback ? void call(request).then((reply) => callback(null, reply), callback) : call(request),
      );
    }
  }
} as new (
  transport: Transport,
) => RpcService;

/** The message id of each method's request. */
export const ServiceMap_RpcService: Record<string, number> = {
  ...Object.fromEntries(Object.entries(METHODS).map(([method, name]) => [method, Message[`C2S_${name}`]])),
  watchAd: Message.C2S_WatchAd,
};

function readReply(type: MessageType, body: Uint8Array): object {
  try {
    if (body !== NO_REPLY) return type.decode(body);
  } catch (error) {
    console.error(`Can't read ${type.name}: ${error}`);
  }
  return Object.assign(type.create(), { unanswered: true });
}
