import { lerp } from "#engine/math";
import { gradeOf } from "../../assets/main/models/grades";
import type { Move, Shot } from "../../assets/main/models/workshop/staging";
import { CutFace, GameStep } from "../names";
import { FACE_SHOWS_MS } from "./motion";
import { starlight } from "./starlight";

const CLOSE: Shot = {
  zoom: 1,
  raised: 0,
  aside: 0,
  hand: 1,
  dark: 1,
  lustre: 0,
  crust: 0,
  table: 0,
  beams: 0,
  green: 0,
};
/** The other stones are still visible, but dark. */
const PEEKING: Shot = { ...CLOSE, zoom: 0.95, dark: 0.75, raised: 90, crust: 1 };

const SHOTS: Record<GameStep, Shot> = {
  [GameStep.select]: { ...CLOSE, hand: 0, dark: 0 },
  [GameStep.selectCutWait]: PEEKING,
  [GameStep.selectCut]: PEEKING,
  [GameStep.selectShow]: { ...PEEKING, zoom: 1.1, raised: -10, crust: 0.3 },
  [GameStep.cut]: { ...CLOSE, zoom: 0.92, raised: -60, crust: 1 },
  [GameStep.cutResShow]: { ...CLOSE, zoom: 1.36, raised: 20, aside: 12, table: 1, green: 1 },
  [GameStep.put]: { ...CLOSE, zoom: 1.42, aside: 12, table: 1, green: 1 },
  [GameStep.polish]: { ...CLOSE, zoom: 1.25, lustre: 0.7, green: 0.6 },
  [GameStep.result]: { ...CLOSE, zoom: 1.05, raised: 70, lustre: 1, beams: 1, green: 0.5 },
};

/** Zooms in while the stone moves into the blade, and dims the lamp so that the sparks stand out. */
export function intoTheCut(depth: number): Move {
  const { zoom, raised, crust } = SHOTS[GameStep.cut];
  return [{ ...CLOSE, zoom: zoom + 0.18 * depth, raised: raised - 190 * depth, crust: lerp(crust, 0.1, depth) }, 0.15];
}

/** Moves back to show the loose half falling. No green light yet, since the face isn't washed. */
const RECOIL: Move = [{ ...CLOSE, zoom: 0.97, raised: -30, crust: 0.5 }, 0.55];

const PEEKED: Record<CutFace, Partial<Shot>> = {
  [CutFace.no]: { lustre: -0.4 },
  [CutFace.half]: { green: 0.5 },
  [CutFace.yes]: { green: 1.2, lustre: 0.25, beams: 0.7 },
};

/** Shows an end that was sawn off. Once it is washed, the light tells what it shows. */
export function movesToFace(face: CutFace): Move[] {
  const shot = SHOTS[GameStep.selectShow];
  const [arrival, washed] = [0.6, FACE_SHOWS_MS / 1000];
  return [
    [shot, arrival],
    [shot, washed - arrival],
    [{ ...shot, ...PEEKED[face] }, 0.5],
  ];
}

const ROCK: Shot = { ...SHOTS[GameStep.cutResShow], green: 0 };
const LAMP_OFF: Shot = { ...ROCK, lustre: -1.4 };

/** A stone without jade: once it is washed, the lamp flickers and stays duller. */
const BARREN: Move[] = [
  [ROCK, 0.9],
  [LAMP_OFF, 0.05],
  [ROCK, 0.09],
  [LAMP_OFF, 0.05],
  [{ ...ROCK, lustre: -0.5 }, 0.5],
];

/**
 * The camera moves at the start of a step, for a stone of this grade. They are slower when there is a result to show.
 */
export function movesInto(step: GameStep, grade: number): Move[] {
  const shot = { ...SHOTS[step], green: grade > 0 ? SHOTS[step].green * gradeOf(grade).clear : 0 };
  if (step === GameStep.cutResShow) return [RECOIL, ...(grade > 0 ? starlight(shot, grade, RECOIL[1]) : BARREN)];
  if (step === GameStep.result) return [[{ ...shot, beams: 0.55 + 0.15 * grade }, 1.6]];
  return [[shot, 0.6]];
}
