export { AgeTips } from "./age-tips";
export { RealName } from "./real-name";
export { Splash } from "./splash";
export { SplashHelper } from "./splash-helper";
export { type LegalText, UIStatement } from "./ui-statement";
export { UIToast } from "./ui-toast";
