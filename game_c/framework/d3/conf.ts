import type { ComponentClass } from "#engine/node";

interface Resource {
  url: string;
  name?: string;
  /** Custom data for the game; the cache ignores it. */
  data?: object;
}

export interface MaterialRecord extends Resource {
  /** Whether `load…Cache` without names preloads it. */
  cache?: boolean;
  type?: "material";
}

export interface SpriteRecord extends Resource {
  cache?: boolean;
  /** Whether released instances are reused and not destroyed. */
  pool?: boolean;
  script?: readonly ComponentClass[];
  type?: "sprite3d" | "particle3d";
}

export interface SceneRecord extends Resource {
  script?: readonly ComponentClass[];
}

/** All tables, by kind of resource. */
export interface D3Conf {
  material?: Record<string, MaterialRecord>;
  sprite3d?: Record<string, SpriteRecord>;
  scene3d?: Record<string, SceneRecord>;
}
