import { Vec2 } from "#engine/math";
import { clock } from "#engine/time";
import type { UiEvent } from "#engine/ui";
import { playAudio } from "../audio";
import { KeltoLog } from "../debug";
import type { JadeRow } from "../jade";
import type { Workshop } from "../workshop/workshop";
import { type DragKind, PreviewDrag } from "./drag";
import { KNOB, MakePreview } from "./preview";

/** For this long after a preview was touched, a click beside it doesn't deselect it. */
const SETTLE_MS = 100;
const ASIDE = [170, 85, 0, -85, -170];
/**
 * Where a form can appear that would hide its twin in the middle. In page pixels at full zoom. The first place is above
 * and to the right, from where no handle covers the middle.
 */
const SPOTS = ASIDE.flatMap((up) => ASIDE.map((right) => new Vec2(right, -up)));

/** All previews on the page: which one is selected, and how touches move them. */
export class Previews {
  /** In order of creation. */
  readonly all: MakePreview[] = [];

  #selected: MakePreview | null = null;
  #drag: PreviewDrag | null = null;
  #touchedAt = -Infinity;

  constructor(
    private readonly page: Workshop,
    private readonly onChange: () => void,
  ) {
    page.onClick(this.#onPageClick, this);
  }

  /** Adds a preview in the middle of the work slot, or beside it if it would hide its twin there, and selects it. */
  add(row: JadeRow): MakePreview {
    const preview = new MakePreview(row, this.page);
    const { ctrl } = preview;
    if (this.all.some((other) => preview.hides(other))) preview.place(this.#spotAside);
    this.all.push(preview);
    ctrl.m_preview.on("touch-begin", (event) => this.#grab(this.#previewUnder(preview, event), "body", event));
    ctrl.m_scale.on("touch-begin", (event) => this.#touchHandle(preview, event, "scale"));
    ctrl.m_rotate.on("touch-begin", (event) => this.#touchHandle(preview, event, "rotate"));
    ctrl.m_close.on("touch-begin", (event) => this.#touchHandle(preview, event));
    ctrl.m_close.onClick(() => this.#remove(preview));
    ctrl.on("touch-move", this.#pull, this);
    ctrl.on("touch-end", this.#letGo, this);
    this.#select(preview);
    void preview.load().then((isShown) => isShown && this.onChange());
    return preview;
  }

  /** The place that is farthest from all previews. */
  get #spotAside(): Vec2 {
    const room = (spot: Vec2) => Math.min(...this.all.map(({ pose }) => spot.distanceTo(pose)));
    const spots = SPOTS.map((spot) => spot.times(this.page.zoom));
    return spots.reduce((best, spot) => (room(spot) > room(best) ? spot : best));
  }

  clear(): void {
    this.#letGo();
    this.#selected = null;
    for (const preview of this.all.splice(0)) preview.dispose();
  }

  #select(chosen: MakePreview | null): void {
    this.#selected = chosen;
    this.#touchedAt = clock.now;
    if (chosen) this.page.addChild(chosen.ctrl);
    for (const preview of this.all) preview.showHandles(preview === chosen);
  }

  /**
   * Returns the preview whose shape is under the finger. The touched node may be another: its square box has empty
   * parts.
   */
  #previewUnder(touched: MakePreview, { press }: UiEvent): MakePreview {
    const finger = this.page.toWorld(press!.positionIn(this.page));
    return [touched, ...this.all.toReversed()].find((preview) => preview.covers(finger)) ?? touched;
  }

  /** Beside the visible handle, the finger is meant for the carving that it touches, or that is closer. */
  #touchHandle(preview: MakePreview, event: UiEvent, kind?: DragKind): void {
    const { middle } = preview;
    const finger = event.press!.positionIn(this.page);
    const toHandle = middle.plus(event.currentTarget).distanceTo(finger);
    const touched = this.all.findLast((other) => other.covers(this.page.toWorld(finger)));
    const meant = touched ?? (middle.distanceTo(finger) < toHandle ? preview : null);
    if (meant && toHandle > KNOB) {
      event.press!.cancelClick();
      this.#grab(meant, "body", event);
    } else if (kind) this.#grab(preview, kind, event);
  }

  #grab(preview: MakePreview, kind: DragKind, { press }: UiEvent): void {
    this.#letGo();
    this.#select(preview);
    this.onChange();
    this.#drag = new PreviewDrag(preview, kind, press!.positionIn(this.page));
  }

  #pull({ press }: UiEvent): void {
    if (!this.#drag) return;
    this.#drag.moveTo(press!.positionIn(this.page));
    this.onChange();
  }

  #letGo(): void {
    this.#drag?.end();
    this.#drag = null;
    this.#touchedAt = clock.now;
  }

  #remove(preview: MakePreview): void {
    this.#letGo();
    this.all.splice(this.all.indexOf(preview), 1);
    this.#select(null);
    preview.shrinkAway();
    this.onChange();
    playAudio("TXyichu");
    KeltoLog.debug("make", `删除 preview type=${preview.row.type}`);
  }

  #onPageClick({ initiator }: UiEvent): void {
    if (!this.#selected || this.#drag || clock.now < this.#touchedAt + SETTLE_MS) return;
    const keepers = [this.page.m_jade_list, ...this.all.map(({ ctrl }) => ctrl)];
    if (keepers.some((keeper) => initiator.lineage.includes(keeper))) return;
    this.#select(null);
    this.onChange();
  }
}
