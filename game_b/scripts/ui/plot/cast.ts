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
  /** "plot/skel/…" */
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

/** Others who come with them, by the key of their skeleton, and what they are seen at. */
const OTHERS = [
  ["grabStickSkel", "grabStick", ""],
  ["griefAuntSkel", "aunt", "cry"],
  ["griefUncleSkel", "uncle", "cry"],
] as const;

/** From the middle of a role to its face. */
const FACE = 40;

/** The family on the stage. Their figures come after the first scene has begun, which is then there sooner. */
export class Cast {
  #loading?: Promise<void>;

  constructor(private readonly page: PlotPage) {}

  /** Ends also when a figure can't be had; its part is then played without it. */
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

  /** His bubble, where he stands now. */
  getDialogNd(role: RoleName): { bubble: Node; label: Label } {
    const place = Util.getChildById(this.page.rc.get("wordsLayer"), ROLES[role].id)!;
    const { x, y } = this.node(role);
    place.setPosition(x, y);
    const bubble = place.getChildByName("dialogNd")!;
    return { bubble, label: bubble.getChildByName("dialogLb")!.getComponent(Label)! };
  }

  /** Brings the role on stage. Returns the animation's seconds; `then` follows it, unless something else has. */
  act(role: RoleName, animation: string, then?: string): number {
    return this.#play(role, animation, false, then);
  }

  repeat(role: RoleName, animation: string): void {
    this.#play(role, animation, true);
  }

  /** Who is on stage turns to one of them. */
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
