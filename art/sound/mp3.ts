import { createMp3Encoder } from "wasm-media-encoders";
import type { SoundEntry } from "#engine/assets";
import { RATE, type Recording } from "./recipe";
import { layers, type Sound } from "./sound";

/** Players add silence round an MP3, so a loop carries this many seconds more of itself at both ends. */
const MARGIN = 0.1;
const SPEECH_RATE = 22050;

export async function encode({
  channels,
  loop,
  isSpeech,
}: Recording): Promise<{ bytes: Buffer; entry: Omit<SoundEntry, "file"> }> {
  const seconds = channels[0].length / RATE;
  const encoder = await createMp3Encoder();
  const isStereo = channels.length > 1;
  encoder.configure({
    sampleRate: RATE,
    outputSampleRate: isSpeech ? SPEECH_RATE : RATE,
    channels: isStereo ? 2 : 1,
    bitrate: isStereo ? 96 : isSpeech ? 40 : 64,
  });
  // The encoder reuses its memory, so its answer is copied before the next call.
  const body = Buffer.from(encoder.encode(loop ? channels.map(withMargins) : channels));
  const entry = loop ? { seconds, loop: { start: MARGIN, end: MARGIN + seconds } } : { seconds };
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
