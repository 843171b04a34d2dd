interface ImportMetaEnv {
  /** True in the development and test builds; in what is shipped, code behind it is left out. */
  readonly WITH_DRIVER?: boolean;
}

declare module "virtual:library" {
  export const tileFiles: Record<string, () => Promise<Record<string, unknown>>>;
  /** By game, or "gallery"; then by the bundle's name. */
  export const bundles: Record<string, Record<string, import("#engine/assets").BundleCode>>;
}
