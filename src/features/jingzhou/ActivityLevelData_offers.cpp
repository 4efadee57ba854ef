// Opens the windows in which the player buys more attempts and tokens for the battles of the Jingzhou event.
#include "app/Util.h"
#include "app/prompt.h"
#include "data/global_constants.h"
#include "data/tables/levels.h"
#include "data/tables/lord.h"
#include "data/unlocks.h"
#include "handlers/FirstActivity.h"
#include "stores/ActivityLevelData.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameHelper.h"

using UIDataManager::constant;

// Offers one purchase of several attempts, as long as the player's VIP level allows another.
void ActivityLevelData::AddChallengeTimes() {
  if (!GameHelper::DoSpringActivityCheck()) return;
  const auto* vip = UIDataManager::GetVipPrivilege();
  const int purchasesLeft = vip ? vip->JzjbNormalNumber - record().BuyTimes : 0;
  // The price depends on the number of the purchase: after 2 purchases, row 3 applies. A missing
  // row is treated like a used-up limit.
  const auto* price = purchasesLeft > 0 ? ConfigUtil::mConfigBuyCostData[record().BuyTimes + 1] : nullptr;
  if (!price) return prompt("Ins_20190829_045");
  const int attempts = constant(EGlobalId::荆州急报购买获得次数);
  GameHelper::ShowComPurchaseWindow()
      .LoadWarningTips(Util::StringFormat("QuickPurchase_tips_12", attempts, purchasesLeft))
      .LoadIngotInfo(std::int64_t(price->JzjbNormalCost) * attempts)
      .SetSureBtnClickCallback([] { GameMsgHandler::RequestJingZhouBuyChallengeTimes(); });
}

// Unlike attempts, tokens have a constant price and no purchase limit is checked here.
void ActivityLevelData::AddJingZhouToken() {
  if (!GameHelper::DoSpringActivityCheck()) return;
  const std::int64_t count = constant(EGlobalId::荆州急报内城通行符购买获得次数);
  GameHelper::ShowComPurchaseWindow()
      .LoadItemInfo(GetJingZhouTokenItemId(), EAwardType::道具, count)
      .LoadIngotInfo(count * constant(EGlobalId::荆州急报购买门票道具元宝价格))
      .SetSureBtnClickCallback([] { GameMsgHandler::RequestJingZhouBuyJingZhouToken(); });
}
