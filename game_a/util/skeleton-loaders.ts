import { type UiComponent, type UiLoader, UiSkeletonLoader } from "#engine/ui";

const middleOf = ({ x, width }: UiLoader) => x + width / 2;

/** Replaces a picture loader by a skeleton loader, also in the parent's property that refers to it. */
export function bindLoader3dOverwrite(old: UiLoader): UiSkeletonLoader {
  const { name, fill, align, verticalAlign, width, height } = old;
  const made = Object.assign(new UiSkeletonLoader(), { name, fill, align, verticalAlign });
  made.setPivot(old.pivotX, old.pivotY, old.pivotIsAnchor);
  made.setSize(width, height);
  made.setPosition(old.x, old.y);
  old.visible = false;
  const parent = old.parent as UiComponent | null;
  if (parent) {
    parent.addChild(made, parent.getChildIndex(old) + 1);
    for (const [member, value] of Object.entries(parent)) if (value === old) Object.assign(parent, { [member]: made });
  }
  let middle = middleOf(old);
  // Follows the old loader, which the layout still moves.
  void made.updater(() => {
    const moved = middleOf(old) - middle;
    middle += moved;
    made.x += moved;
    return old.isDisposed;
  });
  return made;
}

export function setLoader3dSpeed({ skeleton }: UiSkeletonLoader, speed: number): void {
  if (skeleton) skeleton.timeScale = speed;
}
