export const clamp = (value: number, least: number, most: number): number => Math.min(most, Math.max(least, value));
export const lerp = (from: number, to: number, share: number): number => from + (to - from) * share;
export const toRadians = (degrees: number): number => (degrees * Math.PI) / 180;
export const toDegrees = (radians: number): number => (radians * 180) / Math.PI;
