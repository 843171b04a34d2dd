export const ownerOfFile = (file: string): string => /^game_[a-z]/.exec(file)?.[0] ?? "gallery";

/** The URL of the pictures, sounds and fonts of a game or "gallery". */
export const madeAddress = (owner: string): string => `/${owner === "gallery" ? "tools/gallery" : owner}/made/`;
