import { tween } from "#engine/time";
import type { UiList } from "#engine/ui";

const MAX_PER_ROW = 7;
const AIR = 0.95;

/** Sets the list's height to that of its rows. */
export function ListAutoSize(list: UiList, columns = list.columns): void {
  const rowHeight = (list.children[0]?.height ?? 0) + list.lineGap;
  list.height = rowHeight * Math.ceil(list.count / columns);
}

/**
 * Scales the list so that its items fill the fraction `most` of it. The scale is at least `least`, or `most` if lower.
 */
export function autoScaleList(list: UiList, least = 1, most = 1): void {
  const [item] = list.children;
  if (!item) return;
  const [columns, rows] = [Math.min(list.count, MAX_PER_ROW), Math.ceil(list.count / MAX_PER_ROW)];
  const width = (columns + 1) * list.columnGap + columns * item.width;
  const height = (rows + 1) * list.lineGap + rows * item.height;
  list.setScale(Math.max(Math.min(least, most), Math.min(list.width / width, list.height / height) * most * AIR));
}

/** Animates the items in one after the other. */
export function bounceList(list: UiList, stagger = 0.1, peak = 1.4): void {
  for (const [index, item] of list.children.entries()) {
    item.setPivot(0.5, 0.5, item.pivotIsAnchor);
    item.setScale(0);
    tween(item)
      .delay(index * stagger)
      .to(0.2, { scaleX: peak, scaleY: peak })
      .to(0.1, { scaleX: 1, scaleY: 1 })
      .start();
  }
}
