import { middle, picture, shape, text } from "#engine/layout";
import { coloured, sized, TALK, TALK_LIGHT, widthOf } from "./letters";

/** An instruction in one line on a dark background, centred at x, y. */
export function advice(name: string, words: string, x: number, y: number, size = 30) {
  const [w, h] = [widthOf(words, size) + 64, size * 2];
  return shape(name, { ...middle(x, y, w, h), fill: "#43215fbf", radius: Number.POSITIVE_INFINITY }, [
    text("words", words, sized(TALK_LIGHT, size), middle(w / 2, h / 2, w - 40, h)),
  ]);
}

/** A label below a video button that shows the reward. */
export function promise(name: string, words: string, x: number, y: number) {
  const w = widthOf(words, 24) + 40;
  return picture(name, "publicRes://ui/promise", middle(x, y, w, 40), [
    text("words", words, coloured(sized(TALK, 24), "#fff3cf"), middle(w / 2, 19, w - 24, 36)),
  ]);
}
