import { RenderTexture, Sprite } from "#engine/draw";
import type { Size } from "#engine/math";
import { Node } from "#engine/node";
import { drawCodes } from "../look/contents";
import { type KeltoMask, type Pixels, readTex2DPixels } from "../mask";
import type { KeltoStone } from "../stone";
import type { Layers } from "./survey";

/** Caches the pixels of a stone's layers. They are drawn and read back in one call, so no texture is kept. */
export class KeltoValuationBake {
  #cache: (Layers & { key: string }) | null = null;

  /** Redrawn if the stone has changed; null if it can't be read now. */
  layersOf(stone: KeltoStone, mask: KeltoMask): Layers | null {
    const { w, h } = mask.estimateCanvasPixelSize();
    const key = [w, h, stone.randomSeed, stone.revision].join();
    if (this.#cache?.key === key) return this.#cache;
    const interior = { width: mask.maskContentWidth || w, height: mask.maskContentHeight || h };
    const shape = readOnce(drawShape(mask, interior, w, h));
    const codes = readOnce(drawCodes(stone, interior, w, h));
    this.#cache = shape && codes && { key, shape, codes };
    if (!this.#cache) console.warn("[KeltoValuationBake] readPixels 失败");
    return this.#cache;
  }

  invalidate(): void {
    this.#cache = null;
  }
}

function drawShape({ shapeRef }: KeltoMask, interior: Size, width: number, height: number): RenderTexture {
  const shape = new Node("shape");
  shape.addComponent(Sprite, { frame: shapeRef?.frame ?? null });
  const target = new RenderTexture(width, height);
  target.clear();
  target.draw(shape, interior);
  shape.destroy();
  return target;
}

function readOnce(target: RenderTexture): Pixels | null {
  const pixels = readTex2DPixels(target);
  target.destroy();
  return pixels;
}
