import type { Instrument, Note } from "./instrument";
import { mastered } from "./master";
import { hzOfKey } from "./pitch";
import { around, randomFrom, seedOf } from "./random";
import { echoes, type Room, roundTheLoop } from "./room";
import { readLine, type Written } from "./score";
import { addInto, type Sound, wrapInto } from "./sound";

export interface Voice {
  play: Instrument;
  /** 1 is about equally loud for all instruments; use 0.6 for a melody, 0.3 for accompaniment */
  volume: number;
  /** stereo position: -1 left, 1 right */
  pan: number;
  /** amount of reverb */
  echo: number;
  /** seconds between the notes of a chord */
  strum?: number;
  /** for wind instruments: plays everything between two rests in one breath */
  legato?: boolean;
}

export interface Tune {
  /** slots per minute; if a slot is an eighth, two of them make a beat */
  pace: number;
  slotsInBar: number;
  /** from 0 (straight) to 0.3 (strong swing) */
  swing?: number;
  /** LUFS: -25, which is 8 dB below most effects, as those are mono and come from both speakers */
  loudness: number;
  /** makes the file a third smaller, for games with many tunes; frequencies above 11 kHz are lost */
  isLight?: boolean;
  room: Room;
  voices: Record<string, Voice>;
  /** the parts in order, each with its loudness */
  form: [part: string, force: number][];
  /** lines by part and voice */
  parts: Record<string, Record<string, string>>;
}

export interface Played extends Written {
  voice: string;
}

/** All notes of the tune, voice by voice, without timing variations. */
export function notesOf(tune: Tune): { notes: Played[]; slots: number } {
  const notes: Played[] = [];
  let start = 0;
  for (const [name, force] of tune.form) {
    const lines = Object.entries(tune.parts[name]);
    const bars = Math.max(...lines.map(([, line]) => line.split("|").length));
    for (const [voice, line] of lines) {
      if (!tune.voices[voice]) throw new Error(`${name}: nobody plays ${voice}`);
      if (line.split("|").length !== bars) throw new Error(`${name}: ${voice} is not ${bars} bars long`);
      for (const note of readLine(line, tune.slotsInBar)) {
        const arch = 0.95 + 0.09 * Math.sin((Math.PI * note.at) / (bars * tune.slotsInBar));
        notes.push({ ...note, voice, at: start + note.at, force: note.force * force * arch });
      }
    }
    start += bars * tune.slotsInBar;
  }
  return { notes, slots: start };
}

/** A single voice without reverb, with small random variations of timing and loudness. */
export function playVoice(tune: Tune, name: string, rate: number): Sound {
  const { notes, slots } = notesOf(tune);
  const voice = tune.voices[name];
  const slot = 60 / tune.pace;
  const secondOf = (at: number) => (at + (tune.swing ?? 0) * (1 - Math.abs(1 - (at % 2)))) * slot;
  const random = randomFrom(seedOf(name));
  const phrases: { second: number; first: Note; tied: Note[] }[] = [];
  let before: Played | undefined;
  let inChord = 0;
  for (const note of notes.filter((one) => one.voice === name)) {
    const beat = note.at % tune.slotsInBar;
    const accent = beat === 0 ? 1.07 : beat % 2 ? 0.92 : 1;
    const played: Note = {
      hz: hzOfKey(note.key),
      seconds: secondOf(note.at + note.length) - secondOf(note.at),
      force: Math.min(1, note.force * accent * (1 + 0.1 * around(random))),
      touch: note.touch,
    };
    inChord = note.at === before?.at ? inChord + 1 : 0;
    if (voice.legato && before && Math.abs(before.at + before.length - note.at) < 0.001)
      phrases.at(-1)!.tied.push(played);
    else
      phrases.push({
        second: secondOf(note.at) + inChord * (voice.strum ?? 0) + 0.007 * around(random),
        first: played,
        tied: [],
      });
    before = note;
  }
  const sound = new Float32Array(Math.round(slots * slot * rate));
  for (const { second, first, tied } of phrases) {
    wrapInto(sound, voice.play({ ...first, tied }, rate, random), Math.round(second * rate), voice.volume);
  }
  return sound;
}

/** The complete loop: left and right channel. */
export function playTune(tune: Tune, rate: number): Sound[] {
  const sounds = Object.entries(tune.voices).map(([name, voice]) => ({ ...voice, sound: playVoice(tune, name, rate) }));
  const silent = () => new Float32Array(sounds[0].sound.length);
  const dry = [silent(), silent()];
  const sent = [silent(), silent()];
  for (const { sound, pan, echo } of sounds) {
    const side = ((pan + 1) * Math.PI) / 4;
    for (const [c, gain] of [Math.cos(side), Math.sin(side)].entries()) {
      addInto(dry[c], sound, 0, gain);
      addInto(sent[c], sound, 0, gain * echo);
    }
  }
  const wet = roundTheLoop(sent[0], sent[1], tune.room.seconds * 1.5, rate, (l, r) => echoes(l, r, tune.room, rate));
  for (const [side, channel] of dry.entries()) addInto(channel, wet[side], 0);
  return mastered(dry, rate, tune.loudness);
}
