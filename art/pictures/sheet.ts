import { readFileSync } from "node:fs";
import { inflateSync } from "node:zlib";
import { writeWhole } from "../build/disk";
import { type Area, blank, paste } from "./pixels";
import { type Encoding, encode } from "./webp";

export interface SheetPlan extends Encoding {
  width: number;
  height: number;
  border: number;
  pictures: { pixels: string; rect: Area }[];
}

export async function writeSheet(plan: SheetPlan, file: string): Promise<void> {
  const sheet = blank(plan.width, plan.height);
  for (const { pixels, rect } of plan.pictures) {
    const [x, y, width, height] = rect;
    paste(sheet, { width, height, data: inflateSync(readFileSync(pixels)) }, x, y, plan.border);
  }
  writeWhole(file, await encode(sheet, plan));
}
