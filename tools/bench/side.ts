/** Builds one side of a picture, filling the container, and returns the function that moves and draws a frame of it. */
export type Side = (container: HTMLElement) => Promise<(frame: number) => void>;
