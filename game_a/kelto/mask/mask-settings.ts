import type { Frame, RenderTexture, Sprite, Texture } from "#engine/draw";
import { Component, type Node } from "#engine/node";
import type { KeltoStone } from "../stone/kelto-stone";
import { MaskState } from "./mask-state";

/** The public settings and readings of a scratch mask. */
export abstract class MaskSettings extends Component {
  /** Shows the mask: the stone is open where this sprite isn't transparent. The size of its node is the mask's size. */
  maskSprite: Sprite | null = null;
  /** Shows the stone's base shape, at the size of its outline. */
  shapeRef: Sprite | null = null;
  /** By default the stone on this node or its parent. */
  stone: KeltoStone | null = null;
  /** Defaults to the stone's seed. */
  paintStateId = "";
  maxCanvasSize = 512;

  /** Defaults to a soft disc. */
  brushSF: Frame | null = null;
  /** A radius, in the mask's own units. */
  brushSize = 30;
  brushHardness = 0.5;
  selfHandleTouch = true;
  touchTarget: Node | null = null;

  fillThreshold = 0.6;
  gridResolution = 128;
  /** Seconds between two updates of the fill rate while painting. */
  sampleInterval = 0.2;

  /** For the modules of this folder. */
  readonly state = new MaskState();

  get isInputEnabled(): boolean {
    return this.state.inputEnabled;
  }

  get externalPaintInput(): boolean {
    return this.state.externalPaintInput;
  }

  get isPaintRuntimeActive(): boolean {
    return this.state.paintRuntimeActive;
  }

  get isSkinned(): boolean {
    return this.state.skinned;
  }

  /** From 0 to 1. For a saved picture it is an estimate over the picture's whole square. */
  get fillRate(): number {
    return this.state.fillRate;
  }

  get isFillComplete(): boolean {
    return this.state.fillComplete;
  }

  get maskContentWidth(): number {
    return this.maskSprite?.node.width || this.canvasPixelWidth;
  }

  get maskContentHeight(): number {
    return this.maskSprite?.node.height || this.canvasPixelHeight;
  }

  get canvasPixelWidth(): number {
    return this.state.canvasSize.width;
  }

  get canvasPixelHeight(): number {
    return this.state.canvasSize.height;
  }

  get paintRT(): RenderTexture | null {
    return this.state.canvas?.texture ?? null;
  }

  /** Incremented whenever `paintRT` changes. */
  get paintRevision(): number {
    return this.state.canvas?.revision ?? 0;
  }

  /**
   * The saved picture of the scraped windows. The mask destroys it when it is done, unless the cache or another mask
   * uses it.
   */
  get viewTexture(): Texture | null {
    return this.state.viewFrame?.isValid ? this.state.viewFrame.texture : null;
  }

  getOpenProgress(): { painted: number; total: number; rate: number } {
    const total = this.state.cells?.totalValid ?? 0;
    return { painted: Math.round(this.fillRate * total), total, rate: this.fillRate };
  }

  /** The key of this stone's snapshots. */
  getPaintStateId(): string {
    return this.paintStateId || (this.stone?.randomSeed ? `seed_${this.stone.randomSeed}` : `mask_${this.node.id}`);
  }

  isValueDirty(): boolean {
    return this.state.valueDirty;
  }

  markValueDirty(): void {
    this.state.valueDirty = true;
  }

  clearValueDirty(): void {
    this.state.valueDirty = false;
  }
}
