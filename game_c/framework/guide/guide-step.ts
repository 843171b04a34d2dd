import type { Hole } from "#engine/stage";

/** Called with the step's name, and the completed fraction of the guide after it. */
export type StepCallback = (name: string, share: number) => unknown;

const DEFAULTS = {
  /** Whether the game continues during this step. */
  run: true,
  /** Without an area nothing is blocked, and any click ends the step. */
  hitArea: true,
  hitAreaShape: "circular" as "circular" | "rect",
  hitAreaX: 0,
  hitAreaY: 0,
  hitAreaRadius: 50,
  hitAreaWidth: 100,
  hitAreaHeight: 100,
  /** Darkens everything outside the area. */
  mask: false,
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
  /** "click", "drag" or "press". Any other text hides the hand; if omitted, the hand stays as it was. */
  hand: "",
  handX: 0,
  handY: 0,
  handToX: 0,
  handToY: 0,
};

export type FullStep = typeof DEFAULTS & {
  name: string;
  /** If set, the step ends when this returns true, and not on a click. */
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
