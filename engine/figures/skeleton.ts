import { Cached, type Frame } from "../draw";
import { guard } from "../events";
import type { Point } from "../math";
import { Component, Node } from "../node";
import type { Bone, Puppet } from "./puppet";
import type { SkeletonData } from "./skeleton-data";
import { UnseenPuppet } from "./unseen-puppet";

/** The name of the node that contains the drawing. */
const GROUND = "(figure)";

export interface SkeletonEvent {
  name: string;
  text: string;
  animation: string;
}

/** Displays an animated figure or thing. Figures look to the right. */
export class Skeleton extends Component {
  static override stored = ["data", "skin", "timeScale", "looping", "follows"];

  onEvent: ((event: SkeletonEvent) => unknown) | null = null;
  /** Called at the end of each round. If an animation doesn't exist, it is called in the next tick. */
  onComplete: ((animation: string) => unknown) | null = null;

  /** Names of children, with the bone that each follows. Used by layouts. */
  follows: Record<string, string> = {};

  #data: SkeletonData | null = null;
  #ground: Node | null = null;
  #puppet: Puppet | null = null;
  #cached: Cached | null = null;
  #timeScale = 1;
  #skin = "default";
  #animation = "";
  #loops = false;
  /** The name of an animation that doesn't exist, until `onComplete` was called for it. */
  #owed: string | null = null;
  readonly #fades = new Map<string, number>();
  readonly #followers = new Map<Node, string>();

  /** Null draws nothing. New data start without an animation. */
  get data(): SkeletonData | null {
    return this.#data;
  }

  set data(data: SkeletonData | null) {
    if (data === this.#data) return;
    this.#data = data;
    this.#animation = "";
    this.#puppet = this.#ground = this.#cached = null;
    // If this is a clone, the drawing was cloned too.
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

  /** 0 stops the animation. */
  get timeScale(): number {
    return this.#timeScale;
  }

  set timeScale(timeScale: number) {
    this.#timeScale = timeScale;
    this.#puppet?.setPace?.(timeScale);
  }

  /** "default" is the look without a skin. */
  get skin(): string {
    return this.#skin;
  }

  set skin(name: string) {
    this.#skin = name;
    this.#puppet?.setSkin(name);
    this.#show(0);
  }

  /** The current or last animation. Empty before the first one. */
  get animation(): string {
    return this.#animation;
  }

  /** The animation that is repeated. Used by layouts. */
  get looping(): string {
    return this.#loops ? this.#animation : "";
  }

  set looping(name: string) {
    if (name) this.play(name, true);
  }

  /**
   * Replaces the current animation. Returns the duration of one round in seconds at the current time scale, or 0 if the
   * animation doesn't exist.
   */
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

  /**
   * Sets the duration of the transition between two animations. By default, it is short for figures, and 0 for things.
   */
  setFade(from: string, to: string, seconds: number): void {
    this.#fades.set(`${from} ${to}`, seconds);
  }

  /** Returns a part of a thing or a hand of a person, which code can move, or null if it doesn't exist. */
  bone(name: string): Bone | null {
    return this.#puppet?.bone(name) ?? null;
  }

  /** Makes a node follow a bone. It can be anywhere in the scene. */
  attach(node: Node, bone: string): void {
    this.#followers.set(node, bone);
    this.#lead(node, bone);
  }

  detach(node: Node): void {
    this.#followers.delete(node);
  }

  /** Replaces the picture of a part. Null removes it. */
  dress(part: string, frame: Frame | null): void {
    this.#puppet?.dress(part, frame);
  }

  /** Makes a person look at a point in coordinates of the node, or look around freely if it is null. */
  look(at: Point | null): void {
    this.#puppet?.look?.(at);
  }

  /** Moves the lips to a text for this duration. */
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

  /** The parts of a transparent figure would show through each other. Therefore it is first drawn to a texture. */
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

/** The pose of invisible figures isn't updated. */
function isSeen(node: Node): boolean {
  for (let above: Node | null = node; above; above = above.parent) if (!above.visible) return false;
  return true;
}
