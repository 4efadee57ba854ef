#include "features/generals/Com_CultivationResult.h"

#include <algorithm>

#include "app/MusicManager.h"
#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/WarriorHelper.h"
#include "data/tables/warriors.h"
#include "resources/LoadSpriteManager.h"
#include "ui/item_looks.h"

void Com_CultivationResult::OnLoadedUIObj() {
  setOnClick([this] { node().setActive(false); }, Img_Shade);
}

void Com_CultivationResult::SetSuccessData(SuccessType type, const CLS_WarriorInfo& before, const CLS_WarriorInfo& after) {
  struct Look {
    const char *title, *sound;
  };
  static constexpr Look looks[]{{"General_advanced", "jinjiechenggong"}, {"General_starred", "shengxingchenggong"}, {"General_enhanced", "qianghuachenggong"}};
  const auto& look = looks[std::size_t(type)];
  Txt_Title->setText(LanguageManager::GetTextByKey(look.title));
  MainManager::Music().Play(look.sound);
  show(before_, type, before);
  show(after_, type, after);
  Tran_UnlockGift.setActive(false);
  Tran_NextGift.setActive(false);
  using enum EPassiveType;
  static constexpr std::pair<const char*, EPassiveType> values[]{{"Equip_info_attack", 攻击}, {"Equip_info_defence", 防御}, {"Equip_info_clevers", 谋略}, {"Equip_info_soldier", 兵力}};
  values_.show(int(std::size(values)), [&](SolCompare& row, int index) {
    const auto& [name, attribute] = values[index];
    row.show(name, int(before.CombatProperty.get(int(attribute))), int(after.CombatProperty.get(int(attribute))));
  });
  if (type == SuccessType::进阶) showTalents(after);
  node().setActive(true);
}

void Com_CultivationResult::show(Side& side, SuccessType type, const CLS_WarriorInfo& general) {
  const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId];
  if (!row) return;
  MainManager::LoadSprite().setImageSprite(*side.frame, UIDataManager::mItemQuality(row->Quality));
  MainManager::LoadSprite().setImageSprite(*side.icon, row->SmallIcon);
  const bool advances = type == SuccessType::进阶 || general.AdvanceLv > 0;
  side.name->setText(LanguageManager::GetTextByKey(row->Name) + (advances ? fmt::format("+{}", general.AdvanceLv) : ""));
  const auto* step = type == SuccessType::强化 ? ConfigUtil::mConfigWarriorIntensifyData[general.IntensifyId] : nullptr;
  side.segment->setText(step ? LanguageManager::GetTextByKey(step->ClassName) : "");
  const int lit = type == SuccessType::升星 ? general.Satr : step ? step->StarNum : 0;
  side.stars.show(lit, [](SolTrivaldWarriorStars&, int) {});
}

void Com_CultivationResult::showTalents(const CLS_WarriorInfo& general) {
  const auto show = [](const WarriorHelper::Talent& talent, bool locked, const Tran& group, const Control<SolGiftIcon>& icon, const Text& name) {
    const auto* row = ConfigUtil::mConfigAdvanceTalentData[talent.id];
    group.setActive(row);
    if (!row) return;
    icon->InitData(talent.id, locked, talent.unlockLevel);
    name->setText(fmt::format("{}\n{}", LanguageManager::GetTextByKey(row->Name), LanguageManager::GetTextByKey(row->Des)));
  };
  const auto talents = WarriorHelper::GetGiftList(general.ConfigId);
  const auto brought = std::ranges::find(talents, general.AdvanceLv, &WarriorHelper::Talent::unlockLevel);
  if (brought != talents.end()) show(*brought, false, Tran_UnlockGift, unlocked, Txt_UnlockName);
  if (const auto locked = WarriorHelper::GetNextUnlockGift(general.ConfigId, general.AdvanceLv))
    show(*locked, true, Tran_NextGift, next, Txt_NextName);
}
