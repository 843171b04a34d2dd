import { page } from "#engine/page";
import { ClientDataSdk } from "./analytics/client-data-sdk";
import { EGameEvents, ELoginType, ENetStatus, ENetStatusTips, NetEvent } from "./enums";
import { EventDispatcher } from "./event-dispatcher";
import { login, platform } from "./facades";
import type { NetManager } from "./net";
import { NetWorkTips } from "./net/network-tips";
import { createServer, initPlatform, onSeverConnected } from "./start-up";

/** The SDK as one object, which is also a name of the page. */
export const VqCommon = {
  ENetStatus,
  ELoginType,
  ENetStatusTips,
  NetEvent,
  EGameEvents,
  EventDispatcher,
  /** Comes with the socket client, which only a game that uses the server downloads. */
  NetManager: undefined as typeof NetManager | undefined,
  NetWorkTips,
  login: Object.assign(login, { createServer }),
  platform: Object.assign(platform, { dataSdk: new ClientDataSdk(), initPlatform, onSeverConnected }),
};

page.setGlobal("VqCommon", VqCommon);
