// Tests the rules of the world map, the news about its cities, and the siege screen.
#include "data/UserDataManagerServer.h"
#include "data/server_clock.h"
#include "engine/input.h"
#include "engine/real_time.h"
#include "engine/ui/button.h"
#include "features/worldmap/Page_WarSysGuide.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers_fixture.h"
#include "stores/BigMapPvpDataPro.h"
#include "stores/MapCities.h"
#include "stores/MapEventData.h"
#include "stores/TrivaldCollectPro.h"
#include "tables_fixture.h"
#include "ui/UIManager.h"

namespace {

using enum SiegeObstacle;
// Cut to 32 bits, this id would become 705'032'711 and no longer match the owner of the clan's
// cities.
constexpr std::int64_t bigClan = 5'000'000'007;  // too large for 32 bits

// The cities 1 to 6 lie along one road. Cities 1 to 3 are in the player's home state. Cities 1 and 6 are neutral, but clans can
// attack city 6.
class WorldMap : public WithHandlers {
protected:
  WorldMapManager& map = WorldMapManager::Instance();

  WorldMap() {
    giveTable("ConfigState", R"(["1"] = {Id = 1, City = "1|2|3", NeutralCity = 1}, ["2"] = {Id = 2, City = "4|5|6"})");
    giveTable("ConfigCity", R"(["1"] = {Id = 1, Neutral = 1}, ["2"] = {Id = 2}, ["3"] = {Id = 3}, ["4"] = {Id = 4},
                               ["5"] = {Id = 5}, ["6"] = {Id = 6, Neutral = 1, Activity = 1})");
    // The ends of the road name the neighbors 0 and 7, which don't exist, so the rules must cope
    // with unknown neighbors.
    for (std::int32_t id = 1; id <= 6; ++id) mapCities().SetCityData({.cityID = id, .neighbors = {id - 1, id + 1}});
  }

