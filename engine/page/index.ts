export { createCanvas, decodeImage } from "./canvas";
export { type HostId, host } from "./host";
export { type HttpAnswer, type HttpOptions, http } from "./http";
export { md5 } from "./md5";
export { page } from "./page";
export { decodeLeniently, parseQuery } from "./query";
export { Socket } from "./socket";
export { MemoryStore, type Store, storage } from "./storage";
export { openTextField } from "./text-field";
