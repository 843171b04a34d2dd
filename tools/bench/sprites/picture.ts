// The picture that both sides draw, in design pixels from the top left. Positions refer to middles, except for labels.

export const WIDTH = 750;
export const HEIGHT = 1334;
export const BACKGROUND = "#1d2a2e";

/** The atlas has this many square cells in a row. */
export const CELLS = 4;
export const CELL = 32;

export const SPRITES = 2000;
export const GROUPS = 20;
export const GROUP_SPRITES = 15;
/** Groups are masked by a circle of this radius. */
export const GROUP_RADIUS = 60;
export const LABELS = 50;
export const LABEL_STYLE = { font: "sans-serif", size: 26, fill: "#ffffff" };

export function paintSheet(): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement("canvas"), { width: CELLS * CELL, height: CELL });
  const pen = canvas.getContext("2d")!;
  for (const [cell, colour] of ["#3fa67a", "#e0b24c", "#c8553d", "#5b8fd6"].entries()) {
    pen.fillStyle = colour;
    pen.beginPath();
    pen.roundRect(cell * CELL + 4, 4, CELL - 8, CELL - 8, 3 + cell * 3);
    pen.fill();
  }
  return canvas;
}

// At the bottom, the sprites: sprite `index` shows cell `index % CELLS`. Its rotation is in degrees, clockwise.
export const spriteX = (index: number, frame: number) => (index * 97.3 + frame * (1 + (index % 5) * 0.4)) % WIDTH;
export const spriteY = (index: number, frame: number) => (index * 61.7 + frame * (1 + (index % 7) * 0.3)) % HEIGHT;
export const spriteTurn = (index: number, frame: number) => index + frame * 2;

// Above them, the groups. Their members show cell `group % CELLS` at twice its size, and move together behind the mask.
export const groupX = (group: number) => 105 + (group % 4) * 180;
export const groupY = (group: number) => 160 + Math.floor(group / 4) * 250;
export const memberX = (member: number) => ((member % 5) - 2) * 48;
export const memberY = (member: number) => (Math.floor(member / 5) - 1) * 48;
export const slide = (group: number, frame: number) => ((frame + group * 5) % 48) - 24;

// At the top, the labels, positioned by their top left corners. Each changes ten times a second.
export const labelX = (label: number) => 20 + (label % 5) * 146;
export const labelY = (label: number) => 20 + Math.floor(label / 5) * 130;
export const labelText = (label: number, frame: number) => `${1000 + label * 37 + Math.floor((frame + label) / 6)} g`;
