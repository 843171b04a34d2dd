/**
 * Builds one implementation of a picture in the container. Returns a function that moves everything and draws a frame.
 */
export type Side = (container: HTMLElement) => Promise<(frame: number) => void>;
