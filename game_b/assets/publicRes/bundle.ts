/*
 * Registers the skeletons of the roles as a single entry.
 */
import { SKELETON } from "#engine/figures";
import { roleSkeletons } from "./role-skeletons";

export default [SKELETON.at(roleSkeletons)];
