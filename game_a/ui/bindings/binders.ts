// Written by `npm run bindings` from the layouts: change those, not this.

/** By package name: registers the package's binding classes. */
export const _packageBinders = new Map<string, () => void>();
