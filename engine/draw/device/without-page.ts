// PixiJS reads `navigator.userAgent` when it is imported, which doesn't exist in Node.js 20.
if (!("navigator" in globalThis)) Object.assign(globalThis, { navigator: { userAgent: "" } });
