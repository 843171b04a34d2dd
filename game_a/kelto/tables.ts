import { type AudioRow, ConfigTable } from "../framework";

export interface RentRow {
  id: number;
  day: number;
  rent: number;
}

export interface CustomerRow {
  id: number;
  /** Name of the picture of the customer's hand. */
  hand: string;
  /** Price factor for a carving, or for a stone on the workbench. */
  pricing: number;
  ad: number;
  /** The customer visits the workshop while the opened fraction of a stone is in this range, both ends included. */
  fillMin: number;
  fillMax: number;
  /** Price factors at auction: without and with a rewarded video. */
  edit_pricing: number;
  edit_pricing_ad: number;
}

/** Informational only: stones are generated from the settings of their prefab. */
export interface StoneRow {
  id: number;
  tag: string;
  price_min: number;
  price_max: number;
  weight: number;
  seed_count: number[];
  se_count: number[];
  shallow_crack_count: number[];
  deep_crack_count: number[];
  seed_scale: number[];
  se_scale: number[];
  crack_scale: number[];
  color: number[];
}

export const AudioConfig = new ConfigTable<AudioRow>("AudioConfig");
export const CustomerConfig = new ConfigTable<CustomerRow>("CustomerConfig");
export const RentConfig = new ConfigTable<RentRow>("RentConfig");
export const StoneConfig = new ConfigTable<StoneRow>("StoneConfig");
