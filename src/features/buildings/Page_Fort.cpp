#include "features/buildings/Page_Fort.h"

#include <array>

#include "app/DispatcherName.h"
#include "data/LanguageManager.h"
#include "data/UIDataManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/buildings.h"
#include "engine/script/hook.h"
#include "features/exile/ExileArmyData.h"
#include "handlers/Exile.h"
#include "resources/LoadSpriteManager.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

static const Screen<Page_Fort> screen;

namespace {

struct Arm {
  const char *icon, *name;
  std::int64_t CLS_Info_Base::*owned;
  std::int32_t CLS_ExileInfoArmyDef::*inFort;
};
constexpr std::array<Arm, 3> arms{{
    {"icon_infantry", "LangFortress_12", &CLS_Info_Base::SoldiersBu, &CLS_ExileInfoArmyDef::SoldiersBu},
    {"icon_cavalry", "LangFortress_13", &CLS_Info_Base::SoldiersQi, &CLS_ExileInfoArmyDef::SoldiersQi},
    {"icon_archers", "LangFortress_14", &CLS_Info_Base::SoldiersGong, &CLS_ExileInfoArmyDef::SoldiersGong},
}};

const CLS_ExileInfoArmyDef& defence() { return ExileArmyData::Instance().mExileInfoMy.ArmyDef; }

}  // namespace

void SolFortArmyItem::SetData(EArmyType type, int inFort) {
  const auto& arm = arms[std::size_t(type)];
  MainManager::LoadSprite().setImageSprite(*Img_Icon, arm.icon);
  Txt_Categry->setText(LanguageManager::GetTextByKey(arm.name));
  Txt_TotalNum->setText(std::to_string(inFort));
}

void Page_Fort::OnLoadedUIObj() {
  BuildingPage::OnLoadedUIObj();
  Tran_Defence.setActive(false);
  Tran_Army.setActive(false);
  constexpr int teamOfTheFort = 14;
  setOnClick([] { MainManager::OpenUI().OpenPreBattle(teamOfTheFort); }, Btn_ChangeFormation);
  setOnClick([this] { OnAddArmyBtnClick(); }, Btn_Add);
  listen(DispatcherName::Exile_PushExileInfoMy, [this](const Payload&) { open(_exileTag); });
}

void Page_Fort::open(std::string_view tab) {
  HOTFIX(this, tab);
  _exileTag = tab;
  Tran_Defence.setActive(tab == "warrior");
  Tran_Army.setActive(tab == "army");
  if (tab == "warrior") LoadDefenceInfo();
  if (tab == "army") LoadArmyInfo();
}

// --- generals -----------------------------------------------------------------------------------------------------------

void Page_Fort::LoadDefenceInfo() {
  HOTFIX(this);
  for (const auto* heads : {&Tran_ForwardWarriors, &Tran_ConvoyWarriors})
    for (const auto& head : heads->node().children()) head->destroy();
  constexpr int inReserve = 6;  // slots from there on
  std::int64_t force = 0;
  const auto& generals = UserDataManagerClient::GetWarriorData();
  for (const auto& [slot, id] : defence().DictWarriorUid) {
    const auto general = std::ranges::find(generals, id, [](const auto& each) { return each->Id; });
    if (general == generals.end()) continue;
    force += (*general)->CombatPower;
    auto& head = MainManager::UI().createUI<Com_HeroHeadIcon>("Com_HeroHeadIcon", *this, &(slot < inReserve ? Tran_ForwardWarriors : Tran_ConvoyWarriors).node());
    head.SetHeroHeadIcon(**general, false, false);
    head.ShowBoundImage(false);
  }
  Txt_FightForce->setText(std::to_string(force));
}

// --- soldiers -----------------------------------------------------------------------------------------------------------

int Page_Fort::GetCanBattleArmy() const {
  const auto* fort = m_buildInfo->BuildInfo();
  const auto& army = defence();
  return fort ? std::max(fort->DefendArmy - army.SoldiersBu - army.SoldiersQi - army.SoldiersGong, 0) : 0;
}

void Page_Fort::LoadArmyInfo() {
  HOTFIX(this);
  const auto* fort = m_buildInfo->BuildInfo();
  if (!fort) return;
  const int room = GetCanBattleArmy();
  Txt_ArmyNum->setText(fmt::format("{}/{}", fort->DefendArmy - room, fort->DefendArmy));
  UIDataManager::SetButtonToGrey(*Btn_Add, ButtonType::yellow5, room > 0);
  rows_.show(int(arms.size()), [](SolFortArmyItem& row, int i) {
    row.SetData(EArmyType(i), defence().*arms[std::size_t(i)].inFort);
    row.count->changed = nullptr;
    row.count->SetRange(0, 0);
  });
  shareRoom();
  rows_.show(int(arms.size()), [this](SolFortArmyItem& row, int) { row.count->changed = [this](int) { shareRoom(); }; });
}

// Each arm can have what the others leave.
void Page_Fort::shareRoom() {
  const auto* lord = UserDataManagerClient::GetUserInfoBase();
  int room = GetCanBattleArmy();
  rows_.show(int(arms.size()), [&room](SolFortArmyItem& row, int) { room -= row.count->value(); });
  rows_.show(int(arms.size()), [&](SolFortArmyItem& row, int i) {
    row.count->SetRange(0, int(std::min<std::int64_t>(lord->*arms[std::size_t(i)].owned, room + row.count->value())));
  });
}

void Page_Fort::OnAddArmyBtnClick() {
  HOTFIX(this);
  std::array<int, 3> sent{};
  rows_.show(int(arms.size()), [&sent](SolFortArmyItem& row, int i) { sent[std::size_t(i)] = row.count->value(); });
  if (sent != std::array<int, 3>{}) GameMsgHandler::SendExile_DefenseSoldiers(sent[0], sent[1], sent[2]);
}
