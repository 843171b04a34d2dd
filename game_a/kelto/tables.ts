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
  /** Factor on the bid for a carving, or for a stone on the bench. */
  pricing: number;
  ad: number;
  /** The customer looks in at the workshop while this share of a stone is open, both ends included. */
  fillMin: number;
  fillMax: number;
  /** Factors on the bids at auction: without and with a video. */
  edit_pricing: number;
  edit_pricing_ad: number;
}

/** Only describes: stones are made from their prefab's settings. */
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
