import { assets } from "#engine/assets";
import * as main from "./assets/main/bundle";
import { bootMain } from "./game/boot-main";

assets.declare({ bundles: { main: async () => main } });
bootMain(document.getElementById("game")!);
