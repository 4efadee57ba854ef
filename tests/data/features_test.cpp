/*
 * Checks when features open, when they show a red dot, and whether the tables behind them agree.
 * The first tests set flags in misc and hand them over together with a level through lord(), and
 * then ask GameHelper about single features. The later ones compare tables with each other, so
 * that buttons, links and announcements lead to features with matching levels.
 */
#include "data/features.h"

#include "app_fixture.h"
#include "data/ConfigUtil.h"
#include "data/UserDataManagerServer.h"
#include "data/tables/events.h"
#include "data/tables/functions.h"
#include "data/tables/items.h"
#include "engine/split.h"
#include "protocol/core/player_flags.h"
#include "resources/LuaScriptManager.h"
#include "ui/GameHelper.h"

namespace {

using namespace GameHelper;
using enum ENameSyOpen;

class Features : public WithApp {
protected:
  // Kept between calls of lord(), so the flags of a test add up.
  CLS_Info_Misc misc;
  Features() { MainManager::Lua().Init(); }
  // Stores the level and the flags. After a change to misc, lord() must be called again before the
  // next check.
  void lord(int level) {
    UserDataManagerServer::SetUserInfoBase({.Level = level});
    UserDataManagerServer::SetUserInfoMisc(misc);
  }
};

TEST_F(Features, OpenWithTheRequiredLevelAndTheServersFlag) {
  lord(GetSystemUnlockLevel(长安夺宝) - 1);
  misc.set(EFlagInt::长安夺宝活动状态, 1);
  EXPECT_FALSE(CheckIsSystemOpen(长安夺宝));
  lord(GetSystemUnlockLevel(长安夺宝));
  EXPECT_TRUE(CheckIsSystemOpen(长安夺宝));
  // Now the level is high enough, so only the flags can keep the two features closed.
  misc.set(EFlagInt::长安夺宝活动状态, 0);
  misc.set(EFlagInt::首充奖励领取标识, -1);
  lord(50);
  EXPECT_FALSE(CheckIsSystemOpen(长安夺宝));
  EXPECT_FALSE(CheckIsSystemOpen(首充福利));
  EXPECT_TRUE(CheckIsShowSystem(邮件));
  // No feature has this id, and an unknown feature must stay hidden.
  EXPECT_FALSE(CheckIsShowSystem(ENameSyOpen(9999)));
}

TEST_F(Features, ADotAlsoShowsNewsOfSubFeatures) {
  lord(50);
  EXPECT_EQ(CheckIsShowRedDot(邮件), RedDot());
  misc.set(EFlagInt::未读邮件数目, 3);
  misc.set(EFlagBool::等级礼包领取标识, true);
  lord(50);
  EXPECT_EQ(CheckIsShowRedDot(邮件), (RedDot{true, 3}));
  EXPECT_TRUE(CheckIsShowRedDot(充值豪礼).show);
  EXPECT_FALSE(CheckIsShowRedDot(国家).show);

  // The flag of the gift bag is still set here. It gives a dot to 充值豪礼, but must not give one to
  // 福利.
  EXPECT_FALSE(CheckIsShowRedDot(福利).show) << "the gift bag for a level costs ingots";
  misc.set(EFlagBool::体力领取标识, true);
  lord(50);
  EXPECT_TRUE(CheckIsShowRedDot(福利).show) << "a free meal waits";
}

TEST_F(Features, UnknownOffersAndStationsHaveDefaults) {
  EXPECT_EQ(GetPreferentialBenefitsType(EPreferenceId::袁绍来袭), EPreferentialBenefitsType::Charge);
  // An id without an entry falls back to GetBoons instead of failing.
  EXPECT_EQ(GetPreferentialBenefitsType(EPreferenceId(9999)), EPreferentialBenefitsType::GetBoons);
  EXPECT_EQ(GetStationIndexString(0), "");
  EXPECT_EQ(GetStationType(0), 1);
}

TEST_F(Features, ButtonsBelongToExistingFeatures) {
  EXPECT_TRUE(ActivityBtnConfig("Btn_OpenServer"));
  for (const auto& button : ConfigUtil::mConfigActivityIconData) {
    EXPECT_TRUE(ConfigUtil::mConfigSyOpenData.ContainsKey(button.SystemId)) << button.IconName;
    // "0" means that the button has no others below it.
    if (button.Branch == "0") continue;
    for (const int below : splitInts(button.Branch, '|'))
      EXPECT_TRUE(ConfigUtil::mConfigActivityIconData.ContainsKey(below)) << below;
  }
}

// If the game announces that a feature is open, the player must be able to open it.
TEST_F(Features, AnnouncedFeaturesAreOpen) {
  for (const auto& system : ConfigUtil::mConfigSyOpenData) {
    const auto* place = ConfigUtil::mConfigInterfaceFunctionData.find(system.InterfaceJump);
    if (!place) continue;
    constexpr int parts = 200;  // ids from 200 on can be parts of a screen, which can open later than the screen
    if (system.NameSyOpen < parts) EXPECT_EQ(place->Level, system.OpenLevel) << system.ShowName;
    // A place may open before its announcement but never after it: level 10 with an announcement
    // at 15 passes, and the reverse fails.
    EXPECT_LE(place->Level, system.OpenLevel) << system.ShowName;
    EXPECT_LE(place->BuildUnlockLevel, 1) << system.ShowName;
  }
}

// Related features must open at the same level, for example equipment and the workshop that makes it.
TEST_F(Features, RelatedFeaturesOpenAtTheSameLevel) {
  using namespace ConfigUtil;
  const auto levelOf = [](const char* link) { return mConfigInterfaceFunctionData[link]->Level; };
  const int worn = levelOf("Function_warrior_equip"), made = levelOf("FieldBuild_smithy_warrior");
  EXPECT_EQ(worn, made);
  EXPECT_TRUE(std::ranges::any_of(mConfigSmithData, [&](const ConfigSmith& recipe) {
    const auto* piece = mConfigEquipData.find(recipe.Templet);
    // Requires a recipe for the first workshop level whose piece a general can wear as soon as
    // equipment opens.
    return recipe.BuildingLevel == 1 && piece && piece->Level <= worn;
  })) << "no equipment can be both made and worn";
  for (const auto& today : mConfigTodayActivityData) {
    const int level = GetSystemUnlockLevel(ENameSyOpen(today.SysID));
    EXPECT_EQ(levelOf(today.ActivityGoTo.c_str()), level) << today.ActivityName;
    // The two tables share no id here, so their events are matched by name.
    for (const auto& activity : mConfigActivityData)
      if (activity.Name == today.ActivityName) EXPECT_EQ(activity.OpenLevel, level) << activity.Name;
  }
}

}  // namespace
