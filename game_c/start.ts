import { assets } from "#engine/assets";
import * as main from "./assets/main/bundle";
import { bootMain } from "./game/boot-main";

// Some hosts read this global. The game itself is always shown in portrait.
Object.assign(globalThis, { screenOrientation: "sensor_landscape" });
assets.declare({ bundles: { main: async () => main } });
bootMain(document.getElementById("game")!);
