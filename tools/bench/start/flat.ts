import { drawFirstFrame, newCanvas } from "./first-frame";

drawFirstFrame(newCanvas());
