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

/** A person, described by a few options. Colours must have the form "#rrggbb". */
export interface PersonRecipe {
  role: "person";
  body: BuildName | PersonBuild;
  /** The normal position of the limbs. */
  stance?: Stance;
  /** Intensity of the movements; 1 is normal. */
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
  /** The hand that holds it. By default the one on the left of the picture. */
  grip?: Side;
  back?: BackName;
  /** Injuries in the face. */
  mark?: MarkName;
  /** A rope or chain around the trunk. */
  wrap?: WrapName;
  /** The differences of each skin. */
  skins?: Record<string, Partial<PersonRecipe>>;
}

export interface AnimalRecipe {
  role: "beast" | "bird";
  kind: KindName;
  body: AnimalBuild;
  /** Colour of the fur or feathers. */
  colour: string;
  /** Colour of patches, wings and mane. */
  second: string;
  /** Colour of beak, horns and comb. */
  third?: string;
  /** A rope or chain around the neck. */
  wrap?: WrapName;
  skins?: Record<string, Partial<AnimalRecipe>>;
}

export type FigureRecipe = PersonRecipe | AnimalRecipe;

/** The pieces of a figure by name, and the data that its rig needs. Null removes a piece in a skin. */
export interface FigureDrawing {
  pieces: Record<string, Piece | null>;
  rig: RigData;
}
