import { type UiComponent, type UiLoader, UiSkeletonLoader } from "#engine/ui";

const middleOf = ({ x, width }: UiLoader) => x + width / 2;

/** Puts a loader for skeletons in the place of one for pictures, also in the members of its parent. */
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
  // It goes along when the layout moves the old one.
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
