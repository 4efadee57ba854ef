/*
 * Tests the floating tips for equipment and items: their texts, their buttons, and when they
 * close. Tips are opened through FloatingTip::open on the page of WithScreen and filled by
 * CreatDecTip or a similar call. Some tests change the player's belongings through
 * UserDataManagerServer while tips are open, which must update or close them. The tables given in
 * a test replace the general belongings where exact names and numbers matter.
 */
#include "data/UserDataManagerServer.h"
#include "data/tables/items.h"
#include "engine/input.h"
#include "screen_fixture.h"
#include "tables_fixture.h"
#include "ui/Com_DecTip.h"
#include "ui/Com_DecTipItem.h"
#include "ui/LinkData.h"

namespace {

class Tips : public WithScreen {
protected:
  Tips() { giveBelongings(); }

  void tap(Node& node) {
    input().tap(node);
    frames(4);
  }
  void tapBeside() {
    input().tap(glm::vec2(3, 3));
    frames(4);
  }
  // Joins the texts of active nodes, separated by "|", so a test can search for a part without
  // knowing the layout.
  static std::string bodyOf(const Com_DecTip& tip) {
    std::string texts;
    tip.mUIShowObj->findDeep("RecTran_contentPanel")->visit([&](Node& node) {
      if (auto* text = node.get<ui::Text>(); text && node.active()) texts += text->text() + "|";
    });
    return texts;
  }
  static CLS_EquipInfo sword(float attack) {
    CLS_EquipInfo equip;
    equip.ConfigId = 2001;
    equip.CombatPropertyBase.insert(std::int32_t(EPassiveType::攻击), attack);
    return equip;
  }
};

TEST_F(Tips, ATapOutsideClosesAllTips) {
  const Ref<Com_DecTip> equip = FloatingTip::open<Com_DecTip>(page, place);
  const Ref<Com_DecTipItem> item = FloatingTip::open<Com_DecTipItem>(page, place);
  equip->CreatDecTip(sword(1));
  item->CreatDecTip(1001);
  // The Refs become empty when their tips are destroyed, which the checks below rely on.
  equip->CloseDecpTip();  // closes only this tip; a tap beside the tips must close all others
  frames(1);
  const Ref<Com_DecTip> another = FloatingTip::open<Com_DecTip>(page, place);
  tapBeside();
  EXPECT_FALSE(equip || item || another);
  EXPECT_FALSE(manager.PanelWindow().child("closePanel"));

  FloatingTip::open<Com_DecTipItem>(page, place).CreatDecTip(404);  // an unknown item opens no tip
  frames(2);
  EXPECT_EQ(DecTipData::Instance().count(), 0u);
}

// Open tips must show the player's current belongings. Otherwise he could try to wear equipment that he has already sold.
TEST_F(Tips, OpenTipsUpdateWithThePlayersBelongings) {
  giveTable("ConfigItem", R"(["1"] = {Id = 1, Name = "ore", Icon = "ore", Quality = 1, BagLabel = 3},
                             ["2"] = {Id = 2, Name = "steel", Icon = "ore", Quality = 2, BagLabel = 3, MaterialCompound = "21_1_5"})");
  UserDataManagerServer::SetUserBagData({{1, 9}});
  auto sold = sword(1);
  sold.Id = 7;
  sold.EquipType = int(EEquipType::武将武器);
  UserDataManagerServer::SetWarriorEquip({{7, sold}});
  auto& item = FloatingTip::open<Com_DecTipItem>(page, place);
  item.LoadInfo(2);
  // Gives the materials owned and needed, then the last digit of the item's own count. "9/5 0"
  // means 9 ore, of which 5 make one steel, and no steel yet.
  const auto numbers = [&] {
    const auto text = [&](const char* name) { return item.mUIShowObj->findDeep(name)->get<ui::Text>()->text(); };
    return text("Txt_num") + " " + text("Txt_ItemCount").substr(text("Txt_ItemCount").size() - 1);
  };
  EXPECT_EQ(numbers(), "9/5 0");
  UserDataManagerServer::SetUserBagData({{1, 4}, {2, 1}});
  // The texts are read without running a frame, so the change of the bag must update the tip
  // directly.
  EXPECT_EQ(numbers(), "4/5 1");

  const Ref<Com_DecTip> tip = FloatingTip::open<Com_DecTip>(page, place);
  tip->CreatDecTip(sold, Com_DecTip::Equip);
  // A change of the bag must not close the tip of a sword. It closes once the equipment with its
  // Id 7 is gone.
  UserDataManagerServer::SetUserBagData({});
  frames(1);
  EXPECT_TRUE(tip);
  UserDataManagerServer::SetWarriorEquip({});
  frames(1);
  EXPECT_FALSE(tip);
}

// The arrow appears only in the comparison, where 150.5 exceeds the worn 100. Suffix values are
// ten-thousandths, so 1250 is 12.50%. Rage is shown at half of that rate: 1000 gives 5.00%, not
// 10.00%.
TEST_F(Tips, EquipmentIsComparedWithTheWornPiece) {
  giveTable("ConfigEquipSuffix", R"(["1"] = {Id = 1, Name = "crit", Quality = 4}, ["2"] = {Id = 2, Name = "rage", Quality = 2})");
  giveTable("ConfigEquip", R"(["2001"] = {Id = 2001, Name = "sword", Icon = "sword", Quality = 6, IntensifyMax = 8})");
  giveTable("GlobalConfig", R"(["227"] = {Value = "0.5"}, ["305"] = {Value = "3|6|9"}, ["313"] = {Value = "3"})");
  auto& worn = FloatingTip::open<Com_DecTip>(page, place);
  worn.CreatDecTip(sword(100));
  EXPECT_EQ(bodyOf(worn).find("▲"), std::string::npos);

  auto better = sword(150.5f);
  better.ListSuffix = {{1, std::int32_t(EPassiveType::暴击), 1250}, {2, std::int32_t(EPassiveType::出场怒气), 1000}};
  better.ListSuffix2 = {{1, std::int32_t(EPassiveType::兵力), 0}};
  auto& tip = FloatingTip::open<Com_DecTip>(page, place);
  tip.CreatContrastDecTip(better, worn);
  const auto body = bodyOf(tip);
  for (const char* part : {"攻击 +150.50  <color=#9CF33F>▲", "crit +12.50%", "rage +5.00%", "强化至 +6 解锁"})
    EXPECT_NE(body.find(part), std::string::npos) << part << " in " << body;
  // The sword has no defence. Of the levels 3, 6 and 9, the first already has its suffix in
  // ListSuffix2, and 9 is above IntensifyMax = 8, so only +6 is announced.
  for (const char* part : {"防御", "强化至 +3", "强化至 +9"}) EXPECT_EQ(body.find(part), std::string::npos) << part;
}

TEST_F(Tips, ATipOffersOnlyItsLatestActions) {
  std::vector<int> tapped;
  auto& tip = FloatingTip::open<Com_DecTip>(page, place);
  const auto button = [&](const char* name) -> Node& { return *tip.mUIShowObj->findDeep(name); };
  // The actions are flags in one number. TakeOff_R places the button on the right, but the
  // callback receives plain TakeOff. The other three are reached through the menu behind
  // Btn_leftMore.
  const int actions = Com_DecTip::Streng | Com_DecTip::Decompose | Com_DecTip::Sell | Com_DecTip::TakeOff_R;
  tip.CreatDecTip(sword(1), actions, [&](auto action) { tapped.push_back(action); });
  EXPECT_FALSE(button("Btn_midMore").active());
  tap(button("Btn_TakeOff_Right"));
  tap(button("Btn_leftMore"));
  auto& menu = button("Tran_MoreOptionPar");
  ASSERT_EQ(menu.children().size(), 5u);  // three buttons, the background, and the template of the buttons
  tap(*button("Btn_Sell").child("Btn_MoreOptionr"));
  EXPECT_EQ(tapped, (std::vector<int>{Com_DecTip::TakeOff, Com_DecTip::Sell}));
  EXPECT_FALSE(menu.active());

  // Filling the same tip without actions must remove the menu button of the previous call.
  tip.CreatDecTip(sword(1));
  EXPECT_FALSE(button("Btn_leftMore").active());
}

// An item's tip lists features where the player can get the item. When he opens such a feature, dialogs close, because they would
// cover it.
TEST_F(Tips, OpeningASourceClosesTheDialog) {
  giveTable("ConfigInterfaceFunction", R"(["Function_SprogTask"] = {Id = "Function_SprogTask", Level = 0})");
  giveTable("ConfigItem", R"(["1"] = {Id = 1, Name = "ore", Icon = "ore", Quality = 1, SysLink = "Function_SprogTask"})");
  auto& tip = FloatingTip::open<Com_DecTipItem>(page, place);
  tip.CreatDecTip(1);
  tap(*tip.mUIShowObj->findDeep("Btn_Laiyuan"));
  ASSERT_TRUE(manager.GetTargetUI("Page_Test"));
  Node* enter = nullptr;
  tip.mUIShowObj->visit([&](Node& node) {
    // Inactive nodes with this name are skipped, because a tap on them would do nothing.
    if (node.name == "Btn_EnterChapter" && node.active()) enter = &node;
  });
  ASSERT_TRUE(enter);
  // This closes Page_Test, so page, place and tip must not be used afterwards.
  tap(*enter);
  EXPECT_FALSE(manager.GetTargetUI("Page_Test"));
}

// A "+" marks an unlocked source. Level 0 unlocks b, so it comes first; then follow the locked a
// from SysLink and the entries of Link, with 1105 before 1203. An entry "0" stands for no source.
TEST_F(Tips, OpenSourcesAreListedFirst) {
  giveTable("ConfigInterfaceFunction", R"(["a"] = {Id = "a", Level = 99}, ["b"] = {Id = "b", Level = 0})");
  const ConfigItem item{.Link = "1203|1105", .SysLink = "0|a|b"};
  std::string order;
  for (const auto& source : sourcesOf(item)) order += source.mLinkId + (source.mUnlock ? "+ " : " ");
  EXPECT_EQ(order, "b+ a 1105 1203 ");
  EXPECT_TRUE(sourcesOf({.Link = "0", .SysLink = "0"}).empty());
}

}  // namespace
