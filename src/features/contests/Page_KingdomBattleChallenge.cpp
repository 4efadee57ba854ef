/*
 * Fills the list of keepers from the design table, one row per keeper. A click on a row's button
 * stores the keeper's id in KingdomBattleManager, closes the dialog and opens the battle
 * preparation, which gets a callback that sends the challenge with this id.
 */
#include "features/contests/Page_KingdomBattleChallenge.h"

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/tables/battles.h"
#include "data/tables/wars.h"
#include "engine/format.h"
#include "features/contests/KingdomBattleManager.h"
#include "handlers/BattleEntry.h"
#include "ui/OpenUIManager.h"

static const Screen<Page_KingdomBattleChallenge> screen{EUIOderType::SupUI};

using LanguageManager::GetTextByKey;

void SolChallengeBoss::OnLoadedUIObj() {
  setOnClick([this] { ClickBtnChallenge(); }, Btn_Challenge);
}

void SolChallengeBoss::SetData(const ConfigKingCityKeeper& data) {
  constexpr int hardest = 3;
  keeper_ = data.Id;
  // The row has stars for difficulties up to 3. A higher value shows no stars at all, rather than
  // three.
  stars_.show(data.Difficulty <= hardest ? data.Difficulty : 0, [](UIBase&, int) {});
  // The name comes from the keeper's battle stage. If the table has no such stage, the name stays
  // empty.
  const auto* stage = ConfigUtil::mConfigStageData[data.StageId];
  Txt_BossName.show(stage ? GetTextByKey(stage->EnemyName) : "");
  Txt_WinScore.show("+ " + formatText(GetTextByKey("WangchengZhengduo_37"), data.WinScore));
  Txt_LostScore.show("+ " + formatText(GetTextByKey("WangchengZhengduo_37"), data.LoseScore));
}

void SolChallengeBoss::ClickBtnChallenge() {
  MainManager::KingdomBattle().ChooseBossId = keeper_;
  MainManager::UI().CloseUI<Page_KingdomBattleChallenge>();
  // The second callback enters the contest's scene. If that scene is still open, it isn't loaded
  // again.
  MainManager::OpenUI().OpenPreBattle(
      ETeamType::王城争夺预赛, [id = keeper_] { GameMsgHandler::SendRequestChallengeInfo(id); },
      [] { MainManager::KingdomBattle().EnterKingdomBattleScene(); });
}

void Page_KingdomBattleChallenge::OnLoadedUIObj() {
  ShowErjiTitle(*Tran_title, "WangchengZhengduo_32");
  setOnClick(closer(), Btn_Close);
  const auto& keepers = ConfigUtil::mConfigKingCityKeeperData;
  _scroll.show(int(keepers.size()), [all = keepers.begin()](SolChallengeBoss& row, int index) { row.SetData(all[index]); });
}
