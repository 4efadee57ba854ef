/*
 * Uses, sells and combines items, and handles the resource items that can be used or bought
 * outside the bag. Two values connect a request with its answer: IsUseTreasureBox in BagSystem and
 * CurEUseEffect in GeneralSpeedDataPro. The request functions set them, and the handlers read them
 * to decide which screen gets the result. Answers about the bag replace its whole content before
 * anything else is decided.
 */
#include "handlers/Item.h"

#include "app/MessageDispatcher.h"
#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "data/tables/items.h"
#include "features/exile/ExileArmyManager.h"
#include "handlers/Shop.h"
#include "net/Handlers.h"
#include "stores/BagSystem.h"
#include "stores/GeneralSpeedDataPro.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

// --- the bag ------------------------------------------------------------------------------------------------------------

constexpr auto keepBag = [](const auto& answer) { UserDataManagerServer::SetUserBagData(answer.body.ListItem); };

// True if the player still owns the item that he has chosen in the bag.
bool chosenItemLasts() {
  const auto& chosen = BagSystem::Instance().Now_Select_Item_Info;
  // Tests `chosen` first, because nothing may be selected and it can't be dereferenced then.
  return chosen && UserDataManagerClient::GetItemNumer(chosen->Id) > 0;
}

void openBag() {
  auto& ui = MainManager::UI();
  // Leaves a bag that is already active alone, so it isn't opened twice.
  if (!ui.checkTargetUIActive("Page_bag")) ui.open("Page_bag");
}

void used(const Received<G2C_Item_Use>& answer) {
  // The bag must be stored first, because chosenItemLasts looks up the number that is left after
  // the use.
  keepBag(answer);
  const bool goesOn = chosenItemLasts();
  const auto* item = ConfigUtil::mConfigItemData[answer.body.Id];
  // An item that isn't in the table counts as effect 0.
  const auto effect = EUseEffect(item ? item->UseEffect : 0);

  // Reads the flag and clears it in one step, so that it applies to this answer only.
  const bool treasureBox = std::exchange(BagSystem::Instance().IsUseTreasureBox, false);
  // A treasure box sends its groups of awards to its own screen. Other items show the general
  // award, except for one effect, which gives just a prompt, and only if there are awards.
  if (treasureBox) MessageDispatcher::SendMessage(DispatcherName::UI_G2C_TreasureBox_Random, answer.body.ListListAward);
  else if (effect != EUseEffect::充值势力宝箱) MainManager::OpenUI().OpenGeneralAward(answer.body.ListAward);
  else if (!answer.body.ListAward.empty()) prompt("RechargeBox_tips_1");

  // Returns to the bag when the chosen item is used up, and after each treasure box.
  if (!goesOn || treasureBox) openBag();
  if (effect == EUseEffect::随机迁城令) {
    prompt("LangIns190527_042");
    ExileArmyManager::Instance().EnterExileAfterMsgRecive(-1, -1);  // the client may not know yet where the base is now
  }
}

void sold(const Received<G2C_Item_Sell>& answer) {
  keepBag(answer);
  // While some of the chosen item is left, no screen changes.
  if (!chosenItemLasts()) openBag();
}

// --- resource items -----------------------------------------------------------------------------------------------------

constexpr auto keepItems = [](const auto& answer) { GeneralSpeedDataPro::Instance().ListItem = answer.body.ListItem; };

void resourcesListed(const Received<G2C_Item_ResourcesList>& answer) {
  auto& speed = GeneralSpeedDataPro::Instance();
  // For march speed-ups, the answer goes straight to the screen of the army. The items aren't
  // stored and Page_GeneralSpeed stays closed.
  if (speed.CurEUseEffect == EUseEffect::行军加速道具)
    return MessageDispatcher::SendMessage(DispatcherName::Page_ExileArmySpeedup_ResourcesList, answer.body);
  keepItems(answer);
  speed.CurGeneralType = GeneralSpeedDataPro::materails;
  speed.TitleName = LanguageManager::GetTextByKey("LangResourceUse_01");
  MainManager::OpenUI().OpenWith("Page_GeneralSpeed", answer.body);
}

const Handlers handlers{
    on<G2C_Item_List>("Receive_C2G_Bag_List", keepBag).reads(),
    on<G2C_Item_Use>("Receive_C2G_Item_Use", used),
    acts<G2C_Item_Sell>("Receive_C2G_Item_Sell", sold),
    acts<G2C_Item_Compound>("ReciveItemCompound", keepBag).announce("UI_Item_Compound"),

    on<G2C_Item_ResourcesList>("Recive_Item_ResourcesList", resourcesListed).reads(),
    on<G2C_Item_ResourcesUse>("Recive_Item_ResourcesUse", keepItems)
        .announce("UI_local_ShowFaceInfo")
        .announce("UI_G2C_Item_ResourcesUse"),
    on<G2C_Item_ResourcesBuy>("Recive_Item_ResourcesBuy", keepItems)
        .announce("UI_G2C_Item_ResourcesBuy")
        .announce("Page_ExileArmySpeedup_Buy"),
};

}  // namespace

void GameMsgHandler::Send_Use_Item(const CLS_ItemInfo& info, int count, int type) {
  BagSystem::Instance().IsUseTreasureBox = false;  // resets the flag, because a refused request leaves it true
  send(C2G_Item_Use{.Id = info.Id, .Count = count});
}

void GameMsgHandler::Send_Sell_Item(const CLS_ItemInfo& info, int count) { send(C2G_Item_Sell{.Id = info.Id, .Count = count}); }

void GameMsgHandler::RequestTreasureBoxRandom(int itemId, int count) {
  // This call clears the flag, so the flag must be set after it, not before.
  Send_Use_Item({.Id = itemId}, count, 1);
  BagSystem::Instance().IsUseTreasureBox = true;
}

void GameMsgHandler::RequestTreasureBoxBuyKey(int itemId, int count) { send_C2G_SHOP_BUY(itemId, count); }

void GameMsgHandler::Send_Item_ResourcesList(EUseEffect effect) {
  // Must be stored with the request, because resourcesListed chooses the screen by this value.
  GeneralSpeedDataPro::Instance().CurEUseEffect = effect;
  send(C2G_Item_ResourcesList{.Type = int(effect)});
}
