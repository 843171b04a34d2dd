import type { Kelto } from "../../ui/bindings";
import type { StoneSlot } from "../slot";

/** Also the page names of the controller `m_state`. */
export const WorkshopState = { show: "show", focus: "focus", make: "make" } as const;
export type WorkshopState = keyof typeof WorkshopState;

/** The interface through which the parts of the workshop use `EditView`. */
export interface Workshop extends Kelto.UI_Workshop {
  /** Keeps its value while another page is shown. */
  readonly state: WorkshopState;
  /** The stone on the workbench. */
  readonly activeSlot: StoneSlot | null;
  /** Zoom of that stone, from `FOCUS_ZOOM_MIN` to `FOCUS_ZOOM_MAX`. */
  readonly zoom: number;

  /** Whether this stone still lies on the workbench in this state. Check it after every `await`. */
  isWorkingOn(slot: StoneSlot, state: WorkshopState): boolean;
  /**
   * Updates the displayed prices. In the state "make" at most once per `MAKE_PRICING_THROTTLE_MS`; the last call always
   * takes effect.
   */
  refreshPricing(): void;
  /** Leaves the present state, and shows the stones on the table. */
  enterShow(): void;
  enterMake(slot: StoneSlot): void;
}

/** Placing carvings on a skinned stone. Created once with the workshop; it binds its own controls. */
export interface Carving {
  /** Total price of the carvings. */
  readonly price: number;

  /** Called in the state "make", when the stone lies in the middle of `m_work_slot` at the initial zoom. */
  enter(slot: StoneSlot): void;
  /** Called before the stone is put back on the table. */
  exit(): void;
  /** Stores the carvings that haven't been sent in the stone's record. `exit` does it too. */
  store(): void;
  /**
   * The stone was scaled by this ratio around the middle of `m_work_slot`. A ratio of 1 means that `m_work_slot` moved.
   */
  zoomed(ratio: number): void;
}
