// @ts-expect-error the bench names the side's file as it builds this page
import side from "bench-side";
import { GlMeter, type Load } from "../driver/gl-meter";
import type { Side } from "./side";

export interface Runner {
  /** Returns the script time of each of the next frames in milliseconds. */
  time(frames: number): Promise<number[]>;
  /** From now until `load` is called, WebGL calls are made but nothing is rendered. */
  skipRasterization(): void;
  /** The GPU load of one more frame. Times that are measured afterwards aren't reliable. */
  load(): Load;
}

async function open(): Promise<Runner> {
  const draw = await (side as Side)(document.querySelector("div")!);
  const gl = document.querySelector("canvas")!.getContext("webgl2")!;
  const pixel = new Uint8Array(4);
  const read = gl.readPixels.bind(gl) as (...values: unknown[]) => void;
  const awaitGraphics = () => read(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
  let frame = 0;
  let waited = 0;

  // Only the call itself is measured, not the wait for earlier drawing, which is very long without a GPU.
  gl.readPixels = (...values: unknown[]) => {
    const start = performance.now();
    awaitGraphics();
    waited += performance.now() - start;
    read(...values);
  };

  /** Waits for the GPU afterwards, so that it doesn't delay the script of the next frame. */
  function timeFrame(): number {
    waited = 0;
    const start = performance.now();
    draw(frame++);
    const time = performance.now() - start - waited;
    awaitGraphics();
    return time;
  }

  return {
    async time(frames) {
      const times: number[] = [];
      while (times.length < frames) times.push(await Promise.resolve().then(timeFrame));
      return times;
    },
    skipRasterization: () => gl.enable(gl.RASTERIZER_DISCARD),
    load() {
      gl.disable(gl.RASTERIZER_DISCARD);
      const meter = new GlMeter(gl);
      draw(frame++);
      return meter.take();
    },
  };
}

Object.assign(globalThis, { runner: open() });