  // Replaces all six cities, so no owner from an earlier case remains. Only the clan's own cities
  // get its id; allied ones are known just from the player's list. InitWorldMapCityData comes
  // last, after the player's data and the owners are in place.
  void setCityOwners(std::int64_t clan, std::vector<std::int32_t> ours, std::vector<std::int32_t> allied) {
    UserDataManagerServer::SetUserInfoGetAll(
        {.InfoBase = {.StateId = 1, .GuildUid = clan}, .InfoMisc = {.ListGuildCityMy = ours, .ListGuildCityAlliance = allied}});
    for (std::int32_t id = 1; id <= 6; ++id) mapCities().DictCity[id] = {.Uid = id};
    for (const auto id : ours) mapCities().DictCity[id].CityInfoBase.GuildUid = clan;
    mapCities().InitWorldMapCityData();
  }
};

TEST_F(WorldMap, AClanCanAttackOnlyConnectedCities) {
  const struct {
    std::int64_t clan;
    std::vector<std::int32_t> ours, allied;
    std::int32_t city;
    std::optional<SiegeObstacle> obstacle;
    bool marked;
  } cases[]{
      {0, {}, {}, 2, NoClan, false},           {bigClan, {}, {}, 1, Neutral, false}, {bigClan, {}, {}, 3, {}, true},
      {bigClan, {}, {}, 4, OtherState, false}, {bigClan, {3}, {}, 4, {}, true},      {bigClan, {3}, {}, 5, NotConnected, false},
      {bigClan, {3}, {4}, 4, Allied, false},   {bigClan, {3}, {4}, 5, {}, false},    // city 5 is next to the allied city 4
      {bigClan, {5}, {}, 2, {}, false},                                              // city 2 is next to the neutral city 1
      {bigClan, {3}, {}, 6, {}, false},        {bigClan, {3, 5}, {}, 5, {}, false},  // the clan can defend its city 5
  };
  for (int line = 0; const auto& one : cases) {
    SCOPED_TRACE(line++);
    setCityOwners(one.clan, one.ours, one.allied);
    // An empty obstacle means that the clan can act. A clan without cities can attack city 3 in
    // its home state, but not city 4. With city 3 it reaches the neighbor 4, but not 5. City 6
    // needs no connection, although it's neutral.
    EXPECT_EQ(mapCities().siegeObstacle(one.city), one.obstacle);
    // The mark is narrower than the permission. Cities reached only through an ally or a neutral
    // city, the open neutral city 6 and the clan's own city aren't marked.
    EXPECT_EQ(mapCities().isNextTarget(one.city), one.marked);
  }
}

TEST_F(WorldMap, ProtectionIsCountedInWholeSeconds) {
  setCityOwners(bigClan, {}, {});
  const auto protect = [](double seconds) {
    receive(
        G2C_Strategy_NotifyRefreshCityInfo{{.Uid = 2, .CityInfoBase = {.TsCooldownProtected = TimeSpan::FromSeconds(seconds)}}});
  };
  protect(1);
  EXPECT_EQ(mapCities().siegeObstacle(2), Protected);
  // Replaces the protection of one second. Without a whole second left, the city counts as
  // unprotected.
  protect(0.9);
  EXPECT_EQ(mapCities().siegeObstacle(2), std::nullopt);
}

TEST_F(WorldMap, ProtectionEndsOnTimeEvenIfOtherCitiesChange) {
  setCityOwners(bigClan, {}, {});
  receive(G2C_Strategy_NotifyRefreshCityInfo{{.Uid = 2, .CityInfoBase = {.TsCooldownProtected = TimeSpan::FromSeconds(60)}}});
  UIDataManager::SetServerTime(UIDataManager::ServerDateTime().AddSeconds(59));
  // City 2 has one second left here. If news of city 3 restarted the 60 seconds of city 2, the
  // city would still be protected after the next two seconds, although 61 have passed.
  receive(G2C_Strategy_NotifyRefreshCityInfo{{.Uid = 3}});
  EXPECT_EQ(mapCities().siegeObstacle(2), Protected);
  UIDataManager::SetServerTime(UIDataManager::ServerDateTime().AddSeconds(2));
  EXPECT_EQ(mapCities().siegeObstacle(2), std::nullopt);
}

TEST_F(WorldMap, ASiegeLastsWhileTheCityKeepsItsHolder) {
  setCityOwners(bigClan, {3}, {});
  map.CurClickid = 3;
  map.CurClickidallianceID = mapCities().citysDic.at(3).allianceID;
  // Despite its name, the method returns true while the holder is still the one stored at the
  // click, and false once it has changed.
  EXPECT_TRUE(map.CityallianceIdIsChange());
  // City 77 isn't on the map, so the message must not add it.
  receive(G2C_Strategy_NotifyRefreshCitys{{{3, {.Uid = 3, .CityInfoBase = {.GuildUid = 9}}}, {77, {.Uid = 77}}}});
  EXPECT_FALSE(map.CityallianceIdIsChange());
  EXPECT_FALSE(mapCities().DictCity.contains(77));
}

TEST_F(WorldMap, BanditsAppearOnLandNearTheCityButNotUnderItsLabel) {
  map.mCurCityID = 1;
  // Relative to this city, a camp may stand from -1 to 15 in x and from -15 to 2 in z. The part
  // with x below 7 and z between -9 and 0 is left free for the label. The spots are random, so
  // many are tried.
  mapCities().SetCityData({.cityID = 1, .cPostion = {14, 0, -12}});
  for (int i = 0; i < 100; ++i) {
    const auto spot = map.getRandomPos();
    EXPECT_TRUE(spot.x >= 13 && spot.x < 29 && spot.z >= -27 && spot.z <= -10) << spot.x << " " << spot.z;
    EXPECT_FALSE(spot.x < 21 && spot.z > -21 && spot.z < -12) << spot.x << " " << spot.z;
  }
}

TEST_F(WorldMap, TheLabelsOfBanditsAndCitiesDontOverlap) {
  map.mCurCityID = 14;
  for (std::int32_t id = 0; id < 36; ++id)  // so many cities that no camp can stand far from all of them
    mapCities().SetCityData({.cityID = id, .cPostion = {80 + 8 * (id % 6), 0, -70 + 8 * (id / 6)}});
  for (int i = 0; i < 100; ++i) {
    const auto spot = map.getRandomPos();
    for (const auto& [id, city] : mapCities().citysDic) {
      const auto away = spot - city.cPostion;
      // A camp's label needs this box around each city free. The boxes are 14 wide but the cities
      // only 8 apart, so there's no gap between the cities of a row. The boxes are 5 deep, which
      // leaves strips of 3 between the rows, and a camp has to find one of these.
      EXPECT_FALSE(std::abs(away.x) < 7 && away.z > -4.5f && away.z < 0.5f) << id << ": " << away.x << " " << away.z;
    }
  }
}

TEST_F(WorldMap, BanditsAreRequestedWhenTheFirstOnesReturn) {
  giveTable("GlobalConfig", R"(["145"] = {GlobalId = 145, Value = "30"})");
  const auto now = UIDataManager::ServerDateTime();
  // Bandits return 30 seconds after their death: number 2 in 5 seconds, number 1 in 25. The
  // request goes out between 14 and 16 seconds, after the first return but before the second. Only
  // number 3 is alive and listed now.
  receive(G2C_Bandits_Info{{.DictBandits = {{1, {.Uid = 1, .TicksDeath = now.AddSeconds(-5).Ticks}},
                                            {2, {.Uid = 2, .TicksDeath = now.AddSeconds(-25).Ticks}},
                                            {3, {.Uid = 3, .IsAlive = true}}}}});
  EXPECT_EQ(MapEventData::Instance().GetBanditsDict().size(), 1u);
  // Returns the total since the start of the test, as the sent messages aren't cleared. The third
  // call therefore still expects 1: without an answer, the request isn't repeated.
  const auto asked = [this](int seconds) {
    for (int i = 0; i < seconds * 10; ++i) engine().step(0.1);
    return std::ranges::count(sent, "C2G_BANDITS_INFO");
  };
  EXPECT_EQ(asked(14), 0);
  EXPECT_EQ(asked(2), 1);
  EXPECT_EQ(asked(30), 1);
  receive(G2C_Bandits_Info{{.DictBandits = {{1, {.Uid = 1, .TicksDeath = UIDataManager::ServerDateTime().Ticks}}}}});
  // The time asleep counts towards the return, although the engine made no steps meanwhile.
  sleptFor(1800);
  EXPECT_EQ(asked(1), 2);
}

TEST_F(WorldMap, TheBanditsPageUpdatesDuringTheirFight) {
  const auto news = [](bool alive, bool fights) {
    receive(G2C_Bandits_Info{{.DictBandits = {{1, {.Uid = 1, .ConfigId = 1, .IsAlive = alive, .IsFight = fights}}}}});
    frames(4);
  };
  const auto shows = [] { return MainManager::UI().checkTargetUIActive("Page_BanditsInfo"); };
  news(true, true);
  MainManager::UI().open("Page_BanditsInfo");
  frames(4);
  // The reference is kept across the messages, because the button must change while the page stays
  // open.
  const auto& again = *MainManager::UI().GetTargetUI("Page_BanditsInfo")->mUIShowObj->find("Btn_GoBattle")->get<ui::Button>();
  EXPECT_FALSE(again.interactable());
  news(true, false);  // the bandits have won
  EXPECT_TRUE(again.interactable());
  news(false, false);
  EXPECT_FALSE(shows());
}

TEST_F(WorldMap, TheNumberOfStoredNewsIsLimited) {
  using enum EGameNotifyType;
  auto& siege = BigMapPvpDataPro::Instance();
  for (int i = 1; i <= 11; ++i) receive(G2C_Info_PushGameNotify{{势力占领城池, {std::to_string(i)}}});
  ASSERT_EQ(siege.mWorldMapNoticeInfo.size(), 10u);
  EXPECT_EQ(siege.mWorldMapNoticeInfo.front().Args[0], "2");

  for (const auto* winner : {"a", "b", "c", "d"})
    for (const auto* city : {"2", "3"}) receive(G2C_Info_PushGameNotify{{城池战攻击玩家击杀防守玩家, {city, winner}}});
  // This news has no arguments and so no city. It must not appear among the news of city 2, but it
  // stays stored.
  receive(G2C_Info_PushGameNotify{{城池战防守玩家击杀攻击玩家, {}}});
  siege.CityInfo.Uid = 2;
  // The call also deletes: city 2 has news from a, b, c and d, the latest three are returned from
  // d to b, and that of a is removed. Of 9 stored news 8 remain.
  const auto latest = siege.latestNotices(3);
  ASSERT_EQ(latest.size(), 3u);
  EXPECT_EQ(latest[0].Args[1] + latest[2].Args[1], "db");
  EXPECT_EQ(siege.PushNoticeInfo.size(), 8u) << "only older news of the same city are removed";

  forgetAccount();  // deletes the news, because the next account may play on another server
  EXPECT_TRUE(BigMapPvpDataPro::Instance().mWorldMapNoticeInfo.empty());
}

TEST_F(WorldMap, ResourcePointsHaveAPageForEachLevel) {
  giveTable("ConfigMapResource", R"(["1"] = {Level = 1}, ["2"] = {Level = 2}, ["3"] = {Level = 2}, ["4"] = {Level = 2},
      ["5"] = {Level = 2}, ["6"] = {Level = 2}, ["7"] = {Level = 2}, ["8"] = {Level = 3}, ["9"] = {Level = 3})");
  const auto sizes = [](std::vector<std::int32_t> ids) {
    std::vector<CLS_Grab_ArmyInfo> points;
    for (const auto id : ids) points.push_back({.Id = id});
    std::string text;
    for (const auto& page : TrivaldCollectPro::pagesOf(points)) text += std::to_string(page.size());
    return text;
  };
  // The highest level comes first, with at most five points per page: two points of level 3, six
  // of level 2 split into 5 and 1, then one of level 1.
  EXPECT_EQ(sizes({1, 2, 3, 4, 5, 6, 7, 8, 9}), "2511");
  // The first page exists even if it's empty, but a lower level without points, here level 1, gets
  // none.
  EXPECT_EQ(sizes({2, 3}), "02");
  EXPECT_EQ(sizes({}), "0");
}

// --- with the shipped tables and layouts

class SiegeScreen : public WithHandlers {
protected:
  BigMapPvpDataPro& siege = BigMapPvpDataPro::Instance();

