import { decodeImage } from "../../page";
import { Frame } from "./frame";
import { Texture } from "./texture";

/** An image that lies in no bundle, such as a player's portrait; null after a failure. Who asked destroys its texture. */
export async function loadRemotePicture(url: string): Promise<Frame | null> {
  const image = await decodeImage(url);
  if (!image) console.error(`Can't load the image "${url}"`);
  return image && new Frame(Texture.fromImage(image), { name: url });
}
