// Not on the first screen: @late
import { assets } from "#engine/assets";
import type { Frame, Label, Sprite } from "#engine/draw";
import { loadScene } from "#engine/layout";
import { Component, registerComponent } from "#engine/node";
import { host, native } from "#engine/page";
import { leaveEarlyScreen } from "#engine/start";
import type { Button } from "#engine/widgets";
import type { AgeTips } from "./age-tips";
import { compliance, consent } from "./compliance";
import type { RealName } from "./real-name";
import { SETTINGS } from "./settings";
import type { UIStatement } from "./ui-statement";

const MAIN_SCENE = "start://Main";
const SECONDS_BEFORE_MAIN = 1;
const RETRY_SECONDS = 3;
const isIosApp = () => host.id === "IOS";

/** Starts the game after the player has consented and, in the iOS app, after the check of real name and age. */
export class Splash extends Component {
  statement!: UIStatement;
  realName!: RealName;
  ageTips!: AgeTips;
  ageBtn!: Button;
  copyright!: Label;
  logo!: Sprite;
  logoImage: Frame | null = null;
  gameName = "";
  anthorName = "";
  copyrightNumber = "";

  override start(): void {
    leaveEarlyScreen();
    compliance.once("StartGame", this.onStartGame, this);
    this.onShowStatement();
    this.logo.frame = this.logoImage;
    this.ageBtn.node.on("click", this.showAgeTips, this);
    this.copyright.node.active = host.id === "OPPO_MINI_GAME" || host.id === "VIVO_MINI_GAME";
    this.copyright.text = `软件著作权登记号：${this.copyrightNumber}\n${" ".repeat(8)}著作权人：${this.anthorName}`;
    this.statement.SetName(this.gameName);
    void assets.loadBundle("splash").then((bundle) => bundle && console.log("splash bundle loaded"));
  }

  override onDestroy(): void {
    compliance.offAll(this);
  }

  showAgeTips(): void {
    this.ageTips.node.active = true;
  }

  onShowStatement(): void {
    this.statement.OnConfirm = () => this.onShowRealName();
    this.statement.node.active = !consent.isSigned;
    if (consent.isSigned) this.onShowRealName();
  }

  onShowRealName(): void {
    if (!isIosApp()) compliance.emit("StartGame");
    else if (consent.birthday) void this.realName.CheckAge();
    else this.realName.node.active = true;
  }

  async onStartGame(): Promise<void> {
    if (isIosApp()) native.app.send("showSplashAd", SETTINGS.splashAdId);
    await this.wait(SECONDS_BEFORE_MAIN);
    while (this.isValid && !(await loadScene(MAIN_SCENE))) await this.wait(RETRY_SECONDS);
  }
}

registerComponent("Splash", Splash);
