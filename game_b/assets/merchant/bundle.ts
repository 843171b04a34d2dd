import { PREFAB } from "#engine/layout";
import { merchantItem, merchantPage, merchantPage2 } from "../../scripts/ui/merchant/merchant-page.layout";

export default [
  PREFAB.at({
    "page/MerchantPage": merchantPage,
    "page/MerchantPage2": merchantPage2,
    "prefab/MerchantItem": merchantItem,
  }),
];
