/*
 * Flattens the voiced scenes into chapter rows and looks up each speaker in the character table.
 */
import { Dao } from "../../scripts/core/dao";
import { MOODS } from "../../scripts/core/moods";
import type { ChapterRow } from "../../scripts/core/tables/rows";
import { VOICED_SCENES } from "../story/voiced-scenes";
import { npcOf } from "./npc";

export const chapter: ChapterRow[] = VOICED_SCENES.flatMap((lines, scene) =>
  lines.map(([Type, speaker, Text, mood], at) => {
    // An unknown speaker throws here, while the tables are still loading. An id selects one exact
    // figure.
    const { NpcId, Name: NpcName } = npcOf(speaker);
    // Emotion counts from 1, and 0 means none; the player's own character falls back to calm. In a
    // scene of 8 lines, Order runs from 1 to 7 and then wraps to 0.
    return {
      Id: scene + 1,
      Type,
      NpcId,
      Emotion: mood || NpcId === Dao.selfNpcId ? MOODS.indexOf(mood ?? "calm") + 1 : 0,
      DialogNpc: 0,
      DarkNpc: 0,
      Complete: 0,
      NpcName,
      Order: (at + 1) % lines.length,
      Text,
      Dub: `c${scene + 1}_${at + 1}`,
    };
  }),
);
