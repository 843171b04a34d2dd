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

/** Keeps a picture of a node in step with it. Nodes know nothing else of drawing. */
export interface Watcher {
  changed(what: number): void;
  dispose(): void;
}
