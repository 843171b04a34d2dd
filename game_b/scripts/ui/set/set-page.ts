import { Label, PICTURE } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import { TouchArea } from "#engine/input";
import { ScrollView } from "#engine/widgets";
import { AppPlatform } from "../../../Platform/app-platform";
import { CONSTANT_NAME, ComponentBase, Core, DATA_NAME, Dao, GameUtil, LAYER, UI_PATH, Util } from "../../core";
import type { PortraitItem } from "./portrait-item";

/** Settings: sound, vibration, the player's portrait, and starting a new game. */
export class SetPage extends ComponentBase {
  override bCoverScreen = true;

  override initNode(): void {
    this.rc.get("saveDataBtn").active = false;
  }

  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
    this.onTap("musicBtn", this.musicBtnEvent);
    this.onTap("soundBtn", this.soundBtnEvnet);
    this.onTap("shakeBtn", this.shakeBtnEvent);
    this.onTap("shareBtn", this.shareBtnEvent);
    this.onTap("saveDataBtn", this.saveDataBtnEvent);
    this.onTap("replayGameBtn", this.replayGameBtnEvent);
  }

  override initTouchEvent(): void {
    const title = this.rc.get("titleLb");
    title.addComponent(TouchArea);
    Util.addTouchEvent(title, { onTouchEnd: () => this.openGmPage() });
  }

  override initView(): void {
    this.initMusic();
    this.initSound();
    this.initShake();
    this.initPortrait();
    this.rc.get("versionLb", Label).text = Dao.gameVersion;
  }

  initMusic(): void {
    this.#showSwitch("Music", Core.audio.getMusicSwitch());
  }

  initSound(): void {
    this.#showSwitch("Sound", Core.audio.getSoundSwitch());
  }

  initShake(): void {
    this.#showSwitch("Shake", Core.audio.getShakeSwitch());
  }

  async initPortrait(): Promise<void> {
    const pictures = await Util.loadBundleResDir("publicRes", "img/portraitIcon", PICTURE, undefined, 3);
    const portraits = [...(pictures ?? [])]
      .map(([name, iconSpFr]) => ({ portraitId: Number(name), iconSpFr }))
      .filter(({ portraitId }) => Number.isInteger(portraitId))
      .sort((one, other) => one.portraitId - other.portraitId);
    const cells = this.rc.get("portraitSv", ScrollView).content!;
    for (const data of portraits)
      Core.ui.addUI<PortraitItem>(cells, "set/prefab/PortraitItem").then((cell) => cell.init({ data }));
  }

  musicBtnEvent(): void {
    Core.audio.setMusicSwitch();
    this.initMusic();
    this.#react(Core.audio.getMusicSwitch());
  }

  soundBtnEvnet(): void {
    Core.audio.setSoundSwitch();
    this.initSound();
    this.#react(Core.audio.getSoundSwitch());
  }

  shakeBtnEvent(): void {
    Core.audio.setShakeSwitch();
    this.initShake();
    this.#react(Core.audio.getShakeSwitch());
  }

  shareBtnEvent(): void {
    GameUtil.share();
  }

  saveDataBtnEvent(): void {
    Core.dialog.openToast("正在开发");
  }

  async replayGameBtnEvent(): Promise<void> {
    const page = await Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.HintPage);
    page?.init({ completeCb: Util.replayGame });
  }

  /** Available to everyone in a browser, and to listed players on a host. */
  openGmPage(): void {
    if (Util.isH5Link()) return void Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.GmPage);
    const openId = Core.data.get(DATA_NAME.openId);
    if (!openId || !AppPlatform.is_TT_GAME_vabri()) return;
    Util.copyTextToClipboard(openId);
    Core.dialog.openToast("成功复制openId");
    const listed = Core.config.getConstantConfig(CONSTANT_NAME.OpenIdArr) ?? "";
    const ids = listed.replace(/[[\]\s]/g, "").split(",");
    if (ids.includes(openId)) Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.GmPage);
  }

  #showSwitch(name: string, isOn: boolean): void {
    this.rc.get(`open${name}Nd`).active = isOn;
    this.rc.get(`close${name}Nd`).active = !isOn;
  }

  #react(isOn: boolean): void {
    const hero = this.rc.get("hero", Skeleton);
    hero.play(isOn ? "cheer" : "surprised");
    hero.onComplete = () => hero.play("idle", true);
  }
}
