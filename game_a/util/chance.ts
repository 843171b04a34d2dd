import { random } from "#engine/time";

export function randomRatio01(share: number): boolean {
  return random() < share;
}

export function randomRatio0100(percent: number): boolean {
  return random() * 100 < percent;
}
