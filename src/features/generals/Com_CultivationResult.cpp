/*
 * Fills and opens the view of a successful advancement or enhancement. SetSuccessData() picks
 * title and sound by type, lets each Side draw one state of the general, and adds the talents
 * after an advancement. The view becomes visible last, and a tap on the shade only hides it, so it
 * can be filled again.
 */
#include "features/generals/Com_CultivationResult.h"

#include <algorithm>

#include "app/Util.h"
#include "data/LanguageManager.h"
#include "data/WarriorHelper.h"
#include "data/tables/warriors.h"
#include "resources/LoadSpriteManager.h"
#include "resources/MusicManager.h"
#include "ui/item_looks.h"

void Com_CultivationResult::OnLoadedUIObj() {
  setOnClick([this] { node().setActive(false); }, Img_Shade);
}

void Com_CultivationResult::SetSuccessData(SuccessType type, const CLS_WarriorInfo& before, const CLS_WarriorInfo& after) {
  static constexpr struct {
    const char *title, *sound;
  } looks[]{{"General_advanced", "jinjiechenggong"}, {"General_enhanced", "qianghuachenggong"}};
  const auto& look = looks[std::size_t(type)];
  Txt_Title.say(look.title);
  MainManager::Music().Play(look.sound);
  before_->show(type, before, false);
  after_->show(type, after, true);
  // showTalents() only switches these boxes on, so they are hidden first; otherwise those of an
  // earlier result could remain.
  Tran_UnlockGift.setActive(false);
  Tran_NextGift.setActive(false);
  if (type == SuccessType::进阶) showTalents(after);
  node().setActive(true);
}

void Com_CultivationResult::Side::show(SuccessType type, const CLS_WarriorInfo& general, bool grown) {
  const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId];
  if (!row) return;
  Img_Frame.show(UIDataManager::mItemQuality(row->Quality));
  MainManager::LoadSprite().setImageSprite(*Img_Icon, row->SmallIcon);

  auto name = LanguageManager::GetTextByKey(row->Name);
  // After an advancement from 0 to 1, the old side shows a plain "+0" and the new side a coloured
  // "+1". An enhancement shows the plain number, and only if it is above 0.
  if (type == SuccessType::进阶 && grown) name += fmt::format("+<color=#88FF62FF>{}</color>", general.AdvanceLv);
  else if (type == SuccessType::进阶 || general.AdvanceLv > 0) name += fmt::format("+{}", general.AdvanceLv);
  Txt_Name.show(name);

  // Only an enhancement has a segment and stars. Otherwise, or if the row is missing, the text is
  // empty and the star row gets 0 of 0.
  const auto* step = type == SuccessType::强化 ? ConfigUtil::mConfigWarriorIntensifyData[general.IntensifyId] : nullptr;
  Txt_Segment.show(step ? LanguageManager::GetTextByKey(step->ClassName) : "");
  stars.show(step ? step->StarNum : 0, step ? step->StarMax : 0);
}

void Com_CultivationResult::showTalents(const CLS_WarriorInfo& general) {
  const auto talents = WarriorHelper::GetGiftList(general.ConfigId);
  // Looks for a talent unlocked at exactly the level just reached: with talents at 1, 3 and 5,
  // level 3 finds the second and level 4 finds none.
  const auto brought = std::ranges::find(talents, general.AdvanceLv, &WarriorHelper::Talent::unlockLevel);
  if (brought != talents.end()) {
    Tran_UnlockGift.setActive(true);
    Tran_UnlockGift->InitData(brought->id);
    Tran_UnlockGift->Txt_UnlockDes.setActive(true);
  }

  const auto next = WarriorHelper::GetNextUnlockGift(general.ConfigId, general.AdvanceLv);
  const auto* row = next ? ConfigUtil::mConfigAdvanceTalentData[next->id] : nullptr;
  if (!row) return;
  Tran_NextGift.setActive(true);
  Tran_NextUnlockGift->InitData(next->id);
  Txt_NextGiftUnlockLevelDes.say("herotalent_5", next->unlockLevel);
  Txt_NextGiftName.say(row->Name);
  Txt_NextGiftDes.say(row->Des);
}
