/*
 * Fills one general's row after a battle, and can be called again for the same row when new levels
 * arrive.
 */
#include "battle/screens/SolEndBattleWarrior.h"

#include <utility>

#include "app/CommonTool.h"
#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/tables/warriors.h"
#include "resources/CacheTempManager.h"
#include "ui/item_looks.h"

void SolEndBattleWarrior::SetTroopsWarItem(const CLS_WarriorInfo& info, int exp, bool levelUp) {
  const auto* general = ConfigUtil::mConfigWarriorData[info.ConfigId];
  // An unknown ConfigId leaves the row as it was.
  if (!general) return;
  Img_TroopsWarFrame.show(UIDataManager::mItemQuality(general->Quality));
  Img_TroopsWarIcon.show(general->SmallIcon);
  Txt_TroopsWarLv.show(info.Level);
  Txt_advancedNum.setActive(info.AdvanceLv > 0);
  Txt_advancedNum.show("+" + std::to_string(info.AdvanceLv));
  stars_.showForGeneral(info.ConfigId, info.Satr);

  Txt_exp.setActive(exp > 0);
  Txt_exp.show(LanguageManager::GetTextByKey("LangCombat_06") + std::to_string(exp));
  Txt_upgrade.say("LangCombat_05");
  Txt_upgrade.setActive(levelUp);
  // The effect plays only when levelUp changes from false to true. Calls with false, true and true
  // play it once, at the second call.
  const bool isNew = !std::exchange(levelUp_, levelUp) && levelUp;
  auto* effect = isNew ? CacheTempManager::Instance().GetResobj("eff_ui_levelup") : nullptr;
  if (!effect) return;
  effect->setParent(node(), Keep::LocalPlace);
  CommonTool::Reset(*effect, {0, -5, 0});
}
