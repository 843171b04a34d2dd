import { type Frame, Sprite } from "../../draw";
import { buildNodes } from "../../layout";
import { type Point, Rect, type Size } from "../../math";
import type { Node } from "../../node";
import type { Motion } from "../motion";
import { Player, type Pose } from "../player";
import type { Bone, Puppet } from "../puppet";
import { Skeleton } from "../skeleton";
import type { PartMoves, Thing, ThingMotion } from "./thing";

/** Channels that are multiplied with the value in the layout. The others are added to it. */
const SHARES = new Set(["scale", "scaleX", "scaleY", "alpha"]);

/** Channels whose values are words, which aren't interpolated. */
const WORDS = new Set(["shows", "plays"]);

/** A part with its values in the layout. */
interface Part {
  node: Node;
  x: number;
  y: number;
  angle: number;
  scaleX: number;
  scaleY: number;
  opacity: number;
}

/** Coordinates that were set by code. */
interface Held {
  node: Node;
  x?: number;
  y?: number;
}

const motions = new WeakMap<ThingMotion, Motion>();

/** Converts a motion to the format of the player, with channels like "blade.turn". */
function playable(source: ThingMotion): Motion {
  const known = motions.get(source);
  if (known) return known;
  const { moves = {}, ...timing } = source;
  const motion: Motion = { ...timing, curves: {}, words: {} };
  for (const [part, tracks] of Object.entries(moves))
    for (const [channel, keys] of Object.entries(tracks))
      (WORDS.has(channel) ? motion.words! : motion.curves)[`${part}.${channel}`] = keys as never;
  motions.set(source, motion);
  return motion;
}

export class ThingPuppet implements Puppet {
  readonly player: Player;

  readonly #root: Node;
  readonly #parts = new Map<string, Part>();
  readonly #held = new Map<string, Held>();
  /** The last animation that was started for each skeleton among the parts. */
  readonly #cues = new Map<Node, string>();
  /** The names of all parts that are moved by any animation. */
  readonly #moved: readonly string[];

  constructor(
    private readonly ground: Node,
    private readonly thing: Thing,
  ) {
    this.#root = ground.addChild(buildNodes(thing.layout));
    this.#root.setLayerDeep(ground.layer);
    const moves = Object.values(thing.animations).flatMap((motion) => Object.entries(motion.moves ?? {}));
    this.#moved = [...new Set(moves.map(([part]) => part))];
    const named = [...this.#moved, ...Object.values(thing.options.skins ?? {}).flat()];
    for (const name of new Set(named)) if (!this.#part(name)) console.error(`A thing has no part "${name}"`);
    this.player = new Player({ rest: restOf(moves), words: {} });
  }

  get size(): Size {
    const [width, height] = this.thing.options.size;
    return { width, height };
  }

  get bounds(): Rect {
    const { corners } = this.#root.worldRectWithChildren;
    return Rect.around(corners.map((corner) => this.ground.toLocal({ ...corner, z: 0 })));
  }

  setPace(timeScale: number): void {
    for (const actor of this.#root.getComponentsInChildren(Skeleton)) actor.timeScale = timeScale;
  }

  motion(name: string): Motion | null {
    this.#cues.clear();
    const source = this.thing.animations[name];
    return source ? playable(source) : null;
  }

  setSkin(name: string): void {
    const { skins = {} } = this.thing.options;
    const special = new Set(Object.values(skins).flat());
    const shown = skins[name] ?? Object.values(skins)[0];
    for (const node of this.#root.walk()) if (special.has(node.name)) node.visible = shown.includes(node.name);
  }

  draw(): void {
    const { pose, words } = this.player;
    for (const name of this.#moved) {
      const part = this.#part(name);
      if (!part) continue;
      move(part, name, pose);
      const { [`${name}.shows`]: shown, [`${name}.plays`]: played } = words;
      if (shown) for (const child of part.node.children) child.visible = child.name === shown;
      if (played) this.#cue(part, played);
    }
    for (const { node, x, y } of this.#held.values()) node.setPosition(x ?? node.x, y ?? node.y);
    this.thing.options.arrange?.((name) => this.#part(name)?.node ?? this.#root);
  }

  bone(name: string): Bone | null {
    const node = this.#part(name)?.node;
    if (!node) return null;
    const hold = (change: Partial<Held>) => {
      this.#held.set(name, { node, ...this.#held.get(name), ...change });
      Object.assign(node, change);
    };
    return {
      space: node.parent!,
      get x() {
        return node.x;
      },
      set x(x) {
        hold({ x });
      },
      get y() {
        return node.y;
      },
      set y(y) {
        hold({ y });
      },
      free: () => this.#held.delete(name),
    };
  }

  locate(name: string): (Point & { angle: number }) | null {
    const node = this.#part(name)?.node;
    if (!node?.parent) return null;
    const { x, y } = this.ground.toLocal(node, node.parent);
    let angle = 0;
    for (let above: Node | null = node; above && above !== this.ground; above = above.parent) angle += above.angle;
    return { x, y, angle };
  }

  dress(name: string, frame: Frame | null): void {
    const sprite = this.#part(name)?.node.getComponent(Sprite);
    if (sprite) Object.assign(sprite, { sizing: "frame", frame });
  }

  /** Starts an animation of a skeleton among the parts. It is repeated if it is marked as a loop. */
  #cue({ node }: Part, animation: string): void {
    const actor = node.getComponent(Skeleton);
    if (!actor?.data || this.#cues.get(node) === animation) return;
    this.#cues.set(node, animation);
    const loops = actor.data.source.animations[animation]?.loop;
    if (!loops || actor.animation !== animation) actor.play(animation, loops);
  }

  #part(name: string): Part | null {
    const known = this.#parts.get(name);
    if (known) return known;
    for (const node of this.#root.walk()) {
      if (node.name !== name) continue;
      const { x, y, angle, scaleX, scaleY, opacity } = node;
      const part = { node, x, y, angle, scaleX, scaleY, opacity };
      this.#parts.set(name, part);
      return part;
    }
    return null;
  }
}

function restOf(moves: readonly [part: string, moves: PartMoves][]): Pose {
  const channels = moves.flatMap(([part, tracks]) =>
    Object.keys(tracks)
      .filter((channel) => !WORDS.has(channel))
      .map((channel): [string, number] => [`${part}.${channel}`, SHARES.has(channel) ? 1 : 0]),
  );
  return Object.fromEntries(channels);
}

function move({ node, x, y, angle, scaleX, scaleY, opacity }: Part, name: string, pose: Pose): void {
  const { [`${name}.scale`]: scale = 1, [`${name}.scaleX`]: wide = 1, [`${name}.scaleY`]: high = 1 } = pose;
  node.setPosition(x + (pose[`${name}.x`] ?? 0), y + (pose[`${name}.y`] ?? 0));
  node.angle = angle - (pose[`${name}.turn`] ?? 0);
  node.setScale(scaleX * scale * wide, scaleY * scale * high);
  node.opacity = opacity * (pose[`${name}.alpha`] ?? 1);
}
