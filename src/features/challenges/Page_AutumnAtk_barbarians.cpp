// The part of Page_AutumnAtk for battles against barbarians. Victories fill the progress bar of a station. When the bar is more
// than 99 % full, the player can open the station's award box. When it is full, he can fight at the next station.
#include <algorithm>

#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/lord.h"
#include "data/number_texts.h"
#include "data/player_news.h"
#include "data/tables/levels.h"
#include "engine/rotation.h"
#include "features/challenges/AutumnManager.h"
#include "features/challenges/Page_AutumnAtk.h"
#include "handlers/BattleEntry.h"
#include "handlers/Challenge.h"
#include "handlers/Station.h"

namespace {

const auto& barbarianStations = ConfigUtil::mConfigBarbarianStationData;

bool boxOpened(const ConfigBarbarianStation& station) { return std::ranges::count(autumn().BarbarianBox, station.Id) > 0; }

// An unknown id gives an empty look. The award mark follows the same rule as the box, so both
// change together.
SolAutumnItem::Look lookOfBarbarians(std::int32_t id) {
  const auto* station = barbarianStations[id];
  if (!station) return {};
  return {.name = AutumnManager::NameDifficulty(station->Difficulty),
          .open = autumn().DangerState(id),
          .hasAward = autumn().canOpenBox(*station)};
}

bool canChoose(std::int32_t id) {
  if (autumn().DangerState(id)) return true;
  const auto* station = barbarianStations.find(id);
  // DangerState mostly looks at the station in the row before, so a locked station can have a full
  // bar of its own. That case gets a different text.
  prompt(station && autumn().progressOf(*station) >= 1 ? "JZJB_DecTip6" : "AutumnCompete_19");
  return false;
}

}  // namespace

// Connects `stations_` to the rules for barbarians and subscribes to the messages that change what
// is shown.
void Page_AutumnAtk::loadBarbarians() {
  stations_->look = lookOfBarbarians;
  stations_->canChoose = canChoose;
  stations_->changed = [this] { RefreshDangerRightInfo(); };
  setOnClick([this] { fightBarbarians(); }, stations_->Btn_Go);
  setOnClick(AutumnManager::offerStamina, Img_TiliAddCount);
  setOnClick([this] { ClickBoxState(); }, Img_Box);
  listen<G2C_Barbarian_Info>([this] { RefreshDanger(); });
  // An opened box changes two places: the award mark in the list of stations and the box beside
  // the details. Both must be drawn again.
  listen(DispatcherName::UI_G2C_Barbarian_GetBox, [this] {
    stations_->refresh();
    RefreshDangerRightInfo();
  });
  listen<LordChanged>([this] { RefreshDangerRightInfo(); });  // the player's stamina may have changed
}

void Page_AutumnAtk::RefreshDanger() {
  const auto& sections = ConfigUtil::mConfigBarbarianSectionData;
  // The pointer to the first section leads into the config table, so the cards can use it after
  // this method has returned.
  _forstScroll.show(int(sections.size()), [this, first = sections.begin()](SolCelticFrost& card, int index) {
    card.InitData(first[index]);
    card.tapped = [=, this] { ActiveDicItemClick(first[index]); };
  });
  // Opens the section that was selected last, for example after a battle. An id that isn't in the
  // table leaves the cards as they are.
  if (const auto* kept = sections.find(autumn().AutumnSetionId)) ActiveDicItemClick(*kept);
}

void Page_AutumnAtk::ActiveDicItemClick(const ConfigBarbarianSection& section) {
  // On days without these battles, a tap does nothing, and the remembered section doesn't open
  // either.
  if (!autumn().manyiOpen) return;
  // Must be set before the stations appear, because RefreshDangerRightInfo does nothing while it
  // is null.
  barbarian = &section;
  autumn().AutumnSetionId = section.Id;
  showStations(section);
}

void Page_AutumnAtk::RefreshDangerRightInfo() {
  const auto* station = barbarianStations.find(stations_->chosen());
  // LordChanged can arrive while only the cards are visible. Then there is nothing to fill in.
  if (!barbarian || !station) return;
  std::string advised;
  for (const auto& name : AutumnManager::ToGetWarrior(*station)) advised += name + "   ";
  stations_->show({.section = barbarian->Name,
                   .station = AutumnManager::NameDifficulty(station->Difficulty),
                   .figure = barbarian->WJResource,
                   .enemy = station->EnemyDesc,
                   .advice = advised,
                   .notice = "AutumnCompete_26",
                   .awards = station->AwardShow,
                   .guaranteed = station->NecessaryAward});
  Img_tishi.setActive(AutumnManager::IsDoubleScore(*barbarian));
  Sld_Slide->setValue(autumn().progressOf(*station));
  // Uses the same lower bound of 1 as progressOf, so the text and the bar agree even if the table
  // has a total of 0.
  Txt_count.show(UIDataManager::GetMethodFloat(autumn().DangerProgress.get(station->Id), std::max(station->TotalProgress, 1)));
  // Shows the sum that fightBarbarians demands. With a Cost of 5, a WinCost of 10 and 12 stamina,
  // the text is 12/15 and the battle is refused.
  Txt_tiliTip.show(fmt::format("{}/{}", lord().Spirit, station->Cost + station->WinCost));
  BoxLoadSprite(boxOpened(*station), autumn().canOpenBox(*station));
}

void Page_AutumnAtk::BoxLoadSprite(bool opened, bool ready) {
  // The shaking has no end of its own, so each update stops it first. The rotation is then reset,
  // because the box may have stopped at an angle.
  sequence.kill();
  Img_Box.node().setRotation(rotation::fromDegrees({0, 0, 0}));
  Img_Box.show(opened ? "ui_icon_baoxiang04" : "ui_icon_baoxiang3", false, !opened && !ready);
  if (opened || !ready) return;
  std::vector<Tween> turns;
  // The turns end upright at 0 degrees, so the shaking continues without a jump when it repeats.
  for (const float degrees : {-10.0f, 0.0f, 10.0f, 0.0f})
    turns.push_back(tween::rotate(scope(), Img_Box.node(), {0, 0, degrees}, 0.2));
  sequence = tween::sequence(scope(), std::move(turns)).ease(Ease::InCubic).repeat(-1, true);
}

void Page_AutumnAtk::ClickBoxState() {
  const auto* station = barbarianStations.find(stations_->chosen());
  // A box that is already open ignores the tap. One that isn't ready yet explains itself below.
  if (!station || boxOpened(*station)) return;
  if (autumn().canOpenBox(*station)) GameMsgHandler::Send_C2G_Barbarian_GetBox(station->Id);
  else prompt("AutumnCompete_30");
}

void Page_AutumnAtk::fightBarbarians() {
  const auto* station = barbarianStations.find(stations_->chosen());
  if (!station) return;
  // Checked again although ActiveDicItemClick has done so, because the value may have changed
  // while the section was open. The day comes before the stamina, so a player isn't told about
  // stamina on a closed day.
  if (!autumn().manyiOpen) return prompt("Chongbang_21");
  if (lord().Spirit < station->Cost + station->WinCost) return prompt("AutumnCompete_31");
  fight(ETeamType::讨伐蛮夷, [](std::int32_t id) { GameMsgHandler::Send_C2G_Barbarian_Battle(id); }, reopen);
}
