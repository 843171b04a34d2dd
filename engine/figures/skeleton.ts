import { Cached, type Frame } from "../draw";
import { guard } from "../events";
import type { Point } from "../math";
import { Component, Node } from "../node";
import type { Bone, Puppet } from "./puppet";
import type { SkeletonData } from "./skeleton-data";
import { UnseenPuppet } from "./unseen-puppet";

/** Its node is made by the skeleton itself, and not by a layout. */
const GROUND = "(figure)";

export interface SkeletonEvent {
  name: string;
  text: string;
  animation: string;
}

/** A living figure or a moving thing, which stands at its node's anchor and looks to the right. */
export class Skeleton extends Component {
  static override stored = ["data", "skin", "timeScale", "looping", "follows"];

  onEvent: ((event: SkeletonEvent) => unknown) | null = null;
  /** At the end of each round. An animation that doesn't exist completes at once. */
  onComplete: ((animation: string) => unknown) | null = null;

  /** For layouts: children of its node that are kept at a bone, by their names. */
  follows: Record<string, string> = {};

  #data: SkeletonData | null = null;
  #ground: Node | null = null;
  #puppet: Puppet | null = null;
  #cached: Cached | null = null;
  #timeScale = 1;
  #skin = "default";
  #animation = "";
  #loops = false;
  /** An unknown animation completes at once: the name of one whose `onComplete` is still to be called. */
  #owed: string | null = null;
  readonly #fades = new Map<string, number>();
  readonly #followers = new Map<Node, string>();

  /** Null shows nothing. A new figure stands still, until it is told to play. */
  get data(): SkeletonData | null {
    return this.#data;
  }

