import { Script } from "#engine/stage";
import { news, VideoType } from "../global";
import { ShareOrigin } from "../hosts/douyin";
import { fail } from "./fail";
import { finish } from "./finish";
import { GameUI } from "./game-ui";
import { luckbox } from "./luckbox";
import { main } from "./main";
import { menu } from "./menu";
import { mission } from "./mission";
import { mygold } from "./mygold";
import { onemore } from "./onemore";
import { online } from "./online";
import { shiyong } from "./shiyong";
import { sign } from "./sign";
import { spskin } from "./spskin";
import { store } from "./store";
import { win } from "./win";
import { zhuanpan } from "./zhuanpan";

const REWARDS: Record<number, () => void> = {
  [VideoType.mygold]: () => mygold.instance.vediocallback(),
  [VideoType.win]: () => win.instance.vediocallback(),
  [VideoType.sign]: () => sign.instance.vediocallback(),
  [VideoType.zhuanpan]: () => zhuanpan.instance.vediocallback(),
  [VideoType.fail]: () => fail.instance.skipcallback(),
  [VideoType.onemore]: () => onemore.instance.vediocallback(),
  [VideoType.luckbox]: () => luckbox.instance.vediocallback(),
  [VideoType.mission]: () => mission.instance.vediocallback(),
  [VideoType.store]: () => store.instance.vediocallback(),
  [VideoType.shiyong]: () => shiyong.instance.vediocallback(),
  [VideoType.main]: () => main.instance.vediocallback(),
  [VideoType.online]: () => online.instance.vediocallback(),
  [VideoType.spskin]: () => spskin.instance.vediocallback(),
};

/** Forwards the services' events to the screens. */
export class Switchboard extends Script {
  override onBuilt(): void {
    news.on("video-watched", grantVideo);
    news.on("videos-gone", hideVideos);
    news.on("recording-shared", (origin) => (origin === ShareOrigin.win ? win : fail).instance.lpcallback());
  }
}

function grantVideo(videotype: number): void {
  mission.instance.updatamission("vedio");
  REWARDS[videotype]?.();
}

function hideVideos(): void {
  const screens = [
    fail,
    finish,
    GameUI,
    win,
    shiyong,
    mygold,
    menu,
    sign,
    onemore,
    luckbox,
    store,
    spskin,
    mission,
    main,
    online,
    zhuanpan,
  ];
  for (const screen of screens) screen.instance.novideo();
}
