import { createMp3Encoder } from "wasm-media-encoders";
import type { SoundEntry } from "#engine/assets";
import { RATE, type Recording } from "./recipe";
import { layers, type Sound } from "./sound";

/** Decoders add silence at both ends of an MP3, so loops contain this many additional seconds of their own there. */
const MARGIN = 0.1;

/** Files with a lower sample rate start up to 25 ms late, which doesn't matter for speech. */
const FORMATS = {
  music: { bitrate: 96, outputSampleRate: RATE },
  "light music": { bitrate: 64, outputSampleRate: 32000 },
  effect: { bitrate: 64, outputSampleRate: RATE },
  speech: { bitrate: 32, outputSampleRate: 22050 },
} as const;

export async function encode({
  channels,
  loop,
  format,
}: Recording): Promise<{ bytes: Buffer; entry: Omit<SoundEntry, "file"> }> {
  const seconds = channels[0].length / RATE;
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, channels: channels.length > 1 ? 2 : 1, ...FORMATS[format] });
  // Copied, since the encoder reuses its buffer in the next call.
  const body = Buffer.from(encoder.encode(loop ? channels.map(withMargins) : channels));
  const entry = {
    seconds,
    ...(loop && { loop: { start: MARGIN, end: MARGIN + seconds } }),
    ...(format === "speech" && { isSpeech: true }),
  };
  return { bytes: Buffer.concat([body, encoder.finalize()]), entry };
}

function withMargins(loop: Sound): Sound {
  const extra = Math.round(MARGIN * RATE);
  return layers(
    RATE,
    [0, loop.subarray(-extra)],
    [MARGIN, loop],
    [MARGIN + loop.length / RATE, loop.subarray(0, extra)],
  );
}
