import { box, middle, part, picture, text } from "#engine/layout";
import { CoversWindow } from "#engine/stage";
import { WORK_FOOT, workPicture } from "../addresses";
import { LOAD_FAILED } from "../open-screen";
import { atFoot, BRUSHED, button, dust, glints, groove, lampLight, PLAIN, STAGE, TITLE } from "../pieces";
import { LoadView } from "./load-view";

const failureWords = (y: number) => text("words", LOAD_FAILED, { ...PLAIN, size: 32 }, middle(375, y));

/** Shown if not even the loading screen can be loaded. */
export const outOfReach = () => box("outOfReach", STAGE, [failureWords(667)]);

export const loadScene = () =>
  box("LoadView", { ...STAGE, parts: [part(LoadView)] }, [
    picture("bg", "cabinet/wall.png", { ...STAGE, parts: [part(CoversWindow)] }),
    picture("shade", "cabinet/shade.png", { ...STAGE, parts: [part(CoversWindow)] }),
    picture("window", "load/moon-window.png", middle(375, 440)),
    picture("work", workPicture("shouzhuo", 5), { x: 375, y: 606, w: 360, h: 360, pivot: WORK_FOOT }),
    glints(375, 440, 280, 280, 2),
    lampLight(100),
    dust(620),
    text("logo", "琢玉", { ...TITLE, size: 190 }, middle(375, 860)),
    box("loading", {}, [groove(375, 1060, 540), text("tips", "资源加载：0%", PLAIN, middle(375, 1120))]),
    box("failure", { hidden: true }, [
      failureWords(1020),
      button("BtnRetry", "gold", "重试", middle(375, 1124, 320, 108)),
    ]),
    atFoot([text("footer", "玉不琢 不成器", { ...BRUSHED, size: 36, fill: "#c68f45" }, middle(375, -84))]),
  ]);
