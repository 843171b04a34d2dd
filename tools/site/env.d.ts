interface ImportMetaEnv {
  /** True in the development and test builds; in what is shipped, code behind it is left out. */
  readonly WITH_DRIVER?: boolean;
  /** The identifier of the host that the build is for, where its page can't tell. */
  readonly VITE_HOST?: string;
  /** Where game A begins. */
  readonly VITE_SCENE?: string;
}

declare module "virtual:library" {
  export const tileFiles: Record<string, () => Promise<Record<string, unknown>>>;
  /** The bundles that have pictures or sounds, by game. */
  export const bundleFolders: Record<string, string[]>;
  /** By game, or "gallery"; then by the bundle's name. */
  export const bundles: Record<string, Record<string, import("#engine/assets").BundleCode>>;
}
