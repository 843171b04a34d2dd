import { clamp, lerp, type Point, Vec3 } from "#engine/math";
import { clone, type Node } from "#engine/node";
import { BoxCollider, Fall, group, holder, Mesh, scatter } from "#engine/space";
import { ease, stopTweens, tween } from "#engine/time";
import {
  type Bite,
  Blank,
  type Contact,
  facing,
  type HeadShape,
  type Plan,
  type Silhouette,
  type StepGuide,
  sliceX,
  UNITS_PER_PIXEL,
} from "../levels";
import type { Level } from "./level";
import { blade } from "./look/blade";
import { BLOCK_DEPTH, Block } from "./look/block";
import { Dashes } from "./look/dashes";
import { flaws } from "./look/flaws";
import { SEAT, uprightPose } from "./look/hilts";
import { ring } from "./look/ring";
import { CHIPS, CURLS, GLINTS } from "./look/shavings";
import { move, moveAway, pause, popUp } from "./motion";

const TURN = 500;
/** A z between the front and the back of the workbench. */
const INSIDE_BENCH = 1.1;
/**
 * Limits for dragging: wood beyond them would be hard to find again. No head can reach it there. `head` is half the
 * width of the head's mount, and `width` that of the picture without its margins.
 */
const IN_SIGHT = { aside: 0.25, low: -0.7, head: 0.6, width: 2.15 };
/** Seconds until wood that isn't completely in the picture returns to its place, and the duration of its way. */
const RETURN = { delay: 1.2, down: 0.2, aside: 0.4 };
/** Brightness of the wood that must be removed in this step, while it isn't highlighted. */
const RESTING_GLOW = 0.55;

/** Deeper cuts into the blade are damage. */
const SCRATCH = 0.02;

/** So much wood to remove counts as little: a share of the step's work, and a length. */
const LITTLE = { ofWork: 0.35, length: 0.3 };

/** Minimum thickness of a broken piece. Thinner parts are left out, because they would look like threads. */
const SPLINTER = 0.03;

/** Number of chips for each unit of length on which small remains break off. */
const CHIPS_PER_UNIT = 200;

/** Displays the blank, and animates all changes to it. */
export class Workpiece {
  readonly blank: Blank;
  /** The origin is in the middle of the block's underside, also after it was turned over. */
  readonly node: Node;

  readonly #block: Block;
  /** Rotates about the middle of the block. */
  readonly #wood: Node;
  readonly #ring: Node;
  #dashes: Dashes | null = null;
  /** The wood's positions since the last frame of grinding, from the one in that frame on. */
  #way: Point[] = [];
  readonly #fallen: Silhouette[] = [];

