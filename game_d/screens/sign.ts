import { box, middle, part, picture } from "#engine/layout";
import { Script, type StageImage, type StageLabel, type StageNode } from "#engine/stage";
import { pick } from "#engine/time";
import { GlobalData, VideoType } from "../global";
import { getview } from "./getview";
import { level } from "./level-ui";
import { mission } from "./mission";
import { onemore } from "./onemore";
import {
  backKey,
  board,
  film,
  fullPage,
  offer,
  offerWords,
  onTap,
  ribbon,
  rises,
  sign as signPicture,
  tickBox,
  videoOffer,
  words,
} from "./pieces";
import { checksign, SignRewards, signInWeek, today } from "./sign-in-week";
import { lockedOrdinarySkins } from "./skins";

const SKIN_DAY = 5;

/** The daily sign-in, with a prize for each day. It repeats every seven days. */
export class sign extends Script {
  static instance: sign;

  #wantsDouble = false;

  override onBuilt(): void {
    sign.instance = this;
    const bg = this.owner.at("bg");
    onTap(bg.at("close"), () => level.ui.close("_sign"));
    onTap(bg.at("get"), () => this.#signIn(1));
    onTap(bg.at("moreget"), () => GlobalData.watchVideo(VideoType.sign));
    onTap(bg.at("more"), () => {
      this.#wantsDouble = !this.#wantsDouble;
      this.updatabutton();
    });
  }

  override onEnable(): void {
    this.#wantsDouble = false;
    this.updatasign();
    this.updatabutton();
  }

  /** Opens the panel if today's prize hasn't been claimed. */
  init(): void {
    if (!checksign()) level.ui.open("_sign");
  }

  novideo(): void {
    this.updatabutton();
  }

  vediocallback(): void {
    this.#signIn(2);
  }

  updatasign(): void {
    const { days, isskin } = signInWeek();
    const tiles = this.owner.at("bg/board/days").children;
    for (const [day, state] of days.entries()) {
      tiles[day].at("signed").visible = state === "signed";
      tiles[day].at("today").visible = state === "today";
      tiles[day].at("card").alpha = state === "coming" ? 0.5 : 1;
    }
    drawSixth(tiles[SKIN_DAY], isskin);
  }

  updatabutton(): void {
    const { isSigned, isSkinToday } = signInWeek();
    const mayDouble = !isSigned && !isSkinToday && GlobalData.checkvideotime();
    const isDouble = mayDouble && this.#wantsDouble;
    const bg = this.owner.at("bg");
    bg.at("got").visible = isSigned;
    bg.at("get").visible = !isSigned && !isDouble;
    bg.at("moreget").visible = isDouble;
    bg.at("more").visible = mayDouble;
    bg.at("more/row/box/check").visible = isDouble;
  }

  #signIn(times: number): void {
    const { isSigned, isSkinToday, gold } = signInWeek();
    if (isSigned) return;
    GlobalData.data.lastsignday = today();
    GlobalData.data.signday++;
    if (isSkinToday) getview.instance.present(pick(lockedOrdinarySkins()));
    else onemore.instance.offer(times * gold);
    mission.instance.updatamission("sign");
    this.updatasign();
    this.updatabutton();
  }
}

function drawSixth(tile: StageNode, isSkin: boolean): void {
  tile.at<StageImage>("card").skin = `texturl/sign/6${isSkin ? "skin" : ""}.png`;
  tile.at<StageLabel>("prize").text = isSkin ? "新皮肤" : String(SignRewards[SKIN_DAY]);
}

function dayTile(gold: number, day: number) {
  const isLast = day === SignRewards.length - 1;
  const [w, h] = [isLast ? 628 : 196, 250];
  const place = { x: (day % 3) * 216, y: Math.floor(day / 3) * 274, w, h };
  return box(`day${day + 1}`, place, [
    picture("card", `texturl/sign/${day + 1}.png`),
    box("signed", { z: 1 }, [
      picture("veil", "ui/card.png", { y: 58, w, h: h - 58, alpha: 0.55 }),
      picture("disc", "ui/badge-mint.png", middle(w / 2, 128, 104, 104)),
      signPicture("tick", w / 2, 127, 54, "#ffffff"),
    ]),
    picture("today", "texturl/sign/today.png", { w, h }),
    words("day", `第${day + 1}天`, "deep", 32, { x: w / 2, y: 29 }),
    words("prize", String(gold), "ink", isLast ? 80 : 40, isLast ? { x: 470, y: 152 } : { x: w / 2, y: 214 }),
  ]);
}

export const signInPage = () =>
  fullPage("_sign", part(sign), [
    board(940, [box("days", { x: 33, y: 88 }, SignRewards.map(dayTile))]),
    ribbon("签到"),
    offer("get", 1320, [offerWords("领取")], { parts: [rises(80)] }),
    videoOffer("moreget", 1320, "双倍领取", { hidden: true }),
    picture("got", "ui/button-off.png", { ...middle(375, 1320, 540, 136), parts: [rises(80)] }, [
      words("words", "已签到", "off", 58, { x: 270, y: 61 }),
    ]),
    tickBox("more", "check", 1462, [words("words", "双倍领取", "ink", 40), film(54)], rises(140)),
    backKey("close"),
  ]);
