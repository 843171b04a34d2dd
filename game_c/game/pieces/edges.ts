import { box, type Child, type Element, part } from "#engine/layout";
import { Script, stage } from "#engine/stage";
import { Fw } from "../../framework";

export const STAGE = { w: 750, h: 1334 };

/** What a notch takes at most, where no host tells. */
const NOTCH = 90;

export const isTall = () => stage.tallness > 2;

/** Where things begin that hang from the window's upper edge: below the status bar. */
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

/** A board that runs from the window's left edge to its right. */
export class SpansWindow extends FitsWindow {
  fit(): void {
    this.owner.x = stage.window.x;
    this.owner.width = stage.window.width;
  }
}

/** Its children are placed down from the status bar. */
export const atHead = (children: Child[]): Element => box("head", { parts: [part(AtHead)] }, children);

/** Its children are placed from the window's lower edge, with a negative y. */
export const atFoot = (children: Child[]): Element => box("foot", { parts: [part(AtFoot)] }, children);
