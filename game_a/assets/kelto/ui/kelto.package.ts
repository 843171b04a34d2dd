/*
 * Registers the shop's components and windows in one package, each under its own id. Some are also
 * nested in others: `home` contains the intro and the three shop pages, and `market` contains the
 * customer counter. A change to such a component therefore shows in both places.
 */
import { picture } from "#engine/layout";
import { component, uiPackage } from "#engine/ui";
import { windowAuction } from "./auction";
import { home } from "./home";
import { intro } from "./intro";
import { clash, fitHint, jadeCtrl } from "./jade-ctrl";
import { jadeItem, jadeList } from "./jade-list";
import { customerCounter, market } from "./market";
import { night } from "./night";
import { pointer } from "./pointer";
import { priceTag } from "./price-tag";
import { down, pricing, pricingSp, up } from "./pricing";
import { purchase } from "./purchase";
import { customerHand, customerInfo, spotlight } from "./question";
import { sale } from "./sale";
import { windowHelp, windowLose, windowMoreCustomer, windowNoMoney, windowSettings } from "./windows";
import { wipTag } from "./wip-tag";
import { workshop } from "./workshop";

/**
 * The only component defined here. The picture has the same size as its component, so both numbers
 * must change together.
 */
const bar = component("Component1", { w: 320, h: 10 }, [
  picture("bar", "resources://ui/groove-filling", { w: 320, h: 10 }),
]);

/**
 * The keys are ids, separate from the component names, so renaming a constant leaves its id as it
 * is.
 */
export default uiPackage("Kelto", "45jb2r0e", {
  tpyd0: home,
  tpyd3k: intro,
  tpyd3: purchase,
  tpyd1: workshop,
  tpyd2: market,

  tpyd39: customerInfo,
  udjh69: customerHand,
  udjh6a: spotlight,
  udjh6b: night,
  xqa66a: customerCounter,
  tpyd32: priceTag,
  tpyd33: wipTag,
  aak95g: pointer,
  jrcr6v: pricing,
  tpyd38: pricingSp,
  jrcr6w: up,
  jrcr6x: down,
  tpyd3f: jadeList,
  tpyd3e: jadeItem,
  tpyd3j: jadeCtrl,
  udjh6c: clash,
  udjh6d: fitHint,
  udjh6e: sale,
  udjh62: bar,

  onjo6m: windowAuction,
  onjo6i: windowHelp,
  tpyd3c: windowLose,
  bryz6b: windowMoreCustomer,
  tpyd36: windowNoMoney,
  udjh5t: windowSettings,
});
