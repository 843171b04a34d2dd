import { Color, clamp, type Point, toDegrees, toRadians, Vec2 } from "#engine/math";
import type { Node } from "#engine/node";
import { ease, stopTweens, tween } from "#engine/time";
import type { UiObject } from "#engine/ui";
import { Kelto } from "../../ui/bindings";
import { type Hull, pointInAnyConvex, sampleWorldPose } from "../geometry";
import { JADE_SIZE, JadeRes, type JadeRow } from "../jade";
import type { WorldPose } from "../store";
import { FOCUS_ZOOM_MAX, FOCUS_ZOOM_MIN } from "../tuning";
import type { Workshop } from "../workshop/workshop";
import { ClashMarks } from "./clash-marks";
import { Glass } from "./glass";
import { previewPolygons } from "./preview-polygons";

export const FITS = new Color(96, 255, 96);
const CLASHES = new Color(255, 96, 96);
const FINGER = 88;
/** The radius of a handle as it is seen; it takes touches in a larger area. */
export const KNOB = 32;

/** At the edge of the page the handles are turned by the first of these angles that keeps them all on it. */
const TURNS = Array.from({ length: 24 }, (_, at) => toRadians(15 * Math.ceil(at / 2) * (at % 2 ? 1 : -1)));

/** In page pixels from the middle of the work slot, y down. */
export interface PreviewPose extends Point {
  /** Radians, clockwise. */
  rot: number;
  /** Includes the zoom of the workbench. */
  scale: number;
}

/** A carving that is being placed: its picture, and the handles around it. */
export class MakePreview {
  readonly ctrl = Kelto.UI_jade_ctrl.createInstance();
  readonly marks: ClashMarks;
  /** In the space of the picture's node; empty until the picture has loaded. */
  polygons: Hull[] = [];
  /** Null when it must be computed again. */
  cachedPrice: number | null = null;

  #pose: PreviewPose = { x: 0, y: 0, rot: 0, scale: 1 };
  #valid = false;
  readonly #glass = new Glass(this.content);
  /** Offsets from the middle, at scale 1. */
  readonly #handles = new Map<UiObject, Vec2>();

  constructor(
    readonly row: JadeRow,
    private readonly page: Workshop,
  ) {
    const { ctrl } = this;
    this.marks = new ClashMarks(page);
    for (const handle of [ctrl.m_close, ctrl.m_scale, ctrl.m_rotate])
      this.#handles.set(ctrl.addChild(handle), armOf(row, Vec2.from(handle)));
    this.showHandles(false);
    this.valid = false;
    page.addChild(ctrl);
    this.place({ scale: ((row.min_scale + row.max_scale) / 2 || 1) * page.zoom });
  }

  get pose(): Readonly<PreviewPose> {
    return this.#pose;
  }

  /** In page coordinates. */
  get middle(): Vec2 {
    return Vec2.from(this.ctrl);
  }

  /** The scale without the zoom of the workbench. */
  get craftScale(): number {
    return this.#pose.scale / this.page.zoom;
  }

  /** The node of its picture. */
  get content(): Node {
    return this.ctrl.m_preview.content;
  }

  /** The world pose at which the finished carving's pictures exactly cover the preview. */
  get worldPose(): WorldPose {
    return sampleWorldPose(this.content);
  }

  get valid(): boolean {
    return this.#valid;
  }

  set valid(valid: boolean) {
    this.#valid = this.#glass.fits = valid;
    this.ctrl.m_preview.color = valid ? FITS : CLASHES;
  }

  /** Returns whether the picture loaded before the preview was removed. */
  async load(): Promise<boolean> {
    const { m_preview: picture } = this.ctrl;
    const frame = await JadeRes.loadSpriteFrame(JadeRes.previewUrl(this.row.type), () => !picture.isDisposed);
    if (!frame || picture.isDisposed) return false;
    picture.setSize(frame.width, frame.height);
    Object.assign(picture, { frame, alpha: 0 });
    tween(picture).to(0.12, { alpha: 1 }).start();
    this.polygons = previewPolygons(this.row.type, frame);
    this.#show({});
    void this.#glass.dress(this.row.type);
    return true;
  }

