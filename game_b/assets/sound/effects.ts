import { cloth, coins, type Effect, layers, randomFrom, type Sound, wood } from "#art/sound";

const random = randomFrom(23);

function press(rate: number): Sound {
  return layers(
    rate,
    [0, wood(560, 0.35, rate, random)],
    [0.003, wood(310, 0.3, rate, random), 0.4],
    [0, cloth(0.07, rate, random), 0.3],
  );
}

export const effects = {
  press: { make: press, loudness: -24 },
  coins: { make: (rate: number) => coins(6, 0.3, 0.35, rate, random), loudness: -22 },
} satisfies Record<string, Effect>;
