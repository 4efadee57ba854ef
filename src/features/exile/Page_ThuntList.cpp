/*
 * Lists the stored treasures, first from the data at hand and again after each answer with the
 * hunt's state. Each row can take the player to its treasure on the map.
 */
#include "features/exile/Page_ThuntList.h"

#include "data/tables/world.h"
#include "features/exile/ExileArmyManager.h"
#include "features/exile/hunt_looks.h"
#include "handlers/Thunt.h"
#include "net/ScreenRequests.h"
#include "stores/ExileArmyTool.h"
#include "stores/ThuntData.h"

static const Screen<Page_ThuntList> screen{EUIOderType::SupUI};

using namespace huntLooks;

void SolThuntInfoList::OnLoadedUIObj() {
  // Set once per row. It reads `uid_` at the click, so it follows the treasure that InitData()
  // stored last.
  setOnClick([this] { MainManager::ExileArmy().goToTreasure(uid_); }, Btn_Go);
}

void SolThuntInfoList::InitData(const CLS_ThuntInfoTreasure& data) {
  uid_ = data.TreasureUid;
  const auto& grade = ThuntData::GetThuntCfg(data.Level);
  showGrade(Txt_RankText1, data.Level);
  Img_Res.show(grade.Resource);
  Txt_Text2.show(ExileArmyTool::mapName(data.Pos));
  Tran_RankAward.show(data.ListAward);
  // Without a player's army there the flag is hidden and Txt_T5 is shown instead.
  const bool held = data.SeizeArmyCount > 0;
  Txt_T5.setActive(!held);
  showCountry(Img_Coutry, held ? data.SeizeCountryId : 0);
  Txt_T4.say("MoJin_17", data.SeizeArmyCount, grade.DefenderNum);
}

void Page_ThuntList::OnLoadedUIObj() {
  ShowErjiTitle(*Tran_ErjiDing, "MoJin_1");
  setOnClick(closer(), Btn_Close);
  listen<G2C_Thunt_Info>([this] { show(); });
  listen<G2C_Thunt_TreasureNotify>([this] { ScreenRequests::Instance().refreshSoon(*this); });
  // Shows what is already stored while the answer to the request below is pending.
  show();
  GameMsgHandler::Send_Thunt_Info();
  Txt_InctrolTxt.show(awardsLeftText());
  everySecond([this] { Txt_DesTxt.show(huntEndsText("title_Function_TreasureHunt_Tips_01")); });
}

void Page_ThuntList::show() {
  std::vector<CLS_ThuntInfoTreasure> treasures;
  for (const auto& [uid, treasure] : ThuntData::Instance().mDictTreasure) treasures.push_back(treasure);
  Txt_Empty.setActive(treasures.empty());
  // The rows get copies of the records, independent of later changes to the store.
  mScroll.show(std::move(treasures), &SolThuntInfoList::InitData);
}
