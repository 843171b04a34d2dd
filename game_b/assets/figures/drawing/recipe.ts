import type { Piece } from "#art/pieces";
import type { AnimalBuild, PersonBuild, RigData, Side, Stance } from "#engine/figures";
import type { KindName } from "./animal";
import type { BeardName } from "./beards";
import type { BuildName } from "./builds";
import type { WearName } from "./clothes";
import type { BrowName, EyeKind, GlassesName } from "./eyes";
import type { HairName } from "./hair";
import type { HatName } from "./hats";
import type { LegCut, Shoe } from "./limbs";
import type { MarkName, WrapName } from "./marks";
import type { MouthName } from "./mouths";
import type { NoseName } from "./noses";
import type { SkullName } from "./skull";
import type { BackName, HeldName } from "./things";

/** A person in a few choices. Colours are "#rrggbb". */
export interface PersonRecipe {
  role: "person";
  body: BuildName | PersonBuild;
  /** How it stands while nothing else is asked of its limbs. */
  stance?: Stance;
  /** How lively it moves; 1 is usual. */
  spirit?: number;
  skull?: SkullName;
  skin?: string;
  old?: boolean;
  hair: HairName;
  hairColour?: string;
  hat?: HatName;
  hatColour?: string;
  eyes?: EyeKind;
  iris?: string;
  brow?: BrowName;
  nose?: NoseName;
  mouth?: MouthName;
  beard?: BeardName;
  glasses?: GlassesName;
  wear: WearName;
  colour: string;
  shirt?: string;
  trim?: string;
  legs?: LegCut;
  pants?: string;
  shoes?: Shoe;
  shoeColour?: string;
  held?: HeldName;
  /** The hand on the left of the picture (L by default) or the other one. */
  grip?: Side;
  back?: BackName;
  /** On the face: bumps and bruises. */
  mark?: MarkName;
  /** Round the trunk. */
  wrap?: WrapName;
  /** What is different in each skin. */
  skins?: Record<string, Partial<PersonRecipe>>;
}

export interface AnimalRecipe {
  role: "beast" | "bird";
  kind: KindName;
  body: AnimalBuild;
  /** Of the coat. */
  colour: string;
  /** Of patches, wings and mane. */
  second: string;
  /** Of beak, horns and comb. */
  third?: string;
  /** Round the neck. */
  wrap?: WrapName;
  skins?: Record<string, Partial<AnimalRecipe>>;
}

export type FigureRecipe = PersonRecipe | AnimalRecipe;

/** The pieces of a figure by name, and what its rig must know of them. Null: a skin leaves it out. */
export interface FigureDrawing {
  pieces: Record<string, Piece | null>;
  rig: RigData;
}
