import { createCanvas } from "../../page";
import type { Gradient } from "./style";
import type { Typeface } from "./typeface";
import { MIDDLE } from "./typeset";

/** One layer of a letter, in white unless it has a gradient. Its lengths are shares of the size. */
export interface Ink {
  stroke?: number;
  drop?: number;
  blur?: number;
  gradient?: Gradient;
}

export interface PaintedGlyph {
  image: ImageData;
  /** The image's top left corner, from the letter's start on its baseline. */
  left: number;
  top: number;
}

/** Clear pixels around a glyph, so that it takes nothing of its neighbours on the sheet. */
const MARGIN = 2;

let pen: CanvasRenderingContext2D | undefined;
let softPen: CanvasRenderingContext2D | undefined;

/** Null for a character that leaves no mark. */
export function paintGlyph(char: string, face: Typeface, pixels: number, ink: Ink): PaintedGlyph | null {
  pen ??= createCanvas(256, 256);
  const [stroke, drop, blur] = [ink.stroke, ink.drop, ink.blur].map((share = 0) => share * pixels);
  pen.font = face.css(pixels);
  const box = pen.measureText(char);
  if (box.actualBoundingBoxLeft + box.actualBoundingBoxRight <= 0) return null;

  // A weight that the font lacks is made by thickening, which the measures don't tell.
  const rim = stroke / 2 + blur * 1.3 + pixels / 50 + MARGIN;
  const [left, top] = [Math.floor(-box.actualBoundingBoxLeft - rim), Math.floor(-box.actualBoundingBoxAscent - rim)];
  const width = Math.ceil(box.actualBoundingBoxRight + rim) - left;
  const height = Math.ceil(box.actualBoundingBoxDescent + rim + drop) - top;

  makeRoom(pen, width, height);
  pen.save();
  Object.assign(pen, { font: face.css(pixels), lineJoin: "round", lineWidth: stroke, strokeStyle: "#fff" });
  pen.translate(-left, -top);
  pen.fillStyle = ink.gradient ? gradientOf(pen, ink.gradient, pixels) : "#fff";
  for (const y of drop ? [drop, 0] : [0]) {
    if (stroke) pen.strokeText(char, 0, y);
    pen.fillText(char, 0, y);
  }
  pen.restore();
  return { image: blur ? softened(pen, width, height, blur) : pen.getImageData(0, 0, width, height), left, top };
}

function gradientOf(pen: CanvasRenderingContext2D, stops: Gradient, pixels: number): CanvasGradient {
  const gradient = pen.createLinearGradient(0, (-MIDDLE - 0.5) * pixels, 0, (0.5 - MIDDLE) * pixels);
  for (const [share, color] of stops) gradient.addColorStop(share, color);
  return gradient;
}

/** Not every phone has canvas filters: the picture is drawn beside a second canvas, and only its shadow falls on it. */
function softened({ canvas }: CanvasRenderingContext2D, width: number, height: number, blur: number): ImageData {
  softPen ??= createCanvas(256, 256);
  makeRoom(softPen, width, height);
  Object.assign(softPen, { shadowColor: "#fff", shadowBlur: blur, shadowOffsetX: width });
  softPen.drawImage(canvas, 0, 0, width, height, -width, 0, width, height);
  return softPen.getImageData(0, 0, width, height);
}

function makeRoom(pen: CanvasRenderingContext2D, width: number, height: number): void {
  const { canvas } = pen;
  if (canvas.width < width || canvas.height < height) canvas.width = canvas.height = Math.max(width, height);
  pen.clearRect(0, 0, width, height);
}
