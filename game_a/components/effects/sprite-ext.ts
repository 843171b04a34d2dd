/*
 * Importing this module gives every `Sprite` the properties `url` and `bundle`, which load a
 * picture when they are set. Their values live outside the sprite, in a weak map that doesn't keep
 * it alive.
 */
import { Sprite, showLoaded } from "#engine/draw";
import { setSpriteFrame } from "../../util/asset-use";

declare module "../../../engine/draw/sprite/sprite" {
  interface Sprite {
    /** Path of the texture in `bundle`. If it is empty, the sprite shows nothing. */
    url: string;
    /** "resources" by default. */
    bundle: string;
  }
}

const places = new WeakMap<Sprite, { url: string; bundle: string }>();
const placeOf = (sprite: Sprite) => places.get(sprite) ?? { url: "", bundle: "resources" };

/**
 * Either setter loads at once with both values. To change both, set `bundle` first while `url` is
 * empty, or the old bundle is asked for the new path.
 */
function moveTo(sprite: Sprite, change: { url?: string; bundle?: string }): void {
  const place = { ...placeOf(sprite), ...change };
  places.set(sprite, place);
  if (place.url) setSpriteFrame(place.url, place.bundle, sprite);
  else void showLoaded(sprite, () => null);
}

Object.defineProperties(Sprite.prototype, {
  url: {
    get(this: Sprite) {
      return placeOf(this).url;
    },
    set(this: Sprite, url: string) {
      moveTo(this, { url });
    },
  },
  bundle: {
    get(this: Sprite) {
      return placeOf(this).bundle;
    },
    set(this: Sprite, bundle: string) {
      moveTo(this, { bundle });
    },
  },
});
