import type { Component } from "#engine/node";

type Tick = (dt: number) => unknown;

const NEXT_FRAME_ONLY = -1;

const tagged = new WeakMap<Component, Map<Tick, unknown>>();

/**
 * Calls back on the component's schedule until the callback returns true. An interval of 0 means every frame, -1 only
 * the next one. Also resolves when the component is destroyed or clears its schedule.
 */
export function componentUpdater(
  component: Component,
  callback: Tick,
  interval = 0,
  atOnce = false,
  tag?: unknown,
): Promise<void> {
  const once = interval === NEXT_FRAME_ONLY;
  const { schedules } = component.lifecycle;
  if (!schedules || (atOnce && !once && callback(0))) return Promise.resolve();
  const tags = tagged.get(component) ?? new Map();
  tagged.set(component, tags);
  return new Promise((complete) => {
    const tick = (dt: number) => {
      if (once) component.unschedule(tick);
      if (callback(dt)) component.unschedule(tick);
    };
    tags.set(tick, tag);
    schedules.add(tick, Math.max(0, interval), Infinity, () => {
      tags.delete(tick);
      complete();
    });
  });
}

/** Stops the updaters with this tag; without a tag, everything that the component has scheduled. */
export function clearUpdater(component: Component, tag?: unknown): void {
  if (tag === undefined) component.unscheduleAll();
  for (const [tick, itsTag] of tagged.get(component) ?? []) if (itsTag === tag) component.unschedule(tick);
}
