/*
 * Shows the damage lists of both armies in place of the panel Tran_ui_l. A tap on Img_Recont runs
 * OnStatistics(), which opens the lists and has showSide() fill one per army; the rows take their
 * damage from gFightLog in SetTroopsWarItem(). Closing only swaps the panels back.
 */
#include "battle/screens/BattleStatistics.h"

#include "battle/control/BattleManager.h"
#include "data/tables/warriors.h"
#include "ui/item_looks.h"

using Battle::ADCampType;

void SolMyEndBattle::SetTroopsWarItem(const GroupInfo& general, ADCampType side, int max) const {
  const auto& row = general.general();
  Img_WarFrame.show(UIDataManager::mItemQuality(row.Quality));
  Img_WarIcon.show(row.SmallIcon);
  Txt_NameWarr.say(general.eneral.Name);
  const int damage = BattleManager::Instance->gFightLog.GetHurtLog(side, general.ID).hurtOut;
  Txt_ShanghaiMy.show(damage);
  // Fills the bar in proportion to `max`: 500 of 2000 gives 0.25. A `max` of 0 leaves it empty and
  // avoids a division by zero.
  Img_Slider->setFill(max > 0 ? float(damage) / float(max) : 0);
}

void BattleStatistics::load() {
  screen.Tran_Detail.setActive(false);
  screen.Txt_title_name.say("LangWorkshop_30");
  screen.setOnClick([this] { OnStatistics(); }, screen.Img_Recont);
  screen.setOnClick([this] { show(false); }, screen.Img_BtnClose);
}

void BattleStatistics::show(bool statistics) {
  screen.Tran_Detail.setActive(statistics);
  screen.Tran_ui_l.setActive(!statistics);
}

void BattleStatistics::OnStatistics() {
  const auto* battle = BattleManager::Instance.get();
  if (!battle) return;
  show(true);
  screen.Img_WinOrLose.show(battle->mVictory ? "ui_yj_zb_sheng" : "ui_yj_zb_bai");
  const auto own = battle->gBattleInfo.gUserADCampType;
  showSide(MyScroll, *battle->GetSlefArmyData(), own);
  // MyScroll shows the player's army whether it attacked or defended, so the enemy's side is the
  // opposite of `own`.
  showSide(DefScroll, *battle->GetEnemyArmyData(), own == ADCampType::Act ? ADCampType::Def : ADCampType::Act);
}

void BattleStatistics::showSide(ScrollList<SolMyEndBattle>& list, const BattleArmyData& army, ADCampType side) {
  // Both lists use the same maximum, so bars can be compared across the armies.
  const int most = BattleManager::Instance->gFightLog.GetHurtLogMax().hurtOut;
  const auto fill = [&army, side, most](SolMyEndBattle& row, int index) {
    row.SetTroopsWarItem(*army.mAllSoldierMap[std::size_t(index)], side, most);
  };
  list.show(int(army.mAllSoldierMap.size()), fill, true);
}
