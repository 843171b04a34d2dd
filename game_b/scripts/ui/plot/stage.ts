import { skeleton } from "#engine/figures";
import { at, box, type Element, picture, text } from "#engine/layout";
import { SIGN, sized, TALK_LIGHT } from "../../../assets/pieces";
import { type SpeechOptions, speech } from "../prefabs/stage/speech";

const SIZE = 1.45;
/** A character's position is at the neck, this far above the feet. */
const NECK = 420;
/** Ids of the characters on the left side of the table, who look to the right. */
const FACES_RIGHT = [1, 4];

type Spot = readonly [x: number, y: number];

const figure = (id: number) => ({ scale: [FACES_RIGHT.includes(id) ? SIZE : -SIZE, SIZE] as const });

/** A character, whose skeleton is loaded later. `short` is how much smaller than a man they are. */
export const role = (id: number, [x, y]: Spot, short = 0): Element =>
  box(`role_${id}`, { ...at(x, y), z: id === 1 ? 6 : id === 4 ? 7 : id }, [
    skeleton("skel", null, { ...at(0, -NECK), ...figure(id) }),
    box("scopeNd", at(0, -170 - short / 2, 170, 480 - short)),
  ]);

/** A character's speech bubble, drawn above everybody. A script moves it to the character. */
export const words = (id: number, options: SpeechOptions): Element =>
  box(`words_${id}`, at(0, 0), [speech("dialogNd", "dialogLb", options)]);

/** The character as a silhouette, until the player has identified it. */
export const shadow = (id: number, [x, y]: Spot): Element =>
  skeleton(`shadow_${id}`, null, { ...at(x, y - NECK), ...figure(id) });

/** An event that is shown as a question mark until it was played. */
export const clue = (id: number, x: number, title: string): Element =>
  box(`plotIconItem_${id}`, at(x, 0, 160, 200), [
    picture("frame", "publicRes://ui/tile-1", at(0, 14, 150, 150), [
      text("questionMark", "?", sized(SIGN, 84), at(0, 2)),
      picture("iconSp", `plot://clue/${id}`, at(0, 0, 150, 150)),
      text("nameLb", title, sized({ ...TALK_LIGHT, outline: { color: "#3b2136", width: 0.2 } }, 26), at(0, -96)),
    ]),
  ]);
