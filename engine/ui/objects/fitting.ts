import type { Size } from "../../math";
import type { Align, FillMode, VerticalAlign } from "../authoring/options";

export interface Fitting extends Size {
  fill: FillMode;
  shrinkOnly: boolean;
  align: Align;
  verticalAlign: VerticalAlign;
}

const SHARES = { left: 0, top: 0, center: 0.5, middle: 0.5, right: 1, bottom: 1 };

/** Returns the scale of the content and the position of its top left corner in a box. */
export function fit(source: Size, box: Fitting): { scaleX: number; scaleY: number; x: number; y: number } {
  const [across, down] = [box.width / source.width, box.height / source.height];
  const [least, most] = [Math.min(across, down), Math.max(across, down)];
  const scales: Record<FillMode, number[]> = {
    none: [1, 1],
    scale: [least, least],
    matchHeight: [down, down],
    matchWidth: [across, across],
    free: [across, down],
    noBorder: [most, most],
  };
  const [scaleX, scaleY] = scales[box.fill].map((scale) => (box.shrinkOnly ? Math.min(1, scale) : scale));
  // The tolerance prevents content that fits exactly from being shifted by a pixel.
  const offset = (room: number, share: number) => (share === 0.5 ? Math.floor(room / 2 + 1e-9) : room * share);
  const x = offset(box.width - source.width * scaleX, SHARES[box.align]);
  const y = offset(box.height - source.height * scaleY, SHARES[box.verticalAlign]);
  return { scaleX, scaleY, x, y };
}
