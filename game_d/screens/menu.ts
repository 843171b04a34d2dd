/*
 * Builds the home menu and connects its buttons to the other panels of the scene. Most buttons
 * just open a panel by name, while the store and the desktop shortcut need extra steps. On start
 * the script brings the daily missions up to date, and the missions page in turn calls back to
 * switch the red dot. Both sides reach each other through shared references, so both must be built
 * before either is used.
 */
import { box, middle, part, picture } from "#engine/layout";
import { bump, Script, stage } from "#engine/stage";
import { GlobalData, Sound } from "../global";
import { oppo } from "../hosts/oppo";
import { level } from "./level-ui";
import { mission } from "./mission";
import { arrive, badge, film, onlyOn, onTap, rises, STAGE, shakeHead } from "./pieces";
import { Settings, settingsSheet } from "./settings";
import { checksign } from "./sign-in-week";

/** The home menu. It covers a level until the play area is touched. */
export class menu extends Script {
  static instance: menu;

  override onBuilt(): void {
    // The second reference lets the missions page reach the menu without importing it.
    menu.instance = level.menu = this;
    const bg = this.owner.at("bg");
    onTap(bg.at("set"), () => bg.at("setview").getScript(Settings)?.open());
    onTap(bg.at("sign"), () => level.ui.open("_sign"));
    onTap(bg.at("mission"), () => level.ui.open("_mission"));
    onTap(bg.at("online"), () => level.ui.open("_online"));
    onTap(bg.at("store"), () => this.#openStore());
    onTap(bg.at("share"), () => this.#installShortcut());
    bg.at("zhuanpan").on("click", this, () => level.ui.open("_zhuanpan"));
  }

  /**
   * Plays the entrance whenever the menu is enabled, whereas start() holds the work that belongs
   * to its first appearance.
   */
  override onEnable(): void {
    arrive(this.owner);
  }

  override start(): void {
    GlobalData.soundManage(Sound.music);
    // A page that stays open at midnight keeps its missions, so today's sign-in may have counted for yesterday's.
    if (checksign() && GlobalData.mdata.sign[1] === 0) mission.instance.updatamission("sign");
    // Restores the dots of rewards that haven't been claimed.
    mission.instance.updatabutton();
  }

  missionComplete(isShown: boolean): void {
    const dot = this.owner.at("bg/mission/face/red");
    // Bumps the dot only when it newly appears, so repeated calls with true don't make it jump
    // again.
    if (isShown && !dot.visible) bump(dot, 1.8);
    dot.visible = isShown;
  }

  novideo(): void {
    const bg = this.owner.at("bg");
    bg.at("online").visible = false;
    // The wheel stays while free turns are left, since these need no video.
    bg.at("zhuanpan").visible = GlobalData.data.freechoujinag > 0;
  }

  #openStore(): void {
    // In windows less tall than 2 the banner goes away before the store opens.
    if (stage.tallness < 2) GlobalData.hidebanner();
    level.ui.open("_store");
  }

  #installShortcut(): void {
    const [host, button] = [oppo(), this.owner.at("bg/share")];
    // Hides the button only after the shortcut was installed, so a failed attempt can be repeated.
    const success = () => {
      button.visible = false;
    };
    // Without a host, or with one that lacks this call, the button just shakes.
    if (host?.installShortcut) host.installShortcut({ success });
    else shakeHead(button);
  }
}

/**
 * Places a button in the bottom row, 180 apart: index 3 gives x = 645 and a rise value of 150.
 */
const inRow = (index: number, fill: number) => ({
  x: 105 + 180 * index,
  y: 1430,
  size: 132,
  fill,
  parts: [rises(50 * index)],
});

export const homeMenu = () =>
  box("_menu", { ...STAGE, parts: [part(menu)] }, [
    box("bg", STAGE, [
      badge("set", "设置", "ui/icon-gear.png", { x: 84, y: 124, size: 88, fill: 0.66, parts: [rises()] }),
      badge("share", "加到桌面", "ui/icon-phone.png", { x: 84, y: 284, parts: [rises(50), onlyOn(oppo)] }),
      badge("online", "领金币", "texturl/main/coins.png", { x: 666, y: 284, fill: 0.9, parts: [rises(50)] }, [
        film(38, 40, 34),
      ]),
      badge("sign", "签到", "ui/icon-calendar.png", inRow(0, 0.55)),
      badge("zhuanpan", "转盘", "ui/icon-wheel.png", inRow(1, 0.74)),
      badge("mission", "任务", "ui/icon-clipboard.png", inRow(2, 0.6), [
        picture("red", "ui/dot.png", { ...middle(48, -48), hidden: true }),
      ]),
      badge("store", "皮肤", "texturl/main/pineapple.png", inRow(3, 0.88)),
      settingsSheet(),
    ]),
  ]);
