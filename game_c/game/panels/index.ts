/*
 * Gathers the eight panels into two tables: script classes by name and layouts by the address for
 * their number.
 */
import { panelView } from "../addresses";
import { carvePanel, Panel6 } from "./carve";
import { cutPanel, Panel3 } from "./cut";
import { openedPanel, Panel4 } from "./opened";
import { Panel2, peekPanel } from "./peek";
import { Panel1, pickPanel } from "./pick";
import { Panel5, placePanel } from "./place";
import { Panel7, polishPanel } from "./polish";
import { Panel8, rewardPanel } from "./reward";

export const PANEL_SCRIPTS = { Panel1, Panel2, Panel3, Panel4, Panel5, Panel6, Panel7, Panel8 };

/**
 * Numbers start at 1, so pickPanel gets panelView(1) and rewardPanel panelView(8); reordering
 * renumbers them.
 */
const IN_ORDER = [pickPanel, peekPanel, cutPanel, openedPanel, placePanel, carvePanel, polishPanel, rewardPanel];

export const PANEL_VIEWS = Object.fromEntries(IN_ORDER.map((layout, index) => [panelView(index + 1), layout()]));
