import { gradeOf } from "../../assets/main/models/grades";
import type { Shot } from "../../assets/main/models/workshop/staging";
import { GameStep } from "../names";

const CLOSE: Shot = { zoom: 1, raised: 0, hand: 1, dark: 1, lustre: 0, crust: 0, beams: 0, green: 0 };
/** The other stones wait in the dusk. */
const PEEKING: Shot = { ...CLOSE, zoom: 0.95, dark: 0.75, raised: 90, crust: 1 };

const SHOTS: Record<GameStep, Shot> = {
  [GameStep.select]: { ...CLOSE, hand: 0, dark: 0 },
  [GameStep.selectCutWait]: PEEKING,
  [GameStep.selectCut]: PEEKING,
  [GameStep.selectShow]: { ...PEEKING, zoom: 1.1, raised: -10, crust: 0.3 },
  [GameStep.cut]: { ...CLOSE, zoom: 0.92, raised: -60, crust: 1 },
  [GameStep.cutResShow]: { ...CLOSE, zoom: 1.36, raised: 20, green: 1 },
  [GameStep.put]: { ...CLOSE, zoom: 1.42, green: 1 },
  [GameStep.polish]: { ...CLOSE, zoom: 1.25, lustre: 0.7, green: 0.6 },
  [GameStep.result]: { ...CLOSE, zoom: 1.05, raised: 70, lustre: 1, beams: 1, green: 0.5 },
};

/** How a step is seen, with a stone of this grade. */
export function shotOf(step: GameStep, grade: number): Shot {
  return { ...SHOTS[step], green: grade > 0 ? SHOTS[step].green * gradeOf(grade).clear : 0 };
}

/** The lens takes its time where there is something to marvel at. */
export const secondsInto = (step: GameStep) => (step === GameStep.cutResShow || step === GameStep.result ? 1.6 : 0.6);
