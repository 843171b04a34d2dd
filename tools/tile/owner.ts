export const ownerOfFile = (file: string): string => /^game_[a-z]/.exec(file)?.[0] ?? "gallery";

/** Where the pictures, sounds and letters of a game, or of "gallery", are served. */
export const madeAddress = (owner: string): string => `/${owner === "gallery" ? "tools/gallery" : owner}/made/`;
