import * as acts from "./acts";
import * as draws from "./draws";
import * as enumerations from "./enumerations";
import * as formats from "./formats";
import * as loading from "./loading";
import * as materials from "./materials";
import * as nodes from "./nodes";
import * as pictures from "./pictures";
import * as platform from "./platform";
import * as scenes from "./scenes";
import * as skeletons from "./skeletons";
import * as texts from "./texts";
import * as touches from "./touches";
import * as values from "./values";
import * as versions from "./versions";

/** The helpers of all topics in one object. */
export const Util = {
  ...values,
  ...enumerations,
  ...draws,
  ...texts,
  ...formats,
  ...versions,
  ...nodes,
  ...loading,
  ...pictures,
  ...platform,
  ...scenes,
  ...touches,
  ...acts,
  ...skeletons,
  ...materials,
};
