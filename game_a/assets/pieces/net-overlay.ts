import { Label } from "#engine/draw";
import { Blocker } from "#engine/input";
import { box, FILL, middle, nodeAt, part, partAt, shape, text } from "#engine/layout";
import { NetWorkTipsCmp } from "../../framework/scene-tools/net-work-tips-cmp";
import { ON_PAPER, sized } from "./letters";
import { PAGE } from "./page";
import { ui, WINDOW_WIDTH } from "./panels";

const CENTRED = { x: PAGE.w / 2, y: PAGE.h / 2, follow: { x: 0.5, y: 0.5 } };
const BEADS = 9;
/** Beyond the edge of any screen. */
const EVERYWHERE = 4000;

/** A string of brass beads whose head runs clockwise. */
const beads = Array.from({ length: BEADS }, (_, index) => {
  const [share, angle] = [(index + 1) / BEADS, (index / (BEADS + 1)) * 2 * Math.PI];
  const size = 10 + 14 * share;
  const place = middle(46 * Math.cos(angle), 46 * Math.sin(angle), size, size);
  return shape("", { ...place, radius: size / 2, fill: "#ffdf94", alpha: 0.2 + 0.8 * share });
});

const tips = part(NetWorkTipsCmp, {
  block: partAt("", Blocker),
  circleNode: nodeAt("wait/beads"),
  errorNode: nodeAt("error"),
  errorLabel: partAt("error/words", Label),
});

/** For the top of the start scene's canvas, in a build that has the socket switched on. */
export const netOverlay = box("netOverlay", { ...PAGE, follow: FILL, parts: [part(Blocker), tips] }, [
  box("wait", CENTRED, [
    box("beads", {}, [
      shape("", { ...middle(0, 0, 176, 176), radius: 88, fill: "#c8923c" }),
      shape("", { ...middle(0, 0, 168, 168), radius: 84, fill: "#2a1208" }),
      beads,
    ]),
  ]),
  box("error", CENTRED, [
    shape("", { ...middle(0, 0, EVERYWHERE, EVERYWHERE), fill: "#0000008c" }),
    ui("window", middle(0, 0, WINDOW_WIDTH, 280)),
    text("words", "", sized(ON_PAPER, 46), middle(0, -4)),
  ]),
]);
