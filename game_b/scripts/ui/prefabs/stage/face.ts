import { at, box, type Element, picture } from "#engine/layout";

/** A face that belongs to one of the shadows on the stage. `folder` has it by its number, and what it leaves behind. */
export const face = (folder: string, id: number, x: number): Element =>
  box(`roleIconItem_${id}`, at(x, 0, 190, 190), [
    picture("frame", `${folder}/gone`, at(0, 0), [picture("iconSp", `${folder}/${id}`, at(0, 0))]),
  ]);
