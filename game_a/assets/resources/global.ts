import type { GlobalJson } from "../../framework/config";

/** The addresses are placeholders: nothing is sent to them while the socket is disabled. */
export default {
  config: {
    version: "1.0.5",
    package: "com.vq.game.p_kelto",
    game_name: "",
    frameRate: 60,
    use_websocket: 0,
    host: { dev: "ws://127.0.0.1:8080", pub: "wss://game.invalid" },
    http: { dev: "http://127.0.0.1:8080", pub: "https://game.invalid" },
  },
} satisfies GlobalJson;
