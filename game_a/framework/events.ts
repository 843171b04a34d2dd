import { Emitter } from "#engine/events";

/** Names of the events on `Vq.message`, except `on_net_connect_end`. */
export const gEvents = {
  on_invoke_loading: "__on_invoke_loading__",
  on_remove_loading: "__on_remove_loading__",
  /** With the progress, from 0 to 1. */
  on_load_progress_changed: "__on_load_progress_changed__",
  /** With the view's id. */
  on_view_opened: "__on_view_opened__",
  on_view_closed: "__on_view_closed__",
  on_settings_view_back: "__on_settings_view_back__",
  on_net_connect_end: "__on_net_connect_end__",
} as const;

export const EventMessage = {
  GAME_ENTER: "EventMessage.GAME_ENTER",
  GAME_EXIT: "EventMessage.GAME_EXIT",
  GAME_RESIZE: "EventMessage.GAME_RESIZE",
  NET_STATUS_CHANGED: "EventMessage.Net.NET_STATUS_CHANGED",
  NET_TIPS_STATUS_CHANGED: "EventMessage.Net.NET_TIPS_STATUS_CHANGED",
} as const;

/** With the URL of the host's logo. */
export const START_LOAD = "start_load";

/** For components of the start scene. */
export const startUpEvents = new Emitter<{ [gEvents.on_net_connect_end]: [] }>();
