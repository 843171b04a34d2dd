/*
 * Keeps the game's general constants in one typed object and turns them into rows with ids counted
 * from 1. The order of the properties decides the ids, so new constants belong at the end if
 * existing ids are to stay.
 */
import type { ConstantRow, ConstantValues } from "../../scripts/core/tables/rows";

const VALUES: ConstantValues = {
  TimeJitter: 5,
  TimeCycle: 1,
  PortraitPos: 0,
  StallRaiseMax: 10,
  InitialGold: 0,
  FarmUnlockCost: [0, 0, 10000, 50000, -1, -1, -1, -1, -1],
  IndentADRise: 30,
  HuntStrength: "[0,30],[31,76],[77,100]",
  HuntStrengthRise: 4,
  HuntProgressBars: [5, 2],
  PubBossDiceRoll: [30, 35],
  PubRoleOdds: 15,
  InitialCutsNum: 10,
  CutsReplenishNum: 10,
  BlowOxygenDose: 80,
  BlowPenaltyTime: 5,
  InfiniteOxygenTime: 8,
  EndGirlTalk: 11,
  GrabStickTalk: [
    [20, [12, 1], [13, 2]],
    [60, [14, 1], [15, 2]],
    [90, [16, 1], [17, 1]],
  ],
  StreetFightTalk: [[50, [18, 1], [19, 2]]],
  JadeMarketOpens: [[50, [22, 2]]],
  IndentRandomPercent: 10,
  IndentRandomCD: 12,
  SidebarAward: [4000, 100000, 1000000],
  IndentRandomPercentRich: 50,
  IndentRandomMore: 30,
  IndentRandomMoreRich: 100,
  OpenIdArr: "[nobody]",
};

/**
 * The cast is needed because Object.entries no longer knows which value type belongs to which
 * field.
 */
export const constantRows = Object.entries(VALUES).map(([field, value], at) => ({
  id: at + 1,
  field,
  value,
})) as ConstantRow[];
