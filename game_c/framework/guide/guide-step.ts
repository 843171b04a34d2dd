import type { Hole } from "#engine/stage";

/** With the step's name, and the share of the guide that is done when it ends. */
export type StepCallback = (name: string, share: number) => unknown;

const DEFAULTS = {
  /** Whether the game may run on meanwhile. */
  run: true,
  /** Without one nothing is blocked, and any click ends the step. */
  hitArea: true,
  hitAreaShape: "circular" as "circular" | "rect",
  hitAreaX: 0,
  hitAreaY: 0,
  hitAreaRadius: 50,
  hitAreaWidth: 100,
  hitAreaHeight: 100,
  hitGuideLineColor: "#ffffff",
  hitGuideLineWidth: 5,
  tipsTxt: "",
  tipsTxtX: 0,
  tipsTxtY: 0,
  tipsTxtBgColor: "",
  /** "top,right,bottom,left". */
  tipsTxtPadding: "",
  tipsImg: "",
  tipsImgX: 0,
  tipsImgY: 0,
  /** "click", "drag" or "press"; another word hides the hand, and none leaves it as it was. */
  hand: "",
  handX: 0,
  handY: 0,
  handToX: 0,
  handToY: 0,
};

export type FullStep = typeof DEFAULTS & {
  name: string;
  /** Ends the step in the place of a click. */
  condition?: () => boolean;
  onStart?: StepCallback;
  onEnd?: StepCallback;
};

export type GuideStep = Partial<FullStep>;

export function withDefaults(step: GuideStep, index: number): FullStep {
  const given = Object.entries(step).filter(([, value]) => value || value === false);
  return { ...DEFAULTS, name: `step_${index}`, ...Object.fromEntries(given) };
}

export function areaOf(step: FullStep): Hole {
  const middle = { x: step.hitAreaX, y: step.hitAreaY };
  if (step.hitAreaShape !== "rect") return { ...middle, radius: step.hitAreaRadius };
  return { ...middle, width: step.hitAreaWidth, height: step.hitAreaHeight };
}
