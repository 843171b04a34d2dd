import { assets } from "#engine/assets";
import * as main from "./assets/main/bundle";
import { bootMain } from "./game/boot-main";

// Some hosts read it from the page. The stage itself is never turned.
Object.assign(globalThis, { screenOrientation: "sensor_landscape" });
assets.declare({ bundles: { main: async () => main } });
bootMain(document.getElementById("game")!);
