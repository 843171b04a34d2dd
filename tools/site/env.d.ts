/**
 * Use `import.meta.env` only with the full name of a variable. Otherwise the page would contain all variables of the
 * environment in which it is built that begin with "VITE_", including the secrets of other games and projects.
 */
interface ImportMetaEnv {
  /** True in development and test builds. Code that depends on it is removed from release builds. */
  readonly WITH_DRIVER?: boolean;
  /** The id of the host for which the page is built, if it can't be detected at runtime. */
  readonly VITE_HOST?: string;
  /** The scene with which game A starts. */
  readonly VITE_SCENE?: string;
}

declare module "virtual:library" {
  export const tileFiles: Record<string, () => Promise<Record<string, unknown>>>;
  /** The bundles with pictures or sounds, by game. */
  export const bundleFolders: Record<string, string[]>;
  /** By game or "gallery", then by the name of the bundle. */
  export const bundles: Record<string, Record<string, import("#engine/assets").BundleCode>>;
}
