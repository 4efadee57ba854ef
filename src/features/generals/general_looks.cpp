/*
 * Maps numbers from a general's data to sprite names, colours and effects, and builds two small
 * display texts. The lookups share numbered(), so the position in a list is the meaning of an
 * entry: inserting one shifts all that follow.
 */
#include "features/generals/general_looks.h"

#include <fmt/format.h>

#include <initializer_list>

#include "data/LanguageManager.h"
#include "data/lord.h"
#include "engine/split.h"
#include "protocol/core/player_flags.h"

namespace {

template <class Look>
Look numbered(int number, std::initializer_list<Look> looks, Look other) {  // `number` 1 returns the first of `looks`
  // With three looks, 2 returns the second one, while 0, 4 and negative numbers return `other`.
  return number >= 1 && number <= int(looks.size()) ? looks.begin()[number - 1] : other;
}

}  // namespace

const char* GetWarriorQualificationFrameBgNameByQuailty(int quality) {
  return numbered(quality, {"", "ui_wj_zizhi_04", "ui_wj_zizhi_03", "ui_wj_zizhi_02", "ui_wj_zizhi_01"}, "");
}

const char* getIconStringByForceType(int force) {
  return numbered(force, {"ui_icon_wei", "ui_icon_shu", "ui_icon_wu"}, "ui_common_icon_shili_qun");
}

Color QualityTxtColor(int quality) {
  // The type is named because it can't be deduced from nested braces.
  return numbered<Color>(quality, {{141, 141, 141}, {0, 255, 33}, {0, 160, 255}, {209, 0, 255}, {255, 164, 0}, {255, 0, 0}},
                         Color::white);
}

const char* auraOf(int quality) {
  // The type is named here because nullptr and the string literals would lead to different
  // deductions.
  return numbered<const char*>(
      quality, {nullptr, "eff_pinzhi_N", "eff_pinzhi_R", "eff_pinzhi_SR", "eff_pinzhi_SSR", "eff_pinzhi_UR", "eff_pinzhi_MR"},
      nullptr);
}

std::string packCountText(int generals) {
  const int room = lordMisc()[EFlagInt::武将背包上限];
  // The count turns red only above the limit: 50 of 50 stays white, 51 of 50 is red.
  return fmt::format("<color=#{}>{}</color>/{}", generals > room ? "FE2F2F" : "FFFFFF", generals, room);
}

std::string textsOf(std::string_view keys) {
  std::string texts;
  // Unknown keys are skipped without leaving a gap, since a space is added only once there is text
  // before it.
  for (const auto key : split(keys, '|'))
    if (LanguageManager::Containskey(key)) texts += (texts.empty() ? "" : " ") + LanguageManager::GetTextByKey(key);
  return texts;
}
