/** In milliseconds. */
export const OneHourTime = 3_600_000;
/**
 * 86,400,000 ms. Calendar days with a daylight saving change differ, so `getDayPass` rounds its
 * quotient.
 */
export const OneDayTime = 24 * OneHourTime;

export const PIE = Math.PI;
export const TAU = 2 * Math.PI;
/** Radians to degrees. */
export const rta = 180 / Math.PI;

export const return_true = (): true => true;

export type FuncAsync = () => Promise<unknown>;
