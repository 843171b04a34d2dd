import { type Frame, MeshLook, Sprite } from "../../draw";
import { clamp, lerp, type Point, Rect, type Size, toRadians } from "../../math";
import { Node } from "../../node";
import { seededRandom } from "../../time";
import type { Motion } from "../motion";
import { Player } from "../player";
import type { Bone, Puppet } from "../puppet";
import { Bone as Joint } from "./bone";
import { SCALE } from "./builds";
import type { FigureArt } from "./figure-art";
import { FigureMesh, type Piece } from "./figure-mesh";
import { Life } from "./life";
import { Lips } from "./lips";
import { mannerOf } from "./manner";
import { type FigureMotion, type FigureWords, type PersonPose, WORDS } from "./poses";
import type { Rig } from "./rig";
import { rigOf } from "./rig-of";
import type { FigureOptions } from "./soft-figure";

/** The text for the lips if an animation speaks without one. */
const CHATTER = "这个嘛，你听我说，好不好";
/** The shadow is the first piece, with two rows of two vertices. */
const SHADOW_CORNERS = 8;

let made = 0;

const motions = new WeakMap<FigureMotion, Motion>();

/** Converts a motion to the format of the player, with separate numbers and words. */
function playable(source: FigureMotion): Motion {
  const known = motions.get(source);
  if (known) return known;
  const { length, loop, events, stride: _, ...channels } = source;
  const motion: Motion = { length, loop, events, curves: {}, words: {} };
  for (const [name, keys] of Object.entries(channels))
    (name in WORDS ? motion.words! : motion.curves)[name] = keys as never;
  motions.set(source, motion);
  return motion;
}

/** Draws a person or an animal as one mesh. */
export class FigurePuppet implements Puppet {
  readonly player: Player;

  readonly #look: MeshLook;
  readonly #mesh: FigureMesh;
  readonly #shadow: Piece;
  readonly #rig: Rig;
  readonly #life = new Life(seededRandom(++made));
  readonly #unit: number;
  readonly #below: number;
  #lips: Lips | null = null;
  #watched: Point | null = null;
  #attention = 0;
  // The transformation of the whole body from the rig's coordinates to those of the node.
  readonly #body = { scaleX: 1, scaleY: 1, cos: 1, sin: 0, x: 0, y: 0, angle: 0 };
  #thing: Node | null = null;

  constructor(
    private readonly ground: Node,
    art: FigureArt,
    private readonly animations: Record<string, FigureMotion>,
    { holds = true, scale = 1, below = 0 }: FigureOptions,
  ) {
    const hasThing = holds && "held" in art.frames;
    this.#mesh = new FigureMesh(art);
    this.#shadow = this.#mesh.add("shadow");
    this.#rig = rigOf(art.rig, this.#mesh, hasThing);
    this.#mesh.finish();
    this.#unit = SCALE * this.#rig.size * scale;
    this.#below = below;
    this.player = new Player(mannerOf(art.rig, hasThing));
    const node = ground.addChild(new Node("mesh"));
    node.layer = ground.layer;
    this.#look = node.addComponent(MeshLook, { texture: art.texture, mesh: this.#mesh.triangles });
  }

