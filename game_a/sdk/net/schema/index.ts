import * as enums from "./enums";
import { getMessageId, getMessageIdByType, getTypeById, Message, messages } from "./messages";
import * as records from "./records";
import { RpcService, ServiceMap_RpcService } from "./rpc-service";

export { MessageType } from "./message-type";
export { TYPE_PREFIX } from "./messages";
export { NO_REPLY, type ReplyCallback, RpcService, ServiceMap_RpcService, type Transport } from "./rpc-service";

/** The protocol between the game and its server. */
export const proto = {
  ...enums,
  ...records,
  ...messages,
  Message,
  getMessageId,
  getMessageIdByType,
  getTypeById,
  RpcService,
  ServiceMap_RpcService,
};
