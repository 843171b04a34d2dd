/** The app that contains the page. */
export interface NativeApp {
  /** Calls a static method of a class in the app: `callStatic("com/studio/Game", "showVideo", "()V")`. */
  callStatic(className: string, method: string, signature: string): void;
  send(event: string, text?: string): void;
  on(event: string, listener: (text: string) => void): void;
  /** Removes all listeners of the event. */
  off(event: string): void;
}

const NO_APP: NativeApp = {
  callStatic: () => {},
  send: () => {},
  on: () => {},
  off: () => {},
};

/** Builds for an app replace this object. */
export const native = { app: NO_APP };
