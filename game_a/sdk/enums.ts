export enum ENetStatus {
  Default,
  Connecting,
  Connected,
  ReConnecting,
  Error,
  Closed,
}

export enum ELoginType {
  Default,
  TT,
  Wx,
}

export enum ENetStatusTips {
  Connecting,
  ReConnecting,
  Requesting,
  Error,
  Closed,
}

export const NetEvent = {
  SOCKET_CONNECTING: "NetEvent.SOCKET_CONNECTING",
  SOCKET_CONNECTED: "NetEvent.SOCKET_CONNECTED",
  SOCKET_CLOSE: "NetEvent.SOCKET_CLOSE",
  SOCKET_ERROR: "NetEvent.SOCKET_ERROR",
  NET_STATUS_CHANGED: "NetEvent.NET_STATUS_CHANGED",
  NET_TIPS_STATUS_CHANGED: "NetEvent.NET_TIPS_STATUS_CHANGED",
  RPC_CALL_START: "NetEvent.RPC_CALL_START",
  RPC_CALL_END: "NetEvent.RPC_CALL_END",
  NET_STATUS_LOGOUT: "NetEvent.NET_STATUS_LOGOUT",
} as const;

export enum EGameEvents {
  ad_watch_finish,
  feedback,
  enter_level,
  enter_battle,
  win_level,
  defeat_level,
  enter_subgame,
  subgame_start,
}

export enum SaveType {
  SaveType_None,
  SaveType_GameSaveInfo,
  SaveType_PlayerInfo,
}
