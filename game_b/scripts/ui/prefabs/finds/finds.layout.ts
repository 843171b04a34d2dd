import { at, box, type ElementOptions, part, picture } from "#engine/layout";
import { rays, sparks } from "../../../../assets/pieces";
import { Finds } from "./finds";

/** Higher than the tallest phone: it loses more of its sky than of its ground. */
export const SCENE = { y: -180, w: 750, h: 1660, follow: { y: 0.5 } };

/** The place from which finds leap `rise` high. */
export const finds = (name: string, rise: number, place: ElementOptions) =>
  box(name, { ...place, parts: [part(Finds, { rise })] }, [
    rays("light", { ...at(0, 0, 900, 900), hidden: true }),
    sparks("sparks", at(0, 0)),
    picture("model", null, { ...at(0, 0, 124, 124), hidden: true }),
  ]);
