import { Blocker } from "#engine/input";
import { at, box, FILL, hole, part, picture, shape, use } from "#engine/layout";
import { page } from "../../../assets/pieces";
import { fingerClick } from "../prefabs/hint/finger-click.layout";
import { GuidePage } from "./guide-page";

const WINDOW = { w: 200, h: 200 };

export const guidePage = page("GuidePage", { parts: [part(GuidePage)] }, [
  box("$guideMaskNd", at(0, 0, WINDOW.w, WINDOW.h), [
    hole("window", { ...WINDOW, follow: FILL }, [
      shape("$shadeNd", { ...at(0, 0, 4000, 4000), fill: "#2f1a3dba", parts: [part(Blocker)] }),
    ]),
    picture("edge", "guide://edge", { ...WINDOW, follow: FILL }),
  ]),
  box("$pellucidNd", { ...at(0, 0, 4000, 4000), parts: [part(Blocker)] }),
  use(fingerClick, { name: "$fingerClickNd" }),
]);
