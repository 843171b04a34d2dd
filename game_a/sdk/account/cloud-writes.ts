import { storage } from "#engine/page";
import { clock } from "#engine/time";
import type { Reply } from "./requests";

const REST_SECONDS = 10;

interface Write {
  key: string;
  value: string;
  /** Whether this write may skip the waiting time. `lastWrite` is the time of the key's last write, in seconds. */
  isForced(lastWrite: number): boolean;
  send(): Promise<Reply>;
}

/** Limits cloud writes: each key has a waiting time after a write, and unchanged values aren't sent again. */
export class CloudWrites {
  readonly #newest = new Map<string, { value: string; hasArrived: boolean }>();

  async write({ key, value, isForced, send }: Write): Promise<void> {
    if (!takeTurn(key, isForced)) return console.log("未到设置云存储Cd");
    const last = this.#newest.get(key);
    if (last?.hasArrived && last.value === value) return console.log("存储数据未改变,无需发送");
    const sent = { value, hasArrived: false };
    this.#newest.set(key, sent);
    const { ok, code, text } = await send();
    sent.hasArrived = ok;
    console.log(ok ? `${key} setCloudData ==${text}` : `${key} setCloudData fail ${code}`);
  }
}

function takeTurn(key: string, isForced: Write["isForced"]): boolean {
  const now = Math.floor(clock.wallTime / 1000);
  const last = Number.parseInt(storage.get(`${key}tick`) ?? "", 10) || 0;
  // If the device's date was corrected, the last write may be in the future.
  const mayWrite = Math.abs(now - last) >= REST_SECONDS || isForced(last);
  console.log(`set cloud${key}`, mayWrite, { now, last });
  if (mayWrite) storage.set(`${key}tick`, String(now), { isSpare: true });
  return mayWrite;
}
