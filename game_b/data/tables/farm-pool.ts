/*
 * Defines weighted pools in two groups, told apart by Type. PoolId and PoolWeight are parallel and
 * must keep the same length. In type 1 the empty row holds 50 of 80; type 2 has no empty row and
 * leaves out the first item of each pool.
 */
import type { FarmPoolRow } from "../../scripts/core/tables/rows";

export const farmPool: FarmPoolRow[] = [
  { Id: 1, Type: 1, Name: "没有", Weight: 50, PoolId: null, PoolWeight: null },
  { Id: 2, Type: 1, Name: "农作物", Weight: 10, PoolId: [100, 101, 102, 103], PoolWeight: [100, 100, 100, 10] },
  { Id: 3, Type: 1, Name: "花", Weight: 10, PoolId: [200, 201, 202, 203], PoolWeight: [100, 100, 100, 10] },
  { Id: 4, Type: 1, Name: "水果", Weight: 10, PoolId: [300, 301, 302, 303], PoolWeight: [100, 100, 100, 10] },
  { Id: 6, Type: 2, Name: "农作物", Weight: 1, PoolId: [101, 102, 103], PoolWeight: [1, 1, 1] },
  { Id: 7, Type: 2, Name: "花", Weight: 1, PoolId: [201, 202, 203], PoolWeight: [1, 1, 1] },
  { Id: 8, Type: 2, Name: "水果", Weight: 1, PoolId: [301, 302, 303], PoolWeight: [1, 1, 1] },
];
