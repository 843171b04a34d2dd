import { createCanvas } from "../../page";
import type { Gradient } from "./style";
import type { Typeface } from "./typeface";
import { MIDDLE } from "./typeset";

/** One layer of a letter, which is white or has a gradient. Lengths are relative to the font size. */
export interface Ink {
  stroke?: number;
  drop?: number;
  blur?: number;
  gradient?: Gradient;
}

export interface PaintedGlyph {
  image: ImageData;
  /** The top left corner of the image, relative to the letter's start on the baseline. */
  left: number;
  top: number;
}

/** Transparent pixels around each glyph, so that no parts of neighbours on the sheet are visible. */
const MARGIN = 2;

let pen: CanvasRenderingContext2D | undefined;
let softPen: CanvasRenderingContext2D | undefined;

/** Returns null for characters without visible parts. */
export function paintGlyph(char: string, face: Typeface, pixels: number, ink: Ink): PaintedGlyph | null {
  pen ??= createCanvas(256, 256);
  const [stroke, drop, blur] = [ink.stroke, ink.drop, ink.blur].map((share = 0) => share * pixels);
  pen.font = face.css(pixels);
  const box = pen.measureText(char);
  if (box.actualBoundingBoxLeft + box.actualBoundingBoxRight <= 0) return null;

  // Browsers simulate missing weights with thicker lines, which `measureText` doesn't take into account.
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

/**
 * Canvas filters don't exist on all phones. Therefore the picture is drawn outside a second canvas, so that only its
 * shadow is inside.
 */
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
