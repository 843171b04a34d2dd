import { Label, Particles, Sprite } from "#engine/draw";
import { tween } from "#engine/time";
import {
  type BuildRow,
  COIN_TYPE,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  GAME_ID,
  GameUtil,
  MESSAGE_TYPE,
  Util,
} from "../../core";

const [WRITING, PRESSING] = [0.5, 0.5];
/** Number and height of the pencil's strokes while it signs. */
const [STROKES, STROKE_HEIGHT] = [7, 30];

/** Sells the building that the open task requires. Gold and building are exchanged after the signing animation. */
export class ContractPage extends ComponentBase {
  goldNum = 0;
  buildConfig?: BuildRow;
  #isSigning = false;

  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
    this.onTap("sureBtn", this.sureBtnEvent);
  }

  override initData(): void {
    const task = Core.config.getTaskConfig(GameUtil.getUnfinishedTask()?.taskId ?? 0);
    this.buildConfig = Core.config.getBuildingConfig(task?.BuildId ?? 0);
    this.goldNum = task?.Requirement?.[0]?.[1] ?? 0;
  }

  override initView(): void {
    this.rc.get("nameSp").active = this.rc.get("fingerprintSp").active = false;
    this.rc.get("nameLb", Label).text = `[${this.buildConfig?.name}项目]永久承包协议`;
    this.rc.get("goldLb", Label).text = Util.formatNumUnit(this.goldNum);
  }

  override isForbidBtnClick(interval?: number): boolean {
    return this.#isSigning || super.isForbidBtnClick(interval);
  }

  sureBtnEvent(): void {
    this.#isSigning = Core.coin.isEnough(COIN_TYPE.gold, this.goldNum);
    if (this.#isSigning) this.#writeName(() => this.#pressThumb(() => this.#buy()));
    else GameUtil.showMoreGold();
  }

  #writeName(done: () => unknown): void {
    const name = this.rc.get("nameSp", Sprite);
    const pencil = this.rc.get("pencilSp");
    const { x, y, width } = name.node;
    name.node.active = true;
    name.fillRange = 0;
    const onUpdate = (share: number) =>
      pencil.setPosition(x + share * width, y - 55 + Math.sin(share * STROKES * 2 * Math.PI) * STROKE_HEIGHT);
    Core.audio2.playSound("contract/audio/pencil");
    tween(name).to(WRITING, { fillRange: 1 }, { onUpdate }).call(done).start();
  }

  #pressThumb(done: () => unknown): void {
    const thumb = this.rc.get("fingerprintSp", Sprite);
    thumb.node.active = true;
    thumb.fillRange = 1;
    tween(thumb).to(PRESSING, { fillRange: -1 }).call(done).start();
    tween(this.rc.get("pencilSp")).by(0.3, { x: 60, y: 40, opacity: -255 }).start();
  }

  #buy(): void {
    this.rc.get("sparksNd", Particles).play();
    Core.audio2.playSound("contract/audio/stamp");
    Core.coin.modify(COIN_TYPE.gold, -this.goldNum);
    Core.dialog.openToast("签约成功");
    GameUtil.celebrate();
    GameUtil.submitTask({ gameId: GAME_ID.buyBuild });
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.finishContract, this.buildConfig!.BuildId);
    this.closePage();
  }
}
