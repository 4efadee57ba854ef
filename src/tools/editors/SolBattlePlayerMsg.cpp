/*
 * Fills a developer's panel with an army's numbers, then gathers its skills and buffs as lines of
 * text for showLines, which reuses the nodes of a list.
 */
#include "tools/editors/SolBattlePlayerMsg.h"

#include "battle/units/BattleBuffInfo.h"
#include "battle/units/Formation.h"
#include "battle/units/SkillInfo.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "engine/format.h"

void SolBattlePlayerMsg::refresh(const SoldierFormationInfo& army, const Formation* onTheField) {
  const auto& numbers = army.mBattleAttribute;
  Txt_Name.show(army.mBattleWarriorData->mWariorInfo->Id);
  Txt_Att.show("att:" + numberText(numbers.Atk()));
  Txt_Def.show("def:" + numberText(numbers.Def()));
  Txt_Hp.show(fmt::format("hp:{}/{}", numbers.CurrentHP(), numbers.MaxHp()));

  std::vector<std::string> skills, buffs;
  for (const auto& skill : army.mSkillList) skills.push_back(fmt::format("技能:{}", skill->mSillConfig->Id));
  // Without a formation on the field, buffs stays empty and showLines then hides the old buff
  // lines.
  if (onTheField)
    for (const auto& buff : onTheField->mBuffDataList)
      if (buff) buffs.push_back(fmt::format("buff:{}", buff->mBuffData->Id));
  showLines(*Tran_Skill, skills);
  showLines(*Tran_Buff, buffs);
}

// The list grows by copies of Txt_Text1 and never shrinks; surplus nodes are hidden. With five
// nodes and three lines, i stops at 3, so the last two become inactive.
void SolBattlePlayerMsg::showLines(Node& list, const std::vector<std::string>& lines) const {
  while (list.children().size() < lines.size()) Txt_Text1.node().copy(list);
  for (std::size_t i = 0; const auto& line : list.children()) {
    line->setActive(i < lines.size());
    if (i < lines.size()) line->get<ui::Text>()->setText(lines[i++]);
  }
}
