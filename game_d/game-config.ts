import { registerComponent } from "#engine/node";
import { fail } from "./screens/fail";
import { finish } from "./screens/finish";
import { GameUI } from "./screens/game-ui";
import { gamebox } from "./screens/gamebox";
import { getview } from "./screens/getview";
import { load } from "./screens/load";
import { luckbox } from "./screens/luckbox";
import { main } from "./screens/main";
import { menu } from "./screens/menu";
import { mission } from "./screens/mission";
import { missionItem } from "./screens/mission-item";
import { moregame } from "./screens/moregame";
import { mygold } from "./screens/mygold";
import { onemore } from "./screens/onemore";
import { online } from "./screens/online";
import { STAGE } from "./screens/pieces";
import { shiyong } from "./screens/shiyong";
import { sign } from "./screens/sign";
import { skinItem } from "./screens/skin-item";
import { spskin } from "./screens/spskin";
import { store } from "./screens/store";
import { win } from "./screens/win";
import { zhuanpan } from "./screens/zhuanpan";

/** The stage is scaled to fit and centred, and never rotated. */
export const GameConfig = {
  width: STAGE.w,
  height: STAGE.h,
  startScene: "test/load.scene",

  /** Registers all scripts by their paths. */
  init(): void {
    const scripts = {
      load,
      GameUI,
      menu,
      mygold,
      main,
      win,
      fail,
      moregame,
      finish,
      sign,
      zhuanpan,
      onemore,
      luckbox,
      gamebox,
      missionItem,
      mission,
      skinItem,
      store,
      getview,
      shiyong,
      online,
      spskin,
    };
    for (const [name, script] of Object.entries(scripts)) registerComponent(`script/${name}`, script);
  },
};
