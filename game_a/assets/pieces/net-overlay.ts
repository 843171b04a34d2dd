import { Label } from "#engine/draw";
import { Blocker } from "#engine/input";
import { box, middle, nodeAt, part, partAt, shape, text } from "#engine/layout";
import { Component, type Node } from "#engine/node";
import { FullScreen } from "#engine/widgets";
import { NetWorkTipsCmp } from "../../framework/scene-tools/net-work-tips-cmp";
import { ON_PAPER, sized } from "./letters";
import { PAGE } from "./page";
import { slate, ui, WINDOW_WIDTH } from "./panels";

const CENTRED = { x: PAGE.w / 2, y: PAGE.h / 2, follow: { x: 0.5, y: 0.5 } };
const BEADS = 9;
/** Larger than any screen. */
const EVERYWHERE = 4000;

/** A ring of brass beads of increasing size and opacity, which rotates clockwise. */
const beads = Array.from({ length: BEADS }, (_, index) => {
  const [share, angle] = [(index + 1) / BEADS, (index / (BEADS + 1)) * 2 * Math.PI];
  const size = 14 + 14 * share;
  const place = middle(52 * Math.cos(angle), 52 * Math.sin(angle), size, size);
  return shape("", { ...place, radius: size / 2, fill: "#ffdf94", alpha: 0.2 + 0.8 * share });
});

/**
 * Shows and hides another node together with its own. The plate behind the beads needs this, since it doesn't rotate.
 */
class Brings extends Component {
  other!: Node;

  override onEnable(): void {
    this.other.active = true;
  }

  override onDisable(): void {
    this.other.active = false;
  }
}

const tips = part(NetWorkTipsCmp, {
  block: partAt("", Blocker),
  circleNode: nodeAt("wait/beads"),
  errorNode: nodeAt("error"),
  errorLabel: partAt("error/words", Label),
});

/**
 * Shows the state of the connection. Add it as the top child of the start scene's canvas in builds that use the socket.
 */
export const netOverlay = box("netOverlay", { ...PAGE, parts: [part(FullScreen), part(Blocker), tips] }, [
  box("wait", CENTRED, [
    box("plate", { hidden: true }, [slate(middle(0, 0, 200, 200)), ui("glow", { ...middle(0, 0, 170), alpha: 0.3 })]),
    box("beads", { parts: [part(Brings, { other: nodeAt("wait/plate") })] }, beads),
  ]),
  box("error", CENTRED, [
    shape("", { ...middle(0, 0, EVERYWHERE, EVERYWHERE), fill: "#0000008c" }),
    ui("window", middle(0, 0, WINDOW_WIDTH, 280)),
    text("words", "", sized(ON_PAPER, 46), middle(0, -4)),
  ]),
]);