  void open(std::vector<std::int64_t> walls) {
    WorldMapManager::Instance().CurClickid = 105;
    WorldMapManager::Instance().siegeView.open();
    frames(4);
    CLS_StrategyFightInfo fight{.Uid = 105, .Level = 1};
    // The walls are numbered from 1 in the order given, and each can have up to 900 points.
    for (std::int32_t id = 0; const auto left : walls) ++id, fight.DictCamp[id] = {.Uid = id, .WallHp = {left, 900}};
    receive(G2C_Strategy_FightInfo{fight});
    frames(2);
  }
  static Node& find(std::string_view name) {
    return *MainManager::UI().GetTargetUI("Page_BigMapPvp")->mUIShowObj->findDeep(name);
  }
  void tap(std::string_view name) {
    input().tap(find(name));
    frames(2);
  }
};

TEST_F(SiegeScreen, TheInnerCityOpensWhenAWallIsDestroyed) {
  open({900, 200, 300, 250, 100});
  // Of the walls 2 to 5, wall 3 has the most points left and is selected. 300 / 900 is 33.3%,
  // which the text rounds up.
  EXPECT_EQ(siege.CurdefId, 3);
  EXPECT_EQ(find("Txt_HpPercentage").get<ui::Text>()->text(), "34%");
  // Changes of another city's walls are ignored.
  receive(G2C_Strategy_NotifyRefreshWallHp{.CityUid = 106, .CampUid = 2, .WallHp = {0, 900}});
  tap("Img_Citybg");
  EXPECT_EQ(siege.CurdefId, 3);
  // Wall 2 falls to 0, so the tap that had no effect before now selects 1, the inner city.
  receive(G2C_Strategy_NotifyRefreshWallHp{.CityUid = 105, .CampUid = 2, .WallHp = {0, 900}});
  tap("Img_Citybg");
  EXPECT_EQ(siege.CurdefId, 1);
}

TEST_F(SiegeScreen, TheDefendersWaitContinuesUntilTheServerEndsIt) {
  open({900, 900, 900, 900, 900});
  receive(G2C_Strategy_Defense{});
  receive(G2C_Strategy_NotifyRefreshWallHp{.CityUid = 105, .CampUid = 2, .WallHp = {500, 900}});
  frames(2);
  // Closing only hides the panel. The wait goes on, so the next tap on Btn_AtkOrDef shows the
  // panel again.
  tap("Btn_closeMatching");
  EXPECT_FALSE(find("Tran_matching").activeSelf());
  tap("Btn_AtkOrDef");
  EXPECT_TRUE(find("Tran_matching").activeSelf());
  receive(G2C_Strategy_NotifyMatchingEndDefense{.CityUid = 105, .CampUid = 2, .WallHp = 750, .WallHpAdded = 250});
  EXPECT_FALSE(siege.IsDefMatching || find("Tran_matching").activeSelf());
  // The message carries the new total, which already includes the added points: 500 + 250 = 750.
  // Adding them again would give 1000.
  EXPECT_EQ(siege.CityInfo.DictCamp.at(2).WallHp.Value, 750);
}

TEST_F(SiegeScreen, ThePracticeSiegesGeneralsCanFight) {
  const auto battle = Page_WarSysGuide::PerfabBattleSceneTeaching();
  // Without this check, an empty list would pass, because the loop would test nothing.
  ASSERT_FALSE(battle.ListWarrior.empty());
  for (std::int64_t id = 0; const auto& [position, general] : battle.ListWarrior) {
    using enum EPassiveType;
    // The ids must count up from 0 without gaps, in the order of the list.
    EXPECT_EQ(general.Id, id++);
    EXPECT_GT(general.ListSkill.at(0).SkillId, 0);
    for (const auto needed : {兵力, 攻击, 攻速, 移速, 士兵血量}) EXPECT_GT(general.CombatProperty.get(needed), 0) << int(needed);
  }
}

}  // namespace
