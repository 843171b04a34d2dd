/*
 * Builds the card that stands for an exhibit in the list: a preview for pictures and sounds, then
 * the name and a line of facts. Pictures are cut out of their atlas by CSS alone, and a sound is
 * fetched and decoded only when its wave comes into view.
 */
import type { Exhibit, PictureExhibit, SoundExhibit } from "./exhibit";
import { html } from "./html";

const THUMB = 96;
const BARS = 48;

export function cardOf(exhibit: Exhibit): HTMLElement {
  const card = html("button", { className: `card ${exhibit.kind}`, title: exhibit.address });
  if (exhibit.kind === "picture") card.append(html("span", { className: "well" }, cutOut(exhibit, THUMB, THUMB)));
  if (exhibit.kind === "sound") card.append(waveOf(exhibit));
  card.append(html("b", {}, exhibit.name), html("small", {}, factsOf(exhibit)));
  return card;
}

export function factsOf(exhibit: Exhibit): string {
  if (exhibit.kind === "sound") return `${exhibit.sound.seconds.toFixed(2)} s${exhibit.sound.loop ? ", loop" : ""}`;
  if (exhibit.kind === "tile") return exhibit.address.split("/").at(-1)!;
  if (exhibit.kind !== "picture") return exhibit.address;
  // Dividing by the density turns pixels of the atlas into design size: 400 at density 2 is listed
  // as 200.
  const { rect, trim = rect, density, slices } = exhibit.picture;
  return `${Math.round(trim[2] / density)} × ${Math.round(trim[3] / density)}${slices ? ", sliced" : ""}`;
}

/** The picture as cropped from its atlas, at most at its design size. */
export function cutOut({ url, picture, sheet }: PictureExhibit, maxWidth: number, maxHeight: number): HTMLElement {
  const [x, y, width, height] = picture.rect;
  // At density 2, a rect of 400 × 200 in a square of 96 gets min(0.5, 0.24, 0.48) = 0.24 and is
  // shown as 96 × 48.
  const scale = Math.min(1 / picture.density, maxWidth / width, maxHeight / height);
  const px = (...lengths: number[]) => lengths.map((length) => `${length * scale}px`).join(" ");
  const view = html("span", { className: "cut-out" });
  // The atlas is moved and scaled by the same factor as the view, so the picture's corner meets
  // the view's corner.
  const background = `url("${url}") ${px(-x, -y)} / ${px(sheet.width, sheet.height)}`;
  Object.assign(view.style, { width: px(width), height: px(height), background });
  return view;
}

/** Drawn when it is first scrolled into view. */
export function waveOf({ url }: SoundExhibit): HTMLElement {
  const wave = html("span", { className: "wave" });
  const watcher = new IntersectionObserver(async ([{ isIntersecting }]) => {
    if (!isIntersecting) return;
    // Comes before the first await, so that the bars can't be added twice.
    watcher.disconnect();
    // Decoding resamples to the context's rate of 16000, which leaves fewer samples to scan.
    const decoded = await new OfflineAudioContext(1, 1, 16000).decodeAudioData(await (await fetch(url)).arrayBuffer());
    // The square root lifts quiet parts: a peak of 0.25 gets half the height.
    for (const peak of peaksOf(decoded.getChannelData(0)))
      wave.appendChild(html("i")).style.height = `${Math.sqrt(peak) * 100}%`;
  });
  watcher.observe(wave);
  return wave;
}

function peaksOf(samples: Float32Array): number[] {
  const peaks = Array<number>(BARS).fill(0);
  for (let at = 0; at < samples.length; at++) {
    // `at` stays below the length, so the last bar is 47: of 96 samples, 0 and 1 go to bar 0 and
    // 95 to bar 47.
    const bar = Math.floor((at / samples.length) * BARS);
    peaks[bar] = Math.min(1, Math.max(peaks[bar], Math.abs(samples[at])));
  }
  return peaks;
}
