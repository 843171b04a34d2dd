// A script of the page, not of the game: on a desktop it shows the game in a phone's shape, with a panel of presets.
import { isMobile } from "./browser";
import { DeviceFrame } from "./device-frame";
import { makeDraggable } from "./dragging";
import { element } from "./element";
import { Minimizer } from "./minimizer";
import { Panel } from "./panel";
import { TipsPopup } from "./tips-popup";
import style from "./toolbar.css?inline";

function installToolbar(): void {
  const frame = new DeviceFrame();
  frame.install();
  const panel = new Panel(frame);
  makeDraggable(panel, frame);
  document.head.append(element("style", {}, style));
  document.body.append(new Minimizer(panel).tab, new TipsPopup(panel.tipsLabel, frame).root, panel.root);
}

if (!isMobile(navigator.userAgent)) installToolbar();
