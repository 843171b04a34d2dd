import { isInHole, type StageEvent, stage, timer } from "#engine/stage";
import { GuideSheet } from "./guide-sheet";
import { areaOf, type FullStep, type GuideStep, type StepCallback, withDefaults } from "./guide-step";

const PULSE_UPDATES = 40;

/** A tutorial of several steps. In each step only one area accepts touches. */
export class GuideOverlay {
  static readonly I = new GuideOverlay();

  /** Whether a guide is active. */
  status = false;
  /** Whether the current step lets the game continue. */
  runStatus = true;

  #sheet!: GuideSheet;
  #steps: FullStep[] = [];
  #index = 0;
  #pulses = 0;
  #complete?: () => unknown;
  #progress?: StepCallback;

  init({ handUpSkin = "" }: { handUpSkin?: string } = {}): void {
    this.#sheet = new GuideSheet(handUpSkin);
  }

  guide(steps: GuideStep[], complete?: () => unknown, progress?: StepCallback): void {
    this.#steps = steps.map(withDefaults);
    this.#index = 0;
    this.#complete = complete;
    this.#progress = progress;
    this.status = true;
    this.#showStep();
    this.#sheet.root.visible = true;
    stage.on("click", this, this.#onClick);
    timer.everyFrames(2, this, this.#pulse);
  }

  get #step(): FullStep | undefined {
    return this.#steps[this.#index];
  }

  get #share(): number {
    return (this.#index + 1) / this.#steps.length;
  }

  #showStep(): void {
    const step = this.#step;
    if (!step) return;
    this.#pulses = 0;
    this.runStatus = step.run;
    if (step.condition) timer.everyFrames(10, this, this.#poll);
    step.onStart?.(step.name, this.#share);
    this.#sheet.show(step);
  }

  /** The outline shrinks from three times the area's size. */
  #pulse(): void {
    if (this.#step?.hitArea) this.#sheet.drawOutline(this.#step, 3 - (this.#pulses++ % PULSE_UPDATES) / 20);
  }

  #poll(): void {
    if (!this.#step?.condition?.()) return;
    timer.cancel(this, this.#poll);
    this.#endStep(this.#step);
  }

  #onClick({ stageX: x, stageY: y }: StageEvent): void {
    const step = this.#step;
    if (!step) this.#finish();
    else if (!step.condition && (!step.hitArea || isInHole(areaOf(step), { x, y }))) this.#endStep(step);
    else this.#sheet.remind();
  }

  #endStep({ name, onEnd }: FullStep): void {
    const share = this.#share;
    onEnd?.(name, share);
    if (++this.#index >= this.#steps.length) {
      this.#finish();
      return;
    }
    this.#showStep();
    this.#progress?.(name, share);
  }

  #finish(): void {
    stage.offAllCaller(this);
    timer.cancel(this);
    this.status = false;
    this.runStatus = true;
    this.#steps = [];
    this.#sheet.hide();
    this.#complete?.();
  }
}
