import { box, type Child, type Element, part } from "#engine/layout";
import { Script, stage } from "#engine/stage";
import { Fw } from "../../framework";

export const STAGE = { w: 750, h: 1334 };

/** Maximum height of a notch, for hosts that don't report it. */
const NOTCH = 90;

export const isTall = () => stage.tallness > 2;

/** The y below the status bar, where elements at the top of the window start. */
export function headLine(): number {
  const { statusBarHeight, windowWidth } = isTall() ? Fw.platform.getSystemInfoSync() : {};
  const told = statusBarHeight && windowWidth ? (statusBarHeight * stage.width) / windowWidth : null;
  return stage.window.y + (told ?? Math.min(NOTCH, -stage.window.y));
}

abstract class FitsWindow extends Script {
  abstract fit(): void;

  override onEnable(): void {
    stage.on("resize", this, this.fit);
    this.fit();
  }

  override onDisable(): void {
    stage.offAllCaller(this);
  }
}

class AtHead extends FitsWindow {
  fit(): void {
    this.owner.y = headLine();
  }
}

class AtFoot extends FitsWindow {
  fit(): void {
    this.owner.y = stage.window.yMax;
  }
}

/** Keeps its node as wide as the window. */
export class SpansWindow extends FitsWindow {
  fit(): void {
    this.owner.x = stage.window.x;
    this.owner.width = stage.window.width;
  }
}

/** A container at the top of the window, below the status bar. */
export const atHead = (children: Child[]): Element => box("head", { parts: [part(AtHead)] }, children);

/** A container at the bottom edge of the window. Its children need a negative y. */
export const atFoot = (children: Child[]): Element => box("foot", { parts: [part(AtFoot)] }, children);
