/** The size for which all screens are laid out. */
export const STAGE_SIZE = { width: 750, height: 1624 };
