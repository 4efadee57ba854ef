/*
 * Shows five camps and, for one chosen camp, its defenders. Opening a tab requests the camps of
 * the city, and the answer replaces the stored map and redraws the page. The same redraw runs when
 * the player taps a camp, so a change of camp needs no new request.
 */
#include "features/buildings/Page_FieldingCamp.h"

#include "app/Util.h"
#include "data/row_name.h"
#include "data/server_clock.h"
#include "data/tables/battles.h"
#include "data/tables/buildings.h"
#include "data/tables/warriors.h"
#include "handlers/City.h"
#include "resources/LoadSpriteManager.h"

static const Screen<Page_FieldingCamp> screen;

namespace {

std::string campName(int camp) { return nameOf(ConfigUtil::mConfigGuardData.find(camp)); }

}  // namespace

void SolCamp::SetData(int number, const CLS_CampInfo* camp, bool selected) {
  Txt_name.show(campName(number));
  Img_select.setActive(selected);
  // Without data, the camp is shown at full strength.
  if (!camp) return Txt_alive.show(LanguageManager::GetTextByKey("LangIns190527_043") + "：10/10");
  const auto alive = std::ranges::count_if(camp->DictCampNpc, [](const auto& each) { return each.second.IsAlive; });
  Txt_alive.say("LangIns_20190628_058", alive, camp->DictCampNpc.size());
}

void SoldefendersItem::SetData(const CLS_CampNpcInfo& data, DateTime revives) {
  const auto* stage = ConfigUtil::mConfigStageData[data.StageId];
  const auto* general = stage ? ConfigUtil::mConfigWarriorData[stage->WarriorId] : nullptr;
  MainManager::LoadSprite().setImageSprite(*Img_Icon, general ? general->SmallIcon : "");
  Txt_Name.show(nameOf(general));
  Txt_zhandouli.show(stage ? std::to_string(stage->Battleforce) : "");
  Tran_IconMask.setActive(!data.IsAlive);
  if (data.IsAlive) return;
  // The clamp keeps the countdown at 0 if the time of return has already passed.
  comtime->SetTime(std::max((revives - UIDataManager::ServerDateTime()).TotalSeconds(), 0.0));
}

void Page_FieldingCamp::OnLoadedUIObj() {
  listen([this](const G2C_Camp_Info& answer) {
    DictCamp = answer.DictCamp;
    // TsRevive is a time span, so it is counted from this moment. A defender with 60 seconds left
    // at the answer shows 40 if the player taps his camp 20 seconds later.
    answeredAt_ = UIDataManager::ServerDateTime();
    ShowchooseData(chosen_);
  });
  ShowchooseData(chosen_);
  CityBuildingPage::OnLoadedUIObj();
}

void Page_FieldingCamp::open(std::string_view tab) {
  Tran_defenders.setActive(tab == "defenders");
  GameMsgHandler::SendcampInfo(city());
}

// Compares Uid and not the map's key. The result points into DictCamp, so don't keep it beyond the
// next answer, which replaces the map.
const CLS_CampInfo* Page_FieldingCamp::FilterData(int number) const {
  for (const auto& [key, camp] : DictCamp)
    if (camp.Uid == number) return &camp;
  return nullptr;
}

void Page_FieldingCamp::ShowchooseData(int chosen) {
  chosen_ = chosen;
  constexpr int camps = 5;
  camps_.show(camps, [&](SolCamp& row, int i) {
    // Rows count from 0 and camps from 1.
    const int number = i + 1;
    row.SetData(number, FilterData(number), number == chosen);
    setOnClick([this, number] { ShowchooseData(number); }, row.node());
  });
  Txt_teamname.show(campName(chosen));
  const auto* camp = FilterData(chosen);
  if (!camp) return;
  std::vector<CLS_CampNpcInfo> defenders;
  for (const auto& [key, defender] : camp->DictCampNpc) defenders.push_back(defender);
  defenderslist.show(
      defenders,
      [this](SoldefendersItem& row, const auto& defender) {
        row.SetData(defender, answeredAt_.AddSeconds(defender.TsRevive.TotalSeconds()));
      },
      defenderslist.switchTo(chosen));
}
