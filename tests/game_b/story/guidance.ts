import type { Node } from "#engine/node";
import { driver } from "./game";
import { nodeCalled, type Shown, topPage } from "./screen";
import { wait } from "./touch";

const SIGNS = ["TaskBtnUI", "BuildHintItem", "BuyHintItem", "FingerClick", "submitTaskBtn", "goDownstairsBtn"];
/** Hints are loaded, so they appear up to this many seconds after the district. */
const MAX_WAIT = 2;

/**
 * Whether the screen shows what to do next: by the task bar, a hint, a finger, a button for the task, or the ringing
 * phone.
 */
export async function isGuided(district: Shown): Promise<boolean> {
  for (let waited = 0; waited < MAX_WAIT; waited += 0.25) {
    // The story may go on by itself meanwhile.
    if (topPage()?.node !== district.node) return true;
    if (SIGNS.some((sign) => driver.find(`${district.name}/${sign}`)?.visible) || isPhoneRinging(district)) return true;
    await wait(0.25);
  }
  return false;
}

function isPhoneRinging({ node }: Shown): boolean {
  const bell = nodeCalled(node, "$phoneBtn")?.getComponent("PhoneBell") as { dot?: Node } | null | undefined;
  return bell?.dot?.isLive === true;
}
