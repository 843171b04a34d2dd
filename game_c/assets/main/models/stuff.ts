// What tools and furniture are made of.
import { Material } from "#engine/space";

export const BRASS = new Material({ color: "#d09a4c", metalness: 1, roughness: 0.28 });
export const STEEL = new Material({ color: "#b9b4ad", metalness: 1, roughness: 0.3 });
export const IRON = new Material({ color: "#2b2724", metalness: 0.7, roughness: 0.36 });
export const LACQUER = new Material({ color: "#3a100a", roughness: 0.16 });
