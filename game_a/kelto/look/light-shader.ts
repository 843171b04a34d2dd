/** The shop's one light, and the way between the stone's own directions and the screen's. */
export const light = `
const vec3 KEY = vec3(-.495, -.614, .614), HALF = vec3(-.276, -.342, .898); // the light; half way from it to the eye
const vec3 SUN = vec3(1.9, 1.7, 1.35), SKY = vec3(.3, .32, .36), FLOOR = vec3(.34, .2, .1);

float sat(float x) { return clamp(x, 0., 1.); }
vec2 toScreen(vec2 v) { return vTurn.xy * v.x + vTurn.zw * v.y; }
vec2 toStone(vec2 v) { return vec2(dot(vTurn.xy, v), dot(vTurn.zw, v)); }

// What falls on a surface N: sun, and as much of the room's light as the place sees of the room.
vec3 lit(vec3 N, float sun, float room) {
  return sun * SUN + ((.5 - .5 * N.y) * SKY + sat(N.y) * FLOOR) * room;
}

// Light as a screen colour, bright parts rolled off as on film.
vec3 film(vec3 v) {
  v *= .9;
  return pow(clamp((v * (2.51 * v + .03)) / (v * (2.43 * v + .59) + .14), 0., 1.), vec3(1. / 2.2));
}

// The paper window with its two panes, mirrored in polished jade.
float pane(vec3 N) {
  const vec3 WINDOW = vec3(.239, -.418, .876), ACROSS = vec3(-.964, .02, .265), UP = vec3(-.128, -.908, -.399);
  vec3 R = vec3(2. * N.z * N.xy, 2. * N.z * N.z - 1.);
  float u = dot(R, ACROSS), v = dot(R, UP);
  float glass = (1. - smoothstep(.13, .2, abs(u))) * (1. - smoothstep(.055, .1, abs(v + .25 * u * u)));
  float bar = smoothstep(.006, .022, abs(u + .03));
  return glass * bar * (.21 + 3. * clamp(.1 - v, 0., .2)) + pow(sat(dot(R, WINDOW)), 14.) * .07;
}`;
