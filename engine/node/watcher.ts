/** What can change on a node, as bits. */
export const Change = {
  Pose: 1,
  /** Size or anchor. */
  Size: 2,
  Opacity: 4,
  /** `active` or `visible`. */
  Shown: 8,
  /** Which children there are, or their order. */
  Children: 16,
  Layer: 32,
} as const;

/** Is told of every change to a node, so that what is drawn can follow. Nodes know nothing else about drawing. */
export interface Watcher {
  changed(what: number): void;
  dispose(): void;
}
