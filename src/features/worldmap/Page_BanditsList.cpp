/*
 * Lists the living bandits and lets the player replace them all. The stored data is drawn at once,
 * then a request goes to the server, and each UI_BanditsInfo_refresh event builds the list again
 * from MapEventData.
 */
#include "features/worldmap/Page_BanditsList.h"

#include <algorithm>

#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/tables/world.h"
#include "features/worldmap/bandit_panels.h"
#include "handlers/Bandits.h"
#include "stores/MapEventData.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameHelper.h"

static const Screen<Page_BanditsList> screen{EUIOderType::SupUI};

void Page_BanditsList::OnLoadedUIObj() {
  setOnClick(closer(), Btn_CheckpointInformationClose);
  setOnClick(bandits::buyAttempts, Btn_Add);
  setOnClick(replaceBandits, Btn_Refresh);
  listen(DispatcherName::UI_BanditsInfo_refresh, [this] { refreshData(); });
  refreshData();
  GameMsgHandler::Send_Bandits_Info();
}

void Page_BanditsList::refreshData() {
  Txt_Num.show(bandits::attempts());
  std::vector<CLS_BanditsArmyInfo> armies;
  for (const auto& [uid, army] : MapEventData::Instance().GetBanditsDict()) armies.push_back(army);
  Txt_Empty.setActive(armies.empty());
  // Sorts in descending order: armies in a fight first, then by Choice, then by Quality. For
  // example, (true, 0, 0) comes before (false, 5, 9). An army without a table row counts as 0 for
  // both numbers, and equal armies keep the order of the dictionary.
  std::ranges::stable_sort(armies, std::greater(), [](const CLS_BanditsArmyInfo& army) {
    const auto* row = ConfigUtil::mConfigMapEnemyDataData.find(army.ConfigId);
    return std::tuple(army.IsFight, row ? row->Choice : 0, row ? row->Quality : 0);
  });
  mBanditsList.show(armies, &SolBanditsInfo::Init);
}

// Asks the player whether to replace all bandits with new ones. This costs a token; if he has none, he must buy some.
void Page_BanditsList::replaceBandits() {
  using UIDataManager::constant;
  const int token = constant(EGlobalId::匪寇怪物刷新消耗道具), held = UserDataManagerClient::GetItemNumer(token);
  if (held == 0) {
    GameHelper::ShowComPurchaseWindow()
        .LoadItemInfo(token, EAwardType::道具, constant(EGlobalId::匪寇怪物单次购买刷新令数量))
        .LoadIngotInfo(constant(EGlobalId::匪寇怪物刷新消耗元宝))
        .SetSureBtnClickCallback([] { GameMsgHandler::Send_Bandits_Reset(); });
    return;
  }
  MainManager::UI().ShowPopUp(Util::StringFormat("bandits__refresh_caution", held), ePopUpType::TypeCancelOK, [] {
    // Reads the bandits again after the player confirms, because a fight may have begun while the
    // message was open. One army in a fight is enough to block the replacement.
    const auto living = MapEventData::Instance().GetBanditsDict();
    if (std::ranges::none_of(living, [](const auto& army) { return army.second.IsFight; })) GameMsgHandler::Send_Bandits_Reset();
    else MainManager::UI().ShowPopUp("BattleRobber_fall2", ePopUpType::TypeCancelOK);
  });
}
