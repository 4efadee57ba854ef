/*
 * Shows the generals of one pack type as a list of portraits and passes a tap to the callback of
 * whoever opened it. WarriorData holds the filter and the filtered list. After a change of filter
 * or pack type, SetScreeningWarList therefore runs first and show(true) second, because show()
 * only reads the stored list. GeneralsChanged and LordChanged lead to show(false). Buying space
 * runs separately, through a popup and a request to the server.
 */
#include "features/generals/Com_WarriorPack.h"

#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/level_row.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/tables/warriors.h"
#include "features/generals/general_looks.h"
#include "handlers/Shop.h"
#include "handlers/Warrior.h"
#include "protocol/core/player_flags.h"
#include "stores/WarriorData.h"

namespace {

int flag(EFlagInt which) { return lordMisc()[which]; }

}  // namespace

void Com_WarriorPack::OnLoadedUIObj() {
  mMyWarriorList.replacesLost = mMyWarriorList.choosesFirst = false;
  mMyWarriorList.fill = [this](Com_HeroHeadIconBig& icon, const Warrior& warrior, bool isChosen) {
    // Captures the id and not the general, so the handler doesn't depend on the list entry it was
    // made from.
    const auto clicked = [this, id = warrior->Id](const auto&, Node&) { ClickHeroItemEvent(id); };
    icon.SetHeroHeadIcon(*warrior, clicked, {.openState = openState, .isNew = !onMarket_});
    icon.SetChooseFrame(isChosen);
  };
  filter->load(WarriorData::Instance().filter, [this] {
    WarriorData::Instance().SetScreeningWarList();
    show(true);
  });
  setOnClick([this] { CllickAddWarMaxNum(); }, Btn_AddWarNum);
  listen<GeneralsChanged, LordChanged>([this] { show(false); });
}

void Com_WarriorPack::OnRelease() {
  // The filter lives in a shared store and would outlast this list, so it is reset and the stored
  // list is rebuilt without it.
  WarriorData::Instance().filter = {};
  WarriorData::Instance().SetScreeningWarList();
}

void Com_WarriorPack::SetInitialWarriorPack(WarriorPackType warPackType, bool openWarriorItemStat, Clicked ClickEvent) {
  // The pack type must be set before the list is rebuilt. The callback and the two flags must be
  // set before show(true), because filling the portraits reads them.
  UIDataManager::CurrentWarrioDataSyste = warPackType;
  WarriorData::Instance().SetScreeningWarList();
  openState = openWarriorItemStat;
  ClickHeroItemEvent = std::move(ClickEvent);
  onMarket_ = warPackType == WarriorPackType::Market;
  Tran_PackUp.setActive(!onMarket_);
  show(true);
}

void Com_WarriorPack::show(bool fromStart) {
  // Counts the player's generals, including those whom the filter or the pack type leaves out.
  Txt_HeroNum.show(packCountText(int(UserDataManagerClient::GetWarriorData().size())));

  const auto& pack = WarriorData::Instance().WarPackShowWarriorData;
  Txt_Nobody.setActive(pack.empty());
  if (fromStart) mMyWarriorList.open(pack, chosen_);
  else mMyWarriorList.update(pack);
}

void Com_WarriorPack::choose(std::int64_t id) {
  chosen_ = id;
  mMyWarriorList.choose(id);
}

// --- more space ---------------------------------------------------------------------------------------------------------

void Com_WarriorPack::CllickAddWarMaxNum() {
  const auto& steps = ConfigUtil::mConfigWarriorBagData;
  const auto* bought = levelRow(steps, flag(EFlagInt::武将背包当前已买ID));
  // After a purchase, NextId leads to the next step, and the last step has none to find. Without a
  // row for a purchase, the first step is offered. The size check covers an empty table, where
  // begin() has no row to give.
  const auto* offered = bought ? steps.find(bought->NextId) : steps.begin();
  if (!offered || steps.size() == 0) return prompt("LangWarrior_63");

  const auto buy = [id = offered->id, price = offered->SugarCost] {
    // Compares the silver when the player confirms, because the amount can change while the popup
    // is open.
    if (lord().Silver < price) return prompt("LangWarrior_64");
    GameMsgHandler::Send_Shop_BuyWarriorBag(id);
  };
  // WarriorBag is a total, so the popup subtracts the current limit: a row with 120 and a limit of
  // 100 give 20 more places.
  MainManager::UI().ShowPopUp(
      Util::StringFormat("WuJiang_BuyBox", offered->SugarCost, offered->WarriorBag - flag(EFlagInt::武将背包上限)),
      ePopUpType::TypeOKCancel, buy);
}
