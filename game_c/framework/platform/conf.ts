/**
 * Describes the configuration: one block per host name, with optional sections for ads and
 * features. The list of kinds also yields the section names, so "box" permits a boxAd section.
 */
export const AD_KINDS = [
  "banner",
  "rewardedVideo",
  "interstitial",
  "native",
  "box",
  "block",
  "gameBanner",
  "gamePortal",
] as const;
export type AdKind = (typeof AD_KINDS)[number];

export interface AdConf {
  enable?: boolean;
  /**
   * Without a list the kind stays off, even if enabled.
   */
  ids?: string[];
  debug?: boolean;
}

export interface ShareAsset {
  title?: string;
  imageUrl?: string;
  imageUrlId?: string;
  templateId?: string;
  topics?: string[];
  desc?: string;
}

/** The settings for one host. */
export interface ConfBlock extends Partial<Record<`${AdKind}Ad`, AdConf>> {
  subpackage?: { enable?: boolean; retryNum?: number };
  share?: { enable?: boolean; asset?: ShareAsset[] };
  recorder?: { enable?: boolean; duration?: number };
  platformVersionCode?: number;
}

export interface PlatformConf {
  name: string;
  conf: Record<string, ConfBlock>;
}
