import type { Frame, Texture } from "#engine/draw";
import type { Point } from "#engine/math";
import { isKeltoRuntime } from "../edit-mode";
import type { KeltoStone } from "../stone/kelto-stone";
import { setMaskTexInUseChecker } from "../store/texture-cache";
import type { ValuationGrid } from "./cells";
import { showPreview } from "./display";
import * as fill from "./fill-rate";
import { fillShape } from "./fill-shape";
import * as layout from "./layout";
import { dropLooseSkin } from "./loose-skin";
import { MaskSettings } from "./mask-settings";
import { refreshTouches } from "./own-touches";
import * as link from "./paint-link";
import { KeltoMaskPaintStore } from "./paint-store";
import * as runtime from "./runtime";
import * as shapes from "./shape";
import * as snapshots from "./snapshots";
import * as strokes from "./strokes";
import * as view from "./view";
import * as picture from "./whole-picture";

const living = new Set<KeltoMask>();

/** Stores where a stone's skin is scraped off. It either shows a saved picture, or has a canvas to paint on. */
export class KeltoMask extends MaskSettings {
  static isTextureBound(texture: Texture | null): boolean {
    return texture !== null && [...living].some((mask) => mask.viewTexture === texture || mask.paintRT === texture);
  }

  // Shape and size

  applyBaseShape(shape: Frame | null, maskW = 0, maskH = 0, outlineW = 0, outlineH = 0): void {
    if (shape)
      layout.applyBaseShape(this, shape, { width: maskW, height: maskH }, { width: outlineW, height: outlineH });
  }

  estimateCanvasPixelSize(): { w: number; h: number } {
    const { canvasSize } = this.state;
    const shape = this.shapeRef?.frame;
    const size = canvasSize.width > 0 ? canvasSize : shape && shapes.canvasSizeFor(this, shape);
    return { w: size?.width ?? 256, h: size?.height ?? 256 };
  }

  setupCanvas = (force = false, shape?: Frame): void => layout.setupCanvas(this, force, shape);
  ensureBrushReady = (): boolean => shapes.ensureBrushReady(this);

  // Views

  setSkinned(on: boolean): void {
    if (on === this.state.skinned) return;
    this.state.skinned = on;
    if (!this.state.paintRuntimeActive) runtime.applyViewDisplay(this);
  }

  applyViewDisplay = (): void => runtime.applyViewDisplay(this);
  applyStaticMaskTexture = (texture: Texture | null): boolean => view.applyStaticMaskTexture(this, texture);

  // Editing with a canvas

  enterPaintRuntime = (force = false): boolean => runtime.enterPaintRuntime(this, force);
  leavePaintRuntime = (promote = true): void => runtime.leavePaintRuntime(this, promote);
  setEditingEnabled = (on: boolean): void => runtime.setEditingEnabled(this, on);
  verifyPaintLink = () => link.verifyPaintLink(this);
  verifyAndRepairPaintLink = (reason = "focus"): boolean => link.verifyAndRepairPaintLink(this, reason);

  setExternalPaintInput(on: boolean): void {
    this.state.externalPaintInput = on;
    refreshTouches(this);
  }

  // Strokes

  paintAtWorld(point: Point): void {
    if (this.maskSprite) strokes.paintAtLocal(this, this.maskSprite.node.toLocal(point));
  }

  /** Coordinates from the mask's middle, y up. */
  paintAtLocal = (x: number, y: number): void => strokes.paintAtLocal(this, { x, y });
  /** The next point begins a new stroke. */
  endStroke = (): void => strokes.endStroke(this);
  /** Call it when the finger is lifted: updates the fill rate, saves a snapshot and emits "mask-stroke-end". */
  finishStroke = (): void => strokes.finishStroke(this);

  /** Opens the islands and thin strips that are left between the windows. */
  dropLooseSkin = (): void => dropLooseSkin(this);

  // Measuring

  awaitFillRateSample = (delay = 0.35): Promise<number> => fill.awaitFillRateSample(this, delay);
  buildValuationGrid = (): ValuationGrid | null => fill.buildValuationGrid(this);

  // Whole pictures

  applyRandomCircularHoles = (count: number, seed: number): void => picture.applyRandomCircularHoles(this, count, seed);
  ensureRandomHoles = (count: number, seed: number): void => picture.ensureRandomHoles(this, count, seed);
  fillShape = (): boolean => fillShape(this);
  clear = (): void => picture.clear(this);

  /** Also forgets snapshots of other layouts. */
  clearPaintState(): void {
    KeltoMaskPaintStore.clearState(this.getPaintStateId());
    picture.clear(this);
  }

  exportPaintSnapshotToTexture = (): Texture | null => snapshots.exportPaint(this);
  exportMaskTextureForPersist = (): Texture | null => (this.paintRT ? snapshots.exportPaint(this) : this.viewTexture);
  importPaintSnapshotFromTexture = (texture: Texture | null): boolean => snapshots.importPaint(this, texture);

  // Lifecycle

  override onLoad(): void {
    living.add(this);
    this.stone ??=
      this.getComponent<KeltoStone>("KeltoStone") ?? this.node.parent?.getComponent<KeltoStone>("KeltoStone") ?? null;
  }

  override onEnable(): void {
    runtime.refreshHooks(this);
    refreshTouches(this);
  }

  /** Rebuilds the canvas if the stone's layout has changed. */
  override update(): void {
    if (!isKeltoRuntime()) showPreview(this);
    else if (this.state.paintRuntimeActive) layout.setupCanvas(this);
  }

  override onDisable(): void {
    runtime.refreshHooks(this);
    refreshTouches(this);
  }

  /** Stops editing without a final snapshot. Call it before the node is destroyed. */
  prepareForDestroy(): void {
    this.state.inputEnabled = false;
    refreshTouches(this);
    runtime.leavePaintRuntime(this, false);
  }

  override release(): void {
    this.prepareForDestroy();
    living.delete(this);
    view.replaceView(this, null);
    // A new stone with the same seed may already have taken over this id.
    const id = this.getPaintStateId();
    if (![...living].some((other) => other.getPaintStateId() === id)) KeltoMaskPaintStore.clearState(id);
  }

  /** For the modules of this folder. */
  warn(text: string): void {
    console.warn(`[KeltoMask:${this.node.name}] ${text}`);
  }
}

setMaskTexInUseChecker(KeltoMask.isTextureBound);
