/** GLSL: sets `sum` to the mean of `look` over a disc, sampled on a spiral. The expression `look` may use `at`. */
export const blur = (sum: string, radius: string, looks: number, look: string): string => `{
  float all = 0.;
  ${sum} *= 0.;
  for (int i = 0; i < ${looks}; i++) {
    float far = sqrt((float(i) + .5) / ${looks}.), turn = float(i) * 2.39996, weight = exp(-2. * far * far);
    vec2 at = vUV + ${radius} * far * vec2(cos(turn), sin(turn));
    ${sum} += weight * ${look};
    all += weight;
  }
  ${sum} /= all;
}`;
