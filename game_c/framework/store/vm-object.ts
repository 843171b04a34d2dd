import { StageEvents } from "./stage-events";

/** An observable record in the store: writing one of its initial keys emits the event of its state. */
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
