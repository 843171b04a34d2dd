// Not on the first screen: @late
import { Label } from "#engine/draw";
import { Component, type Node, registerComponent } from "#engine/node";
import { host, page } from "#engine/page";
import { endEngine } from "#engine/start";
import type { Button, ScrollView } from "#engine/widgets";
import { compliance, consent } from "./compliance";

/** Returns a text for that game, in blocks. */
export type LegalText = (gameName: string) => readonly string[];

/** Asks for consent to the user agreement and the privacy policy. After `Show` it is only for reading them. */
export class UIStatement extends Component {
  btnOk!: Button;
  btnOk1!: Button;
  BtnNo!: Button;
  BtnYS!: Button;
  BtnXY!: Button;
  view!: Node;
  BtnBack!: Button;
  title!: Label;
  scroll!: ScrollView;
  /** Its children are the labels, one for each block. */
  content!: Node;
  privacyPolicy!: LegalText;
  userAgreement!: LegalText;

  OnConfirm: (() => unknown) | null = null;
  isFirstShow = true;
  gameName = "";

  SetName(gameName: string): void {
    this.gameName = gameName;
  }

  Show(): void {
    this.isFirstShow = false;
    this.node.active = true;
    this.node.parent?.addChild(this.node);
  }

  override start(): void {
    const presses: [Button, () => void][] = [
      [this.BtnXY, this.showXy],
      [this.BtnYS, this.showYs],
      [this.BtnBack, this.onClickBack],
      [this.btnOk, this.onClickOk],
      [this.btnOk1, this.onClickClose],
      [this.BtnNo, this.onClickNo],
    ];
    for (const [button, react] of presses) button.node.on("click", react, this);
    this.initBtns();
  }

  initBtns(): void {
    for (const button of [this.btnOk, this.BtnNo]) button.node.active = this.isFirstShow;
    this.btnOk1.node.active = !this.isFirstShow;
  }

  onClickOk(): void {
    consent.sign();
    this.node.active = false;
    const { OnConfirm } = this;
    this.OnConfirm = null;
    if (OnConfirm) OnConfirm();
    else compliance.emit("StartGame");
  }

  onClickNo(): void {
    const quickGame = page.global<{ exitApplication(options: object): void }>("qg");
    const leaves = host.id === "OPPO_MINI_GAME" || host.id === "VIVO_MINI_GAME";
    if (leaves && quickGame) quickGame.exitApplication({});
    else endEngine();
  }

  onClickClose(): void {
    this.node.active = false;
  }

  onClickBack(): void {
    this.view.active = false;
  }

  showYs(): void {
    this.#open("隐私政策", this.privacyPolicy);
  }

  showXy(): void {
    this.#open("用户协议", this.userAgreement);
  }

  #open(name: string, text: LegalText): void {
    this.scroll.scrollTo(0);
    this.view.active = true;
    this.title.text = `${this.gameName} ${name}`;
    const blocks = text(this.gameName);
    for (const [index, { node }] of this.#labels.entries()) node.active = index < blocks.length;
    for (const [index, block] of blocks.entries()) this.#labels[index].text = block;
  }

  get #labels(): Label[] {
    return this.content.children.map((child) => child.getComponent(Label)!);
  }
}

registerComponent("UIStatement", UIStatement);
