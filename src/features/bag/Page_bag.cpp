/*
 * Switches the bag between its tabs and keeps the visible one up to date. Tab taps and navigation
 * links both end in ClickItemTips(), which stores the choice, redraws the tabs and opens either
 * the item list or the equipment list. Changes to the player's belongings go through
 * refreshContent() instead, which updates the open tab without opening it anew.
 */
#include "features/bag/Page_bag.h"

#include "data/player_news.h"
#include "data/screen_state.h"
#include "handlers/Item.h"
#include "ui/Com_LittleRedDot.h"
#include "ui/TextColorManager.h"
#include "ui/chosen_tab.h"

static const Screen<Page_bag> screen;

using enum UIBagLabel;

namespace {

struct Tab {
  UIBagLabel label;
  const char* name;  // text key
};
// Soltips::show() uses the label's value as an index into this table, so the entries must stay in
// the order of the enum's values.
constexpr Tab allTabs[]{{道具, "道具"}, {装备, "装备"}, {武将碎片, "武将碎片"}, {材料, "材料"}};

// Returns the tab that has this name in navigation links, or `otherwise` if the name is unknown.
UIBagLabel linked(std::string_view word, UIBagLabel otherwise) {
  if (word == "equip") return 装备;
  if (word == "item") return 道具;
  if (word == "material" || word == "book") return 材料;
  if (word == "WarriorChip") return 武将碎片;
  return otherwise;
}

}  // namespace

// --- tabs ---------------------------------------------------------------------------------------------------------------

void Soltips::show(UIBagLabel label, bool chosen) {
  constexpr int bright = 110, dim = 111;  // indices of text colours
  Tog_tips->setOn(chosen);
  Txt_tips.say(allTabs[std::size_t(label)].name);
  Txt_tips->setColor(TextColorManager::GetColorByIndex(chosen ? bright : dim));
  ShowRedHot(BagSystem::hasDot(label));
}

void Soltips::ShowRedHot(bool show) { Com_LittleRedDot::Show(*this, Tog_tips.node(), show, 0, {60, 20}); }

void Page_bag::showTabs() {
  tabs_.show(int(std::size(allTabs)), [this](Soltips& tab, int index) {
    const auto label = allTabs[std::size_t(index)].label;
    setOnClick(
        [this, label] {
          // A tap on a tab starts the equipment list at the weapons. This must precede
          // ClickItemTips(), which reads the stored value when it loads the list.
          chosenTab<EquipList::EItensifyType>(*this) = EquipList::Arms;
          ClickItemTips(label);
        },
        tab.Tog_tips);
    tab.show(label, label == now_label);
  });
}

void Page_bag::ClickItemTips(UIBagLabel label) {
  // Stored outside the screen's own field as well, so that OnLoadedUIObj() can restore the tab.
  now_label = chosenTab<UIBagLabel>(*this) = label;
  showTabs();
  Tran_Item.setActive(label != 装备);
  Tran_Equip.setActive(label == 装备);
  if (label == 装备) Tran_Equip->LoadEquipInfo();
  else Tran_Item->show(label);
}

// --- screen -------------------------------------------------------------------------------------------------------------

void Page_bag::OnLoadedUIObj() {
  ShowTitle(*Tran_TopBg, "LangBag_11");
  listen<BelongingsChanged>([this] { refreshContent(); });
  // Must come before onRefresh(), which falls back to this tab if no link names another.
  now_label = chosenTab<UIBagLabel>(*this);
  onRefresh({});  // shows the stored items until the server's answer arrives
  GameMsgHandler::Send_GetBagInfo();
}

void Page_bag::onRefresh(const Payload&) { ClickItemTips(linked(UIDataManager::takeLink().tab, now_label)); }

void Page_bag::refreshContent() {
  // The tabs are redrawn too, because their red dots depend on the items.
  showTabs();
  if (now_label == 装备) Tran_Equip->Tran_EquipList->refresh();
  else Tran_Item->refresh();
}
