// Materials of tools and furniture.
import { Material } from "#engine/space";

export const BRASS = new Material({ color: "#d09a4c", metalness: 1, roughness: 0.28 });
export const STEEL = new Material({ color: "#b4b0aa", metalness: 0.92, roughness: 0.34 });
export const IRON = new Material({ color: "#33271c", metalness: 0.85, roughness: 0.4 });
export const LACQUER = new Material({ color: "#2c0e09", roughness: 0.16 });
