/*
 * Shows the state of the boss fight and passes the player's taps on to the server. Loading hides
 * both state panels and requests the state; the answer makes ClanBossInfo fill the screen from the
 * shared store and remember the boss's level. The award tab can show its window at once from the
 * config tables. The damage tab only sends a request, and the window opens when the answer
 * arrives.
 */
#include "features/clanwar/Page_ClanMilitary.h"

#include "app/GameSceneManager.h"
#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "data/lord.h"
#include "data/screen_state.h"
#include "data/tables/battles.h"
#include "data/tables/clans.h"
#include "data/tables/warriors.h"
#include "engine/format.h"
#include "features/buildings/CityManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/MansionBoss.h"
#include "protocol/battle/Pve.h"
#include "stores/ClanDataManager.h"
#include "stores/clan_boss.h"
#include "ui/OpenUIManager.h"

static const Screen<Page_ClanMilitary> screen;

void Page_ClanMilitary::OnLoadedUIObj() {
  ShowTitle(*Tran_TopTitlePar, "LangGuildMilitary_01", [this] { goBack(); });
  setOnClick([this] { ClickOpenClanBoss(); }, Btn_OpenChallenge);
  setOnClick([this] { ClickAttackClanBoss(); }, Btn_EnterChallenge);
  setOnClick(
      [this] {
        // The awards depend on the boss's level, and level_ is 0 until ClanBossInfo has handled a
        // first state.
        Tran_ClanBossRanking.setOpen(true);
        Tran_ClanBossRanking->showAwards(level_);
      },
      Tog_AwardRanking);
  setOnClick(GameMsgHandler::SendRequseBossTop, Tog_HarmRanking);
  listen<G2C_MansionBoss_Info>([this] { ClanBossInfo(); });
  listen([this](const G2C_MansionBoss_Top& top) {
    Tran_ClanBossRanking.setOpen(true);
    Tran_ClanBossRanking->showHarm(top);
  });
  // Which of the two panels applies is known only when the answer arrives, so neither is visible
  // until then.
  Tran_OpenBoss.setActive(false);
  Tran_ChallengeInfoBg.setActive(false);
  GameMsgHandler::SendRequestBossInfo();
}

// Redraws the screen from the stored state. Exactly one of the two panels is visible afterwards:
// the one for starting the fight or the one for the running fight.
void Page_ClanMilitary::ClanBossInfo() {
  const auto& state = UIDataManager::mClanBossData();
  const auto* boss = ConfigUtil::mConfigCityBOSSData[state.ConfigID];
  // Without a table row for the boss nothing changes, so on a newly opened screen both panels stay
  // hidden.
  if (!boss) return;
  level_ = boss->Level;
  Txt_ClanBossName.say(boss->Name);
  Txt_ClanBossLv.show(formatText("{0} {1}", LanguageManager::GetTextByKey("LangGuildMilitary_06"), boss->Level));
  if (const auto* stage = ConfigUtil::mConfigStageData[boss->StageId]) {
    Txt_RecommendedScore.show(stage->Battleforce);
    if (const auto* general = ConfigUtil::mConfigWarriorData.find(stage->WarriorId)) Img_BoosIcon.show(general->Icon);
  }
  Tran_OpenBoss.setActive(!state.IsOpen);
  Tran_ChallengeInfoBg.setActive(state.IsOpen);
  // Before the fight is opened only the open count is shown. Health, countdown and awards below
  // belong to a running fight.
  if (!state.IsOpen) return Txt_OpenNum.show(state.OpenCount);

  Txt_BossCurHpNum.show(formatText("{0}/{1}", state.HpCur, boss->BossHp));
  // The casts keep the fraction: 30 of 120 health gives 0.25, where whole numbers would give 0.
  // The minimum of 1 prevents a division by zero.
  Sld_BossCurHpSlider->setValue(float(state.HpCur) / float(std::max(boss->BossHp, 1)));
  Txt_ChallengeNum.show(state.Count);
  // When the countdown ends, it requests the boss's new state. A countdown that starts at 0 doesn't do this, so the minimum is
  // one second.
  Txt_RemainingTimeNum.count(std::max<std::int64_t>(state.EndTs / ticksPerSecond, 1),
                             {.suffix = "LangGuildAffairs_06", .type = TimeState::HH_MM_SS, .words = false});
  const ClanBossAwakeInfo awards(level_);
  Tran_ItemLsit.show(awards.killAward());
  Tran_ItemLsit2.show(awards.rankAward(state.Rank));
  // A rank below 1 means that the player isn't ranked yet.
  Txt_NoRank.setActive(state.Rank < 1);
}

void Page_ClanMilitary::ClickOpenClanBoss() {
  if (ClanDataManager::isLeader()) GameMsgHandler::SendStartChallenge();
  else prompt("LangIns_308");
}

void Page_ClanMilitary::ClickAttackClanBoss() {
  // With no attempts left, the player gets a message and the battle preparation doesn't open.
  if (UIDataManager::mClanBossData().Count < 1) return prompt("LangIns_190620_030");
  // The current scene is recorded now, because the battle may have replaced it by the time
  // comeBack runs. Neither lambda holds a pointer to this screen, so they still work after it has
  // been closed; they open a new one.
  const auto comeBack = [fromCity = MainManager::Scene().IsCity()] {
    const auto open = [] {
      if (lord().GuildUid) MainManager::UI().open<Page_ClanMilitary>();  // the player may have been expelled meanwhile
    };
    // The screen is opened by a callback passed to the scene change, not directly, so that it
    // appears in the scene that the player returns to.
    if (fromCity) MainManager::City().EnterCityScene(CityManager::CityType::FIELD, open);
    else MainManager::WMap().EnterMapSceneAfterRecive(open);
  };
  MainManager::OpenUI().OpenPreBattle(ETeamType::势力boss, GameMsgHandler::SendMansionBossToBattle, comeBack);
}

void Page_ClanMilitary::goBack() {
  // Normally only this screen closes. If ui_name_tab1 is "clan_military", everything closes and
  // the city's UI opens instead; the stored name is reset after it has been used.
  if (UIDataManager::ui_name_tab1 != "clan_military") return MainManager::UI().CloseUI(*this);
  MainManager::OpenUI().OpenCityUIAfterCloseAll();  // the player opened this screen by tapping a building in the clan's city
  UIDataManager::ResetUIName();
}
