/*
 * Counts down a reserve general's wait on his card. The seconds he has waited live in the
 * GroupInfo, while the delay before the count starts lives in the card. RefreshData() and
 * onUpdate() both turn the seconds into a share of the full wait and pass it to
 * SetSkill_Progress(), which decides whether he is ready.
 */
#include "battle/screens/SolWarriorItemLeft.h"

#include <algorithm>

#include "battle/control/BattleManager.h"
#include "battle/control/battle_constants.h"
#include "data/EGlobalId.h"
#include "data/tables/warriors.h"
#include "engine/engine.h"
#include "ui/TextColorManager.h"
#include "ui/item_looks.h"

namespace {

float secondsToWait() { return battle_constants::number(EGlobalId::援军等待时间); }

}  // namespace

// With a wait of 20 seconds, index 2 starts to count after 40 seconds and, from an mCdTime of 0,
// is ready after 60.
void SolWarriorItemLeft::SetBeginTime(int index) { mBeginTime = float(index) * secondsToWait(); }

void SolWarriorItemLeft::RefreshData(GroupInfo& info) {
  mCurInfo = &info;
  const auto& general = info.general();
  Img_WarriorBg_left.show(UIDataManager::mItemQuality(general.Quality));
  Img_WarriorHead_left.show(general.SmallIcon);
  Txt_name.say(general.Name);
  Txt_name->setColor(TextColorManager::GetColorByIndex(textColor::cream));
  Txt_state.say("LangIns_20190628_063");
  Txt_state->setColor(TextColorManager::GetColorByIndex(textColor::gray));
  const float wait = secondsToWait();
  SetSkill_Progress(wait > 0 ? info.mCdTime / wait : 1);
}

void SolWarriorItemLeft::SetSkill_Progress(float ready) {
  mCanFight = ready >= 1;
  Img_PlayerCD_left->setFill(ready);
  Img_PlayerCD_left.setActive(!mCanFight);
  Img_fill_left.setActive(mCanFight && !mSelect);
}

void SolWarriorItemLeft::SetSelect(bool select) {
  mSelect = select;
  Tran_select.setActive(select);
  Tran_name.setActive(!select);
  Img_fill_left.setActive(mCanFight && !select);
}

void SolWarriorItemLeft::onUpdate() {
  if (!BattleManager::Instance || !BattleManager::Instance->IsBattleIng() || !mCurInfo || mCanFight) return;
  const auto passed = float(engine().deltaTime());
  if (mBeginTime > 0) {
    mBeginTime -= passed;
    return;
  }
  const float wait = secondsToWait();
  // The cap keeps the share at 1 or below. A wait of 0 counts as ready and avoids a division by
  // zero.
  mCurInfo->mCdTime = std::min(mCurInfo->mCdTime + passed, wait);
  SetSkill_Progress(wait > 0 ? mCurInfo->mCdTime / wait : 1);
}
