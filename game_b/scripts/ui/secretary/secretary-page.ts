import { Label, Particles, Sprite } from "#engine/draw";
import { Skeleton } from "#engine/figures";
import type { Node } from "#engine/node";
import { PageView } from "#engine/widgets";
import { type BUILDING_ID, ComponentBase, Core, GameUtil, Util } from "../../core";

/** Three secretaries for each building that earns gold. Each one doubles the earnings. */
export class SecretaryPage extends ComponentBase<{ buildingId: BUILDING_ID }> {
  override bCoverScreen = true;
  rolePv!: PageView;

  override initNode(): void {
    this.rolePv = this.rc.get("rolePv", PageView);
  }

  override initBtnEvent(): void {
    this.rolePv.node.on("page-turned", this.onRolePvEnd, this);
    this.onTap("leftBtn", this.leftBtnEvent);
    this.onTap("rightBtn", this.rightBtnEvent);
    this.onTap("sureBtn", this.sureBtnEvent);
    this.onTap("backBtn", this.closePage);
  }

  override initView(): void {
    this.refreshRole();
    this.refreshView();
  }

  refreshRole(): void {
    for (const [index, role] of this.rolePv.pages.entries()) {
      const isHired = this.#isHired(index + 1);
      const state = isHired ? 1 : 2;
      const iconSp = this.findComp(role, "iconSp", Sprite)!;
      Util.loadBundleSpFr(iconSp, `secretary/img/_icon/icon_${index + 1}_${state}`);
      this.findNode(role, "hiredNd")!.active = isHired;
    }
  }

  refreshView(): void {
    const { pageIndex, pageCount } = this.rolePv;
    this.rc.get("pageIndexLb", Label).text = `${pageIndex + 1}/${pageCount}`;
    this.rc.get("sureBtn").active = !this.#isHired(pageIndex + 1);
    this.rc.get("leftBtn").active = pageIndex > 0;
    this.rc.get("rightBtn").active = pageIndex < pageCount - 1;
  }

  onRolePvEnd(): void {
    this.refreshView();
  }

  leftBtnEvent(): void {
    this.rolePv.turnTo(this.rolePv.pageIndex - 1);
  }

  rightBtnEvent(): void {
    this.rolePv.turnTo(this.rolePv.pageIndex + 1);
  }

  sureBtnEvent(): void {
    const { pageIndex, pages } = this.rolePv;
    const id = pageIndex + 1;
    if (this.#isHired(id)) Core.dialog.openToast("该秘书已解锁");
    else GameUtil.watchAd("招聘秘书", () => this.#hire(id, pages[pageIndex]));
  }

  #hire(id: number, role: Node): void {
    const { secretaryIdArr } = Core.data.getSecretary(this.data.buildingId);
    secretaryIdArr.push(id);
    Core.data.save();
    Core.dialog.openToast("解锁了新秘书");
    this.refreshRole();
    this.refreshView();
    this.#welcome(role);
  }

  #welcome(role: Node): void {
    Core.audio2.playSound("secretary/audio/hired");
    Util.logoScaleAct(this.findNode(role, "hiredNd")!);
    this.rc.get("sparksNd", Particles).play();
    const figure = role.getComponentInChildren(Skeleton)!;
    figure.play("cheer");
    figure.onComplete = () => figure.play("idle", true);
  }

  #isHired(id: number): boolean {
    return GameUtil.isUnlockSecretary(this.data.buildingId, id);
  }
}
