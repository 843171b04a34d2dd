import { StageEvents } from "./stage-events";

/** A record in the store. Writing one of the keys that it began with raises its state's event. */
export class VmObject {
  [key: string]: unknown;

  constructor(eventName: string, record: object) {
    const values: Record<string, unknown> = { ...record };
    for (const key of Object.keys(values))
      Object.defineProperty(this, key, {
        enumerable: true,
        get: () => values[key],
        set: (value) => {
          if (value === values[key]) return;
          values[key] = value;
          StageEvents.I.event(eventName, this);
        },
      });
  }
}
