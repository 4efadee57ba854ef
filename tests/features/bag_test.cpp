// Tests the bag's screen. Uses the game's real layouts.
#include "engine/input.h"
#include "engine/ui/dropdown.h"
#include "features/bag/Page_bag.h"
#include "handlers_fixture.h"
#include "protocol/economy/Equip.h"
#include "protocol/economy/Item.h"
#include "stores/BagSystem.h"
#include "tables_fixture.h"
#include "ui/EquipList.h"
#include "ui/UIManager.h"
#include "ui/equip_questions.h"

namespace {

class Bag : public WithHandlers {
protected:
  static bool shows(std::string_view screen) { return MainManager::UI().checkTargetUIActive(screen); }
  // The path starts at the page's root node. The page must be open and the path must exist, as
  // neither pointer is checked.
  static Node& find(std::string_view path) { return *MainManager::UI().GetTargetUI("Page_bag")->mUIShowObj->find(path); }
  void tap(std::string_view path) {
    input().tap(find(path));
    frames(4);
  }
  // The page must be open before the list arrives. Requests sent up to then are cleared, so that
  // `sent` holds only what a later tap causes.
  void open(const std::vector<CLS_ItemInfo>& items) {
    MainManager::UI().OpenUI("Page_bag", EUIOderType::StackUI);
    frames(4);
    receive(G2C_Item_List{items});
    frames(4);
    sent.clear();
  }
};

TEST_F(Bag, TheUseButtonDependsOnTheKindOfItem) {
  struct Case {
    const char* columns;
    int count;
    const char* outcome;
  };
  // The question for an amount needs both CanUseBatch and more than one item, and CanUse = 2 skips
  // it. An EffectTime leads to another place even if the item could be used in a batch, but with
  // UseEffect 411 the item is used directly.
  const Case cases[]{
      {"CanUse = 1, CanUseBatch = 1", 1, "used"},
      {"CanUse = 1, CanUseBatch = 1", 2, "asks how many"},
      {"CanUse = 2, CanUseBatch = 1", 2, "used"},
      {"CanUse = 1, CanUseBatch = 1, EffectTime = 'nowhere'", 2, "leads elsewhere"},
      {"CanUse = 1, UseEffect = 411, EffectTime = 'nowhere'", 2, "used"},
      {"CanUse = 1, UseEffect = 901", 1, "refused"},   // without a fort, the player has no base that could move
      {"CanUse = 1, UseEffect = 1001", 1, "refused"},  // a player without a clan can't use a clan chest
  };
  for (const auto& [columns, count, outcome] : cases) {
    SCOPED_TRACE(columns);
    // The columns are pasted into the row of item 5. Doubled braces stand for single ones in fmt.
    giveTable("ConfigItem", fmt::format("['5'] = {{Id = 5, Name = 'thing', Icon = 'icon_ore', Quality = 1, {}}}", columns));
    open({{.Id = 5, .Count = count}});
    frames(15);  // new controls take no taps for a moment where the player has just tapped
    tap("Tran_Item/Tran_item_info_area/Tran_buttons/Btn_use");
    const bool used = sent == Names{"C2G_ITEM_USE"}, panel = find("Tran_Item/Tran_Use_Item").active();
    // The request is checked first, then the panel and the dialogs; whatever shows none of them
    // counts as "leads elsewhere". No case expects "asks whether", but the name makes a failure
    // readable if that dialog appears.
    const std::string happened = used                          ? "used"
                                 : panel                       ? "asks how many"
                                 : shows("Page_popUpShop")     ? "asks whether"
                                 : shows("Page_HurryTemplate") ? "refused"
                                                               : "leads elsewhere";
    EXPECT_EQ(happened, outcome);
    // A panel or dialog left open would be taken for the outcome of the next case.
    MainManager::UI().closeAllUIInRoot(EUIDestroyType::Destroy_Dont);
    frames(10);
  }
}

// A stack stays chosen while items are left in it. If the player has sold the whole stack, the first stack is chosen instead. If
// he has used it up, no stack is chosen.
TEST_F(Bag, AStackStaysChosenUntilItIsEmpty) {
  giveTable("ConfigItem", R"(['5'] = {Id = 5, Name = 'ore', Icon = 'icon_ore', Quality = 1, Level = 1, SellPrice = 3},
                             ['6'] = {Id = 6, Name = 'hide', Icon = 'icon_hide', Quality = 1, Level = 9, CanUse = 1})");
  open({{5, 10}, {6, 1}});
  const auto name = [] { return find("Tran_Item/Tran_item_info_area/Txt_Info_Item_name").get<ui::Text>()->text(); };
  const auto count = [] { return find("Tran_Item/Tran_item_info_area/Txt_info_item_num").get<ui::Text>()->text(); };
  EXPECT_EQ(name(), "ore");  // the list is in the server's order until the player sorts it
  auto& order = *find("Tran_Item/Drop_down").get<ui::Dropdown>();
  // Back at value 0 the list is sorted by level, so hide with level 9 moves ahead of ore with
  // level 1.
  order.setValue(1);
  order.setValue(0);
  EXPECT_EQ(name(), "hide");  // sorted by level, highest first
  // Finds the cell by item id, since ore is no longer in the first place after sorting.
  input().tap(*MainManager::UI().GetTargetUI<Page_bag>()->cellOf(5)->find("Btn_Icon"));
  frames(4);
  // The answer to a sale lists the stacks that remain. Ore still has 4 items, so it stays chosen
  // although hide comes first.
  receive(G2C_Item_Sell{{{5, 4}, {6, 1}}});
  EXPECT_EQ(name() + count(), "ore4");
  // Ore is missing from the answer, so its stack is gone and the choice falls to hide.
  receive(G2C_Item_Sell{{{6, 1}}});
  EXPECT_EQ(name() + count(), "hide1");
  // Ore comes back, but hide stays chosen, so the button uses hide. Its last item is then gone,
  // and although ore remains, it must not be chosen in its place.
  receive(G2C_Item_List{{{5, 4}, {6, 1}}});
  tap("Tran_Item/Tran_item_info_area/Tran_buttons/Btn_use");
  receive(G2C_Item_Use{.Id = 6, .ListItem = {{5, 4}}});
  EXPECT_FALSE(find("Tran_Item/Tran_item_info_area").active());  // the item's details and buttons are hidden
}

TEST_F(Bag, SellsAsManyItemsAsThePlayerHasChosen) {
  giveTable("ConfigItem", "['5'] = {Id = 5, Name = 'ore', Icon = 'icon_ore', Quality = 1, SellPrice = 3}");
  open({{5, 10}});
  tap("Tran_Item/Tran_item_info_area/Tran_buttons/Btn_sold");
  frames(15);
  input().tap(*find("Tran_Item/Tran_Sell_item").findDeep("Btn_sold_out"));
  confirm();
  // The amount was left as the panel offers it, so 1 item is sold and not the whole stack of 10.
  EXPECT_EQ((refuse<C2G_Item_Sell, G2C_Item_Sell>().Count), 1);
}

TEST_F(Bag, TheSortOrderAppliesToEveryTab) {
  giveTable("ConfigItem", R"(['5'] = {Id = 5, Name = 'ticket', Icon = 'icon_ore', Quality = 1},
                             ['6'] = {Id = 6, Name = 'ore', Icon = 'icon_ore', Quality = 1, BagLabel = 3},
                             ['7'] = {Id = 7, Name = 'jade', Icon = 'icon_ore', Quality = 4, BagLabel = 3})");
  open({{5, 1}, {6, 1}, {7, 1}});
  // The order is chosen on the first tab and must still hold after changing to the last one. There
  // the server's order would show ore first, but jade has the higher quality.
  find("Tran_Item/Drop_down").get<ui::Dropdown>()->setValue(1);
  input().tap(*find("Tran_title_tips_group").children().back()->child("Tog_tips"));
  frames(4);
  EXPECT_EQ(find("Tran_Item/Tran_item_info_area/Txt_Info_Item_name").get<ui::Text>()->text(), "jade");
}

TEST_F(Bag, ATabHasADotIfAnItemCanBeUsedOrCombined) {
  giveTable("ConfigItem", R"(['5'] = {Id = 5, BagLabel = 3, CanUse = 1, NeedRedPoint = 1},
                             ['6'] = {Id = 6, BagLabel = 4, GoodsType = 301, CompoundNumber = 10})");
  // Makes one character for each of the four tabs, "*" for a dot, so a failure shows at once which
  // tab is wrong.
  const auto dots = [](std::vector<CLS_ItemInfo> items) {
    UserDataManager::Instance().UserBagClsItemInfos = std::move(items);
    std::string marks;
    for (int tab = 0; tab < 4; ++tab) marks += BagSystem::hasDot(UIBagLabel(tab)) ? '*' : '-';
    return marks;
  };
  // The tab's number differs from BagLabel: label 3 marks the first tab and label 4 the third.
  // Nine pieces of item 6 are one too few to combine, ten are enough.
  EXPECT_EQ(dots({{5, 1}, {6, 9}}), "*---");
  EXPECT_EQ(dots({{6, 10}}), "--*-");
}

TEST_F(Bag, ListsWornEquipmentFirst) {
  giveTable("ConfigEquip", R"(['1'] = {Id = 1, EquipType = 11, Quality = 3}, ['2'] = {Id = 2, EquipType = 81, Quality = 5},
                              ['3'] = {Id = 3, EquipType = 12, Quality = 6})");
  auto& player = UserDataManager::Instance();
  const auto piece = [](std::int64_t id, int row, int level) {
    return CLS_EquipInfo{.Id = id, .ConfigId = row, .Intensify = level};
  };
  // Piece 13 has the highest level and quality but EquipType 12, which isn't among the arms, so it
  // must not appear in either order.
  for (const auto& one : {piece(10, 1, 0), piece(11, 1, 7), piece(12, 2, 2), piece(13, 3, 9)})
    player.WarriorEquip.insert(one.Id, std::make_shared<CLS_EquipInfo>(one));
  CLS_WarriorInfo general{.MarkName = "赵云", .AdvanceLv = 4, .IntensifyId = 1};
  // A worn piece is held by its general and not by WarriorEquip, so the list has to join both
  // sources.
  general.DictEquiped[11] = piece(14, 1, 0);
  player.WarriorData.push_back(std::make_shared<CLS_WarriorInfo>(general));

  MainManager::UI().OpenUI("Page_bag", EUIOderType::StackUI);
  frames(4);
  auto& list = *find("Tran_Equip/Tran_EquipList").get<EquipList>();
  find("Tran_Equip").setActive(true);
  const auto order = [&] {
    std::vector<std::int64_t> ids;
    for (const auto& one : list.pieces()) ids.push_back(one.mInfo->Id);
    return ids;
  };
  using Ids = std::vector<std::int64_t>;
  list.open(EquipList::Arms);
  // The worn piece 14 leads in spite of level 0. The others follow by level: 7, 2, 0.
  EXPECT_EQ(order(), (Ids{14, 11, 12, 10}));
  // Without an id, open() selects the first row, the worn piece. The text joins the general's name
  // and his AdvanceLv.
  EXPECT_EQ(list.selected()->EquipedWarriorNameAndItsyLv, "赵云 + 4");
  list.open(EquipList::Arms, 10);
  list.sortBy(EquipList::Order::Quality);
  // Quality puts 12 (5) before 11 and 10 (both 3), and level decides between equals. The worn
  // piece stays first, and the selected piece 10 stays selected.
  EXPECT_EQ(order(), (Ids{14, 12, 11, 10}));
  EXPECT_EQ(list.selected()->mInfo->Id, 10);
  list.open(EquipList::Arms, 12);
  player.WarriorEquip.erase(12);
  list.refresh();
  EXPECT_EQ(list.selected()->mInfo->Id, 14);  // the equipment with id 12 is gone, so the first row is selected
}

TEST_F(Bag, TakesApartOnlyTheQualitiesThatThePlayerHasChosen) {
  giveTable("ConfigEquip", "['1'] = {Id = 1, Quality = 2}, ['2'] = {Id = 2, Quality = 3}");
  for (const int id : {1, 2})
    UserDataManager::Instance().WarriorEquip.insert(id, std::make_shared<CLS_EquipInfo>(CLS_EquipInfo{.Id = id, .ConfigId = id}));
  equipQuestions::takeApartByQuality();
  frames(20);
  const auto& question = *MainManager::UI().GetTargetUI("Page_BatchResolve")->mUIShowObj;
  // Toggle_1 stands for quality 2, so the number in its name is not the quality that is sent.
  // Equipment of quality 3 is owned too but must not be in the request.
  question.findDeep("Toggle_1")->get<ui::Toggle>()->setOn(true);
  input().tap(*question.findDeep("Btn_Confirm"));
  confirm();
  EXPECT_EQ((refuse<C2G_Equip_ResolveQuality, G2C_Equip_ResolveQuality>().ListQuality), std::vector{2});
}

}  // namespace
