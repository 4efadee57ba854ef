/*
 * Lets the player mark generals for sale and sends their ids to the server after a confirmation.
 * open() resets the selection and the sort direction, then Init() builds the sorted list and fills
 * the portraits. Taps change only chosen_, which the portraits read for their frames, and
 * ClickSellOk() checks the selection against the list that Init() stored. While the dialog is
 * visible, GeneralsChanged runs Init() again, and the server's answer opens the award display.
 */
#include "features/generals/Com_WarriorSell.h"

#include <algorithm>

#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/WarriorHelper.h"
#include "data/player_news.h"
#include "data/tables/warriors.h"
#include "data/warrior_lists.h"
#include "handlers/Warrior.h"
#include "ui/OpenUIManager.h"

namespace {

// A general without a table row counts as quality 0, so he sorts below those with a positive
// quality.
int qualityOf(const Warrior& one) {
  const auto* row = ConfigUtil::mConfigWarriorData[one->ConfigId];
  return row ? row->Quality : 0;
}

}  // namespace

void Com_WarriorSell::OnLoadedUIObj() {
  ShowErjiTitle(Tran_Selltitle.node(), "LangIns20190521_15");
  setOnClick([this] { node().setActive(false); }, Btn_SellClose);
  setOnClick([this] { ClickSellOk(); }, Btn_SellOk);
  setOnClick(
      [this] {
        Descending = !Descending;
        Init(true);
      },
      Btn_Choosequality);
  listen<GeneralsChanged>([this] {
    // A hidden dialog skips the update, because open() builds the list anew anyway.
    if (node().activeSelf()) Init(false);
  });
  listen([](const G2C_Warrior_Sell& answer) { MainManager::OpenUI().OpenGeneralAward(answer.ListAward); });
}

void Com_WarriorSell::open() {
  node().setActive(true);
  // Init() clears the selection only if the list differs from the last one, so reopening with the
  // same generals would otherwise keep the old marks.
  chosen_.clear();
  Descending = true;
  Init(true);
}

void Com_WarriorSell::Init(bool fromStart) {
  auto all = UserDataManagerClient::GetWarriorData();
  std::erase_if(all, [](const Warrior& one) { return !WarriorHelper::isFree(*one); });
  // The second sort is stable and so keeps the ConfigId order among generals of equal quality.
  // With ConfigIds 2, 7 and 9 of qualities 3, 3 and 5, descending gives 9, 2, 7 and ascending
  // gives 2, 7, 9.
  std::ranges::stable_sort(all, {}, [](const Warrior& one) { return one->ConfigId; });
  std::ranges::stable_sort(all, {}, [this](const Warrior& one) { return Descending ? -qualityOf(one) : qualityOf(one); });
  // Ids are compared in order. Reversing the sort therefore clears the selection too if it moves
  // anyone, while a change of a general's level or lock doesn't.
  const auto id = [](const Warrior& one) { return one->Id; };
  // Clears the selection after any change of the list, because a selected general may no longer be in it.
  if (!std::ranges::equal(all, WarSellShowWarriorData, {}, id, id)) chosen_.clear();
  WarSellShowWarriorData = std::move(all);
  Img_Trianglequality->node().setScale({1, Descending ? 1 : -1, 1});
  Txt_Nobody.setActive(WarSellShowWarriorData.empty());
  mMyWarriorList.show(
      WarSellShowWarriorData,
      [this](Com_HeroHeadIconBig& icon, const Warrior& one) {
        icon.SetHeroHeadIcon(*one, [this, id = one->Id](const auto&, Node&) { WarriorOnClick(id); }, {});
        icon.SetChooseFrame(std::ranges::count(chosen_, one->Id) > 0);
      },
      fromStart);
  showChosen();
}

void Com_WarriorSell::showChosen() { Txt_Choose.say("LangIns20190521_18", chosen_.size()); }

void Com_WarriorSell::WarriorOnClick(std::int64_t id) {
  constexpr std::size_t most = 10;
  // Tries to remove the id first, so a general can still be deselected when ten are chosen. A
  // result of 0 means that he wasn't selected, and only then does the limit apply.
  if (std::erase(chosen_, id) == 0) {
    if (chosen_.size() >= most) return prompt(Util::StringFormat("LangIns20190521_124", most));
    chosen_.push_back(id);
  }
  if (mMyWarriorList) mMyWarriorList.refill();
  showChosen();
}

void Com_WarriorSell::ClickSellOk() {
  if (chosen_.empty()) return prompt("LangIns20190521_16");
  std::int64_t price = 0;
  OrderedMap<std::string, int> names;
  for (const auto& one : WarSellShowWarriorData) {
    if (std::ranges::count(chosen_, one->Id) == 0) continue;
    // One locked general stops the whole sale, and the others aren't offered without him.
    if (one->Lock) return MainManager::UI().ShowPopUp("LangIns20190521_125");
    if (const auto* row = ConfigUtil::mConfigWarriorData[one->ConfigId]) price += row->SellPrice;
    ++names[WarriorHelper::nameOf(*one)];
  }
  // Refuses a sale that would leave the player without a fighter outside the selection.
  if (!UIDataManager::hasFighterBesides(chosen_)) return prompt("Warrior_OneMustStay");
  std::string sold;
  // Joins the names for the popup and gives a count only above one: two of A and one of B become
  // "A×2、B".
  for (const auto& [name, count] : names)
    sold += (sold.empty() ? "" : "、") + (count > 1 ? fmt::format("{}×{}", name, count) : name);
  // The popup keeps its own copy of the ids, so the sale matches the price and names it shows even
  // if the selection changes meanwhile.
  MainManager::UI().ShowPopUp(Util::StringFormat("LangIns20190521_126", price, chosen_.size(), sold), ePopUpType::TypeCancelOK,
                              [ids = chosen_] { GameMsgHandler::Send_C2G_Warrio_Sell(ids); });
}
