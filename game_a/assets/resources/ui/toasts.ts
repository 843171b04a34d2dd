/*
 * Shows short messages on a slate that fits their width. When the text is enabled, it is measured
 * and scaled, and the slate behind it is resized to match. A separate untouchable page holds the
 * list for the messages.
 */
import { Label } from "#engine/draw";
import { middle, nodeAt, part, text } from "#engine/layout";
import { Component } from "#engine/node";
import { ease } from "#engine/time";
import { component, list, timeline, type UiObject } from "#engine/ui";
import { ON_WOOD, PAGE, sized, slate } from "../../pieces";

const [WIDEST, HEIGHT, MARGIN] = [700, 84, 48];

/** Adapts the background to the width of the text, and shrinks texts that are wider than the page. */
class HugsWords extends Component {
  slate!: UiObject;

  /**
   * A text 800 wide gets scale 604 / 800 = 0.755 and a slate of 604 + 96 = 700; one 300 wide keeps
   * scale 1 and gets 396.
   */
  override onEnable(): void {
    // Must come first, since the width read below depends on the laid out text.
    this.getComponent(Label)!.layOut();
    const scale = Math.min(1, (WIDEST - 2 * MARGIN) / this.node.width);
    this.node.setScale(scale);
    this.slate.width = this.node.width * scale + 2 * MARGIN;
  }
}

const show = timeline({
  "": [
    [0, { alpha: 0, dy: 40 }],
    [0.22, { alpha: 1, dy: 0 }, ease.cubicOut],
    [2, { alpha: 1, dy: 0 }],
    [2.3, { alpha: 0, dy: -30 }, ease.quadIn],
  ],
});

export const viewToast = component("view_toast", { w: WIDEST, h: HEIGHT, transitions: { show } }, [
  { ...slate({ ...middle(WIDEST / 2, HEIGHT / 2), w: WIDEST, h: HEIGHT }), name: "_slate" },
  text("content", "", sized(ON_WOOD, 34), {
    ...middle(WIDEST / 2, HEIGHT / 2 - 2),
    parts: [part(HugsWords, { slate: nodeAt("_slate") })],
  }),
]);

export const toast = component("Toast", { ...PAGE, touchable: false }, [
  list("list", { y: 400, w: PAGE.w, h: 600, gap: 12, scrolls: false, closesUp: true, follow: { x: 0.5, y: 0.35 } }),
]);
