import type { Frame, RenderTexture, Sprite, Texture } from "#engine/draw";
import { Component, type Node } from "#engine/node";
import type { KeltoStone } from "../stone/kelto-stone";
import { MaskState } from "./mask-state";

/** What can be set on a scratch mask, and what can be read from it. */
export abstract class MaskSettings extends Component {
  /** The mask's output: the stone is open where this sprite isn't clear. Its node's size is the mask's. */
  maskSprite: Sprite | null = null;
  /** Holds the stone's base shape, at the size of its outline. */
  shapeRef: Sprite | null = null;
  /** Found on this node or its parent by default. */
  stone: KeltoStone | null = null;
  /** By default it comes from the stone's seed. */
  paintStateId = "";
  maxCanvasSize = 512;

  /** A soft disc by default. */
  brushSF: Frame | null = null;
  /** A radius, in the mask's own units. */
  brushSize = 30;
  brushHardness = 0.5;
  selfHandleTouch = true;
  touchTarget: Node | null = null;

  fillThreshold = 0.6;
  gridResolution = 128;
  /** Seconds between two fill rates while a finger paints. */
  sampleInterval = 0.2;

  /** For this folder. */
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

  /** 0 to 1. While a saved picture is only shown, it is an estimate over the picture's whole square. */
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

  /** Counts up whenever `paintRT` is drawn on. */
  get paintRevision(): number {
    return this.state.canvas?.revision ?? 0;
  }

  /** The saved picture of the windows. The mask destroys it when it lets go, unless the cache or another mask has it. */
  get viewTexture(): Texture | null {
    return this.state.viewFrame?.isValid ? this.state.viewFrame.texture : null;
  }

  getOpenProgress(): { painted: number; total: number; rate: number } {
    const total = this.state.cells?.totalValid ?? 0;
    return { painted: Math.round(this.fillRate * total), total, rate: this.fillRate };
  }

  /** Names this stone's painting among the snapshots. */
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
