/** The colours of highlights, surface and depth. */
export type JadeColour = readonly [light: string, body: string, deep: string];

/**
 * Entries are read by position as light, body and deep, so their order matters. Using satisfies
 * checks each tuple but keeps the exact names as keys, so a misspelt grade fails to compile.
 */
export const JADE = {
  /** Ordinary stone without jade. */
  stone: ["#d8d0c4", "#a89c94", "#6f6470"],
  whiteGreen: ["#f6fbf0", "#cfe6cf", "#7fae93"],
  paleGreen: ["#e6f8dc", "#b2dfae", "#6aa886"],
  appleGreen: ["#dffbb4", "#8fdc6a", "#3f9a55"],
  yellow: ["#fff3b0", "#f5bf3e", "#b9701f"],
  violet: ["#f0dcff", "#a975ea", "#5a2f9c"],
  brightGreen: ["#c9ffc0", "#3fcb62", "#0f7f46"],
  yolk: ["#fff0a0", "#ffa81f", "#b5560f"],
  deepestGreen: ["#7fffc0", "#009a5a", "#00382a"],
  emperorGreen: ["#a8ffd0", "#12b06c", "#04593f"],
} satisfies Record<string, JadeColour>;
