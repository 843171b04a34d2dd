import { at, box, part, picture, text } from "#engine/layout";
import { coloured, page, SIGN, sized } from "../../../assets/pieces";
import { backdrop, blackCover, clickLayer, figure, guests, night, SCREEN } from "../prefabs/stage/set";
import { speech } from "../prefabs/stage/speech";
import { JadePlotPage } from "./jade-plot-page";

const skel = (name: string) => `jadePlot://skel/${name}`;
const words = (options: Parameters<typeof speech>[2]) => [speech("dialogNd", "dialogLb", options)];

export const jadePlotPage = page("JadePlotPage", { parts: [part(JadePlotPage)] }, [
  night,
  box("$stageNd", SCREEN, [
    backdrop("jadePlot://scene/market"),
    text("board", "琳琅玉市", sized(coloured(SIGN, "#ffe9a8"), 42), at(0, 560, 270, 60)),
    box("$roleLayer", at(0, 0), [
      figure("$mxyRoleNd", skel("mxy"), [40, -170], words({ x: 0, y: 420, share: 0.5 })),
      figure("$heroRoleNd", skel("hero"), [-215, -150], words({ x: 0, y: 410, share: 0.3 })),
      figure(
        "$whxAndHxqRoleNd",
        skel("whxAndHxq"),
        [110, -150],
        words({ x: -172, y: 420, share: 0.42, tail: 186, w: 330 }),
      ),
      figure("$whxRoleNd", skel("whx"), [40, -120], words({ x: 0, y: 400, share: 0.5 })),
      figure("$wdqRoleNd", skel("wdq"), [210, -190], words({ x: 0, y: 440, share: 0.68 }), true),
      figure("$shyRoleNd", skel("shy"), [-110, -300], words({ x: 30, y: 570, share: 0.4, reach: 170 })),
      picture("$hitNd", "jadePlot://scene/hit", { ...at(0, 0), z: 100, hidden: true }),
    ]),
    guests("jadePlot://scene/guests"),
  ]),
  clickLayer,
  blackCover,
]);
