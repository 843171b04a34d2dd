import { expect, test, vi } from "vitest";
import { Node, Scene, scenes } from "../../node";
import { loop, setRandomSource } from "../../time";
import { Particles } from "./particles";

test("emits its burst and its rate for its duration, without using the game's random numbers", async () => {
  const [rules, gone] = [vi.fn(() => 0), vi.fn()];
  setRandomSource(rules);
  scenes.run(new Scene());
  const node = scenes.current.addChild(new Node());
  node.on("particles-gone", gone);
  const effect = { burst: 5, rate: 21, duration: 0.5, life: [2, 3], size: 1, speed: [1, 9] } as const;
  const particles = node.addComponent(Particles, { effect });
  await loop.step(1);
  expect([particles.count, gone.mock.calls.length]).toEqual([15, 0]);
  await loop.step(3);
  expect([particles.count, gone.mock.calls.length]).toEqual([0, 1]);
  expect(rules).not.toHaveBeenCalled();
});
