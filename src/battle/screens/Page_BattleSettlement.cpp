/*
 * Fills the result screen as soon as it loads: showResult() branches on the battle type, and every
 * type except Arena ends in ShowInfo(), which shows the awards and then either the generals with
 * the victory effect or the advice after a defeat. Arena battles wait for refresh() instead.
 * Awards and scores come from BattleSettlementData, which some steps rewrite before others read
 * it, so the order of calls matters. The victory flag and the armies come from battle(), so the
 * entry points test BattleManager::Instance first.
 */
#include "battle/screens/Page_BattleSettlement.h"

#include <algorithm>

#include "battle/control/BattleManager.h"
#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/available_link.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "data/tables/items.h"
#include "data/tables/warriors.h"
#include "data/unlocks.h"
#include "engine/engine.h"
#include "features/buildings/CityManager.h"
#include "features/contests/KingdomBattleManager.h"
#include "features/guide/GuideManager.h"
#include "features/guide/VisitManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "protocol/battle/Pve.h"
#include "resources/MusicManager.h"
#include "stores/BattleSettlementData.h"
#include "stores/PreBattleData.h"
#include "stores/StoryLevelData.h"
#include "ui/Com_PropIcon.h"
#include "ui/GameGotoManager.h"
#include "ui/GameHelper.h"
#include "ui/RankBadge.h"
#include "ui/TextColorManager.h"
#include "ui/play_effect.h"

using Battle::BattleType;

static const Screen<Page_BattleSettlement> screen;

namespace {

// Returns the navigation link that opens the line-up screen, so that the player can repeat the battle. Empty if he can't.
std::string linkToRetry(ETeamType team) {
  switch (team) {
    case ETeamType::剧情副本: return "FieldBuild_team_jq";
    case ETeamType::资源点系统: return "BigMap_team_zycj";
    case ETeamType::武神塔: return "FieldBuild_team_wst";
    case ETeamType::征讨匪寇: return "BigMap_team_ztfk";
    case ETeamType::挑战副本: return "FieldBuild_team_arm";
    default: return "";
  }
}

// Takes the generals' experience out of the awards, because it is shown in the generals' rows and
// not as an icon. With 500 silver and 120 general experience, the silver stays in the list and 120
// is returned. Without such an entry, the result is 0.
int takeExp(std::vector<CLS_AwardItem>& awards) {
  int exp = 0;
  std::erase_if(awards, [&](const CLS_AwardItem& award) {
    if (award.Type != EAwardType::武将经验) return false;
    exp = int(award.Count);
    return true;
  });
  return exp;
}

}  // namespace

void Page_BattleSettlement::OnLoadedUIObj() {
  if (!BattleManager::Instance) return;
  // Hides the parts that belong to only some results; later steps turn on what applies.
  // Txt_ScoreUP must be off before showAward() runs, because its state decides whether the award
  // area starts visible.
  for (const auto* part :
       std::initializer_list<const ControlBase*>{&Tran_Rank, &Tran_Fail, &Tran_WarriorArea, &Tran_EffectVictory, &Img_Star1,
                                                 &Img_Star2, &Img_Star3, &Tran_Star, &Txt_ScoreUP, &Tran_LevelGet, &Tran_CostGet})
    part->setActive(false);
  Txt_Tishi.say("LangWorkshop_31");
  Txt_Why.say(BattleSettlementData::Why);
  Txt_PaiMing.say("LangWorkshop_32");
  Txt_GetAward.say("LangWorkshop_33");
  setOnClick([this] { OnClick(); }, Tran_Mask);
  setOnClick([this] { OnEffectClick(); }, Tran_EffectVictory);
  statistics_.load();
  Tran_Mask->setHit(false);  // a tap that was meant for the battle must not close this screen
  // back() and OnEffectClick() test the same flag, so they too wait for this second.
  delay(1, [this] { Tran_Mask->setHit(true); });
  showResult();
  UIDataManager::ResetUIName();
}

// The store outlives the screen. It is cleared only here, because showGenerals() can read it again
// while the screen is open.
void Page_BattleSettlement::OnRelease() { BattleSettlementData::ClearData(); }

