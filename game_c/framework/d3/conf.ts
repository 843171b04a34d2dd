import type { ComponentClass } from "#engine/node";

interface Resource {
  url: string;
  name?: string;
  /** For the game; the cache doesn't read it. */
  data?: object;
}

export interface MaterialRecord extends Resource {
  /** It is among those that are preloaded all at once. */
  cache?: boolean;
  type?: "material";
}

export interface SpriteRecord extends Resource {
  cache?: boolean;
  /** Released instances are used again, in place of being destroyed. */
  pool?: boolean;
  script?: readonly ComponentClass[];
  type?: "sprite3d" | "particle3d";
}

export interface SceneRecord extends Resource {
  script?: readonly ComponentClass[];
}

/** Each table by name. */
export interface D3Conf {
  material?: Record<string, MaterialRecord>;
  sprite3d?: Record<string, SpriteRecord>;
  scene3d?: Record<string, SceneRecord>;
}
