type Hex = `#${string}`;

export interface Grade {
  /** Surface colour. */
  body: Hex;
  patch: Hex;
  /** Colour of the light that passes through the stone. */
  tint: Hex;
  /** From 0 (milky) to 1 (glassy). */
  clear: number;
}

const GRADES: readonly Grade[] = [
  { body: "#93bb9f", patch: "#56a27c", tint: "#dcfbe6", clear: 0.5 },
  { body: "#6aa887", patch: "#3a9a70", tint: "#c4f7d6", clear: 0.6 },
  { body: "#3f9480", patch: "#12885f", tint: "#b5fbe8", clear: 0.9 },
  { body: "#0c7656", patch: "#04684a", tint: "#7df5d0", clear: 1 },
  { body: "#035038", patch: "#024433", tint: "#3ae6b0", clear: 1 },
];

export const GRADE_LEVELS = [1, 2, 3, 4, 5];

export const gradeOf = (level: number): Grade => GRADES[level - 1] ?? GRADES[0];
