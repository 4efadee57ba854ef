// Tests the screens of a battle: armies, orders, tutorial and result.
#include "battle/control/BattleAuxiliary.h"
#include "battle/control/PvPMode.h"
#include "battle/screens/Page_BattleUI.h"
#include "battle/screens/SolSoldierHpItem.h"
#include "battle/units/SkillManager.h"
#include "battle_fixture.h"
#include "data/UserDataManagerServer.h"
#include "data/tables/skills.h"
#include "engine/input.h"
#include "engine/ui/image.h"
#include "engine/ui/stage.h"
#include "engine/ui/text.h"
#include "engine/world/camera.h"
#include "resources/ObjectPoolManager.h"
#include "stores/BattleSettlementData.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

namespace {

class BattleScreens : public WithBattle {
protected:
  BattleScreens() { UserDataManagerServer::SetUserInfoBase({.Puid = 7, .Name = "关银屏"}); }

  // Opens a screen and lets two frames pass before its node is fetched. The node belongs to the
  // screen, so the reference is only good while the screen exists.
  static Node& open(const char* name) {
    MainManager::UI().OpenUI(name, EUIOderType::StackUI);
    frames(2);
    return *MainManager::UI().GetTargetUI(name)->mUIShowObj;
  }
  static std::string text(const Node& below, const char* name) { return below.findDeep(name)->get<ui::Text>()->text(); }
  static float fill(const Node& below, const char* name) { return below.findDeep(name)->get<ui::Image>()->fill(); }
  // Counts only the active rows, since hidden ones remain children of the list.
  static int shownRows(const Node& list) {
    return int(std::ranges::count_if(list.children(), [](const auto& row) { return row->activeSelf(); }));
  }
};

TEST_F(BattleScreens, ShowTheArmiesAndTheSkillsThatAreReady) {
  auto& own = army(Blue, {0, 0, 10}, 1000);
  auto& enemy = army(Yellow, {0, 0, -10}, 500);
  // With the scene in the state Enter, the open screen leads on to the fight by itself, so the
  // test only waits for it.
  battle.gBattleSceneState = Battle::BattleSceneState::Enter;
  const auto& screen = open("Page_BattleUI");
  ASSERT_TRUE(within(5, [&] { return battle.IsBattleIng(); }));
  battle.gPvxCtr->DoAttckHP(own, enemy, Battle::AttackResultType::ResultCommon, 125);
  // 125 of the enemy's 500 soldiers are lost, so 375 are left and the bar is filled to 375 / 500 =
  // 0.75.
  EXPECT_EQ(text(screen, "Txt_RightArmyName"), "375");
  EXPECT_FLOAT_EQ(fill(screen, "Img_RightArmyHp"), 0.75f);

  // The names of the nodes mislead here: the strength on the right is the enemy's, but this head
  // belongs to the player's own general.
  auto& head = *screen.findDeep("Sol_WarriorItem_Right(Clone)")->findDeep("Img_WarriorHead_Right");
  // Taps the head and tells whether a skill is now waiting to be cast. No frame passes in between,
  // so the skill can't have started yet.
  const auto tapped = [&] {
    input().execute(head, ui::PointerEvent::Kind::Click);
    return own.mSolFormatInfo->skillCtr->waiting();
  };
  // Removes skills that already wait, which would look like the result of a tap. The three taps
  // then differ in one condition at a time: no full anger, full anger but silenced, and full anger
  // alone.
  own.mSolFormatInfo->skillCtr->Clear();
  EXPECT_FALSE(tapped());
  own.attribute().setAnger(1000);
  own.mSolFormatInfo->IsSilent = true;
  EXPECT_FALSE(tapped());
  own.mSolFormatInfo->IsSilent = false;
  EXPECT_TRUE(tapped());
}

TEST_F(BattleScreens, ShortMessagesAreBelowTheArmiesStrengths) {
  const auto& screen = open("Page_BattleUI");
  MainManager::UI().setHurryPrompt("message");
  frames(3);
  const auto& messages = *MainManager::UI().GetTargetUI("Page_HurryTemplate")->mUIShowObj->find("Tran_HurryTemplate");
  ASSERT_EQ(messages.children().size(), 1);
  // The y axis points up, so a message is below the name if its upper edge isn't higher than the
  // lower edge of the name.
  EXPECT_LE(ui::areaOf(*messages.children().front()).max.y, ui::areaOf(*screen.findDeep("Txt_LeftName")).min.y);
}

TEST_F(BattleScreens, AGeneralSavedByASkillIsShownAlive) {
  auto& hero = army(Blue, {0, 0, 10});
  battle.gBattleSceneState = Battle::BattleSceneState::Enter;
  const auto& screen = open("Page_BattleUI");
  const auto looksFallen = [&] { return screen.findDeep("Sol_WarriorItem_Right(Clone)")->findDeep("Tran_die")->activeSelf(); };
  // The general strikes himself, as no other army is on the field.
  const auto defeat = [&] { battle.gPvxCtr->DoAttckHP(hero, hero, Battle::AttackResultType::ResultCommon, 5000); };
  // This buff saves the general from one defeat and is then used up, so the second blow fells him.
  // The screen must not show him as fallen after the first.
  const ConfigBuff ambush{.Time = -1, .EffectType = 1104, .EffectTrigger = 1};
  hero.BuffJudgment(&hero, ambush);
  defeat();
  EXPECT_TRUE(hero.alive());
  EXPECT_FALSE(looksFallen());
  defeat();
  EXPECT_TRUE(looksFallen());
}

TEST_F(BattleScreens, HealthBarsOfCloseArmiesDontOverlap) {
  // The health bars are placed on the screen where the camera sees their armies, so the scene
  // needs a camera.
  auto& eye = scene.addChild("eye");
  eye.tag = "MainCamera";
  eye.add<world::Camera>();
  eye.setPosition({0, 5, -40});
  open("Page_BattleUI");
  // All three armies stand on the same spot, where their bars would cover each other completely.
  const std::vector<Formation*> armies{&army(Blue, {0, 0, 0}), &army(Yellow, {0, 0, 0}), &army(Blue, {0, 0, 0})};
  frames(30);
  std::vector<float> heights;
  for (const auto* each : armies) heights.push_back(each->mSoldierHpItem->node().position().y);
  // It doesn't matter which bar moves up. After sorting, it is enough to compare neighbours: if
  // both gaps are more than 12, the lowest and the highest bar are also far enough apart.
  std::ranges::sort(heights);
  EXPECT_GT(heights[1] - heights[0], 12);
  EXPECT_GT(heights[2] - heights[1], 12);
}

TEST_F(BattleScreens, TappingAHealthBarGivesOrdersToItsArmy) {
  auto& eye = scene.addChild("eye");
  eye.tag = "MainCamera";
  eye.add<world::Camera>();
  eye.setPosition({0, 5, -40});
  auto& screen = open("Page_BattleUI");
  screen.findDeep("Tran_BattleMain")->setActive(true);
  auto &own = army(Blue, {-10, 0, 0}), &enemy = army(Yellow, {10, 0, 0}), &other = army(Yellow, {0, 0, 0});
  // The army starts with another target than the one tapped below, so that a new order can be told
  // from the old one.
  own.mTargetObject = other;
  frames(30);
  // Taps the middle of the visible part of a health bar. The lambda returns nothing because
  // ASSERT_TRUE needs that, and a failure leaves only the lambda, not the test.
  const auto tap = [](const Formation& army) {
    const auto bar = ui::stage().visibleArea(*army.mSoldierHpItem->node().findDeep("Background"));
    ASSERT_TRUE(bar);
    BattleAuxiliary::tap((bar->min + bar->max) / 2.f);
  };
  tap(enemy);  // no army is selected, so nothing happens
  EXPECT_EQ(own.mTargetObject, &other);
  // The first tap selects the player's own army, the second gives it the tapped enemy as its
  // target.
  tap(own);
  tap(enemy);
  EXPECT_EQ(own.mTargetObject, &enemy);
}

TEST_F(BattleScreens, ABattleBetweenPlayersCanBeGivenUp) {
  // The mode is set before the screen opens, because the screen depends on it: a battle between
  // players has no pause button.
  battle.gPvxCtr = std::make_unique<PvPMode>();
  battle.gBattleSceneState = Battle::BattleSceneState::Enter;
  const auto& screen = open("Page_BattleUI");
  screen.findDeep("Tran_BattleMain")->setActive(true);  // in a real battle, this panel appears when the fight starts
  frames(1);
  EXPECT_FALSE(screen.findDeep("Btn_pause")->activeSelf());
  input().execute(*screen.findDeep("Btn_Close"), ui::PointerEvent::Kind::Click);
  frames(2);
  EXPECT_FALSE(battle.mBattleEnd);  // the player must first confirm that he gives up
  ASSERT_TRUE(MainManager::UI().checkTargetUIActive("Page_popUp"));
  input().execute(*MainManager::UI().GetTargetUI("Page_popUp")->mUIShowObj->findDeep("Btn_OK_2"), ui::PointerEvent::Kind::Click);
  EXPECT_TRUE(battle.mBattleEnd && !battle.mVictory);
}

TEST_F(BattleScreens, TheDefendersBarsAreRedOnHisOwnScreenToo) {
  battle.gPvxCtr = std::make_unique<PvPMode>();
  // The user defends, so his own camp is Yellow here and not Blue as in the other tests.
  battle.gBattleInfo.gUserADCampType = Battle::ADCampType::Def;
  const auto& screen = open("Page_BattleUI");
  const auto &own = army(Yellow, {10, 0, 0}), &enemy = army(Blue, {-10, 0, 0});
  frames(10);
  // The colour of a bar lies in its sprite, so bars of the same colour share one.
  const auto colour = [](const Node& below, const char* name) { return below.findDeep(name)->get<ui::Image>()->sprite(); };
  const auto &ownBar = own.mSoldierHpItem->node(), &enemyBar = enemy.mSoldierHpItem->node();
  // Colours follow the camp, not the user: the defender's bars look like the right one, whoever is
  // watching. The mark Tran_own is what tells the user which armies are his.
  EXPECT_EQ(colour(ownBar, "Img_Fill_hp"), colour(screen, "Img_RightArmyHp"));
  EXPECT_EQ(colour(enemyBar, "Img_Fill_hp"), colour(screen, "Img_LeftArmyHp"));
  EXPECT_EQ(colour(*screen.findDeep("Sol_WarriorItem_Right(Clone)"), "Img_hp_Right"), colour(screen, "Img_RightArmyHp"));
  EXPECT_TRUE(ownBar.findDeep("Tran_own")->activeSelf());
  EXPECT_FALSE(enemyBar.findDeep("Tran_own")->activeSelf());
}

// In battles between players, a reserve general appears on the field some time after the player has called him.
TEST_F(BattleScreens, OtherReservesCanBeCalledWhileOneIsOnHisWay) {
  battle.gPvxCtr = std::make_unique<PvPMode>();
  auto& zone = scene.addChild("zone");
  BattleSceneConfig::Instance->commandArea = zone;
  MainManager::Pool().AddObjectPoolRes(&scene.addChild("eff_pve_tishiquyu"));
  for (const int id : {11, 12, 13, 14}) {
    auto reserve = army_building::monster({.Warriorid = 1, .Army = 100}, id, BattleInfo::gMainPosNum, 100);
    reserve->soldierFormation.mADCamp = Battle::ADCampType::Act;
    reserve->mCdTime = 1000;  // the general has waited long enough to enter the field
    // The army data takes over the reserve, so the pointer is empty after this.
    battle.GetArmyData(Blue)->add(std::move(reserve));
  }
  const auto& screen = open("Page_BattleUI");
  for (const auto* panel : {"Tran_BattleMain", "Tran_leftWarrior"}) screen.findDeep(panel)->setActive(true);
  auto& generals = MainManager::UI().GetTargetUI<Page_BattleUI>()->generals();
  const auto& first = *screen.findDeep("Sol_WarriorItem_Left(Clone)");
  const auto& second = *first.parent()->children().back();
  // Taps a reserve general and tells whether the player is now asked for a place on the field.
  const auto tap = [&](const Node& reserve) {
    input().execute(*reserve.findDeep("Img_WarriorHead_left"), ui::PointerEvent::Kind::Click);
    return screen.findDeep("Tran_clickPos")->activeSelf();
  };
  const auto tapFirst = [&] { return tap(first); };
  ASSERT_TRUE(tapFirst());
  // Confirms the place and so calls general 11, who only arrives with CreateSelfGeneral below.
  generals.BackupSelectPosition();
  EXPECT_TRUE(tapFirst());  // the called general hasn't arrived, so he can be selected again
  // General 11 is the selected one, so his arrival ends the selection.
  battle.CreateSelfGeneral(11, {});
  EXPECT_FALSE(generals.landingZone());
  EXPECT_TRUE(tapFirst());           // selects the next reserve general
  battle.CreateSelfGeneral(13, {});  // the arrival of another general doesn't end the selection
  EXPECT_TRUE(generals.landingZone() && screen.findDeep("Tran_clickPos")->activeSelf());

  // With 11 and 13, these three make five armies on the field. General 12 is called next and
  // counts as the sixth before he arrives, which leaves no room for 14.
  for (int i = 0; i < 3; ++i) army(Blue, {0, 0, 10});
  generals.BackupSelectPosition();  // calls a sixth general. The field has room for six, so the player can't call another one
  EXPECT_FALSE(tap(second));
  EXPECT_TRUE(tapFirst());  // the called general can be selected again, because the first request may be lost
}

TEST_F(BattleScreens, ShowTheLastThreeEvents) {
  auto& enemy = army(Yellow, {0, 0, -10});
  const auto& screen = open("Page_BattleUI");
  const auto& lines = *screen.findDeep("Tran_SkillLeftTextList");
  EXPECT_FALSE(screen.findDeep("Tran_Skillflag_Left")->activeSelf());
  for (int i = 1; i <= 4; ++i) {
    // Only the event is sent, the army itself stays alive. That is why one army can be reported
    // four times, with 1, 2, 3 and again 3 rows shown.
    battle.mEvents.OnWarriorDeaded(enemy);
    EXPECT_EQ(shownRows(lines), std::min(i, 3));
  }
}

TEST_F(BattleScreens, TheResultShowsEachAwardInItsField) {
  army(Blue, {0, 0, 10});
  battle.mVictory = true;
  using enum EAwardType;
  // Experience, the generals' experience and silver have fields of their own. Only the ingots are
  // left for the list of awards, which therefore has one row.
  BattleSettlementData::mListAward = {
      {.Type = 经验, .Count = 110}, {.Type = 武将经验, .Count = 40}, {.Type = 银两, .Count = 5500}, {.Type = 元宝, .Count = 3}};
  const auto& screen = open("Page_BattleSettlement");
  EXPECT_TRUE(screen.findDeep("Img_victory")->activeSelf());
  EXPECT_FALSE(screen.findDeep("Tran_Fail")->activeSelf());
  EXPECT_EQ(text(screen, "Txt_levelCount"), "X110");
  EXPECT_EQ(text(screen, "Txt_costCount"), "X5500");
  EXPECT_EQ(shownRows(*screen.findDeep("Tran_Award")), 1);
  EXPECT_TRUE(text(*screen.findDeep("Sol_EndBattleWarrior(Clone)"), "Txt_exp").ends_with("40"));
}

// The server may list the generals in another order than the client.
TEST_F(BattleScreens, OnlyGeneralsWithANewLevelAreMarked) {
  for (int i = 0; i < 2; ++i) army(Blue, {0, 0, 10});
  battle.mVictory = true;
  const auto& generals = battle.GetArmyData(Blue)->mAllSoldierMap;
  // The second general comes first in the list and is the only one with a higher level. Matching
  // by position instead of by ID would mark the wrong row.
  for (const int i : {1, 0}) {
    const auto& general = generals[std::size_t(i)]->eneral;
    BattleSettlementData::mListWarrior.push_back({.Id = general.ID, .ConfigId = 1, .Level = general.Level + i});
  }
  const auto& rows = open("Page_BattleSettlement").findDeep("Sol_EndBattleWarrior(Clone)")->parent()->children();
  std::string risen;
  // Hidden rows belong to no general and are skipped.
  for (const auto& row : rows)
    if (row->activeSelf()) risen += row->findDeep("Txt_upgrade")->activeSelf() ? '1' : '0';
  EXPECT_EQ(risen, "01");
}

// The tutorial skips its two hints about reserve generals if the player has none.
TEST_F(BattleScreens, TheTutorialPausesTheBattleForEachLesson) {
  // Each text is a single character, letters for the story and digits for the hints, so the order
  // of the lessons can be read from one string.
  giveTable("ConfigTeachStage", R"(["1"] = {Id = 1, StoryBattle = "a|b|c|d|e|f|g", TipsBattle = "1|2|3|4|5|6|7"})");
  auto& own = army(Blue, {0, 0, 10}, 100'000);
  own.mSolFormatInfo->mCtrType = Battle::ControlType::Player;
  army(Yellow, {5, 0, -10}, 50'000);
  battle.gBattleSceneState = Battle::BattleSceneState::Enter;
  open("Page_BattleUI");
  army(Yellow, {0, 0, -10}, 100'000);  // an army that enters after the screen has opened gets a health bar, too
  ASSERT_TRUE(within(5, [&] { return battle.IsBattleIng(); }));
  MainManager::UI().GetTargetUI<Page_BattleUI>()->BegineGuide();

  std::string texts;
  // Waits for the next pause, notes the text that is shown and taps it away. Returns false if the
  // battle isn't paused in time, which means that the tutorial is over.
  const auto lesson = [&](double seconds) {
    if (!within(seconds, [&] { return battle.gPause; })) return false;
    const auto& page = *MainManager::UI().GetTargetUI("Page_BattleGuide")->mUIShowObj;
    const bool talks = page.child("Tran_talk")->active();
    texts += text(page, talks ? "Txt_Story" : "Txt_des");
    input().execute(*page.findDeep(talks ? "Tran_talk" : "Btn_click"), ui::PointerEvent::Kind::Click);
    frames(1);
    return true;
  };
  EXPECT_FALSE(own.attribute().IsAngerFull());  // the general can't use his skill yet; the tutorial fills his anger later
  // The limit of 20 characters stops a tutorial that repeats itself. The right one has 12: all
  // seven letters, and the digits without 2 and 3, the hints about reserves.
  while (texts.size() < 20 && lesson(4)) {}
  EXPECT_EQ(texts, "ab1cd45e6f7g");
  EXPECT_TRUE(battle.gPvxCtr->Auto.IsAutoBattle());
  EXPECT_FALSE(MainManager::UI().checkTargetUIActive("Page_BattleGuide"));
}

}  // namespace
