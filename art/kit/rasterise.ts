import { Resvg } from "@resvg/resvg-js";
import type { Pixels } from "../recipe";

/** Knows no fonts: letters are never part of a picture. */
export function rasterise(svg: string, zoom = 1): Pixels {
  const options = { fitTo: { mode: "zoom", value: zoom }, font: { loadSystemFonts: false } } as const;
  // Lighting measures slopes from pixel to pixel, so a relief would flatten as it is drawn larger.
  const asSteep = svg.replace(/(?<=surfaceScale=")[\d.]+/g, (height) => `${+height * zoom}`);
  const { width, height, pixels: data } = new Resvg(asSteep, options).render();
  for (let i = 0; i < data.length; i += 4) {
    const alpha = data[i + 3];
    if (alpha === 0 || alpha === 255) continue;
    for (let c = i; c < i + 3; c++) data[c] = Math.min(255, Math.round((data[c] * 255) / alpha));
  }
  return { width, height, data };
}