  get size(): Size {
    const { thick, height } = this.#rig;
    return { width: thick * 2 * this.#unit, height: height * this.#unit };
  }

  get bounds(): Rect {
    const { positions } = this.#mesh.triangles;
    let [left, right, low, high] = [0, 0, 0, 0];
    for (let i = 0; i < positions.length; i += 2) {
      left = Math.min(left, positions[i]);
      right = Math.max(right, positions[i]);
      low = Math.min(low, positions[i + 1]);
      high = Math.max(high, positions[i + 1]);
    }
    return new Rect(left, low, right - left, high - low);
  }

  motion(name: string): Motion | null {
    const source = this.animations[name];
    return source ? playable(source) : null;
  }

  setSkin(name: string): void {
    this.#mesh.skin = name;
  }

  draw(seconds: number): void {
    const { pose, words } = this.player;
    this.#life.advance(seconds);
    this.#speak(seconds, pose as PersonPose, words as FigureWords);
    this.#attend(seconds, pose as PersonPose);
    const { parent } = this.ground;
    const place = parent ? (parent.x / this.#unit) * Math.sign(parent.scaleX) : 0;
    this.#rig.draw({ pose, words: words as FigureWords, life: this.#life, seconds, place });
    this.#stand(pose as PersonPose);
    this.#drawShadow(pose as PersonPose);
    this.#project();
    this.#look.invalidate();
  }

  bone(name: string): Bone | null {
    const rig = this.#rig;
    if (!rig.bones[name]) return null;
    const held: { x?: number; y?: number } = {};
    const hold = (change: { x?: number; y?: number }) => {
      const place = { ...this.locate(name)!, ...Object.assign(held, change) };
      if (!rig.reach?.(name, this.#inRig(place))) console.warn(`Only hands can be held, not "${name}"`);
    };
    const locate = () => this.locate(name)!;
    return {
      space: this.ground,
      get x() {
        return locate().x;
      },
      set x(x) {
        hold({ x });
      },
      get y() {
        return locate().y;
      },
      set y(y) {
        hold({ y });
      },
      free: () => rig.reach?.(name, null),
    };
  }

  locate(name: string): (Point & { angle: number }) | null {
    const bone = this.#rig.bones[name] as Joint | undefined;
    if (!bone) return null;
    const { scaleX, scaleY, cos, sin, x, y, angle } = this.#body;
    const [across, down] = [bone.x * scaleX, bone.y * scaleY];
    return { x: x + across * cos - down * sin, y: -(y + across * sin + down * cos), angle: -(bone.angle + angle) };
  }

  /** A mesh has only one texture. Therefore the picture is drawn by a sprite in front of the figure. */
  dress(part: string, frame: Frame | null): void {
    this.#thing?.destroy();
    this.#thing = null;
    if (!frame || !this.#rig.bones[part]) return;
    this.#thing = this.ground.addChild(new Node(part));
    this.#thing.addComponent(Sprite, { frame });
  }

  look(at: Point | null): void {
    this.#watched = at;
  }

  say(text: string, seconds: number): void {
    this.#lips = new Lips(text, seconds);
  }

  #speak(seconds: number, pose: PersonPose, words: FigureWords): void {
    const chatters = words.mouth === "talk";
    if (this.#lips?.isOver) this.#lips = null;
    if (chatters) this.#lips ??= new Lips(CHATTER, 2.4);
    if (!this.#lips) return;
    words.mouth = this.#lips.advance(seconds, chatters || !words.mouth ? "rest" : words.mouth);
    if (words.mouth !== "ah") return;
    pose.tip -= 0.12;
    pose.brow += 2;
  }

  #attend(seconds: number, pose: PersonPose): void {
    this.#attention = clamp(this.#attention + (this.#watched ? seconds : -seconds) * 5, 0, 1);
    const head = this.#attention > 0 && this.#watched && this.locate("head");
    if (!head) return;
    const [dx, dy] = [this.#watched!.x - head.x, head.y - this.#watched!.y];
    pose.turn = lerp(pose.turn, clamp(dx / 160, -1, 1), this.#attention);
    pose.tip = lerp(pose.tip, clamp(dy / 160, -1, 1), this.#attention);
    pose.nod += clamp(dy / 16, -14, 14) * (dx < 0 ? -1 : 1) * this.#attention;
  }

  #stand({ squash, roll, slide, rise }: PersonPose): void {
    const unit = this.#unit;
    const fallen = Math.sin(toRadians(roll));
    Object.assign(this.#body, {
      scaleX: unit * (1 + squash * 0.8),
      scaleY: unit * (1 - squash),
      cos: Math.cos(toRadians(roll)),
      sin: fallen,
      x: slide * unit,
      y: this.#below - (rise + Math.abs(fallen) * this.#rig.thick) * unit,
      angle: roll,
    });
  }

  /** The shadow stays on the ground if the body rises or falls over. */
  #drawShadow({ rise, roll, slide }: PersonPose): void {
    const { thick, bones } = this.#rig;
    const fallen = Math.sin(toRadians(roll));
    const { footL, footR } = bones;
    const x = slide + fallen * 330 + (footL && footR ? (footL.x + footR.x) / 2 : 0);
    const width = (thick * 2.4 + Math.abs(fallen) * 460) * clamp(1 - rise / 400, 0.5, 1);
    this.#shadow.place(SHADOW.set(x, 0, 0), width / 200, 1);
  }

  #project(): void {
    const { corners, triangles } = this.#mesh;
    const positions = triangles.positions as Float32Array;
    const { scaleX, scaleY, cos, sin, x, y } = this.#body;
    for (let i = 0; i < SHADOW_CORNERS; i += 2) {
      positions[i] = corners[i] * this.#unit;
      positions[i + 1] = -corners[i + 1] * this.#unit - this.#below;
    }
    for (let i = SHADOW_CORNERS; i < corners.length; i += 2) {
      const [across, down] = [corners[i] * scaleX, corners[i + 1] * scaleY];
      positions[i] = x + across * cos - down * sin;
      positions[i + 1] = -(y + across * sin + down * cos);
    }
    if (this.#thing) Object.assign(this.#thing, this.locate(this.#thing.name));
  }

  /** Converts a point from the node's coordinates to those of the rig. */
  #inRig({ x, y }: Point): Point {
    const { scaleX, scaleY, cos, sin, x: left, y: top } = this.#body;
    const [dx, dy] = [x - left, -y - top];
    return { x: (dx * cos + dy * sin) / scaleX, y: (dy * cos - dx * sin) / scaleY };
  }
}

const SHADOW = new Joint();
