import { page } from "#engine/page";
import { ClientDataSdk } from "./analytics/client-data-sdk";
import { EGameEvents, ELoginType, ENetStatus, ENetStatusTips, NetEvent } from "./enums";
import { EventDispatcher } from "./event-dispatcher";
import { login, platform } from "./facades";
import type { NetManager } from "./net";
import { NetWorkTips } from "./net/network-tips";
import { createServer, initPlatform, onSeverConnected } from "./start-up";

/** The whole SDK as one object, which is also published as a global of the page. */
export const VqCommon = {
  ENetStatus,
  ELoginType,
  ENetStatusTips,
  NetEvent,
  EGameEvents,
  EventDispatcher,
  /** Set when the socket client is loaded, which only games with a game server do. */
  NetManager: undefined as typeof NetManager | undefined,
  NetWorkTips,
  login: Object.assign(login, { createServer }),
  platform: Object.assign(platform, { dataSdk: new ClientDataSdk(), initPlatform, onSeverConnected }),
};

page.setGlobal("VqCommon", VqCommon);
