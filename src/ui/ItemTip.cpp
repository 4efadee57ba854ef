/*
 * Fills an item tip from the item's table row and lists the places that give the item. showItem()
 * sets ItemSheet, which the count refresh reads again on each BagChanged. A tap on a row's link
 * reaches enter(), which opens a story battle, follows a navigation link or, with
 * StrengthenToSweep set, requests the station's data first. In that last case awaitedStation
 * connects the request with ReceiveStoryLevelInfoMsg(), which opens the battle when the answer
 * arrives.
 */
#include "ui/ItemTip.h"

#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "data/tables/items.h"
#include "data/tables/levels.h"
#include "handlers/Item.h"
#include "handlers/Station.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/TextColorManager.h"

void ItemTip::OnLoadedUIObj() {
  FloatingTip::OnLoadedUIObj();
  listen<BagChanged>([this] { RefreshItemNumText(); });
  listen<G2C_Station_Info>([this] { ReceiveStoryLevelInfoMsg(); });
}

bool ItemTip::showItem(std::int32_t itemId) {
  ItemSheet = ConfigUtil::mConfigItemData[itemId];
  if (!ItemSheet) return false;
  ComIcon->SetIcon(itemId, EAwardType::道具, Com_PropIcon::ClickType::None);
  Txt_ItemName.say(ItemSheet->Name);
  Txt_ItemName->setColor(TextColorManager::GetColorByQuality(ItemSheet->Quality));
  AllLinkList = sourcesOf(*ItemSheet);
  MateChapterScroll.show(
      AllLinkList,
      [this](SolTujingChapter& row, const auto& entry) {
        row.SetData(entry);
        row.ClickEnter = [this](const LinkData& source, const std::string& link) { enter(source, link); };
      },
      MateChapterScroll.switchTo(itemId));
  Txt_NoSource.setActive(AllLinkList.empty());
  RefreshItemNumText();
  return true;
}

void ItemTip::RefreshItemNumText() {
  // ItemSheet is null until showItem() finds an item, and BagChanged can arrive before that; the
  // count then stays hidden.
  const bool counted = ItemSheet && (ItemSheet->BagLabel == 2 || ItemSheet->BagLabel == 3);
  Txt_ItemCount.setActive(counted);
  if (counted)
    Txt_ItemCount.show(LanguageManager::GetTextByKey("LangEvents_05") +
                       std::to_string(UserDataManagerClient::GetItemNumer(ItemSheet->Id)));
}

// Opens the place where the player can get the item. If he needs the item for an upgrade and gets it in a battle of the story,
// opens this battle directly. Otherwise follows the navigation link.
void ItemTip::enter(const LinkData& source, const std::string& link) {
  auto& manager = MainManager::UI();
  for (const char* coveringScreen : {"Page_RushAward", "Page_StoryChapt", "Page_TreasureBox"})
    if (manager.GetTargetUI(coveringScreen, false)) manager.CloseUI(coveringScreen);
  const auto* station = source.mType == ELinkType::Station ? ConfigUtil::mConfigStationData[source.mLinkId] : nullptr;
  // Clears the flag even if the source is a feature, so that it can't affect a later tap.
  if (std::exchange(UIDataManager::choices().UpgradethenToSweep, false) && station) {
    MainManager::OpenUI().OpenStoryChapter(int(EUIOderType::SupUI), station->Id);
  } else if (station && UIDataManager::choices().StrengthenToSweep) {
    awaitedStation = station->Id;
    // Returns without closing the tip, because the tip must still be there to receive the answer.
    return GameMsgHandler::Send_C2G_Station_Info(station->SectionID);
  } else {
    // Closes all dialogs, because they would cover the link's target.
    for (auto* top = manager.GetTopUI(); top && top->mUIOderTypeType == EUIOderType::SupUI; top = manager.GetTopUI())
      manager.CloseUI(*top);
    MainManager::Goto().OnGoTo(link);
  }
  CloseDecpTip();
}

void ItemTip::ReceiveStoryLevelInfoMsg() {
  // Taking the id resets it to 0, so a G2C_Station_Info that this tip didn't ask for is ignored,
  // and one request opens one battle.
  const int station = std::exchange(awaitedStation, 0);
  if (station == 0) return;
  logs::info("打开剧情关卡!");
  UIDataManager::choices().StrengthenToSweep = false;
  MainManager::OpenUI().OpenStoryChapter(int(EUIOderType::SupUI), station);
  CloseDecpTip();
}
