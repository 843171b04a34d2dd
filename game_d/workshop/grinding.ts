import type { Point } from "#engine/math";
import { Component, Node } from "#engine/node";
import { loop } from "#engine/time";
import { type Plan, planOf, type StepGuide } from "../levels";
import { Contact } from "./contact";
import { lessonOf } from "./lesson";
import type { Level } from "./level";
import { ToolHead } from "./tool-head";
import { Workpiece } from "./workpiece";

const CHECK_FRAMES = 5;
const LAST_CHIME = 4;
/** Seconds without a touch until the hint appears: short for new players, long for others. */
const HINT_DELAYS = { short: 0.8, long: 7 };

/** The grinding steps of a level, from the first head to the last. Its node emits "ground" when they are finished. */
export class Grinding extends Component {
  step = 0;
  /** True during animations and after the last step: drags are ignored then, and the step doesn't change. */
  isrolling = true;
  workpiece!: Workpiece;
  plan!: Plan;
  head!: ToolHead;

  #level!: Level;
  #contact!: Contact;
  /** The finger's last position during a drag. */
  #finger: Point | null = null;
  /** Frame numbers at which to check, after a release, whether the step is finished. */
  #checks: number[] = [];
  #secondsToHint = Infinity;
  #isPraised = false;

  static begin(level: Level, sliceCount: number): Grinding {
    const grinding = level.root.addChild(new Node("grinding")).addComponent(Grinding);
    grinding.#level = level;
    grinding.plan = planOf(level.modelIndex, sliceCount);
    grinding.workpiece = new Workpiece(level, grinding.plan);
    grinding.#contact = new Contact(level, grinding.workpiece);
    grinding.#beginStep(grinding.workpiece.takeUpCopies(Math.abs(level.model.BladeCopies) - 1));
    return grinding;
  }

  get isclick(): boolean {
    return this.#finger !== null;
  }

  get guide(): StepGuide {
    return this.plan.guides[this.step];
  }

  press(at: Point): void {
    if (this.isclick || this.isrolling) return;
    this.#finger = at;
    this.#dropHint();
    this.workpiece.takeHold();
    this.#contact.takeHold();
  }

  drag(to: Point): void {
    if (!this.#finger) return;
    this.workpiece.drag({ x: to.x - this.#finger.x, y: to.y - this.#finger.y });
    this.#finger = to;
  }

  lift(): void {
    if (!this.isclick) return;
    if (this.workpiece.hasMoved) this.#grind();
    this.#endDrag();
    this.#checks.push(loop.frame + CHECK_FRAMES);
  }

  override update(dt: number): void {
    if (this.#level.host.mayHint()) this.#secondsToHint -= dt;
    if (this.#secondsToHint <= 0) this.#showHint();
    if (this.isclick) {
      this.#grind();
      if (this.workpiece.blank.isRuined) this.lift();
    }
    while (this.#checks[0] <= loop.frame) {
      this.#checks.shift();
      this.#checkStep();
    }
  }

  override onDisable(): void {
    this.#dropHint();
    this.#contact.letGo();
  }

  #grind(): void {
    const { workpiece, head } = this;
    this.#contact.feel(workpiece.grind(head.shape, head.node), this.guide);
    head.strain = this.#contact.depth;
    workpiece.ringLast(this.guide);
    if (!workpiece.blank.isRuined && !this.#contact.isCutting && !this.guide.istouch(workpiece.blank)) this.#praise();
  }

  #endDrag(): void {
    this.#finger = null;
    this.head.strain = 0;
    this.#contact.letGo();
  }

  #checkStep(): void {
    if (this.isrolling) return;
    const { blank } = this.workpiece;
    if (blank.isRuined || !this.guide.istouch(blank)) this.#gonextstep();
    else this.#awaitTouch();
  }

  #awaitTouch(): void {
    this.workpiece.pointOut(this.guide);
    this.workpiece.ringLast(this.guide);
    if (this.isclick) return;
    const isPuzzling = this.#level.host.saved().level === 1 || !this.guide.istouch(this.workpiece.blank);
    this.#secondsToHint = Math.max(this.workpiece.letGo(), isPuzzling ? HINT_DELAYS.short : HINT_DELAYS.long);
  }

  #showHint(): void {
    const { workpiece, guide } = this;
    const { host, content } = this.#level;
    const sight = { blank: workpiece.blank, head: this.head.shape, guide, blade: this.plan.blade };
    this.#secondsToHint = Infinity;
    host.dragHint.show(lessonOf(sight, workpiece.node, (place) => content.onStage(place)));
  }

  #dropHint(): void {
    this.#secondsToHint = Infinity;
    this.#level.host.dragHint.hide();
  }

  /** Shows that all wood of this step is gone, as soon as that is so: the player may still hold the finger down. */
  #praise(): void {
    if (this.#isPraised) return;
    const { workpiece, step } = this;
    const { model, host } = this.#level;
    const steps = model.LevelRecipe.length;
    this.#isPraised = true;
    this.head.turnGreen(step, steps);
    workpiece.breakCrumbs(this.guide);
    workpiece.showGuide(null);
    workpiece.twinkle(this.guide);
    host.playEffect(`step${step + 1 === steps ? LAST_CHIME : Math.min(step, LAST_CHIME - 1)}`);
  }

  #gonextstep(): void {
    const { workpiece } = this;
    const { model, host } = this.#level;
    const isLast = this.step + 1 >= model.LevelRecipe.length;
    this.isrolling = true;
    // Ends a drag that has started since the release, or it would cut the wood while the heads are exchanged.
    this.#endDrag();
    this.#dropHint();
    this.head.slideAway();
    workpiece.showGuide(null);
    if (!workpiece.blank.isRuined) this.#praise();
    if (isLast || workpiece.blank.isRuined) {
      this.node.emit("ground");
      return;
    }
    this.step++;
    host.playEffect("headSlidesIn");
    this.#beginStep(this.step === model.FlipStep ? workpiece.turnOver() : workpiece.recentre());
  }

  async #beginStep(blankReady: Promise<void>): Promise<void> {
    this.#isPraised = false;
    this.head = ToolHead.mount(this.#level, this.step);
    await Promise.all([this.head.slideIn(), blankReady]);
    this.workpiece.showGuide(this.guide);
    this.#awaitTouch();
    this.isrolling = false;
  }
}
