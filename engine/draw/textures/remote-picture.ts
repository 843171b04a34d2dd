import { decodeImage } from "../../page";
import { Frame } from "./frame";
import { Texture } from "./texture";

/**
 * Loads an image that is in no bundle, like a player's portrait. Returns null if this fails. The caller must destroy
 * the texture.
 */
export async function loadRemotePicture(url: string): Promise<Frame | null> {
  const image = await decodeImage(url);
  if (!image) console.error(`Can't load the image "${url}"`);
  return image && new Frame(Texture.fromImage(image), { name: url });
}
