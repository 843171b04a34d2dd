import type { Kelto } from "../../ui/bindings";
import type { StoneSlot } from "../slot";

/** Also the names of the pages of `m_state`. */
export const WorkshopState = { show: "show", focus: "focus", make: "make" } as const;
export type WorkshopState = keyof typeof WorkshopState;

/** What the parts of the workshop share, and what they may ask of it. `EditView` is the one there is. */
export interface Workshop extends Kelto.UI_Workshop {
  /** It stays as it was while another page is shown. */
  readonly state: WorkshopState;
  /** The stone on the bench. */
  readonly activeSlot: StoneSlot | null;
  /** Of that stone, from `FOCUS_ZOOM_MIN` to `FOCUS_ZOOM_MAX`. */
  readonly zoom: number;

  /** Whether this stone still lies on the bench in this state: ask after every wait. */
  isWorkingOn(slot: StoneSlot, state: WorkshopState): boolean;
  /** Writes the price panels. In make, at most once in `MAKE_PRICING_THROTTLE_MS`; the last request is never lost. */
  refreshPricing(): void;
  /** Leaves the state, and lays the table out. */
  enterShow(): void;
  enterMake(slot: StoneSlot): void;
}

/** The carvings on a skinned stone. It is made once, with the workshop, and binds its own controls. */
export interface Carving {
  /** The sum of the carvings' prices. */
  readonly price: number;

  /** The state is make, and the stone lies fitted in the middle of `m_work_slot`, at the entry zoom. */
  enter(slot: StoneSlot): void;
  /** The stone is put back afterwards. */
  exit(): void;
  /** The stone has grown by this ratio about the middle of `m_work_slot`. With 1: `m_work_slot` has moved. */
  zoomed(ratio: number): void;
}
