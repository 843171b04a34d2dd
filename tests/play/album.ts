import { mkdirSync, rmSync, writeFileSync } from "node:fs";
import { join, relative } from "node:path";
import sharp from "sharp";
import type { FrameCost } from "#tools/driver";
import { describeCost } from "./budget";

const CELL_WIDTH = 390;
const CAPTION = 30;
const GAP = 10;

/** The screenshots of a run: one file each, and an overview "sheet.png". */
export class Album {
  readonly #pictures: { name: string; png: Buffer }[] = [];

  constructor(
    private readonly folder: string,
    readonly timed: boolean,
  ) {
    rmSync(folder, { recursive: true, force: true });
    mkdirSync(folder, { recursive: true });
  }

  add(step: string, png: Buffer, cost?: FrameCost): void {
    const name = `${String(this.#pictures.length + 1).padStart(2, "0")}-${step.replace(/[^\p{L}\p{N}_.]+/gu, "-")}`;
    this.#pictures.push({ name, png });
    const file = join(this.folder, `${name}.png`);
    writeFileSync(file, png);
    this.say(`${relative(".", file).padEnd(56)} ${cost ? describeCost(cost, this.timed) : ""}`);
  }

  say(line: string): void {
    process.stdout.write(`${line}\n`);
  }

  async writeSheet(): Promise<void> {
    const count = this.#pictures.length;
    if (count < 2) return;
    const cells = await Promise.all(this.#pictures.map(({ name, png }) => captioned(name, png)));
    const across = Math.min(count, Math.max(5, Math.ceil(Math.sqrt(count * 2.5))));
    const file = join(this.folder, "sheet.png");
    await sharp(cells, { join: { across, shim: GAP, background: "#1c1d22" } }).toFile(file);
    this.say(`${relative(".", file)} has all ${count}`);
  }
}

function captioned(name: string, png: Buffer): Promise<Buffer> {
  const caption = `<svg width="${CELL_WIDTH}" height="${CAPTION}">
    <text x="4" y="21" font-family="sans-serif" font-size="17" fill="#fff">${name}</text></svg>`;
  return sharp(png)
    .resize(CELL_WIDTH)
    .extend({ top: CAPTION, background: "#1c1d22" })
    .composite([{ input: Buffer.from(caption), top: 0, left: 0 }])
    .toBuffer();
}
