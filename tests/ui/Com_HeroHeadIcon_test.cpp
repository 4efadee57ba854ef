/*
 * Shows generals from different rosters on one icon and checks that a mark, a gray picture and a
 * blocked tap go together. Each case sets the current roster first, as SetHeroHeadIcon isn't given
 * one and depends on that shared value.
 */
#include "ui/Com_HeroHeadIcon.h"

#include "app_fixture.h"
#include "data/warrior_lists.h"
#include "engine/input.h"
#include "tables_fixture.h"
#include "ui/UIManager.h"

namespace {

class Page_Heads : public UIBase {};
const Screen<Page_Heads> heads;

using Com_HeroHeadIcon_ = WithApp;

TEST_F(Com_HeroHeadIcon_, MarksUnavailableGeneralsAndIgnoresTheirTaps) {
  giveBelongings();
  MainManager::UI().templates = [](const auto&, Node&, auto answer) { answer(nullptr); };
  auto& icon = MainManager::UI().createUI<Com_HeroHeadIcon>(*MainManager::UI().OpenUI<Page_Heads>(EUIOderType::SupUI));
  using enum WarriorPackType;
  // With 1000 as the full number, 999 troops are too few for StartWarSystem, but openState = false
  // suppresses that mark. The lock counts for Market and not for WarrioSystem.
  const struct {
    WarriorPackType roster;
    int troops;
    bool locked, openState;
    const char* mark;
  } cases[]{
      {StartWarSystem, 999, false, true, "兵力不足"},
      {StartWarSystem, 1000, false, true, ""},
      {StartWarSystem, 999, false, false, ""},
      {RecruitSystem, 1000, false, true, "兵力已满"},
      {RecruitSystem, 999, false, true, ""},
      {Market, 1000, true, true, "已上锁"},
      {WarrioSystem, 999, true, true, ""},
  };
  for (const auto& [roster, troops, locked, openState, mark] : cases) {
    SCOPED_TRACE(fmt::format("roster {}, {} troops", int(roster), troops));
    UIDataManager::CurrentWarrioDataSyste = roster;
    int taps = 0;
    CLS_WarriorInfo general{
        .ConfigId = 305, .Level = 7, .MarkName = "子龙", .Lock = locked, .CombatProperty = {{100, 1000}}, .CurrentHp = troops};
    icon.SetHeroHeadIcon(general, openState, true, [&](const auto&, Node&) { ++taps; });
    EXPECT_EQ(icon.Txt_State->text(), mark);
    EXPECT_EQ(icon.Img_Icon->effect() == ui::Effect::Gray, *mark != '\0');
    frames(2);
    input().tap(icon.Img_Icon.node());
    frames(5);
    // An icon without a mark reports exactly one tap, a marked one none.
    EXPECT_EQ(taps, *mark == '\0');
  }
  // The roster is static and outlives this test.
  UIDataManager::CurrentWarrioDataSyste = WarrioSystem;
}

}  // namespace
