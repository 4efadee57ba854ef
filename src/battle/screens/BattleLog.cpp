/*
 * Turns battle events into coloured lines of text and keeps the latest three for display. The
 * listeners set up in load() call SkillLog() or ArmyFaildLog(), which format one message and pass
 * it to AddOneMsg(). That method changes textLog and lets RefreshLog() redraw the list, so that
 * the two stay in step.
 */
#include "battle/screens/BattleLog.h"

#include <array>

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "battle/control/BattleEvents.h"
#include "battle/units/SkillInfo.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"

namespace {

// Maps quality 1 to the first colour and 6 to the last, for example 4 to colours[3], "#F240F4".
// Values outside 1 to 6 give White instead of reading past the array.
std::string GetQuality(int quality) {
  static constexpr std::array colours{"White", "#9CF33F", "#3BAEFF", "#F240F4", "#EDB75B", "#FE2F2F"};
  return quality >= 1 && quality <= int(colours.size()) ? colours[std::size_t(quality - 1)] : "White";
}

std::string GetSkillTypeColor(int type) {
  switch (type) {
    case 10:
    case 20:
    case 21: return "#fe2f2f";  // damage by normal attacks and war skills
    case 30:
    case 31: return "#3baeff";  // damage by strategy skills
    case 50:
    case 60:
    case 61: return "#9cf33f";  // healing
    default: return "White";
  }
}

}  // namespace

void BattleLog::load() {
  screen.listen(DispatcherName::Page_BattleUI_SkillLog, [this](const SkillUse& use) {
    if (use.army) SkillLog(*use.army, *use.skill);
  });
  screen.listen(DispatcherName::Page_BattleUI_ArmyFaildLog, [this](const Ref<Formation>& army) {
    if (army) ArmyFaildLog(*army);
  });
  // textLog is still empty here, so this hides the panel until the first message.
  RefreshLog();
}

void BattleLog::SkillLog(const Formation& army, const SkillInfo& skill) {
  const auto& general = army.general();
  AddOneMsg(Util::StringFormat(!army.IsSelf() ? "tips_zhandou_desc_002" : "tips_zhandou_desc_001",
                               LanguageManager::GetTextByKey(general.Name),
                               LanguageManager::GetTextByKey(skill.mSillConfig->Name), GetQuality(general.Quality),
                               GetSkillTypeColor(skill.mSillConfig->EffectType)));
}

void BattleLog::ArmyFaildLog(const Formation& army) {
  const auto& general = army.general();
  AddOneMsg(Util::StringFormat(!army.IsSelf() ? "atk_tips2" : "atk_tips1", LanguageManager::GetTextByKey(general.Name),
                               GetQuality(general.Quality)));
}

void BattleLog::AddOneMsg(std::string text) {
  constexpr std::size_t textCount = 3;
  textLog.insert(textLog.begin(), std::move(text));
  // Each call adds one message, so removing one is enough: the fourth pushes out the first.
  if (textLog.size() > textCount) textLog.pop_back();
  RefreshLog();
}

void BattleLog::RefreshLog() {
  screen.Tran_Skillflag_Left.setActive(!textLog.empty());
  textList.show(textLog, [](SolSkillTextItem& line, const auto& entry) { line.Txt_txt.show(entry); });
}
