import { lerp, type Point } from "#engine/math";
import { random, type Tween, tween } from "#engine/time";
import { type UiObject, UiRoot } from "#engine/ui";
import { clamp } from "../../util/numbers";
import { updater } from "../../util/waiting";

const DESIGN = { width: 750, height: 1334 };
const LERP_AFTER_JUMP = 0.1;

interface CameraState {
  cx: number;
  cy: number;
  s: number;
  lerp_rate: number;
}

/** Moves a view as if a camera looked at its content. Position, rotation and zoom are interpolated to their targets. */
export class uiCamera {
  parent!: UiObject;
  x = 0;
  y = 0;
  target_x = 0;
  target_y = 0;
  rotation = 0;
  target_rotation = 0;
  zoom_rate = 1;
  target_zoom_rate = 1;
  /** The fraction of the difference to the targets that is removed in each update. 0 stops all movement. */
  lerp_rate = 0.05;
  offset_x = 0;
  offset_y = 0;
  pivot_offset_x = 0;
  pivot_offset_y = 0;
  shake_max_offset = 5;
  shaking = false;
  tweener: Tween<object> | null = null;
  last_state: CameraState | null = null;

  #updates = false;

  constructor(view: UiObject) {
    this.bindView(view);
  }

  bindView(view: UiObject): void {
    this.parent = view;
  }

  /** Calls `update` in every frame, until the view is disposed of. */
  enableUpdate(): void {
    if (this.#updates) return;
    this.#updates = true;
    void updater(() => {
      this.#updates = !this.parent.isDisposed;
      if (this.#updates) this.update();
      return !this.#updates;
    });
  }

  /** Moves a point of the content to the middle of the screen. `s` is the zoom for the design's size. */
  to_target_state(cx: number, cy: number, s: number, lerp_rate: number): void {
    this.last_state = { cx, cy, s, lerp_rate };
    const { width, height } = UiRoot.current ?? DESIGN;
    const heightRate = height / DESIGN.height;
    const zoom = s * Math.min(heightRate, width / DESIGN.width);
    const x = DESIGN.width / 2 - cx * zoom;
    const y = DESIGN.height / 2 - cy * zoom - 0.25 * (DESIGN.height - height) * s * heightRate;
    this.lerp_rate = lerp_rate || LERP_AFTER_JUMP;
    if (lerp_rate === 0) {
      this.move(x, y, true);
      this.scale(zoom);
    } else {
      this.pan(x, y, true);
      this.zoom(zoom, true);
    }
  }

  pan(dx: number, dy: number, absolute = false): void {
    this.target_x = absolute ? dx : this.target_x + dx;
    this.target_y = absolute ? dy : this.target_y + dy;
  }

  /** Like `pan`, but without interpolation. */
  move(dx: number, dy: number, absolute = false): void {
    this.x = absolute ? dx : this.x + dx;
    this.y = absolute ? dy : this.y + dy;
    this.pan(dx, dy, absolute);
  }

  zoom(factor: number, absolute = false): void {
    this.target_zoom_rate = absolute ? factor : this.target_zoom_rate * factor;
  }

  scale(zoom: number): void {
    this.zoom_rate = this.target_zoom_rate = zoom;
  }

  clamp(): void {
    const { width, height } = this.parent;
    this.target_x = clamp(this.target_x, width - width * this.target_zoom_rate, 0);
    this.target_y = clamp(this.target_y, height - height * this.target_zoom_rate, 0);
  }

  update(): void {
    if (this.lerp_rate > 0) {
      this.x = lerp(this.x, this.target_x, this.lerp_rate);
      this.y = lerp(this.y, this.target_y, this.lerp_rate);
      this.rotation = lerp(this.rotation, this.target_rotation, this.lerp_rate);
      this.zoom_rate = lerp(this.zoom_rate, this.target_zoom_rate, this.lerp_rate);
    }
    this.apply();
  }

  apply(): void {
    this.parent.rotation = this.rotation;
    this.parent.setScale(this.zoom_rate);
    this.parent.setPosition(this.x + this.offset_x + this.pivot_offset_x, this.y + this.offset_y + this.pivot_offset_y);
  }

  shake(seconds = 2, amplitude = 30): void {
    this.shake_max_offset = amplitude;
    this.shake_tween(seconds);
  }

  /** Replaces a shake that is still running. */
  shake_tween(seconds = 1): void {
    this.tweener?.stop();
    this.shaking = true;
    this.tweener = tween(this)
      .to(seconds, {}, { onUpdate: (progress) => this.#throw(this.shake_max_offset * (1 - progress)) })
      .call(() => this.#endShake())
      .start();
  }

  /** Zooms in or out around a point of the screen. */
  zoom_by_pivot(px: number, py: number, factor: number, absolute = false): void {
    const { x, y, scaleX } = this.parent;
    const zoom = absolute ? factor : scaleX * factor;
    const growth = scaleX === 0 ? 0 : (zoom - scaleX) / scaleX;
    this.pan(x - (px - x) * growth, y - (py - y) * growth, true);
    this.zoom(zoom, true);
    this.update();
  }

  /** By default, `scale` is the view's current scale. */
  screen_to_world(sx: number, sy: number, scale = 0): Point {
    const { x, y, scaleX, scaleY } = this.parent;
    return { x: (sx - x) / (scale || scaleX || 1), y: (sy - y) / (scale || scaleY || 1) };
  }

  world_to_screen(wx: number, wy: number, scale = 0): Point {
    const { x, y, scaleX, scaleY } = this.parent;
    return { x: wx * (scale || scaleX) + x, y: wy * (scale || scaleY) + y };
  }

  get_screen_rect(): { left: number; right: number; top: number; bot: number } {
    const [first, last] = [this.screen_to_world(0, 0), this.screen_to_world(this.parent.width, this.parent.height)];
    return { left: first.x, right: last.x, top: first.y, bot: last.y };
  }

  #throw(reach: number): void {
    this.offset_x = lerp(-reach, reach, random());
    this.offset_y = lerp(-reach, reach, random());
  }

  #endShake(): void {
    this.offset_x = this.offset_y = 0;
    this.shaking = false;
    this.tweener = null;
  }
}
