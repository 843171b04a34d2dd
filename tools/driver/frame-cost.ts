import { loop } from "#engine/time";
import { imageRoom } from "../../engine/draw/textures/image-room";
import { sampleRoom } from "../../engine/sound/sample-room";
import { GlMeter, type Load, type Skipped } from "./gl-meter";

export interface FrameCost extends Load {
  /** Estimated for a processor that is 4 times slower than this one. */
  scriptMs: number;
  /** Megabytes of decoded pictures and sounds in main memory. */
  decoded: number;
}

type TickCost = Omit<FrameCost, "decoded">;

const PHONE_SLOWNESS = 4;
const MEASURED_TICKS = 12;
const WARMING_DRAWS = 30;

const meters = new Map<unknown, GlMeter>();

const { getContext } = HTMLCanvasElement.prototype;
Object.assign(HTMLCanvasElement.prototype, {
  getContext(this: HTMLCanvasElement, ...request: [string, unknown]) {
    const context = Reflect.apply(getContext, this, request);
    if (context instanceof WebGL2RenderingContext && !meters.has(this)) meters.set(this, new GlMeter(context));
    return context;
  },
});

// In built pages the WebGL context was created before this code ran.
const { earlyContext } = globalThis as { earlyContext?: { gl: WebGL2RenderingContext | null } };
if (earlyContext?.gl) meters.set(earlyContext.gl.canvas, new GlMeter(earlyContext.gl));

/** The meter of the page's main canvas. */
export function screenMeter(): GlMeter | undefined {
  return [...document.querySelectorAll("canvas")].map((canvas) => meters.get(canvas)).find(Boolean);
}

const emit = loop.emit as (phase: string, ...values: unknown[]) => void;
Object.assign(loop, {
  emit(phase: string, ...values: unknown[]) {
    GlMeter.isShowing = phase === "show";
    emit.call(loop, phase, ...values);
    GlMeter.isShowing = false;
  },
});

/** Skips drawing on the GPU, while the script runs as usual. Only use "show" if no pictures are needed. */
export function skipDraws(skipped: Skipped): void {
  GlMeter.skipped = skipped;
}

/** Runs 12 ticks, each with a draw. Returns the maximum of all counts, and the median of the times. */
export async function frameCost(warmed = true): Promise<FrameCost> {
  const meter = screenMeter();
  if (!meter) throw new Error("The page has no canvas to measure");
  await loop.step(0);
  const { skipped } = GlMeter;
  if (skipped === "none") skipDraws("screen");
  // With stepped time little is drawn, so the drawing code isn't optimised by the browser yet.
  for (let count = 0; warmed && count < WARMING_DRAWS; count++) loop.emit("show");
  // Waits for the GPU, which would otherwise delay the script.
  if (warmed) meter.gl.readPixels(0, 0, 1, 1, meter.gl.RGBA, meter.gl.UNSIGNED_BYTE, new Uint8Array(4));
  const frames: TickCost[] = [];
  for (let count = 0; count < MEASURED_TICKS; count++) frames.push(await measureTick(meter));
  skipDraws(skipped);
  loop.emit("show");
  const sorted = (key: keyof TickCost) => frames.map((frame) => frame[key]).sort((a, b) => b - a);
  const [[draws], [triangles], [passes], [megabytes]] = (["draws", "triangles", "passes", "megabytes"] as const).map(
    sorted,
  );
  const decoded = imageRoom.used + sampleRoom.used;
  return { draws, triangles, passes, megabytes, scriptMs: sorted("scriptMs")[MEASURED_TICKS / 2], decoded };
}

async function measureTick(meter: GlMeter): Promise<TickCost> {
  const { tick } = loop;
  let cost = { ...meter.take(), scriptMs: 0 };
  loop.tick = (seconds) => {
    meter.take();
    const start = performance.now();
    tick.call(loop, seconds);
    cost = { scriptMs: (performance.now() - start) * PHONE_SLOWNESS, ...meter.take() };
  };
  await loop.step(1 / loop.frameRate);
  loop.tick = tick;
  return cost;
}
