/** The app that holds the page. */
export interface NativeApp {
  /** Calls a static method of the app's own class: `callStatic("com/studio/Game", "showVideo", "()V")`. */
  callStatic(className: string, method: string, signature: string): void;
  send(event: string, text?: string): void;
  on(event: string, listener: (text: string) => void): void;
  /** Removes all listeners of the event. */
  off(event: string): void;
}

/** Without an app it does nothing. The build for an app puts its own operations in their place. */
export const native: NativeApp = {
  callStatic: () => {},
  send: () => {},
  on: () => {},
  off: () => {},
};
