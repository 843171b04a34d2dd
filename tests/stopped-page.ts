import { stop } from "../tools/driver/time";
import "#tools/driver";

stop();
