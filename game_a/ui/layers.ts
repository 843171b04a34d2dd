/** From the lowest up. Pages lie below them all, windows above. */
export enum EUILayer {
  Main,
  UI,
  Pop,
  Tips,
  Guide,
  Load,
  /** How many there are. */
  End,
}
