/*
 * Fills the event's main tab from one `CLS_BankInfo`: the amount of gold, the periods for sign-up
 * and battle, the main button and the sources of the gold.
 */
#include "features/changan/SnatchOverview.h"

#include <algorithm>
#include <array>

#include "data/LanguageManager.h"
#include "data/number_texts.h"
#include "engine/format.h"

using LanguageManager::GetTextByKey;

namespace {

std::string periodText(DateTime from, DateTime to) {
  const auto text = [](DateTime time) {
    return formatText(GetTextByKey("LangIns20190521_118"), time.Month(), time.Day(), time.Hour(), time.Minute());
  };
  return text(from) + " — " + text(to);
}

}  // namespace

void SnatchOverview::show(const CLS_BankInfo& info) {
  const auto& times = info.BankTimeConf;
  Txt_yuanjianum.show(formatText(GetTextByKey("ChangAn_newtips2"), info.GoldCoin));
  // `TimeBegin` is used twice, because the sign-up ends at the moment the battles start.
  Txt_baomingsj.show(periodText(times.TimeSignIn, times.TimeBegin));
  Txt_huodongsj.show(periodText(times.TimeBegin, times.TimeEnd));
  Txt_ParticipateInActivities.say(info.IsSignUp ? "LangIns_0225_145" : "button_money_snatch_5");
  // The button is visible only in the sign-up and battle phases; its label depends on whether the
  // clan has signed up.
  Btn_ParticipateInActivities.setActive(times.BankState == EBankState::报名阶段 || times.BankState == EBankState::正式阶段);
  SetPartialSlider(info.BankConf);
}

// Shows a bar and a percentage for each source of the gold.
void SnatchOverview::SetPartialSlider(const CLS_BankConf& gold) {
  const std::array shown{gold.GoldShow, gold.GoldAuction, gold.GoldShop, gold.GoldGift, gold.GoldDraw};
  auto held = shown;
  held[0] = gold.GoldArmy + gold.GoldWall;
  // At least 1, so that the division for the bars works when there is no gold; the total below
  // gets the same lower limit.
  const auto scale = std::max<std::int64_t>(std::ranges::max(held), 1);
  std::int64_t total = 0;
  for (const auto amount : held) total += amount;
  sources_.show(shown, [&](SolGoldSource& row, const auto& entry, int index) {
    const auto amount = entry;
    // Text keys count from 1, so index 0 uses "ChangAn_source_1". The order of `shown` must
    // therefore match these texts.
    row.Txt_partialname.say(fmt::format("ChangAn_source_{}", index + 1));
    row.Sld_Partical->setValue(float(amount) / float(scale));
    row.Txt_Handlecount.show(UIDataManager::GetMethodFloat(amount, std::max<std::int64_t>(total, 1)));
  });
}
