/*
 * Fills icon rows from item, general and skill records, with names and images looked up in the
 * config tables. Each row binds its taps once on load through a TapRelay; the Set methods then
 * exchange just the relay's `call`, so filling a row again doesn't stack handlers.
 */
#include "features/unopened/generals/icon_rows.h"

#include "data/tables/items.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "resources/LoadSpriteManager.h"
#include "ui/item_looks.h"

void SolStudySkillItem::OnLoadedUIObj() {
  ClickStudySkillItem.bind(*this, node());
  ClickStudySkillIcon.bind(*this, Img_StudySkillItemIcon.node());
}

void SolStudySkillItem::SetStudySkillItem(const CLS_ItemInfo& skillItem, int indexData, PointerCallback clickEvent,
                                          PointerCallback clickSkillIconEvent) {
  SkillInfo = skillItem;
  IndexData = indexData;
  ClickStudySkillItem.call = std::move(clickEvent);
  ClickStudySkillIcon.call = std::move(clickSkillIconEvent);
  Txt_StudySkillItemNum.show(fmt::format("{}个", skillItem.Count));
  const auto* book = ConfigUtil::mConfigItemData[skillItem.Id];
  if (!book) return;
  Txt_StudySkillItemName.say(book->Name);
  // The book's UseEffectArgs is the key of the skill it teaches, so the icon comes from the skill
  // table and not from the item.
  if (const auto* skill = ConfigUtil::mConfigSkillData[book->UseEffectArgs]) Img_StudySkillItemIcon.show(skill->Icon);
}

void SolSynMateItem::SetSynMateItem(std::optional<CLS_WarriorInfo> warData, PointerCallback click) {
  WarData = std::move(warData);
  const auto* row = WarData ? ConfigUtil::mConfigWarriorData[WarData->ConfigId] : nullptr;
  // An id without a table row counts as empty too: the tap is cleared, the add symbol appears and
  // the default background returns.
  click_.call = row ? std::move(click) : PointerCallback();
  Tran_AddSymbol.setActive(!row);
  Tran_SynMateIcon.setActive(row);
  auto& sprites = MainManager::LoadSprite();
  sprites.setImageSprite(node().getOrAdd<ui::Image>(), row ? UIDataManager::mItemQuality(row->Quality) : "ui_common_icon_di");
  if (row) Tran_SynMateIcon.show(row->SmallIcon, true);
}

void SolSyntPrevSkillItem::SetSynPrevSkill(PointerCallback clickSynPreSkill, std::optional<CLS_SkillInfo> skillData) {
  constexpr int firstRow = 40'000'000;
  SkillData = skillData;
  // The row key joins skill and level: SkillId 12 at Level 3 gives 40,001,203. Levels must stay
  // below 100, or they would run into the next skill's keys.
  const auto* row = SkillData ? ConfigUtil::mConfigSkillData[firstRow + SkillData->SkillId * 100 + SkillData->Level] : nullptr;
  click_.call = SkillData ? std::move(clickSynPreSkill) : PointerCallback();
  Img_SynPrevIcon.setActive(row);
  if (row) Img_SynPrevIcon.show(row->Icon);
}
