import { assets } from "#engine/assets";
import { Label } from "#engine/draw";
import { SKELETON, Skeleton } from "#engine/figures";
import type { Node } from "#engine/node";
import { Util } from "../../core";
import { shade } from "../prefabs/stage/shade";
import type { PlotPage } from "./plot-page";

export interface Role {
  /** The number in the names of its nodes. */
  id: number;
  npcId: number;
  /** File name in "plot/skel/". */
  skeleton: string;
  idle: string;
}

export const ROLES = {
  hero: { id: 1, npcId: 1001, skeleton: "hero", idle: "idle1" },
  aunt: { id: 2, npcId: 3001, skeleton: "aunt", idle: "idle2" },
  uncle: { id: 3, npcId: 3002, skeleton: "uncle", idle: "idle1" },
  heroine: { id: 4, npcId: 2001, skeleton: "heroine", idle: "idle1" },
  cousin: { id: 5, npcId: 3003, skeleton: "cousin", idle: "idle1" },
  youngUncle: { id: 6, npcId: 3501, skeleton: "youngUncle", idle: "idle" },
} satisfies Record<string, Role>;

export type RoleName = keyof typeof ROLES;
export const ROLE_NAMES = Object.keys(ROLES) as RoleName[];

/** Additional skeletons: node key, file name and initial animation. */
const OTHERS = [
  ["grabStickSkel", "grabStick", ""],
  ["griefAuntSkel", "aunt", "cry"],
  ["griefUncleSkel", "uncle", "cry"],
] as const;

/** Distance from the middle of a character to the face. */
const FACE = 40;

/** The characters of the opening. They are loaded after the first scene has started, so that this can start sooner. */
export class Cast {
  #loading?: Promise<void>;

  constructor(private readonly page: PlotPage) {}

  /** Also resolves if a character can't be loaded; the scene is then played without it. */
  load(): Promise<void> {
    this.#loading ??= this.#load();
    return this.#loading;
  }

  node(role: RoleName): Node {
    return Util.getChildById(this.page.rc.get("roleSkelLayer"), ROLES[role].id)!;
  }

  getRoldSkel(role: RoleName): Skeleton {
    return this.node(role).getChildByName("skel")!.getComponent(Skeleton)!;
  }

  /** The character's speech bubble, moved to the character's present position. */
  getDialogNd(role: RoleName): { bubble: Node; label: Label } {
    const place = Util.getChildById(this.page.rc.get("wordsLayer"), ROLES[role].id)!;
    const { x, y } = this.node(role);
    place.setPosition(x, y);
    const bubble = place.getChildByName("dialogNd")!;
    return { bubble, label: bubble.getChildByName("dialogLb")!.getComponent(Label)! };
  }

  /** Shows the character and plays an animation, followed by `then` in a loop. Returns the duration in seconds. */
  act(role: RoleName, animation: string, then?: string): number {
    return this.#play(role, animation, false, then);
  }

  repeat(role: RoleName, animation: string): void {
    this.#play(role, animation, true);
  }

  /** All characters look at the speaker. */
  watch(speaker: RoleName): void {
    const place = this.node(speaker);
    for (const role of ROLE_NAMES) {
      const skel = this.getRoldSkel(role);
      skel.look(role === speaker ? null : skel.node.toLocal({ x: 0, y: FACE, z: 0 }, place));
    }
  }

  #play(role: RoleName, animation: string, loops: boolean, then?: string): number {
    this.node(role).active = true;
    const skel = this.getRoldSkel(role);
    const follow = () => skel.animation === animation && then && this.repeat(role, then);
    return Util.playSkel(skel, 0, animation, loops, follow).time;
  }

  async #load(): Promise<void> {
    const shadows = this.page.rc.get("roleSpLayer");
    const loadOne = async (role: RoleName) => {
      const { id, skeleton, idle } = ROLES[role];
      const data = await assets.load(SKELETON, `plot://skel/${skeleton}`);
      if (!data || !this.page.node.isValid) return;
      this.getRoldSkel(role).data = data;
      const shadow = Util.getChildById(shadows, id)?.getComponent(Skeleton);
      if (!shadow) return;
      shadow.data = data;
      shadow.play(idle, true);
      shade(shadow);
    };
    const loadOther = async ([key, name, animation]: (typeof OTHERS)[number]) => {
      const data = await assets.load(SKELETON, `plot://skel/${name}`);
      if (!data || !this.page.node.isValid) return;
      const skel = this.page.rc.get(key, Skeleton);
      skel.data = data;
      if (animation) skel.play(animation, true);
    };
    await Promise.all([...ROLE_NAMES.map(loadOne), ...OTHERS.map(loadOther)]);
  }
}
