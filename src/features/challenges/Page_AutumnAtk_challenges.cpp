// The part of Page_AutumnAtk for the challenges. Each challenge is open on its own weekdays, and the number of victories per day
// is limited.
#include "app/Util.h"
#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/lord.h"
#include "data/server_clock.h"
#include "data/tables/levels.h"
#include "features/challenges/AutumnManager.h"
#include "features/challenges/Page_AutumnAtk.h"
#include "features/challenges/station_chain.h"
#include "handlers/BattleEntry.h"
#include "handlers/Challenge.h"
#include "ui/TextColorManager.h"

namespace {

const auto& stations = ConfigUtil::mConfigChallengeStationData;

bool isOpen(std::int32_t station) { return stationChain::isOpen(stations, station, autumn().BeatDoneList, lord().Level); }
// Uses the server's date, so the clock of the player's device has no influence.
bool isOpenToday(const ConfigChallengeSection& section) { return OpenDays(section, UIDataManager::ServerDateTime()).open; }

// Leaves out the award mark, because award boxes belong only to the barbarians.
SolAutumnItem::Look lookOf(std::int32_t id) {
  const auto* station = stations[id];
  return {station ? AutumnManager::NameDifficulty(station->Difficulty) : "", isOpen(id)};
}

// Returns true if the player can select the station; otherwise shows the reason. If `Preposition` is 0 (no earlier victory
// needed), he can select it at any level.
bool CheckUnlock(std::int32_t id) {
  const auto* station = stations.find(id);
  if (!station) return false;
  if (station->Preposition == 0 || isOpen(id)) return true;
  // Names the level only if the level is what's missing. With an OpenLevel of 30, a player at
  // level 25 reads the text with 30, and one at level 30 gets the other text.
  prompt(lord().Level >= station->OpenLevel ? "JZJB_DecTip6"
                                            : Util::StringFormat("LevelOpenTips", lookOf(id).name, station->OpenLevel));
  return false;
}

}  // namespace

// Connects `stations_` to the rules for challenges. A full info message builds the cards again,
// while a bought attempt changes only the counter and so refreshes just the details.
void Page_AutumnAtk::loadChallenges() {
  stations_->look = lookOf;
  stations_->canChoose = CheckUnlock;
  stations_->changed = [this] { RefrehRightInfo(); };
  setOnClick([this] { fightChallenge(); }, stations_->Btn_Go);
  setOnClick([this] { AddCountClick(); }, Img_BeatAddCount);
  listen<G2C_Challenge_Info>([this] { RefeshBeatInfo(); });
  listen<G2C_Challenge_CountBuy>([this] { RefrehRightInfo(); });
}

void Page_AutumnAtk::RefeshBeatInfo() {
  const auto& sections = ConfigUtil::mConfigChallengeSectionData;
  _forstScroll.show(int(sections.size()), [this, first = sections.begin()](SolCelticFrost& card, int index) {
    card.SetData(first[index]);
    card.tapped = [=, this] { BeatItemClick(first[index]); };
  });
  // Goes through the same check as a tap. If the remembered section is closed today, the player
  // gets the text about it and stays at the cards.
  if (const auto* kept = sections.find(autumn().BeatSetionId)) BeatItemClick(*kept);
}

void Page_AutumnAtk::BeatItemClick(const ConfigChallengeSection& section) {
  // The check comes before the id is stored, so a section that is closed today never replaces the
  // remembered one.
  if (!isOpenToday(section)) return prompt(Util::StringFormat("Challenge_32", LanguageManager::GetTextByKey(section.Name)));
  // Must be set before the stations appear, because RefrehRightInfo does nothing while it is null.
  challenge = &section;
  autumn().BeatSetionId = section.Id;
  showStations(section);
}

void Page_AutumnAtk::RefrehRightInfo() {
  const auto* station = stations.find(stations_->chosen());
  // The answer to a purchase can arrive after refresh() has cleared the section. Then the details
  // stay untouched.
  if (!challenge || !station) return;
  stations_->show({.section = challenge->Name,
                   .station = AutumnManager::NameDifficulty(station->Difficulty),
                   .figure = challenge->WJResource,
                   .enemy = station->EnemyDesc,
                   .advice = station->RecommendDesc,
                   .notice = challenge->SpecialNotice,
                   .awards = station->AwardShow,
                   .guaranteed = station->NecessaryAward1});
  // With 3 attempts in total and 1 victory, the text is 2/3. Only the first number is coloured:
  // red at 0, green from 1 on.
  const int left = autumn().CountCan(challenge->Id);
  Txt_BeatCountless.show(fmt::format(
      "{}/{}", TextColorManager::GetHtmlColorStringByIndex(left < 1 ? textColor::red : textColor::green, std::to_string(left)),
      autumn().ChallengeTotalCount(challenge->Id)));
}

void Page_AutumnAtk::AddCountClick() {
  // The number of earlier purchases decides the next price and whether another purchase is
  // allowed. The id is copied, because the player confirms later, when `challenge` may already be
  // null or point to another section.
  AutumnManager::BuyBaetAreaCount("BuySpirit_005", autumn().DictCountBuy.get(challenge->Id),
                                  [id = challenge->Id] { GameMsgHandler::Send_C2G_Challenge_CountBuy(id); });
}

void Page_AutumnAtk::fightChallenge() {
  // Doesn't reduce the attempts here, because only a victory counts.
  if (autumn().CountCan(challenge->Id) < 1) return prompt("LangIns_0306_22");
  // The section was open when the player selected it, but the server's day may have changed since
  // then.
  if (!isOpenToday(*challenge)) return prompt("Chongbang_21");
  fight(ETeamType::挑战副本, [](std::int32_t station) { GameMsgHandler::Send_C2G_Challenge_Battle(station); }, reopen);
}
