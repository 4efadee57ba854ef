/*
 * Lets the player pick a state and then one of its exile maps. OnLoadedUIObj connects the state
 * buttons to choose(), which fills the right side with the maps of that state. A tap on a map
 * requests its data and closes the screen.
 */
#include "features/exile/Page_ExileArmyMap.h"

#include "app/CommonTool.h"
#include "data/ConfigUtil.h"
#include "data/tables/countries.h"
#include "data/tables/world.h"
#include "handlers/Exile.h"
#include "stores/ExileArmyData.h"
#include "ui/UIManager.h"

static const Screen<Page_ExileArmyMap> screen;

void SolExileArmy::InitData(const ConfigArmyMap& map) {
  mCfg = &map;
  Txt_Name.say(map.Name);
  Img_Self.setActive(ExileArmyTool::IsInSameMap(ExileArmyData::Instance().mSelfExileIndex(), {map.State, map.Num}));
}

void Page_ExileArmyMap::OnLoadedUIObj() {
  ShowTitle(*Tran_TopBg, "LangIns_256");
  setOnClick([] { MainManager::UI().open("Page_CityCollect"); }, Btn_Collect);
  // Stops at the first missing number, so the buttons must be numbered from 1 without gaps;
  // choose() relies on that order.
  for (int id = 1; Node* button = Tran_MapNameAry->child("Tran_Namemap" + std::to_string(id)); ++id) {
    mStateItem.push_back(button);
    if (const auto* state = ConfigUtil::mConfigStateData.find(id))
      CommonTool::SetString(*button->child("Txt_Name")->get<ui::Text>(), state->Name);
    button->find("Image/belongsType")->setActive(id == ExileArmyData::Instance().mSelfExileIndex().StateId);
    setOnClick([this, id] { choose(id); }, *button);
  }
  Tran_right.setActive(false);
}

void Page_ExileArmyMap::choose(int stateId) {
  // Compares first and then counts up: for state 3, only the third button is marked.
  for (int id = 1; const auto& button : mStateItem) button->child("Choose")->setActive(id++ == stateId);
  const auto* state = ConfigUtil::mConfigStateData.find(stateId);
  if (!state) return;
  Tran_right.setActive(true);
  Txt_nametype.say(state->Name);
  const auto maps = ExileArmyData::GetExileArmyList(stateId);
  mExileArmyMap.show(maps, [&](SolExileArmy& row, const auto& entry, int index) {
    row.InitData(*entry);
    row.node().name = "SolExileArmy" + std::to_string(index);
    setOnClick(
        [this, &row] {
          // Reads mCfg at the time of the tap, so the request fits the map that the row shows
          // then.
          GameMsgHandler::SendExile_MapInfo(row.mCfg->State, row.mCfg->Num);
          MainManager::UI().CloseUI(*this);
        },
        row.node());
  });
}