  place(changes: Partial<PreviewPose>): void {
    this.cachedPrice = null;
    this.#show(changes);
  }

  /** Called when the stone is zoomed. The preview covers the same jade as before, so its cached price stays valid. */
  followStone(ratio: number): void {
    const { x, y, scale } = this.#pose;
    this.#show({ x: x * ratio, y: y * ratio, scale: this.allowedScale(scale * ratio) });
  }

  allowedScale(scale: number): number {
    const { min_scale, max_scale } = this.row;
    return clamp(scale, (min_scale || 0.3) * this.page.zoom, (max_scale || 3) * this.page.zoom);
  }

  covers(worldPoint: Point): boolean {
    return pointInAnyConvex(this.content.toLocal(worldPoint), this.polygons);
  }

  /** Whether the other is of the same type and lies so exactly below this one that the two look like one. */
  hides({ row, pose }: MakePreview): boolean {
    const { x, y, scale } = this.#pose;
    const distance = Math.hypot(pose.x - x, pose.y - y);
    return row.type === this.row.type && distance < 20 && Math.abs(pose.scale / scale - 1) < 0.1;
  }

  get isSelected(): boolean {
    return this.ctrl.m_close.visible;
  }

  showHandles(shown: boolean): void {
    for (const handle of this.#handles.keys()) handle.visible = shown;
  }

  /** Shrinks the preview away, then destroys it. */
  shrinkAway(): void {
    const { ctrl } = this;
    this.showHandles(false);
    this.marks.showAt([]);
    ctrl.touchable = false;
    tween(ctrl)
      .to(0.16, { scaleX: 0.4, scaleY: 0.4, alpha: 0 }, { easing: ease.backIn })
      .call(() => this.dispose())
      .start();
  }

  dispose(): void {
    this.marks.destroy();
    stopTweens(this.ctrl);
    this.ctrl.destroy();
  }

  #show(changes: Partial<PreviewPose>): void {
    this.#pose = { ...this.#pose, ...changes };
    const { x, y, rot, scale } = this.#pose;
    const { m_preview: picture } = this.ctrl;
    const middle = slotMiddle(this.page);
    this.ctrl.setPosition(middle.x + x, middle.y + y);
    picture.setScale(scale);
    picture.rotation = toDegrees(rot);
    picture.reach = Math.max(0, (FINGER / scale - picture.width) / 2);
    const reach = Math.sqrt(scale);
    const turned = TURNS.find((turn) => this.#handlesFit(reach, rot + turn)) ?? 0;
    for (const [handle, arm] of this.#handles) {
      const place = arm.times(reach).rotated(rot + turned);
      handle.setPosition(place.x, place.y);
    }
  }

  #handlesFit(reach: number, angle: number): boolean {
    const xs = [...this.#handles.values()].map((arm) => this.middle.x + arm.times(reach).rotated(angle).x);
    return Math.min(...xs) >= KNOB && Math.max(...xs) <= this.page.width - KNOB;
  }
}

/**
 * Offset of a handle from the middle at scale 1. It grows with the square root of the scale, so small carvings need a
 * long one to keep the handles from under the finger, and the largest to keep them off the carving.
 */
function armOf({ min_scale, max_scale }: JadeRow, home: Vec2): Vec2 {
  const usualZoom = (FOCUS_ZOOM_MIN + FOCUS_ZOOM_MAX) / 2;
  const smallest = FINGER / Math.sqrt((min_scale || 0.3) * usualZoom);
  const largest = (JADE_SIZE / 2) * Math.sqrt(max_scale || 3);
  return home.normalized().times(Math.max(home.length, smallest, largest));
}

/** In page coordinates. */
export function slotMiddle(page: Workshop): Vec2 {
  const { m_work_slot: slot } = page;
  return slot.toBox({ x: slot.width / 2, y: slot.height / 2 }, page);
}
