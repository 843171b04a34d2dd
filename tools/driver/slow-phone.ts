import { clock } from "#engine/time";
import { imageRoom } from "../../engine/draw/textures/image-room";

/** Releases all decoded images that no sprite uses, as if many other pages had been opened. */
export function dropImages(): void {
  const { megabytes } = imageRoom;
  imageRoom.megabytes = 0;
  imageRoom.makeRoom();
  imageRoom.megabytes = megabytes;
}

/** From now on, each picture is ready this many seconds later, in the game's time. Nothing may be loading. */
export function slowDown(seconds: number): void {
  const { fetch, createImageBitmap } = globalThis;
  const waitFor = clock.waitFor.bind(clock);
  let wake = () => {};
  let someDelay = Promise.resolve();
  const renew = () => {
    wake();
    someDelay = new Promise((done) => {
      wake = done;
    });
  };
  renew();
  // Otherwise the clock would wait for pictures that wait for the clock.
  clock.waitFor = (work) => {
    waitFor(Promise.race([work, someDelay]));
    return work;
  };
  Object.assign(globalThis, {
    async fetch(...request: Parameters<typeof fetch>) {
      const response = await waitFor(fetch(...request));
      waitFor(response.clone().arrayBuffer());
      return response;
    },
    async createImageBitmap(...request: Parameters<typeof createImageBitmap>) {
      const image = await waitFor(createImageBitmap(...request));
      renew();
      await clock.sleep(seconds * 1000);
      return image;
    },
  });
}
