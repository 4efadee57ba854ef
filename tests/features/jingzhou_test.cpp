// Tests the client's data about the event in Jingzhou.
#include "handlers_fixture.h"
#include "net/send.h"
#include "stores/ActivityLevelData.h"
#include "tables_fixture.h"

namespace {

using enum EStationState;

class Jingzhou : public WithHandlers {
protected:
  Jingzhou() {
    giveTable("ConfigJingzhouStation", R"(["101"] = {Id = 101, SectionID = 1}, ["102"] = {Id = 102, SectionID = 1},
                                          ["103"] = {Id = 103, SectionID = 1}, ["201"] = {Id = 201, SectionID = 2})");
  }

  // The section comes from the station's number by integer division, so 201 / 100 gives section 2.
  // The ids in a test must follow this pattern to match the table above.
  static void tell(const std::vector<std::pair<std::int32_t, EStationState>>& stations) {
    G2C_FirstActivity_Info info;
    for (const auto& [id, state] : stations) {
      auto& section = info.DispatchInfo.DictInfo[id / 100];
      section.SectionId = id / 100;
      section.DicStation[id] = {{.Id = id}, state};
    }
    receive(info);
  }
};

// The lowest open station wins: with 102 and 201 open, it is 102, although 201 comes first in the
// list. If none is open, the highest completed one is taken, such as 101 when 201 is locked.
// Without any station both numbers are -1, and everything counts as passed.
TEST_F(Jingzhou, StartsAtTheFirstOpenStationOrTheLastCompletedOne) {
  const struct {
    std::vector<std::pair<std::int32_t, EStationState>> stations;
    std::int32_t station, section;
    bool allPassed;
  } cases[]{
      {{}, -1, -1, true},
      {{{201, 未通关可战斗}, {103, 已通关}, {102, 未通关可战斗}, {101, 已通关}}, 102, 1, false},
      {{{201, 已通关}, {101, 已通关}}, 201, 2, true},
      {{{201, 不可战斗}, {101, 已通关}}, 101, 1, false},
  };
  auto& levels = ActivityLevelData::Instance();
  for (const auto& each : cases) {
    tell(each.stations);
    levels.ResetSectionId();
    EXPECT_EQ(levels.CurrentStationId, each.station);
    EXPECT_EQ(levels.CurrentSectionId, each.section);
    EXPECT_EQ(levels.CheckIsCanGetFirstPassAward(), each.allPassed);
  }
}

TEST_F(Jingzhou, APurchaseChangesOnlyTheRequestedItem) {
  auto& event = JingZhouMgr::Instance();
  receive(G2C_FirstActivity_Info{.ShopInfo = {{{1, 4}}}});
  // The request must come first, because it names item 2. The answer also holds 9 for items 1 and
  // 3, but their counts stay at 4 and 0.
  send(C2G_FirstActivity_Buy{.Id = 2});
  receive(G2C_FirstActivity_Buy{.ShopInfo = {{{1, 9}, {2, 1}, {3, 9}}}});
  EXPECT_EQ(std::tuple(event.bought(1), event.bought(2), event.bought(3)), std::tuple(4, 1, 0));
}

}  // namespace
