/*
 * Checks the picture, frame, badges, number, taps and red dot of Com_PropIcon. The rows of items,
 * generals and equipment come from giveBelongings(), and the fixture makes one icon on an empty
 * page. Each test changes its icon repeatedly, so leftovers of an earlier call would show up as
 * failures.
 */
#include "ui/Com_PropIcon.h"

#include "app_fixture.h"
#include "data/UserDataManagerServer.h"
#include "engine/input.h"
#include "tables_fixture.h"
#include "ui/Com_LittleRedDot.h"
#include "ui/UIManager.h"

namespace {

class Page_Icons : public UIBase {};
const Screen<Page_Icons> icons;

class Com_PropIcon_ : public WithApp {
protected:
  using ClickType = Com_PropIcon::ClickType;

  Com_PropIcon& icon = make();

  static Com_PropIcon& make() {
    // The tables are replaced before the icon exists, so it can't start with other rows.
    giveBelongings();
    MainManager::UI().templates = [](const auto&, Node&, auto answer) { answer(nullptr); };
    return MainManager::UI().createUI<Com_PropIcon>(*MainManager::UI().OpenUI<Page_Icons>(EUIOderType::SupUI));
  }
  std::string picture() const { return icon.Btn_Icon.node().get<ui::Image>()->sprite()->name; }
  std::string frame() const { return icon.Img_Frame->sprite()->name; }
  bool gray() const { return icon.Img_Frame->effect() == ui::Effect::Gray; }
};

TEST_F(Com_PropIcon_, ShowsAwardsOfEveryKind) {
  using enum EAwardType;
  // The frame follows the row's Quality: 1 bai, 4 zi, 5 cheng, 6 hong. Generals show SmallIcon
  // ("head") and not Icon ("figure"). Item 1004 has GoodsType 301 and gets the fragment badge, but
  // its picture is Icon and not Icon2. 元宝 leads to item 1901 even with id 0.
  const struct {
    EAwardType type;
    int id;
    const char *picture, *frame, *name;
    bool bound, fragment;
  } cases[]{
      {道具, 1001, "ore", "ui_common_icon_djk_bai", "ore", false, false},
      {道具, 1004, "soul", "ui_common_icon_djk_cheng", "soul", false, true},
      {元宝, 0, "ingots", "ui_common_icon_djk_zi", "ingots", false, false},
      {银两, 1001, "ingots", "ui_common_icon_djk_zi", "ingots", false, false},  // shown as money, whatever its id is
      {武将, 305, "head", "ui_common_icon_djk_cheng", "赵云", false, false},
      {绑定武将, 305, "head", "ui_common_icon_djk_cheng", "赵云", true, false},
      {装备, 2001, "sword", "ui_common_icon_djk_hong", "sword", false, false},
  };
  for (const auto& [type, id, sprite, border, name, bound, fragment] : cases) {
    SCOPED_TRACE(name);
    icon.SetIcon(id, type, ClickType::click, 3);
    EXPECT_EQ(picture(), sprite);
    EXPECT_EQ(frame(), border);
    EXPECT_EQ(icon.getPropName(), name);
    EXPECT_EQ(icon.Img_Bound->node().activeSelf(), bound);
    EXPECT_EQ(icon.Img_Debris->node().activeSelf(), fragment);
    EXPECT_EQ(icon.Txt_Num->text(), "3");
  }
}

TEST_F(Com_PropIcon_, ShowingAnotherItemResetsTheIcon) {
  icon.SetIconInUpgrade(1001, EAwardType::道具, ClickType::None, 3);
  EXPECT_FALSE(gray());
  // In an upgrade, a count of 0 turns the icon gray. SetIcon with 0 hides the number instead, and
  // must undo both the gray and the text "sold".
  icon.SetIconInUpgrade(1001, EAwardType::道具, ClickType::None, 0);
  EXPECT_TRUE(gray());
  icon.SetState("sold");
  int taps = 0;
  // Counts the tap only if the callback receives the icon's own node.
  icon.SetIcon(1001, EAwardType::道具, ClickType::click, 0, [&](const auto&, Node& object) { taps += &object == &icon.node(); });
  EXPECT_FALSE(gray());
  EXPECT_FALSE(icon.Txt_StateShow->node().active());
  EXPECT_FALSE(icon.Txt_Num->node().active());
  frames(2);
  input().tap(icon.Btn_Icon.node());
  frames(5);
  EXPECT_EQ(taps, 1);
}

TEST_F(Com_PropIcon_, HasADotWhenThePlayersLevelAllowsUsingTheItem) {
  icon.SetIcon(1001, EAwardType::道具);
  // Item 1001 has Level 10 and NeedRedPoint 1. Level 9 comes back at the end to check that the dot
  // disappears again.
  for (const int level : {9, 10, 9}) {
    UserDataManagerServer::SetUserInfoGetAll({CLS_Info_Base{.Level = level}, {}, {}});
    icon.DoNormalRedHotShowCheck();
    // Null is as good as a hidden dot here: the icon may not have made one yet.
    const auto* dot = icon.node().getBelow<Com_LittleRedDot>();
    EXPECT_EQ(dot && dot->node().activeSelf(), level >= 10);
  }
}

}  // namespace
