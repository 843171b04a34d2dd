import type * as rows from "./rows";

/** The row type of each table. Columns that only the authors of the tables use have no types. */
export type TableRows = {
  Constant: rows.ConstantRow;
  Chat: rows.ChatRow;
  NPC: rows.NpcRow;
  ChatMain: rows.ChatMainRow;
  Dialogue: rows.DialogueRow;
  Item: rows.ItemRow;
  Task: rows.TaskRow;
  Games: rows.GameRow;
  Memory: rows.MemoryRow;
  Shop: rows.ShopRow;
  Cairn: rows.CairnRow;
  Estate: rows.EstateRow;
  FarmPool: rows.FarmPoolRow;
  Farm: rows.FarmRow;
  WishTree: rows.WishTreeRow;
  Indent: rows.IndentRow;
  IndentRandom: rows.IndentRandomRow;
  Build: rows.BuildRow;
  Fish: rows.FishRow;
  Hunt: rows.HuntRow;
  HuntPool: rows.HuntPoolRow;
  Language: rows.LanguageRow;
  Pub: rows.PubRow;
  IdentifyPool: rows.IdentifyPoolRow;
  Identify: rows.IdentifyRow;
  IdentifyTalk: rows.IdentifyTalkRow;
  Slicing: rows.SlicingRow;
  SlicingAffix: rows.SlicingAffixRow;
  Ornament: rows.OrnamentRow;
  Auction: rows.AuctionRow;
  AuctionSet: rows.AuctionSetRow;
  Pauper: rows.PauperRow;
  Blow: rows.BlowRow;
  BlowSkill: rows.BlowSkillRow;
  Chapter: rows.ChapterRow;
  Voice: rows.VoiceRow;
  Section: rows.SectionRow;
};

/** The form of a table in memory: scripts by id, all others as a list. */
export type Table<Name extends keyof TableRows> = Name extends "Chat" | "Dialogue"
  ? Map<number, TableRows[Name][]>
  : TableRows[Name][];
