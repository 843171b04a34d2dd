import { Core } from "./core";
import { Dao } from "./dao";
import { addTaskItem } from "./rules/tasks/triggers";
import { DATA_NAME } from "./save/data-name";

/** In place of the managers of sound, gold, time and tutorial, until they are there: nothing sounds, flies or teaches. */
export const interim = {
  audio: { init() {}, playSound() {}, pauseMusic() {}, resumeMusic() {}, clearSwitch() {} },
  coin: {
    init() {},
    get: () => Core.data.get(DATA_NAME.coinData).goldNum ?? 0,
    modify(_currency: unknown, amount: number) {
      Core.data.get(DATA_NAME.coinData).goldNum = Math.max(0, interim.coin.get() + amount);
      Core.data.save();
      if (amount > 0) addTaskItem(Dao.goldId, { itemNum: amount });
    },
  },
  calendar: { init() {} },
  guide: { guideStep: 1, init() {}, finishGuide() {} },
} satisfies Partial<typeof Core>;
