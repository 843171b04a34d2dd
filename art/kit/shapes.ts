import { define, element, type Ink, type Markup, type Paint } from "./svg";

export function fill(outline: string, ink: Ink, paint: Paint = {}): string {
  return element("path", `d="${outline}"`, { fill: ink, ...paint });
}

/** A line with round ends and joints. */
export function stroke(outline: string, ink: Ink, width: number, paint: Paint = {}): string {
  const pen: Paint = { stroke: ink, strokeWidth: width, strokeLinecap: "round", strokeLinejoin: "round" };
  return fill(outline, "none", { ...pen, ...paint });
}

/** A filled shape with an outline, which is drawn behind the filling. */
export function rimmed(outline: string, ink: Ink, rim: Ink, width: number, paint: Paint = {}): string {
  return stroke(outline, rim, width, { fill: ink, paintOrder: "stroke", ...paint });
}

export function group(paint: Paint, ...body: Markup[]): string {
  return element("g", "", paint, body);
}

export function moved(x: number, y: number, ...body: Markup[]): string {
  return group({ transform: `translate(${x} ${y})` }, body);
}

export function scaled(scale: number, ...body: Markup[]): string {
  return group({ transform: `scale(${scale})` }, body);
}

/** Draws only the part inside the outline. Inner outlines are holes. */
export function clipped(outline: string, ...body: Markup[]): string {
  return group({ clipPath: define("clipPath", "", `<path d="${outline}" clip-rule="evenodd"/>`) }, body);
}
