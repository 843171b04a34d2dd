const SIZE = 2048;

/** One period of a tone with these overtones. */
export function waveOf(partials: number[]): Float32Array {
  const wave = new Float32Array(SIZE + 1);
  partials.forEach((gain, k) => {
    const turn = k * k * 0.7;
    for (let i = 0; i <= SIZE; i++) wave[i] += gain * Math.sin((2 * Math.PI * (k + 1) * i) / SIZE + turn);
  });
  return wave;
}

/** `phase` from 0 to 1 */
export function readWave(wave: Float32Array, phase: number): number {
  const at = phase * SIZE;
  const i = at | 0;
  return wave[i] + (wave[i + 1] - wave[i]) * (at - i);
}

/** Plays the wave at a pitch that is given for each sample, in Hz. */
export function drawnTone(wave: Float32Array, pitch: Float32Array, rate: number): Float32Array {
  let phase = 0;
  return pitch.map((hz) => {
    phase = (phase + hz / rate) % 1;
    return readWave(wave, phase);
  });
}