void Page_BattleSettlement::showResult() {
  Img_victory.setActive(battle().mVictory);
  Img_lose.setActive(!battle().mVictory);
  switch (battle().GetBattleType()) {
    using enum BattleType;
    case Arena: return;  // refresh() shows the rank and the awards when the server has sent them
    case StoryLevel:
      Tran_Star.setActive(true);
      if (battle().mVictory) ShowStarAni();
      break;
    case TownToPVP:
    // Must come before ShowInfo(), which reads the list that this replaces.
    case TownToNPC: replaceAwardsByScore(EAwardType::郡城积分); break;
    case RoyalCityPVE:
    case RoyalCityPVP: replaceAwardsByScore(EAwardType::王城积分); break;
    case LadderLimited:
    case LadderPractice:
      Txt_ScoreUP.setActive(BattleSettlementData::Score != 0);  // practice battles have no score
      // The sign follows the result of the battle, not the sign of the stored score: a defeat with
      // 15 or -15 reads -15.
      Txt_ScoreUP.show(LanguageManager::GetTextByKey("BattleActivity_tips11") + (battle().mVictory ? "+" : "-") +
                       std::to_string(std::abs(BattleSettlementData::Score)));
      if (!battle().mVictory) Txt_ScoreUP->setColor(TextColorManager::GetColorByIndex(textColor::red));
      MainManager::KingdomBattle().IsKingdomBattleSettlemen = false;
      break;
    case BeatAreaPVE:
      Img_Levelyin.node().setParent((battle().mVictory ? Img_victory : Img_lose).node());
      Img_Levelyin.node().setPosition({0, -200, 0});
      break;
    default: break;
  }
  ShowInfo();
}

void Page_BattleSettlement::refresh(const G2C_ArenaMatch_Balance& arena) {
  if (!BattleManager::Instance) return;
  // A PlayerRank of 0 or less means that the player had no rank: the difference stays empty and
  // the up arrow is shown. Going from 12 to 9 shows 3 and the up arrow; staying at 9 shows 0 and
  // no arrow.
  const bool wasRanked = arena.PlayerRank > 0;
  Txt_Old.show(rankText(arena.PlayerRank));
  Txt_New.show(arena.PlayerNewRank);
  Txt_Up.show(wasRanked ? std::to_string(std::abs(arena.PlayerNewRank - arena.PlayerRank)) : "");
  Img_Up.setActive(!wasRanked || arena.PlayerNewRank < arena.PlayerRank);
  Img_Down.setActive(wasRanked && arena.PlayerNewRank > arena.PlayerRank);
  Tran_Rank.setActive(battle().mVictory);
  showAward(arena.AwardItem);
  if (battle().mVictory) ShowEffect();
  else ShowFail();
}

// In battles for a town or the royal city, the score is the only award.
void Page_BattleSettlement::replaceAwardsByScore(EAwardType type) const {
  // The row supplies the item id for the icon. Without a row, the awards stay as they were.
  const auto* row = ConfigUtil::mResourceItemConfigData[int(type)];
  if (row)
    BattleSettlementData::mListAward = {
        {.Type = type, .ConfigId = row->ItemId, .Count = BattleSettlementData::Score, .Level = 1}};
}

void Page_BattleSettlement::ShowInfo() {
  // Runs before showAward(), which would otherwise make an icon of this entry. The listener below
  // keeps the value, since the list no longer contains it.
  const int exp = takeExp(BattleSettlementData::mListAward);
  showAward(BattleSettlementData::mListAward);
  if (!battle().mVictory) return ShowFail();
  Tran_WarriorArea.setActive(true);
  showGenerals(exp);
  // The server can send the new levels after the result.
  listen<G2C_Pve_BattleBalance, GeneralsChanged>([this, exp] {
    if (BattleManager::Instance) showGenerals(exp);
  });
  ShowEffect();
}

void Page_BattleSettlement::showAward(const std::vector<CLS_AwardItem>& awards) {
  Img_Levelyin.setActive(false);
  Tran_AwardArea.setActive(Txt_ScoreUP->node().activeSelf());
  for (const auto& award : awards) {
    const bool exp = award.Type == EAwardType::经验;
    if (!exp && award.Type != EAwardType::银两) {
      auto& icon = MainManager::UI().createUI<Com_PropIcon>(*this, Tran_Award.node());
      icon.SetIcon(award.ConfigId, award.Type, Com_PropIcon::ClickType::click, award.Count);
      Tran_AwardArea.setActive(true);
      continue;
    }
    // Experience and silver are amounts in a shared block, not icons. A second entry of the same
    // type replaces the text; the amounts aren't added up.
    Img_Levelyin.setActive(true);
    (exp ? Tran_LevelGet : Tran_CostGet).setActive(true);
    (exp ? Txt_levelCount : Txt_costCount)->setText("X" + std::to_string(award.Count));
  }
}

// Joins three lists by the general's ID: the army gives the rows and the levels during the battle,
// the roster gives the player's own record, and mListWarrior gives the new levels.
void Page_BattleSettlement::showGenerals(int exp) {
  const auto& army = battle().GetSlefArmyData()->mAllSoldierMap;
  const auto& after = BattleSettlementData::mListWarrior;
  const auto& roster = UserDataManagerClient::GetWarriorData();
  generals_.show(army, [&](SolEndBattleWarrior& row, const auto& soldiers) {
    const auto& general = soldiers->eneral;
    CLS_WarriorInfo info{.ConfigId = general.mWariorInfo->Id, .Level = general.Level};
    const auto own = std::ranges::find(roster, general.ID, [](const auto& each) { return each->Id; });
    if (own != roster.end()) info = **own;
    // `after` contains the new levels. It is empty if the server hasn't sent them.
    if (const auto updated = std::ranges::find(after, general.ID, &CLS_WarriorInfo::Id); updated != after.end())
      info.Level = updated->Level;
    // A general who fought at level 14 and is now at 15 counts as levelled up. At equal levels, he
    // doesn't.
    row.SetTroopsWarItem(info, exp, general.Level < info.Level);
  });
}

