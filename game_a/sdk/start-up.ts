import { clock } from "#engine/time";
import { login, platform } from "./facades";
import { AdapterFactory } from "./host/adapter-factory";
import type { PlatformConfig } from "./host/config";

// Await these three in this order. A game without a game server may omit the second.

export async function initPlatform(config: PlatformConfig, channel?: string): Promise<void> {
  await AdapterFactory.load();
  platform.platform = AdapterFactory.Inst;
  platform.platform.reportEvent("game_event", { id: "初始化平台" });
  await AdapterFactory.init(config, channel);
}

/** Returns whether the server connection is ready. Without a socket that is always true. */
export async function createServer(useServer: boolean, address: string, gmHost: string): Promise<boolean> {
  login.use_server = useServer;
  if (!useServer) return true;
  const client = await clock.waitFor(import("./net")).catch(console.error);
  if (!client) return false;
  const { NetManager, RpcService, ServiceMap_RpcService } = client;
  const net = new NetManager(3, true);
  net.create();
  login.net = net;
  login.rpc = net.createRpcService("RpcService", RpcService, ServiceMap_RpcService);
  const isConnected = await net.connect(address);
  net.gmHost = gmHost;
  return isConnected;
}

export async function onSeverConnected(): Promise<void> {
  await AdapterFactory.loginServer();
  const ticker = login.use_server ? login.net?.connection.ticker : undefined;
  platform.getCurrentTime = () => ticker?.getTimestampMs() ?? clock.wallTime;
  platform.getCurrentTimeSec = () => ticker?.getTimestamp() ?? Math.floor(clock.wallTime / 1000);
}
