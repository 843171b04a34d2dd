/** Changes of a node, as bits. */
export const Change = {
  Pose: 1,
  /** The size or the anchor. */
  Size: 2,
  Opacity: 4,
  /** `active` or `visible`. */
  Shown: 8,
  /** The list of children or their order. */
  Children: 16,
  Layer: 32,
} as const;

/**
 * Is notified of all changes of a node, so that its drawing can be updated. Nodes have no other connection to drawing.
 */
export interface Watcher {
  changed(what: number): void;
  dispose(): void;
}
