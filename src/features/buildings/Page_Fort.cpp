#include "features/buildings/Page_Fort.h"

#include <numeric>

#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "data/tables/buildings.h"
#include "handlers/Exile.h"
#include "stores/ExileArmyData.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

static const Screen<Page_Fort> screen;

namespace {

const CLS_ExileInfoArmyDef& defence() { return ExileArmyData::Instance().mExileInfoMy.ArmyDef; }

std::array<int, 3> soldiersInFort() { return {defence().SoldiersBu, defence().SoldiersQi, defence().SoldiersGong}; }

int GetArmyNum() {
  const auto soldiers = soldiersInFort();
  return std::reduce(soldiers.begin(), soldiers.end());
}

}  // namespace

void Page_Fort::OnLoadedUIObj() {
  BuildingPage::OnLoadedUIObj();
  Tran_Defence.setActive(false);
  Tran_Army.setActive(false);
  setOnClick([this] { OnChangeFormationBtnClick(); }, Btn_ChangeFormation);
  setOnClick([this] { OnAddArmyBtnClick(); }, Btn_Add);
  listen<G2C_Exile_PushExileInfoMy>([this] { open(_exileTag); });
  listen<GeneralsChanged>([this] { LoadDefenceInfo(); });
}

void Page_Fort::open(std::string_view tab) {
  _exileTag = tab;
  Tran_Defence.setActive(tab == "warrior");
  Tran_Army.setActive(tab == "army");
  if (tab == "warrior") LoadDefenceInfo();
  if (tab == "army") LoadArmyInfo();
}

// --- generals -----------------------------------------------------------------------------------------------------------

void Page_Fort::LoadDefenceInfo() {
  for (const auto* heads : {&Tran_ForwardWarriors, &Tran_ConvoyWarriors})
    for (const auto& head : heads->node().children()) head->destroy();
  constexpr int inReserve = 6;  // generals in slots from 6 on are reserves, who can join the battle later
  std::int64_t force = 0;
  const auto& generals = UserDataManagerClient::GetWarriorData();
  for (const auto& [slot, id] : defence().DictWarriorUid) {
    const auto general = std::ranges::find(generals, id, [](const auto& each) { return each->Id; });
    if (general == generals.end()) continue;
    force += (*general)->CombatPower;
    auto& head = MainManager::UI().createUI<Com_HeroHeadIcon>(
        *this, (slot < inReserve ? Tran_ForwardWarriors : Tran_ConvoyWarriors).node());
    head.SetHeroHeadIcon(**general, false, false);
    head.ShowBoundImage(false);
  }
  Txt_FightForce.show(force);
}

void Page_Fort::OnChangeFormationBtnClick() {
  place_.tab = _exileTag;
  MainManager::UI().refreshUI<Page_Fort>(
      place_);  // stores the tab, so that it opens again when the player returns from arranging his generals
  MainManager::OpenUI().OpenPreBattle(ETeamType::流亡军防守);
}

// --- soldiers -----------------------------------------------------------------------------------------------------------

int Page_Fort::GetCanBattleArmy() const {
  const auto* fort = m_buildInfo->BuildInfo();
  return fort ? std::max(fort->DefendArmy - GetArmyNum(), 0) : 0;
}

void Page_Fort::LoadArmyInfo() {
  const auto* fort = m_buildInfo->BuildInfo();
  if (!fort) return;
  Txt_ArmyNum.show(fmt::format("{}/{}", GetArmyNum(), fort->DefendArmy));
  const std::pair current{soldiersInFort(), GetCanBattleArmy()};
  // Fills the rows only after a change, because filling them resets the numbers that the player is entering.
  if (std::exchange(displayed_, current) != current)
    rows_.show(current.first, [&](SolFortArmyItem& row, const auto& entry, int i) {
      row.InitData(EArmyType(i), entry, current.second);
      row.HandleOnSliderValueChanged = [this] { updateLimits(); };
    });
  updateLimits();
}

// Limits the soldiers that the player can add. All troop types share the free space in the fort.
void Page_Fort::updateLimits() {
  int room = GetCanBattleArmy();
  rows_.each([&room](const SolFortArmyItem& row) { room -= row.AddNum(); });
  rows_.each([room](SolFortArmyItem& row) { row.SetMaxNum(room); });
  // Stays enabled while the fort is full, because a tap then tells the player that it is full.
  UIDataManager::setButtonEnable(*Btn_Add, GetCanBattleArmy() < 1 || chosen() != std::array<int, 3>{});
}

std::array<int, 3> Page_Fort::chosen() const {
  std::array<int, 3> soldiers{};
  rows_.each([&soldiers](const SolFortArmyItem& row) { soldiers[std::size_t(row.ArmyType())] = row.AddNum(); });
  return soldiers;
}

void Page_Fort::OnAddArmyBtnClick() {
  if (GetCanBattleArmy() < 1) return prompt("YaosaiTips1");
  const auto [infantry, cavalry, archers] = chosen();
  GameMsgHandler::SendExile_DefenseSoldiers(infantry, cavalry, archers);
}
