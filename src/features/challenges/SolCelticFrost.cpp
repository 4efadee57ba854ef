/*
 * Fills one kind of card in two ways: InitData for a barbarian tribe and SetData for a challenge.
 * Both draw the common part through SectionCard::show and then start a countdown in Txt_time. A
 * challenge card calls SetData again when its countdown ends, while a tribe's card switches to a
 * closing text and clears the shared flag manyiOpen.
 */
#include "features/challenges/SolCelticFrost.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/lord.h"
#include "data/number_texts.h"
#include "data/server_clock.h"
#include "data/tables/levels.h"
#include "engine/split.h"
#include "features/challenges/AutumnManager.h"
#include "ui/Com_LittleRedDot.h"

using LanguageManager::GetTextByKey;

namespace {

const Countdown::Look timeLeft{.prefix = "BattleRobber_LastTime", .showZero = false};
const Countdown::Look opensIn{.prefix = "ActivityStatus_Time", .showZero = false};

}  // namespace

OpenDays::OpenDays(const ConfigChallengeSection& section, DateTime now) {
  constexpr int week = 7;
  int wait = week;
  // Finds the days until the nearest open day, wrapping around the week. If today is 5 and the
  // challenge opens on 2, the wait is (2 - 5 + 7) % 7 = 4. An empty list leaves the wait at 7, so
  // the challenge counts as closed.
  for (const int day : splitInts(section.TimeOpenWeekay, '|')) wait = std::min(wait, (day - now.DayOfWeek() + week) % week);
  open = wait == 0;
  checkAgainAt = now.Date().AddDays(std::max(wait, 1));
}

void SolCelticFrost::InitData(const ConfigBarbarianSection& config) {
  auto& state = AutumnManager::Instance();
  show(config, config.WJResource);
  Img_redbian.setActive(AutumnManager::IsDoubleScore(config));
  const auto* station = state.TryGetBarianState(config.Id);
  Tran_AutumnArea.setActive(station);
  if (station) {
    // A total of at least 1 prevents a division by zero in the slider.
    const int progress = state.DangerProgress.get(station->Id), total = std::max(station->TotalProgress, 1);
    Sld_forstslider->setValue(float(progress) / float(total));
    Txt_slider.show(UIDataManager::GetMethodFloat(progress, total));
    Txt_nowState.show(GetTextByKey("AutumnCompete_08") + AutumnManager::NameDifficulty(station->Difficulty));
  }

  const bool canOpenBox = std::ranges::any_of(ConfigUtil::mConfigBarbarianStationData, [&](const ConfigBarbarianStation& each) {
    return each.Section == config.Id && state.canOpenBox(each);
  });
  Com_LittleRedDot::Show(*this, Img_ActiveItembg.node(), canOpenBox, 0, {146, 272});

  constexpr int firstDay = 14, lastDay = 20;
  // Both limits are inclusive. Each tribe's card writes the same shared flag.
  state.manyiOpen = lordMisc().InfoSeason.SeasonDay >= firstDay && lordMisc().InfoSeason.SeasonDay <= lastDay;
  const auto close = [this] {
    AutumnManager::Instance().manyiOpen = false;
    Txt_time.say("LangIns_0306_20");
  };
  if (state.manyiOpen) Txt_time.countTo(lordMisc().InfoSeason.InfoTime.Period3End, timeLeft, close);
  else close();
}

void SolCelticFrost::SetData(const ConfigChallengeSection& Section) {
  const auto& state = AutumnManager::Instance();
  show(Section, Section.WJResource);
  const OpenDays days(Section, UIDataManager::ServerDateTime());
  Txt_lessCount.show(fmt::format("{}{}/{}", GetTextByKey("SeasonActivity_16"), state.CountCan(Section.Id),
                                 state.ChallengeTotalCount(Section.Id)));
  Txt_lessCount.setActive(days.open);
  Img_bluebian.setActive(days.open);
  // `Section` is captured by reference, so it must outlive the countdown.
  Txt_time.countTo(days.checkAgainAt, days.open ? timeLeft : opensIn, [this, &Section] { SetData(Section); });
}
