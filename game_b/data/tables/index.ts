import type { ConfigName } from "../../scripts/core/tables/config-name";
import type { TableRows } from "../../scripts/core/tables/tables";
import { ITEMS } from "../items";
import { chat, dialogue } from "../story/script-rows";
import { auction } from "./auction";
import { auctionSetRows } from "./auction-set";
import { blow } from "./blow";
import { blowSkill } from "./blow-skill";
import { build } from "./build";
import { cairn } from "./cairn";
import { chapter } from "./chapter";
import { chatMain } from "./chat-main";
import { constantRows } from "./constant";
import { estate } from "./estate";
import { farm } from "./farm";
import { farmPool } from "./farm-pool";
import { fish } from "./fish";
import { games } from "./games";
import { hunt } from "./hunt";
import { huntPool } from "./hunt-pool";
import { identify } from "./identify";
import { identifyPool } from "./identify-pool";
import { identifyTalk } from "./identify-talk";
import { indent } from "./indent";
import { indentRandom } from "./indent-random";
import { language } from "./language";
import { memory } from "./memory";
import { npc } from "./npc";
import { ornament } from "./ornament";
import { pauper } from "./pauper";
import { pub } from "./pub";
import { section } from "./section";
import { shop } from "./shop";
import { slicing } from "./slicing";
import { slicingAffix } from "./slicing-affix";
import { task } from "./task";
import { voice } from "./voice";
import { wishTree } from "./wish-tree";

/** All tables by name, in the format that the game uses after loading them. */
export const ROWS: { [Name in ConfigName]: TableRows[Name][] } = {
  Constant: constantRows,
  Chat: chat,
  NPC: npc,
  ChatMain: chatMain,
  Dialogue: dialogue,
  Item: ITEMS,
  Task: task,
  Games: games,
  Memory: memory,
  Shop: shop,
  Cairn: cairn,
  Estate: estate,
  FarmPool: farmPool,
  Farm: farm,
  WishTree: wishTree,
  Indent: indent,
  IndentRandom: indentRandom,
  Build: build,
  Fish: fish,
  Hunt: hunt,
  HuntPool: huntPool,
  Language: language,
  Pub: pub,
  IdentifyPool: identifyPool,
  Identify: identify,
  IdentifyTalk: identifyTalk,
  Slicing: slicing,
  SlicingAffix: slicingAffix,
  Ornament: ornament,
  Auction: auction,
  AuctionSet: auctionSetRows,
  Pauper: pauper,
  Blow: blow,
  BlowSkill: blowSkill,
  Chapter: chapter,
  Voice: voice,
  Section: section,
};
