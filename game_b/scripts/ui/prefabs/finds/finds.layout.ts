import { at, box, type ElementOptions, part, picture, shape } from "#engine/layout";
import { rays, sparks } from "../../../../assets/pieces";
import { Finds } from "./finds";

/** Higher than the tallest phone. Shorter phones cut off more of the sky than of the ground. */
export const SCENE = { y: -180, w: 750, h: 1660, follow: { y: 0.5 } };

/** Animals that appear when they are disturbed, one for each picture. */
export const dwellers = (name: string, addresses: readonly string[], place: ElementOptions) =>
  box(
    name,
    place,
    addresses.map((address) => picture("", address, { ...at(0, 0), hidden: true })),
  );

/** The place where found items appear, from which they jump up by `rise`. */
export const finds = (name: string, rise: number, place: ElementOptions) =>
  box(name, { ...place, parts: [part(Finds, { rise })] }, [
    shape("flash", { ...at(0, 0, 2200, 3400), fill: "#ffffff", hidden: true }),
    rays("halo", { ...at(0, 0, 1500, 1500), hidden: true }),
    rays("light", { ...at(0, 0, 900, 900), hidden: true }),
    sparks("sparks", at(0, 0)),
    picture("model", null, { ...at(0, 0, 124, 124), hidden: true }),
  ]);