// --- stars

void Page_BattleSettlement::ShowStarAni() {
  // The three stars are due after 0.4, 0.8 and 1.2 seconds. The timers are kept in starsToCome_ so
  // that a tap can cancel them.
  constexpr double mAniTime = 0.4;
  for (std::size_t i = 0; i < stars_.size(); ++i)
    engine().scheduler.after(starsToCome_, mAniTime * double(i + 1), [this, i] { showStar(i); });
}

void Page_BattleSettlement::showStar(std::size_t index) const {
  // Skips a star whose condition wasn't met, and one that is already visible, so that the sound
  // isn't played twice for it.
  if (!StoryLevelData::Instance().mConditionList[index] || stars_[index]->node().activeSelf()) return;
  stars_[index]->setActive(true);
  MainManager::Music().Play("zhandoujiesuanstar");
}

// A tap during the star animation only completes it: the pending timers are cancelled and the
// earned stars appear at once. With no timer left, a tap leaves the screen, provided that
// Tran_Mask accepts taps.
void Page_BattleSettlement::OnEffectClick() {
  if (starsToCome_.size() == 0) return Tran_Mask->hit() ? OnClick() : void();
  starsToCome_.end();
  for (std::size_t i = 0; i < stars_.size(); ++i) showStar(i);
}

void Page_BattleSettlement::ShowEffect() {
  Tran_EffectVictory.setActive(true);
  showEffect("eff_ui_shengli_huabu", Img_victory.node());
  showEffect("eff_ui_jiesuan_huoxing", Tran_EffectVictory.node());
}

// --- defeat: ways to become stronger

void Page_BattleSettlement::ShowFail() {
  Tran_Fail.setActive(true);
  for (const auto& [button, link] : {std::pair(&Btn_Warrior, "Function_warrior_develop_wakeup"),
                                     {&Btn_Equip, "FieldBuild_smithy_equip"},
                                     {&Btn_Stratagem, "FieldBuild_Science_study"},
                                     {&Btn_BuyWarrior, "FieldBuild_draw_main"}}) {
    GameHelper::ShowLock(*this, button->node(), UIDataManager::requiredLevel(availableLink(link)));
    setOnClick(
        [this, link] {
          if (!UIDataManager::IsUnlock(availableLink(link), true)) return;
          MainManager::Goto().mPlayerGoBattleEvent = {};  // the line-up screen must not start this battle again
          BackCity(availableLink(link));
        },
        *button);
  }
  setOnClick([this] { OnClick(); }, Btn_Exit);

  // Hides the replay button after the tutorial battle, which has no line-up, and after battles between players. After a battle
  // between players, mTeamType may be wrong: while the player waited for his opponent, he could open another battle's line-up.
  const bool linedUp = battle().GetBattleType() != BattleType::Teaching && !battle().gPvxCtr->rules.betweenPlayers;
  const auto retry = linedUp ? linkToRetry(PreBattleData::Instance().mTeamType) : "";
  Btn_Replay.setActive(!retry.empty());
  setOnClick(
      [this, retry] {
        // Line-ups on the world map need the map scene, so the map is entered first and the link
        // is followed in the callback. The callback holds only a copy of the link and doesn't
        // depend on this screen.
        if (!retry.starts_with("BigMap")) return BackCity(retry);
        BattleManager::goToFiefIfRefused();
        if (BattleManager::Instance) battle().Clear();
        MainManager::WMap().EnterMapSceneAfterRecive([retry] { MainManager::Goto().OnGoTo(retry); });
      },
      Btn_Replay);
}

// --- leaving

void Page_BattleSettlement::BackCity(const std::string& link) {
  // Checked before the battle is cleared, so that a locked link leaves the battle as it is.
  if (!UIDataManager::IsUnlock(link, true)) return;
  if (!GuideManager::Instance().GuideIsEnd()) VisitManager::Instance().begin();
  if (BattleManager::Instance) battle().Clear();
  MainManager::City().EnterCityScene(CityManager::CityType::FIELD, [link] { MainManager::Goto().OnGoTo(link); });
}

void Page_BattleSettlement::OnClick() { BattleManager::ReturnToCity(); }

bool Page_BattleSettlement::back() {
  if (Tran_Mask->hit()) OnClick();
  return true;
}
