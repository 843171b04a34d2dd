import { box, middle, part, picture } from "#engine/layout";
import { Script, type StageImage, TAKES_INPUT, tweenTo } from "#engine/stage";
import { ease, stopTweens } from "#engine/time";
import { GlobalData, Sound } from "../global";
import { level } from "./level-ui";
import { closeKey, Entrance, onTap, popUp, ribbon, rises, words } from "./pieces";

const SWITCHES = ["sound", "vibrate"] as const;
type Switch = (typeof SWITCHES)[number];

/** The settings of the menu, with their two switches. */
export class Settings extends Script {
  override onBuilt(): void {
    onTap(this.owner.at("bg/close"), () => this.#close());
    for (const name of SWITCHES) {
      onTap(this.owner.at(`bg/${name}`), () => this.#toggle(name));
      this.#draw(name, 0);
    }
  }

  open(): void {
    // Brings the menu to the front, above the game box.
    level.ui.open("_menu");
    this.getComponent(Entrance)?.show();
  }

  #close(): void {
    level.ui.open("_gamebox");
    this.getComponent(Entrance)?.hide();
  }

  #toggle(name: Switch): void {
    // `soundManage` does nothing while sound is off, so music is stopped before and started after the change.
    if (name === "sound") GlobalData.soundManage(Sound.musicOff);
    GlobalData.data[name] = !GlobalData.data[name];
    if (name === "sound") GlobalData.soundManage(Sound.music);
    GlobalData.savedata();
    this.#draw(name, 160);
  }

  #draw(name: Switch, milliseconds: number): void {
    const isOn = GlobalData.data[name];
    const track = this.owner.at<StageImage>(`bg/${name}/open`);
    track.skin = `texturl/menu/${isOn ? "open" : "close"}.png`;
    stopTweens(track.at("bt"));
    tweenTo(track.at("bt"), { x: isOn ? 100 : 0 }, milliseconds, { easing: ease.backOut });
  }
}

const switchRow = (name: Switch, y: number, icon: string, said: string, delay: number) =>
  box(name, { ...middle(375, y, 540, 130), parts: [TAKES_INPUT, rises(delay)] }, [
    picture("disc", "ui/badge-blue.png", middle(66, 62, 104, 104)),
    picture("icon", icon, middle(66, 60, 62, 62)),
    words("words", said, "plain", 48, { x: 200, y: 64 }),
    picture("open", "texturl/menu/open.png", middle(440, 64, 160, 60), [
      box("bt", {}, [picture("knob", "ui/badge-white.png", middle(30, 27, 76, 76))]),
    ]),
  ]);

export const settingsSheet = () =>
  popUp(
    "setview",
    [part(Settings)],
    [
      picture("board", "ui/panel.png", { ...middle(375, 810, 630, 470), parts: [rises()] }),
      ribbon("设置", { y: 575 }),
      switchRow("sound", 745, "ui/icon-speaker.png", "声音", 40),
      switchRow("vibrate", 905, "ui/icon-vibration.png", "震动", 80),
      closeKey("close", 375, 1150),
    ],
  );
