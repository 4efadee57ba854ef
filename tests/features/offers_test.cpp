/*
 * Tests the offers page, the movement of its carousel and the progress bar of its chests. The
 * tests of the tabs first define the offers in ConfigPreference and then send the server's list,
 * because a tab depends on both. The other tests call the calculations directly with plain numbers
 * and need no page or server.
 */
#include "data/UserDataManagerServer.h"
#include "data/server_clock.h"
#include "engine/ui/text.h"
#include "features/offers/Carousel.h"
#include "features/offers/OfferChests.h"
#include "features/offers/Page_Boons.h"
#include "handlers_fixture.h"
#include "protocol/activity/GiftBag.h"
#include "protocol/core/player_flags.h"
#include "stores/BoonsManager.h"
#include "tables_fixture.h"
#include "ui/UIManager.h"

namespace {

class OfferTabs : public WithHandlers {};

TEST_F(OfferTabs, OnlyOpenAndUnfinishedOffersHaveTabs) {
  giveTable("ConfigPreference", R"(["1002"] = {PreferenceId = 1002}, ["1003"] = {PreferenceId = 1003, VipLevel = 2},
    ["1005"] = {PreferenceId = 1005}, ["1007"] = {PreferenceId = 1007}, ["1008"] = {PreferenceId = 1008, VipLevel = 3},
    ["2002"] = {PreferenceId = 2002}, ["2003"] = {PreferenceId = 2003})");
  UserDataManagerServer::SetUserInfoBase({.VipLevel = 2});
  G2C_Preference_Info all;
  // 1008 needs VIP level 3 and the player has 2, and 2002 isn't shown. 1002 is open but isn't
  // among the tabs of this type. The rest is sorted by Oder, and of the two offers with 5, the one
  // added first stays first.
  for (const auto [id, order] : {std::pair{2003, 5}, {1003, 5}, {1005, 1}, {1002, 0}, {1008, 0}, {2002, 0}, {1007, 9}})
    all.ListInfo[id] = {.Id = id, .Oder = order, .IsShow = id != 2002};
  const auto tabs = [&] {
    std::vector<int> ids;
    for (const auto& offer : Page_Boons::RemoveBadActivity(all, EPreferentialBenefitsType::Charge)) ids.push_back(offer.Id);
    return ids;
  };
  EXPECT_EQ(tabs(), (std::vector{1005, 2003, 1003, 1007}));

  CLS_Info_Misc misc;
  // Together, this flag and TimeLimitHaveDown mark offers as finished, which removes 1005 and
  // 2003.
  misc.set(EFlagInt::首充奖励领取标识, -1);
  UserDataManagerServer::SetUserInfoMisc(misc);
  BoonsManager::Instance().TimeLimitHaveDown = true;
  EXPECT_EQ(tabs(), (std::vector{1003, 1007}));
}

// The server can send the data of an offer whose tab isn't selected. The panel of this offer must stay hidden.
TEST_F(OfferTabs, APanelShowsOnlyWithItsOwnTab) {
  giveTable("ConfigPreference", R"(["1002"] = {PreferenceId = 1002}, ["2004"] = {PreferenceId = 2004})");
  UIDataManager::PreferentialBenefitsType = EPreferentialBenefitsType::PreferentialBenefits;
  MainManager::UI().OpenUI("Page_Boons", EUIOderType::StackUI);
  frames(4);
  G2C_Preference_Info all;
  for (const int id : {1002, 2004}) all.ListInfo[id] = {.Id = id, .IsShow = true};
  receive(all);
  // Both answers arrive while one tab is selected, so the second one mustn't bring up its own
  // panel.
  receive(G2C_DailyBag_Info{});
  receive(G2C_MustBuy_Info{});
  frames(2);
  const auto shows = [](const char* panel) {
    return MainManager::UI().GetTargetUI("Page_Boons")->mUIShowObj->find(std::string("Image/Image/") + panel)->active();
  };
  EXPECT_TRUE(shows("Tran_DailyGift"));
  EXPECT_FALSE(shows("Tran_MustBuy"));
}

TEST_F(OfferTabs, ATimedOfferShowsTheRemainingTime) {
  giveTable("ConfigPreference", R"(["1002"] = {PreferenceId = 1002, Tips = "0"})");
  UIDataManager::PreferentialBenefitsType = EPreferentialBenefitsType::PreferentialBenefits;
  MainManager::UI().OpenUI("Page_Boons", EUIOderType::StackUI);
  frames(4);
  const auto now = UIDataManager::ServerDateTime();
  G2C_Preference_Info all;
  // 90.5 seconds are 1 minute and 30.5 seconds. The half second keeps the text at 30 while the
  // next frames run.
  all.ListInfo[1002] = {.Id = 1002, .TimeOpen = now, .TimeEnd = now.AddSeconds(3 * 86'400 + 90.5), .IsShow = true};
  receive(all);
  frames(2);
  const auto* page = MainManager::UI().GetTargetUI("Page_Boons");
  EXPECT_EQ(page->mUIShowObj->findDeep("Txt_LeftTimeVal")->get<ui::Text>()->text(), "活动时间：3天0时1分30秒");
}

TEST(Carousel, ReleasingADragCompletesTheStepAndWrapsAround) {
  Carousel ring(5);
  EXPECT_EQ(ring.middle(), 2);
  // Five places are 0.2 apart, with the middle at 0.5. The drag moves entry 2 to 0.55, and 0.1
  // seconds later it is at 0.65. The long advance then stops at 0.7 instead of overshooting. Entry
  // 4 would be at 1.1 and wraps around to 0.1.
  ring.drag(0.05f);
  ring.release(true);
  ring.advance(0.1f);
  EXPECT_NEAR(ring.positionOf(2), 0.65, 1e-5);
  ring.advance(1);
  EXPECT_EQ(ring.middle(), 1);
  EXPECT_NEAR(ring.positionOf(4), 0.1, 1e-5);

  // The steps add up before any movement: from 1 through 0 to 4, and then forward to 0 again.
  ring.step(-1), ring.step(-1);
  EXPECT_EQ(ring.destination(), 4);
  ring.step(1);
  EXPECT_EQ(ring.destination(), 0);

  Carousel four(4);
  four.step(1);
  EXPECT_EQ(four.destination(), 2);
  four.step(-1), four.step(-1);
  EXPECT_EQ(four.destination(), 1);

  const BoonsManager curves;
  // Between 0 and 1, the scale is 1 minus the distance from 0.5, so 0.7 gives 0.8. Beyond the ends
  // it is 0.5 on the left and 0 on the right.
  for (const auto [place, scale] : {std::pair{-0.1f, 0.5}, {0.1f, 0.6}, {0.5f, 1.0}, {0.7f, 0.8}, {0.975f, 0.525}, {1.1f, 0.0}})
    EXPECT_NEAR(curves.GetScale(place), scale, 1e-4) << place;
}

TEST(OfferChests, ReachesEachChestAtItsThreshold) {
  const std::int32_t thresholds[]{100, 200, 600, 1000};
  // Each of the four chests takes a quarter of the bar, however far apart the thresholds are. 300
  // is a quarter of the way from 200 to 600, so the result is 0.5 + 0.25 / 4 = 0.5625. Values
  // above the last threshold stay at 1.
  for (const auto [reached, part] : {std::pair{0, 0.f}, {50, 0.125f}, {200, 0.5f}, {300, 0.5625f}, {1000, 1.f}, {5000, 1.f}})
    EXPECT_FLOAT_EQ(OfferChests::progress(thresholds, reached), part) << reached;
}

}  // namespace
