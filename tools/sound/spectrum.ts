/** The magnitude of each frequency. `part.length` must be a power of two. */
export function spectrum(part: Float32Array): Float32Array {
  const size = part.length;
  const re = new Float64Array(size);
  const im = new Float64Array(size);
  const bits = Math.log2(size);
  for (let i = 0; i < size; i++) {
    let turned = 0;
    for (let b = 0; b < bits; b++) turned |= ((i >> b) & 1) << (bits - 1 - b);
    const x = (i - size / 2) / (size / 2);
    re[turned] = part[i] * Math.exp(-8 * x * x);
  }
  for (let half = 1; half < size; half *= 2) {
    for (let k = 0; k < half; k++) {
      const cos = Math.cos((-Math.PI * k) / half);
      const sin = Math.sin((-Math.PI * k) / half);
      for (let i = k; i < size; i += half * 2) {
        const r = re[i + half] * cos - im[i + half] * sin;
        const m = re[i + half] * sin + im[i + half] * cos;
        re[i + half] = re[i] - r;
        im[i + half] = im[i] - m;
        re[i] += r;
        im[i] += m;
      }
    }
  }
  return Float32Array.from({ length: size / 2 }, (_, i) => Math.hypot(re[i], im[i]) / size);
}

/** The centre of the energy within half a semitone of `hz`. With vibrato, this is the perceived pitch. */
export function pitchNear(hz: number, sound: Float32Array, rate: number): number {
  const part = new Float32Array(65536);
  part.set(sound.subarray(0, part.length));
  const strength = spectrum(part);
  const bin = rate / part.length;
  let all = 0;
  let weighed = 0;
  for (let i = Math.ceil((hz * 0.971) / bin); i <= (hz * 1.029) / bin; i++) {
    all += strength[i] ** 2;
    weighed += strength[i] ** 2 * i * bin;
  }
  return weighed / all;
}
