/*
 * Fills the card from two sources: the table row found by ConfigId gives quality, icons, arm and
 * name, and the record itself gives levels, attributes, stars and skills. `onMarket` changes only
 * the frame, the wording of the level and the heading of the skills. Each skill cell gets a tap
 * handler that opens the tooltip beside its icon.
 */
#include "ui/WarriorCard.h"

#include "app/Util.h"
#include "app/combat_property.h"
#include "data/LanguageManager.h"
#include "data/arms.h"
#include "data/tables/warriors.h"
#include "engine/format.h"
#include "ui/Com_DecTip.h"
#include "ui/item_looks.h"

void WarriorCard::show(const CLS_WarriorInfo& warrior, bool onMarket) {
  const auto* row = ConfigUtil::mConfigWarriorData[warrior.ConfigId];
  // Without a table row, nothing is touched and the card keeps what it showed before.
  if (!row) return;
  Img_WarHeadFrame.show(onMarket ? UIDataManager::mWarriorQuality(row->Quality) : UIDataManager::mItemQuality(row->Quality),
                        true);
  Img_WarHeadIcon.show(row->SmallIcon, true);
  Img_WarProfessional.show(soldierArm(row->Job).icon);
  Txt_WarProfessional.say(soldierArm(row->Job).name);
  // An AdvanceLv of 2 adds "+2" to the name, and 0 adds nothing.
  Txt_WarName.show(LanguageManager::GetTextByKey(row->Name) +
                   (warrior.AdvanceLv >= 1 ? "+" + std::to_string(warrior.AdvanceLv) : ""));
  const auto level = std::to_string(warrior.Level) + LanguageManager::GetTextByKey("Warriorinfo_level");
  Txt_WarLv.show(onMarket ? Util::StringFormat("LangIns_0226_02", level) : level);
  Txt_SkillDes.say(onMarket ? "LangIns190527_051" : "LangIns20190521_98");

  using enum EPassiveType;
  // The spelled-out first pair fixes the type that the bare braces after it take.
  for (const auto& [text, attribute] : {std::pair(&Txt_WarAtk, 攻击),
                                        {&Txt_WarSiegeCity, 攻城},
                                        {&Txt_WarDef, 防御},
                                        {&Txt_WarStrategy, 谋略},
                                        {&Txt_WarHp, 兵力}})
    (*text)->setText(numberText(Util::GetCombatProperty(int(attribute), warrior.CombatProperty)));

  stars_.showForGeneral(warrior.ConfigId, warrior.Satr);
  skills_.show(warrior.ListSkill, [&](SolTalentAttributeSkill& cell, const auto& skill) {
    // The handler holds its own copy of the skill, because it runs on a later tap, after show()
    // has returned.
    cell.SetProTalentAttri(
        skill.Level, [this, skill](const auto&, Node& icon) { FloatingTip::open<Com_DecTip>(*this, icon).CreatDecTip(skill); },
        -1, skill.SkillId);
  });
}
