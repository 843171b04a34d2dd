/*
 * Holds the outlines and anchor points from which a fish is put together, one record per body
 * shape. The paths share one coordinate system, so body, tail and fins fit without being moved,
 * while the eye and side points say where separately drawn parts go. Changing a body therefore
 * means checking its fins, mouth and both points too. Eel and ribbon get their bodies from stalk,
 * the others from a written path.
 */
import { stalk } from "#art/kit";

export interface FishShape {
  body: string;
  /** The tail, and the fins that are drawn behind the body. */
  tail: string;
  /**
   * One path that may hold several closed parts, such as a back fin and a belly fin. Its inner
   * edge should lie under the body, which is painted over it.
   */
  fins: string;
  /**
   * Also the origin for the gill line and for most extras, so moving it moves those too.
   */
  eye: readonly [x: number, y: number];
  mouth: string;
  /** Position of the fin on its side. */
  side: readonly [x: number, y: number];
}

/**
 * Starts at x 24, while the bodies that use it end between 30 and 34. This overlap hides the joint
 * under the body.
 */
const FORK = "M24,0C34,-8 40,-22 48,-20C44,-8 44,6 48,20C38,20 32,8 24,2Z";

/** All fish look to the left and are centred at 0, 0. */
export const SHAPES = {
  oval: {
    body: "M-42,3C-34,-24 -4,-30 14,-14L30,-4V7L14,17C-6,30 -34,26 -42,3Z",
    tail: FORK,
    fins: "M-14,-20C-6,-40 12,-36 18,-10ZM-8,22C-4,36 8,34 12,16Z",
    eye: [-24, -5],
    mouth: "M-40,8Q-34,13 -28,9",
    side: [-2, 5],
  },
  long: {
    body: "M-46,3C-34,-17 0,-21 20,-9L32,-4V6L20,11C0,21 -34,19 -46,3Z",
    tail: FORK,
    fins: "M-10,-14C-6,-30 10,-28 16,-8ZM-2,14C2,28 14,26 16,8Z",
    eye: [-29, -4],
    mouth: "M-43,7Q-38,11 -33,8",
    side: [-8, 5],
  },
  slim: {
    body: "M-46,1C-34,-12 0,-14 20,-6L32,-3V4L20,7C0,14 -34,12 -46,1Z",
    tail: FORK,
    fins: "M0,-10C4,-22 14,-20 18,-6ZM2,9C6,20 14,18 18,5Z",
    eye: [-31, -3],
    mouth: "M-43,4Q-39,7 -35,5",
    side: [-12, 3],
  },
  tall: {
    body: "M-40,5C-30,-12 -10,-38 2,-36C12,-24 20,-9 30,-5V7C18,13 10,30 0,36C-12,34 -32,20 -40,5Z",
    tail: FORK,
    fins: "M-8,-32C4,-48 16,-44 20,-12ZM-6,32C4,46 16,44 20,14Z",
    eye: [-23, -2],
    mouth: "M-38,9Q-33,13 -28,10",
    side: [0, 6],
  },
  humped: {
    body: "M-44,8C-36,-8 -20,-32 0,-29C14,-24 20,-10 30,-5V7C16,18 -4,25 -20,23C-32,21 -40,16 -44,8Z",
    tail: FORK,
    fins: "M-16,-24C-8,-42 14,-40 20,-10ZM-4,20C2,34 12,30 16,12Z",
    eye: [-24, -2],
    mouth: "M-42,11Q-34,17 -26,10",
    side: [-2, 7],
  },
  headed: {
    body: "M-44,2C-44,-26 -20,-31 -4,-23C8,-14 18,-8 30,-4V6C18,12 6,20 -6,24C-24,29 -43,24 -44,2Z",
    tail: FORK,
    fins: "M2,-18C8,-32 18,-28 20,-7ZM2,18C8,30 16,26 20,10Z",
    eye: [-26, -2],
    mouth: "M-42,10Q-32,19 -22,12",
    side: [2, 6],
  },
  snout: {
    body: "M-49,5L-32,-7C-12,-18 8,-15 24,-7L34,-3V5L22,9C0,17 -24,15 -49,5Z",
    tail: "M26,0C36,-10 42,-26 50,-26C46,-12 44,4 46,14C38,14 32,8 26,4Z",
    fins: "M6,-12C10,-26 20,-24 22,-6ZM0,13C4,25 14,23 16,8Z",
    eye: [-25, -4],
    mouth: "M-38,8Q-33,11 -28,9",
    side: [-8, 5],
  },
  eel: {
    body: stalk([-36, -6, 11, -16, -15, 13, 4, 2, 13, 22, 15, 9, 46, 0, 2]),
    tail: "",
    fins: "M-18,-24C-4,-34 14,-20 24,2L6,4Z",
    eye: [-37, -9],
    mouth: "M-46,0Q-41,4 -35,0",
    side: [-20, -8],
  },
  ribbon: {
    body: stalk([-38, -16, 9, -20, -2, 11, 0, 10, 11, 22, -4, 8, 46, -24, 1.5]),
    tail: "",
    fins: "M-28,6C-20,30 10,36 24,10L4,4Z",
    eye: [-39, -19],
    mouth: "M-46,-12Q-42,-8 -37,-11",
    side: [-20, -4],
  },
} satisfies Record<string, FishShape>;
/**
 * Follows the keys of SHAPES, because satisfies checks the records without widening the names to
 * string.
 */
export type ShapeName = keyof typeof SHAPES;