  set data(data: SkeletonData | null) {
    if (data === this.#data) return;
    this.#data = data;
    this.#animation = "";
    this.#puppet = this.#ground = this.#cached = null;
    // A clone has copied the figure of its model.
    this.node.getChildByName(GROUND)?.destroy();
    if (!data) return;
    const { source } = data;
    this.#ground = this.node.addChild(new Node(GROUND), 0);
    this.#ground.layer = this.node.layer;
    this.#puppet = source.build(this.#ground) ?? new UnseenPuppet(source.animations);
    this.node.setSize(this.#puppet.size.width, this.#puppet.size.height);
    this.node.setAnchor(0.5, 0);
    this.#puppet.setSkin(this.#skin);
    this.#puppet.setPace?.(this.#timeScale);
    this.#show(0);
  }

  /** 0 freezes it. */
  get timeScale(): number {
    return this.#timeScale;
  }

  set timeScale(timeScale: number) {
    this.#timeScale = timeScale;
    this.#puppet?.setPace?.(timeScale);
  }

  /** "default" is the figure as it is. */
  get skin(): string {
    return this.#skin;
  }

  set skin(name: string) {
    this.#skin = name;
    this.#puppet?.setSkin(name);
    this.#show(0);
  }

  /** The one that plays or has played; empty before the first. */
  get animation(): string {
    return this.#animation;
  }

  /** For layouts: an animation that plays in a loop. */
  get looping(): string {
    return this.#loops ? this.#animation : "";
  }

  set looping(name: string) {
    if (name) this.play(name, true);
  }

  /** Replaces at once what plays. Returns the seconds of one round at the present time scale; 0 for an unknown name. */
  play(name: string, loops = false): number {
    const data = this.#data;
    const fade = this.#fades.get(`${this.#animation} ${name}`) ?? (this.#animation ? data?.source.fade : 0) ?? 0;
    const isKnown = data !== null && Object.hasOwn(data.source.animations, name);
    const motion = (isKnown && this.#puppet?.motion(name)) || null;
    if (data && !isKnown) console.warn(`Skeleton "${data.name}" has no animation "${name}"`);
    this.#animation = name;
    this.#loops = loops;
    this.#owed = motion ? null : name;
    this.#puppet?.player.play(motion, loops, fade);
    this.#show(0);
    return (data?.lengthOf(name) ?? 0) / this.timeScale || 0;
  }

  /** How long one animation fades into another; by default figures take a moment, and things none. */
  setFade(from: string, to: string, seconds: number): void {
    this.#fades.set(`${from} ${to}`, seconds);
  }

  /** A part of a thing, or a hand of a person, told from the node's anchor. Null if there is none. */
  bone(name: string): Bone | null {
    return this.#puppet?.bone(name) ?? null;
  }

  /** Keeps a node at a bone, wherever it lies in the tree. */
  attach(node: Node, bone: string): void {
    this.#followers.set(node, bone);
    this.#lead(node, bone);
  }

  detach(node: Node): void {
    this.#followers.delete(node);
  }

  /** Shows a picture in the place of a part's own; null: nothing. */
  dress(part: string, frame: Frame | null): void {
    this.#puppet?.dress(part, frame);
  }

  /** Turns a person's head to a place of the node, or lets it look where it likes. */
  look(at: Point | null): void {
    this.#puppet?.look?.(at);
  }

  /** Moves a person's lips to a text, for as long as its voice sounds. */
  say(text: string, seconds: number): void {
    this.#puppet?.say?.(text, seconds);
  }

  override release(): void {
    this.#ground?.destroy();
  }

  override onBuilt(): void {
    this.#findFollowers();
  }

  override onLoad(): void {
    this.#findFollowers();
  }

  override lateUpdate(dt: number): void {
    const seconds = dt * this.timeScale;
    const { animation } = this;
    const happenings = this.#puppet?.player.advance(seconds) ?? [];
    this.#show(seconds);
    if (this.#owed !== null) {
      this.#owed = null;
      if (this.onComplete) guard(this.onComplete, null, animation);
    }
    for (const { kind, name, text } of happenings) {
      if (kind === "event" && this.onEvent) guard(this.onEvent, null, { name, text, animation });
      if (kind === "complete" && this.onComplete) guard(this.onComplete, null, animation);
    }
  }

  #findFollowers(): void {
    for (const [name, bone] of Object.entries(this.follows)) {
      const child = this.node.getChildByName(name);
      if (child && !this.#followers.has(child)) this.attach(child, bone);
    }
  }

  #show(seconds: number): void {
    if (!isSeen(this.node)) return;
    this.#puppet?.draw(seconds);
    this.#flatten();
    for (const [node, bone] of this.#followers) this.#lead(node, bone);
  }

  #lead(node: Node, bone: string): void {
    if (!node.isValid) this.detach(node);
    const place = this.#puppet?.locate(bone);
    if (!place || !node.parent) return;
    const { x, y } = node.parent === this.node ? place : node.parent.toLocal({ ...place, z: 0 }, this.node);
    node.setPosition(x, y);
    node.angle = place.angle;
  }

  /** Half transparent, its parts would show through each other: while it fades, it is drawn as one picture. */
  #flatten(): void {
    const ground = this.#ground;
    const opacity = (this.node.opacity * (this.node.parent?.opacity ?? 255)) / 255;
    const isFading = opacity > 0 && opacity < 254;
    if (isFading === (this.#cached?.enabled ?? false) || !ground || !this.#puppet) return;
    if (isFading) {
      const { x, y, width, height } = this.#puppet.bounds;
      const room = Math.max(width, height) * 0.2;
      const [wide, high] = [width + 2 * room, height + 2 * room];
      ground.setSize(wide, high);
      ground.setAnchor((room - x) / wide, (room - y) / high);
    }
    this.#cached ??= ground.addComponent(Cached);
    this.#cached.enabled = isFading;
  }
}

/** Nobody needs the pose of a figure on a page that lies hidden. */
function isSeen(node: Node): boolean {
  for (let above: Node | null = node; above; above = above.parent) if (!above.visible) return false;
  return true;
}
