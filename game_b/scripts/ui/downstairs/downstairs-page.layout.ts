/*
 * Builds the street page from a distant backdrop, a dark sky, a street picture that carries an
 * idling dog, and `openAir` as the last layer, with `DownstairsPage` attached for its behaviour.
 */
import { skeleton } from "#engine/figures";
import { at, part } from "#engine/layout";
import { backdrop, page } from "../../../assets/pieces";
import { openAir } from "../prefabs/street/night.layout";
import { darkSky } from "../prefabs/street/weather.layout";
import { DownstairsPage } from "./downstairs-page";

export const downstairsPage = page("DownstairsPage", { parts: [part(DownstairsPage)] }, [
  backdrop("downstairs://distance"),
  darkSky(840, at(0, 0, 750, 1624)),
  backdrop("downstairs://street", [
    skeleton("dog", "downstairs://skel/dog", { ...at(-285, -330), pivot: [0.5, 1], plays: "idle" }),
  ]),
  openAir,
]);
