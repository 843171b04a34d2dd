/** GLSL: the shop's only light source, and the conversion between the stone's directions and the screen's. */
export const light = `
const vec3 KEY = vec3(-.495, -.614, .614), HALF = vec3(-.276, -.342, .898); // the light; half way from it to the eye
const vec3 SUN = vec3(1.9, 1.7, 1.35), SKY = vec3(.3, .32, .36), FLOOR = vec3(.34, .2, .1);

float sat(float x) { return clamp(x, 0., 1.); }
vec2 toScreen(vec2 v) { return vTurn.xy * v.x + vTurn.zw * v.y; }
vec2 toStone(vec2 v) { return vec2(dot(vTurn.xy, v), dot(vTurn.zw, v)); }

// Light on a surface with normal N: sunlight, and ambient light as far as the place isn't occluded.
vec3 lit(vec3 N, float sun, float room) {
  return sun * SUN + ((.5 - .5 * N.y) * SKY + sat(N.y) * FLOOR) * room;
}

// Tone mapping from linear light to a screen colour, with highlights compressed as on film.
vec3 film(vec3 v) {
  v *= .9;
  return pow(clamp((v * (2.51 * v + .03)) / (v * (2.43 * v + .59) + .14), 0., 1.), vec3(1. / 2.2));
}

// The reflection of a paper window in polished jade: an arc that follows the surface, sharp outside and fading
// inwards.
// tilt: the slope of the surface on the screen.
float gleam(vec2 tilt) {
  float steep = length(tilt), facing = dot(tilt, normalize(KEY.xy)) / max(steep, .001);
  float along = smoothstep(.5, 1., facing), past = steep - .62;
  float across = past / ((past > 0. ? .018 : .06) * (.35 + .65 * along)), halo = past / .24;
  float bounce = smoothstep(.75, 1., -facing) * exp(-(steep - .78) * (steep - .78) * 220.);
  return along * along * (exp(-across * across) * .46 + exp(-halo * halo) * .025) + bounce * .07;
}`;
