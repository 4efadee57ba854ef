/*
 * Runs the battle screen from loading to the fight: it sets up the parts and the listeners, has
 * the armies created, and waits for the event that they are ready. FightStart() then announces the
 * fight, openFight() follows 1.3 seconds later, and the battle itself starts one second after
 * that. Because the battle can be gone by then, these later steps test BattleManager::Instance
 * again. The tutorial switches its restrictions on and off through setGuided().
 */
#include "battle/screens/Page_BattleUI.h"

#include "app/DispatcherName.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "features/guide/GuideManager.h"
#include "features/guide/SystemGuideManager.h"
#include "resources/MusicManager.h"
#include "ui/UIManager.h"

static const Screen<Page_BattleUI> screen;

void Page_BattleUI::OnLoadedUIObj() {
  Tran_BattleMain.setActive(false);
  Tran_leftWarrior.setActive(false);
  Tran_kaizhan.setActive(false);
  Txt_Awaits.setActive(false);
  if (!BattleManager::Instance) return;  // the player has left the battle

  Txt_Awaits.setActive(BattleManager::Instance->gPvxCtr->rules.betweenPlayers);
  listen(DispatcherName::UI_BattleField_OnReadyFinished, [this] { FightStart(); });
  listen(DispatcherName::UI_Battle_ArmyLearBuild_Event,
         [this](const Payload& camp) { showThreatened(camp.get(Battle::BattleCamp::CampBlue)); });
  generals_.load();
  bars_.load();
  log_.load();
  inspire_.load();
  header_.load();
  controls_.load();
  LocalFlag = Sol_Location.make();
  listen("Page_BattleUI_EndGuide", [this] { EndGuide(); });
  MainManager::Music().PlayBacksound("battle_bgm_bgm01");
  // Comes last, so that the parts are loaded and the listeners are in place before the armies can
  // raise events.
  BattleManager::Instance->AutoCreateAllCamp();
}

void Page_BattleUI::OnRelease() {
  MainManager::Music().PlayBacksound("battle_bgm_bgm01", false);
  // The player can leave while one of these is still open over this screen.
  for (const auto* over : {"Page_BattleGuide", "Page_BattleText"})
    if (MainManager::UI().GetTargetUI(over, false)) MainManager::UI().CloseUI(over);
}

// Announces the start of the fight. Called when the armies of both sides are on the field.
void Page_BattleUI::FightStart() {
  Txt_Awaits.setActive(false);
  Tran_kaizhan.setActive(true);
  MainManager::Music().Play("battle_genericskill_kaizhan");
  bars_.SetWallInfo();
  delay(1.3, [this] { openFight(); });
}

void Page_BattleUI::openFight() {
  auto* battle = BattleManager::Instance.get();
  if (!battle) return;
  MainManager::Music().Play("battle_genericskill_kaizhanhuhan");
  delay(5, [] { MainManager::Music().Play("battle_bgm_zhangufx"); });
  Tran_kaizhan.setActive(false);
  Tran_BattleMain.setActive(true);
  Tran_leftWarrior.setActive(true);
  // The header and the generals are updated only from here on, and scope() ties the callback to
  // this screen.
  battle->mBattleOnUpdate.add(scope(), [this] {
    header_.update();
    generals_.update();
  });
  // Shows no dialogue in battles between players, because a dialogue pauses the battle.
  const bool canPause = !battle->gPvxCtr->rules.betweenPlayers;
  if (canPause && !GuideManager::Instance().CheckGuide()) SystemGuideManager::Instance().DoGuide(EFirstSysTech::战斗对话);
  delay(1, [this] {
    if (!BattleManager::Instance) return;
    controls_.SetPassBtnStart();
    BattleManager::Instance->GoBattleIng();
    if (BattleManager::Instance->GetBattleType() == Battle::BattleType::Teaching) BegineGuide();
  });
}

// Shows an arrow that points to the threatened camp. The arrow appears only once per battle.
void Page_BattleUI::showThreatened(Battle::BattleCamp camp) {
  auto& shown = BattleManager::Instance->cameraSys.isRuned;
  // The flag belongs to the battle's camera system, and is set even if no building is found.
  if (std::exchange(shown, true)) return;
  // SetShow() expects the attacking side, so a threat to the blue camp passes yellow.
  if (auto* building = BattleSceneConfig::Instance->camp(camp)) LocalFlag->SetShow(*building, Battle::opposite(camp));
}

// --- tutorial

void Page_BattleUI::setGuided(bool guided) {
  // Ignores a repeated call, so the tutorial screen is neither opened twice nor closed twice.
  if (!BattleManager::Instance || guided == generals_.mIsGuide) return;
  generals_.mIsGuide = controls_.mIsGuide = guided;
  inspire_.setGuided(guided);
  if (guided) return void(MainManager::UI().open("Page_BattleGuide"));
  MainManager::UI().CloseUI("Page_BattleGuide");
  BattleManager::Instance->ContinueGame();  // the tutorial may have ended during a pause
}

Node* Page_BattleUI::barOfStrongestEnemy() const {
  // The result is null until there is a yellow army with a bar, so the caller must check it.
  const auto* enemy = BattleManager::Instance->GetFormatonForMaxHP(Battle::BattleCamp::CampYellow);
  return enemy && enemy->mSoldierHpItem ? &enemy->mSoldierHpItem->node() : nullptr;
}

void Page_BattleUI::UseFocusSelectWarrior() const {
  auto& battle = *BattleManager::Instance;
  if (const auto* enemy = battle.GetFormatonForMaxHP(Battle::BattleCamp::CampYellow)) battle.gPvxCtr->TryFocusTarget(enemy->ID);
  battle.gFocus.HideAllFocus();
}
