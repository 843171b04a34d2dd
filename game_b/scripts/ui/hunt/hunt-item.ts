import { Label } from "#engine/draw";
import { SKELETON, Skeleton } from "#engine/figures";
import type { Node } from "#engine/node";
import { ease, random, stopTweens, tween } from "#engine/time";
import { ComponentBase, Core, Util } from "../../core";

const CAUGHT_DISTANCE = 150;
/** How much closer a speech bubble is to the middle than its speaker, for each position from the middle. */
const INWARDS = 26;
/** Id of the text "喂！你套住我干嘛！". */
const PROTEST = 1;
/** Height of the rope above the hips. */
const CHEST = 24;
const TALL = 200;
const YANK_SECONDS = 0.3;

type Cord = "shenzi" | "tielian";

/** An animal or a person who runs along one of the roads, to the left. */
export class HuntItem extends ComponentBase<{ bPeople: boolean }> {
  runSpeed = 500;
  bKeepRun = false;

  #next: boolean | null = null;
  /** The skeleton of the throwing hand, and the end of its rope that will catch this runner. */
  #rope?: { hand: Skeleton; end: string };

  override initNode(): void {
    this.rc.get("dialogNd").active = false;
    this.#person.attach(this.rc.get("waistNd"), "hip");
    this.#animal.attach(this.rc.get("neckNd"), "neck");
  }

  override initView(): void {
    const { bPeople } = this.data;
    this.#next = null;
    this.#show(bPeople);
    if (bPeople) this.#loadRandom(this.#person, "skel/people", "go");
    else this.#loadRandom(this.#animal, "skel/animal", "pao");
    this.startRun();
  }

  override update(dt: number): void {
    super.update(dt);
    this.#run(dt);
  }

  override lateUpdate(): void {
    this.#leadRope();
  }

  startRun(): void {
    this.bKeepRun = true;
  }

  stopRun(): void {
    this.bKeepRun = false;
    this.#play(this.data.bPeople ? this.#person : this.#animal, "idle");
  }

  /** Changes to another runner as soon as it is outside the screen. */
  change(bPeople: boolean): void {
    this.#next = bPeople;
    if (!this.node.visible) this.#takeTurn();
  }

  /** Attaches the end of the rope to this runner. */
  draws(hand: Skeleton, end: string): void {
    this.#rope = { hand, end };
    this.#leadRope();
  }

  /**
   * Moves the caught runner to the nearest road, which is `distance` away. Returns whether it was a person; with a
   * chain, people become animals.
   */
  becomeUpright(slot: number, bIronChain: boolean, distance: number, grows: number): boolean {
    const wasPerson = this.data.bPeople;
    const bPeople = wasPerson && !bIronChain;
    this.data = { bPeople };
    this.#show(bPeople);
    const cord = bIronChain ? "tielian" : "shenzi";
    if (bPeople) this.#protest(slot);
    else if (wasPerson) this.#loadRandom(this.#animal, "skel/animal", "play2", cord);
    else this.#catchAnimal(cord);
    tween(this.node)
      .to(YANK_SECONDS, { x: CAUGHT_DISTANCE * slot, y: this.node.y - distance }, { easing: ease.backOut })
      .start();
    for (const { node } of [this.#person, this.#animal])
      tween(node).to(YANK_SECONDS, { scaleX: -grows, scaleY: grows }, { easing: ease.backOut }).start();
    this.rc.get("dialogNd").y += TALL * (grows - 1);
    const girth = this.#rope?.hand.bone(`girth${this.#rope.end}`);
    if (girth) girth.x = 100 * grows;
    return bPeople;
  }

  /** Where the rope is tied. */
  get cordPoint(): Node {
    return this.rc.get(this.data.bPeople ? "waistNd" : "neckNd");
  }

  /** Jumps up, then runs away. People still talk. */
  escape(): void {
    this.#rope = undefined;
    stopTweens(this.node);
    const runner = this.data.bPeople ? this.#person : this.#animal;
    runner.skin = "default";
    this.#play(runner, this.data.bPeople ? "go" : "pao");
    runner.timeScale = 2;
    const { y } = this.node;
    tween(this.node)
      .to(0.14, { y: y + 90 }, { easing: ease.quadOut })
      .to(0.14, { y }, { easing: ease.quadIn })
      .by(0.6, { x: -900 }, { easing: ease.quadIn })
      .start();
  }

  get protest(): string {
    return Core.config.getLanguage(PROTEST);
  }

  get #animal(): Skeleton {
    return this.rc.get("animSkel", Skeleton);
  }

  get #person(): Skeleton {
    return this.rc.get("peopleSkel", Skeleton);
  }

  #show(bPeople: boolean): void {
    this.#person.node.active = bPeople;
    this.#animal.node.active = !bPeople;
  }

  /** Shows a speech bubble that stays inside the screen, and doesn't overlap those of other people. */
  #protest(slot: number): void {
    this.#person.skin = "shengzi";
    Util.playSkel(this.#person, 0, "play2", true);
    const aside = slot * INWARDS;
    this.rc.get("dialogNd").active = true;
    this.rc.get("dialogNd").x = -aside;
    this.rc.get("tailNd").x = aside;
    this.rc.get("dialogLb", Label).text = this.protest;
  }

  #catchAnimal(cord: Cord): void {
    this.#animal.skin = cord;
    Util.playSkel(this.#animal, 0, "play2", true);
  }

  /** Loads a random skeleton of the folder. */
  async #loadRandom(runner: Skeleton, folder: string, animation: string, skin = "default"): Promise<void> {
    const all = (await Util.loadBundleResDir("hunt", folder, SKELETON)) ?? [];
    if (!this.node.isValid || all.length === 0) return;
    runner.data = all[Util.randomInt(0, all.length - 1)];
    runner.skin = skin;
    this.#play(runner, animation);
  }

  /** Starts at a random point of the animation, so that neighbours don't move in step. */
  #play(runner: Skeleton, animation: string): void {
    runner.timeScale = 0.9 + 0.25 * random();
    runner.play(animation, true);
  }

  /** A runner who has left on the left side returns on the right, behind the last one. */
  #run(dt: number): void {
    const { node } = this;
    const reach = (node.parent!.width + node.width) / 2;
    if (this.bKeepRun) {
      if (node.x < -reach) {
        node.x = Math.max(...node.parent!.children.map(({ x }) => x)) + node.width;
        this.#takeTurn();
      }
      node.x -= this.runSpeed * dt;
    }
    node.visible = Math.abs(node.x) < reach + node.width / 2;
  }

  #takeTurn(): void {
    if (this.#next !== null) this.init({ data: { bPeople: this.#next } });
  }

  #leadRope(): void {
    const bone = this.#rope?.hand.bone(this.#rope.end);
    if (!bone) return;
    const { bPeople } = this.data;
    const { x, y } = bone.space.toLocal(
      { x: 0, y: bPeople ? CHEST * this.#person.node.scaleY : 0, z: 0 },
      this.cordPoint,
    );
    bone.x = x;
    bone.y = y;
  }
}
