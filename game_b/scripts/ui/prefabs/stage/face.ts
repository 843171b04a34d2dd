import { at, box, type Element, picture } from "#engine/layout";

/**
 * A button with a face that belongs to one of the silhouettes. `folder` contains its picture by number, and the one
 * that remains after a tap.
 */
export const face = (folder: string, id: number, x: number): Element =>
  box(`roleIconItem_${id}`, at(x, 0, 190, 190), [
    picture("frame", `${folder}/gone`, at(0, 0), [picture("iconSp", `${folder}/${id}`, at(0, 0))]),
  ]);