  constructor(
    private readonly level: Level,
    private readonly plan: Plan,
  ) {
    this.blank = new Blank(level.model, plan.blade.top.length);
    this.#block = Block.make(this.blank.silhouette, plan.blade);
    this.#wood = this.#centred(this.#block.node);
    this.node = level.root.addChild(group("mutou", [this.#wood]));
    this.#ring = this.node.addChild(ring());
    this.#ring.active = false;
    popUp(this.#wood);
  }

  /** Shows copies of the blank that merge with it, as a sign that the tool will have several blades. */
  async takeUpCopies(copies: number): Promise<void> {
    const rising = Array.from({ length: copies }, async (_, index) => {
      const copy = this.level.root.addChild(Block.make(this.blank.silhouette, this.plan.blade).node);
      // Inside the workbench, which hides it until it appears behind the blank: a menu may cover the lower part.
      copy.setPosition(0, -3, INSIDE_BENCH);
      await move(copy, { y: 0.2 }, 750 + 500 * index);
      await moveAway(copy, { y: 0, z: 0 }, 250);
      this.level.host.playEffect("curl1");
      this.#wood.setScale(1.03, 1.18, 1.3);
      move(this.#wood, { scaleX: 1, scaleY: 1, scaleZ: 1 }, 260, ease.backOut);
    });
    await Promise.all(rising);
  }

  takeHold(): void {
    stopTweens(this.node);
    this.#way = [this.#place];
  }

  /**
   * If the wood isn't completely in the picture, it returns to its place unless it is touched soon. Returns the seconds
   * until it lies still.
   */
  letGo(): number {
    const { node, level } = this;
    const isInPicture = this.#ends.every((x) => Math.abs(x) < IN_SIGHT.width / 2) && this.#depth === 0;
    if (isInPicture) return 0;
    stopTweens(node);
    tween(node)
      .delay(RETURN.delay)
      .call(() => level.content.lean(0, 0))
      .to(RETURN.down, { y: 0 }, { easing: ease.sineOut })
      .to(RETURN.aside, { x: 0 }, { easing: ease.sineInOut })
      .start();
    return RETURN.delay + RETURN.down + RETURN.aside;
  }

  /** Moves the wood with the finger. Movement that would leave the limits is ignored, separately for each axis. */
  drag(by: Point): void {
    const [x, y] = [this.node.x - by.x * UNITS_PER_PIXEL, this.node.y - by.y * UNITS_PER_PIXEL];
    if (x > -2 && x < 2) this.node.x = x;
    if (y > -2 && y < 1.8) this.node.y = y;
    this.#way.push(this.#place);
    this.#keepInSight();
  }

  /** Whether the finger has moved the wood since the last frame of grinding. */
  get hasMoved(): boolean {
    return this.#way.length > 1;
  }

  /**
   * Grinds for one frame, along the whole way since the last one: a quick finger moves the wood by many slices in between.
   * `shaft` is a position in the scene.
   */
  grind(head: HeadShape, shaft: Point): Bite {
    const bite = this.blank.grind(head, ...this.#way.map(({ x, y }) => ({ x: shaft.x - x, y: shaft.y - y })));
    this.#way = [this.#place];
    const hasCut = [...bite.contacts.values()].some(({ removed }) => removed > 0);
    if (bite.cutThrough || hasCut) this.#block.show(this.blank.silhouette);
    for (const piece of bite.fallen) this.#drop(piece);
    this.#fallen.push(...bite.fallen);
    return bite;
  }

  /** The places in which the head has just cut into the blade. */
  woundsOf({ contacts }: Bite): Contact[] {
    const isWound = (k: number, { y, removed }: Contact) =>
      removed > 1e-4 && facing(this.blank, this.plan.blade, k) - y > SCRATCH;
    return [...contacts].flatMap(([k, contact]) => (isWound(k, contact) ? contact : []));
  }

  /** Warns the player that the blade is being damaged at x. */
  warn(x: number): void {
    this.#dashes?.warn();
    this.#block.wound = x;
    stopTweens(this.#block);
    this.#block.beckon = RESTING_GLOW;
    tween(this.#block).set({ alarm: 1 }).delay(0.15).to(0.45, { alarm: 0 }).start();
  }

  showGuide(guide: StepGuide | null): void {
    this.#dashes?.node.destroy();
    this.#ring.active = false;
    this.#dashes = guide && Dashes.make(this.blank, guide);
    if (this.#dashes) this.node.addChild(this.#dashes.node);
    this.#block.mark(
      this.blank.heights.map(() => Number.NaN),
      this.blank.isTurned ? -1 : 1,
    );
  }

  /** If only little is left to do, a ring shows its largest part. It's also visible through the head, which often hides that wood. */
  ringLast(guide: StepGuide): void {
    const { blank } = this;
    const patches = guide.patches(blank);
    const left = patches.reduce((sum, { slices }) => sum + slices.length, 0);
    this.#ring.active = left > 0 && left < Math.min(LITTLE.ofWork * guide.work, (LITTLE.length * blank.count) / 2);
    if (!this.#ring.active) return;
    const [{ slices }] = patches;
    const k = slices[slices.length >> 1];
    this.#ring.setPosition(blank.x(k), (guide.line[k] + blank.surface(k)) / 2, -0.2);
  }

  /** Small remains of a finished step break off, so that they don't look like work to do. */
  breakCrumbs(guide: StepGuide): void {
    const { blank } = this;
    const tops = [...guide.line.keys()].map((k) => blank.surface(k));
    const crumbs = guide.breakCrumbs(blank);
    if (crumbs.length === 0) return;
    this.#block.show(blank.silhouette);
    this.level.host.playEffect("curl1");
    for (const k of crumbs)
      scatter(this.node, CHIPS, (2 * CHIPS_PER_UNIT) / blank.count, [blank.x(k), (tops[k] + guide.line[k]) / 2, -0.2]);
  }

  /** Highlights the wood that still must be removed, twice. */
  pointOut(guide: StepGuide): void {
    const { isTurned, model } = this.blank;
    const marks = guide.line.map((height, k) => (guide.holdsWood(this.blank, k) ? height : Number.NaN));
    this.#block.mark(isTurned ? marks.map((height) => model.WoodHeight - height) : marks, isTurned ? -1 : 1);
    tween(this.#block)
      .to(0.22, { beckon: 1 }, { easing: ease.sineOut })
      .to(0.3, { beckon: RESTING_GLOW })
      .repeat(2)
      .start();
  }

  /** Emits stars along the dashed line when it has been reached. */
  twinkle({ line }: StepGuide): void {
    const every = this.blank.count / 25;
    for (let k = 0; k < line.length; k += every)
      if (this.blank.hasWood[k] && !Number.isNaN(line[k]))
        scatter(this.node, GLINTS, 1, [this.blank.x(k), line[k], -0.2]);
  }

  /** 1 if most of the wood still to be removed is on the +x side of the head, otherwise -1. */
  sideOfWork(guide: StepGuide): number {
    const marked = [...guide.line.keys()].filter((k) => guide.holdsWood(this.blank, k));
    return marked.reduce((sum, k) => sum + this.node.x + this.blank.x(k), 0) > 0 ? 1 : -1;
  }

  recentre(): Promise<void> {
    this.level.content.lean(0, 0);
    return move(this.node, { x: 0, y: 0 }, 400);
  }

  async turnOver(): Promise<void> {
    this.blank.turnOver();
    this.level.content.lean(0, 0);
    await Promise.all([move(this.node, { x: 0, y: 0 }, TURN), move(this.#wood, { eulerX: 180 }, TURN)]);
  }

  /** The wood turns upright, while the rest of the block falls off and leaves the sharpened blade. */
  async standUp(): Promise<void> {
    const { model, modelIndex, content } = this.level;
    const { silhouette } = this.blank;
    content.lean(0, 0);
    content.frame("blade", 900);
    content.light("spot", TURN, { x: 0, y: 1.6 });
    const honed = this.#wood.addChild(blade(modelIndex, () => silhouette));
    honed.position = this.#block.node.position;
    addColliders(honed, silhouette);
    this.#shed(silhouette);
    move(this.#wood, { eulerX: 0, y: this.#wood.y + SEAT }, TURN);
    await move(this.node, uprightPose(model), TURN);
    this.#block.node.destroy();
  }

  /** Shows for some milliseconds where the finished blade differs from the intended one, also on its copies. */
  showFlaws(copies: readonly Node[], milliseconds: number): void {
    const honed = this.#wood.getComponentInChildren(Mesh)!.shape!;
    const film = flaws(this.level.modelIndex, this.blank.silhouette, this.plan.blade, honed);
    if (!film) return;
    film.y = -this.level.model.WoodHeight / 2;
    for (const copy of copies) {
      const shown = copy.getChildByName(this.#wood.name)!.addChild(clone(film));
      pause(shown, milliseconds).then(() => shown.destroy());
    }
    film.destroy();
  }

  /** Shows the pieces that broke off the blade next to the finished tool, slightly separated and tilted. */
  layOutFallen(): void {
    const half = this.level.model.WoodHeight / 2;
    for (const [index, piece] of this.#fallen.toReversed().entries()) {
      const middle = this.#middleOf(piece);
      const top = piece.top.map((height, k) => (height - piece.low[k] > SPLINTER ? height : piece.low[k]));
      const shard = blade(this.level.modelIndex, () => ({ ...piece, top }));
      shard.setPosition(-middle, -half, 0);
      const [apart, tilt] = [0.16 * (index + 1), index % 2 ? -12 : 12];
      this.#wood.addChild(group("broken", [shard], { at: [middle + apart, 0, 0], turn: [0, 0, tilt] }));
    }
  }

  /** The camera moves back from wood that leaves the head, until it shows both completely. */
  #keepInSight(): void {
    const ends = this.#ends;
    const side = Math.sign(ends[0] + ends[1]);
    const [near, far] = ends.map((x) => x * side).sort((a, b) => a - b);
    const away = clamp((near - IN_SIGHT.aside) / 0.2, 0, 1);
    const [middle, width] = [(far - IN_SIGHT.head) / 2, far + IN_SIGHT.head];
    const zoom = Math.min(1, IN_SIGHT.width / width);
    this.level.content.lean(side * middle * away, this.#depth, lerp(1, zoom, away));
  }

  get #place(): Point {
    return { x: this.node.x, y: this.node.y };
  }

  /** The x of both ends of the wood in the scene. */
  get #ends(): number[] {
    const { blank, node } = this;
    return [blank.hasWood.indexOf(true), blank.hasWood.lastIndexOf(true)].map((k) => node.x + blank.x(k));
  }

  /** Distance to the lowest place at which the wood is in the picture: negative below it, otherwise 0. */
  get #depth(): number {
    return Math.min(0, this.node.y + this.blank.model.WoodHeight / 2 - IN_SIGHT.low);
  }

  #shed({ low, top }: Silhouette): void {
    const block = this.#block;
    const half = this.blank.model.WoodLength / 2;
    const onUpdate = () => {
      const k = Math.round(((1.15 - block.shed) * top.length) / 2);
      if (!(top[k] > low[k])) return;
      const { x, y, z } = block.node.toWorld({ x: this.blank.x(k), y: (top[k] + low[k]) / 2, z: 0 });
      scatter(this.level.root, CURLS, 1, [x, y, z - 0.1]);
      scatter(this.level.root, GLINTS, 1, [x, y, z - 0.2]);
    };
    block.shed = -half;
    tween(block)
      .to(TURN / 1000, { shed: half + 0.3 }, { onUpdate })
      .start();
  }

  /** The piece rotates about its own middle as it falls. */
  #drop(piece: Silhouette): void {
    const middle = this.#middleOf(piece);
    const wood = this.#centred(Block.make(piece, this.plan.blade).node);
    wood.x = -middle;
    wood.eulerX = this.#wood.eulerX;
    const falling = this.level.root.addChild(group("broken", [wood], { at: [this.node.x + middle, this.node.y, 0] }));
    falling.addComponent(Fall, {
      velocity: new Vec3(0.3, 0, -0.4),
      spin: new Vec3(-50, 20, -75),
      gravity: 6,
      seconds: 2,
    });
  }

  #middleOf({ low, top }: Silhouette): number {
    const xs = top.flatMap((height, k) => (height > low[k] ? this.blank.x(k) : []));
    return (xs[0] + xs.at(-1)!) / 2;
  }

  #centred(block: Node): Node {
    const half = this.level.model.WoodHeight / 2;
    block.y = -half;
    return group("wood", [block], { at: [0, half, 0] });
  }
}

/** One box for each tenth of the length is precise enough for a swing. */
function addColliders(blade: Node, { low, top }: Silhouette): void {
  for (let k = top.length / 20; k < top.length; k += top.length / 10) {
    if (top[k] <= low[k]) continue;
    const at = [sliceX(k, top.length), (top[k] + low[k]) / 2, 0] as const;
    blade.addChild(holder("body", BoxCollider, { size: new Vec3(0.2, top[k] - low[k], BLOCK_DEPTH) }, { at }));
  }
}
