/*
 * Shows generals from different rosters on one icon and checks its mark, its mask and whether a
 * tap gets through. The current roster decides which number of troops is a reason for a mark.
 */
#include "ui/Com_HeadIconNarrow.h"

#include "data/warrior_lists.h"
#include "engine/input.h"
#include "screen_fixture.h"
#include "tables_fixture.h"

namespace {

using Com_HeadIconNarrow_ = WithScreen;

TEST_F(Com_HeadIconNarrow_, MarksUnavailableGeneralsAndReportsTapsOnTheOthers) {
  giveBelongings();
  using enum WarriorPackType;
  auto& icon = manager.createUI<Com_HeadIconNarrow>(page, place);
  int taps = 0;
  // Returns the taps reported since the last call and sets the counter to 0, so each case counts
  // alone.
  const auto tap = [&] {
    frames(2);
    input().tap(icon.Img_Icon.node());
    frames(5);
    return std::exchange(taps, 0);
  };
  // The general has room for 1000 troops. StartWarSystem and HireWar need all of them, so 999
  // gives a mark; RecruitSystem is the reverse, as 1000 leaves nothing to add.
  const struct {
    WarriorPackType roster;
    int troops;
    const char* mark;
  } cases[]{{StartWarSystem, 999, "兵力不足"}, {StartWarSystem, 1000, ""}, {RecruitSystem, 1000, "兵力已满"},
            {RecruitSystem, 999, ""},          {HireWar, 999, "兵力不足"}, {Market, 999, ""}};
  for (const auto& [roster, troops, mark] : cases) {
    SCOPED_TRACE(fmt::format("roster {}, {} troops", int(roster), troops));
    UIDataManager::CurrentWarrioDataSyste = roster;
    const CLS_WarriorInfo general{
        .Id = 1, .ConfigId = 305, .MarkName = "子龙", .CombatProperty = {{100, 1000}}, .CurrentHp = troops};
    icon.SetHeroHeadIcon(general, true, true, [&](const auto&, Node&) { ++taps; });
    EXPECT_EQ(icon.Txt_state->text(), mark);
    EXPECT_EQ(icon.Img_stackmask.node().active(), *mark != '\0');
    EXPECT_EQ(tap(), *mark == '\0');
  }
  // The roster is static, so it would otherwise carry over into later tests.
  UIDataManager::CurrentWarrioDataSyste = WarrioSystem;

  icon.SetHeroHeadIcon({}, true, true, [&](const auto&, Node&) { ++taps; }, 4);  // a general with id 0 means the player
  EXPECT_TRUE(icon.GetBPlayer() && icon.Tran_bg.node().active());
  EXPECT_EQ(icon.GetIndex(), 4);
  EXPECT_EQ(tap(), 1);
}

}  // namespace
