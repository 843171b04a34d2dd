/** From bottom to top. Pages are below all layers, windows above. */
export enum EUILayer {
  Main,
  UI,
  Pop,
  Tips,
  Guide,
  Load,
  /** The number of layers. */
  End,
}
