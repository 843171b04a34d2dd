// @ts-expect-error the bench names the side's file as it builds this page
import side from "bench-side";
import { GlMeter, type Load } from "../driver/gl-meter";
import type { Side } from "./side";

export interface Runner {
  /** The script's milliseconds for each of the next frames. */
  time(frames: number): Promise<number[]>;
  /** Until `load`, all calls are made but no pixel is filled. */
  spareThePixels(): void;
  /** What one more frame asks of the graphics card. Times taken after it are spoilt. */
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

  // A side's own reading counts, but not its wait for what was drawn before: without a graphics card that drowns all script.
  gl.readPixels = (...values: unknown[]) => {
    const start = performance.now();
    awaitGraphics();
    waited += performance.now() - start;
    read(...values);
  };

  /** Waits for the graphics afterwards, so that no frame's script is held up by those of the frame before. */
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
    spareThePixels: () => gl.enable(gl.RASTERIZER_DISCARD),
    load() {
      gl.disable(gl.RASTERIZER_DISCARD);
      const meter = new GlMeter(gl);
      draw(frame++);
      return meter.take();
    },
  };
}

Object.assign(globalThis, { runner: open() });
