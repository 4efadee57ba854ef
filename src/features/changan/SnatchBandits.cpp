/*
 * Shows the warm-up tab from one `CLS_BankInfo`. The number of victories selects a bonus tier,
 * which supplies both the four bonus rows and the enemies of the next battle. The tier also goes
 * into SnatchData, and the attack button hands over to Page_Changansnatch::fight().
 */
#include "features/changan/SnatchBandits.h"

#include <algorithm>

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/global_constants.h"
#include "data/tables/battles.h"
#include "data/tables/wars.h"
#include "engine/format.h"
#include "features/changan/Page_Changansnatch.h"
#include "handlers/BattleEntry.h"
#include "ui/item_looks.h"

using LanguageManager::GetTextByKey;

void SolActivityInAdditionItem::SetData(int index, const ConfigBankActive& tier, bool reached) {
  // Before the first victory tier 1 is itself the next goal, and the current value is "0". With
  // tier 3 reached, the row compares tiers 3 and 4; at the last tier `next` is null and the
  // maximum mark replaces the arrow.
  const auto* next = reached ? ConfigUtil::mConfigBankActiveData.find(tier.Id + 1) : &tier;
  Txt_Property.say(fmt::format("LangIns_20190628_0{}", 24 + index));
  Txt_CurAttMax.show(reached ? GetStr(index, tier) : "0");
  Txt_AdvancedAttMax.show(next ? GetStr(index, *next) : "");
  Tran_arrow4.setActive(next != nullptr);
  Img_Shangxian.setActive(!next);
}

std::string SolActivityInAdditionItem::GetStr(int index, const ConfigBankActive& tier) {
  // The table holds hundredths of a percent: 1500 gives "15%".
  if (index == 0) return fmt::format("{}%", tier.GoldenTake / 100);
  return numberText(index == 1 ? tier.Atk : index == 2 ? tier.Def : tier.Inte);
}

void SnatchBandits::OnLoadedUIObj() {
  setOnClick([this] { Img_EliminatebanditsAtkClick(); }, Img_EliminatebanditsAtk);
}

void SnatchBandits::show(const CLS_BankInfo& info) {
  constexpr int bonuses = 4;
  const auto& tiers = ConfigUtil::mConfigBankActiveData;
  const int progress = info.ActiveAllTick;
  // Keeps the id between 1 and the table size, which relies on ids that count up from 1. With 10
  // tiers, progress 0 gives tier 1 and progress 12 gives tier 10.
  if (const auto* tier = tiers.find(progress == 0 ? 1 : std::min(progress, int(tiers.size())))) {
    SnatchData::Instance().CurConfigBankActive = tier;
    ActivityInAdditionList.show(bonuses, [&](auto& row, int index) { row.SetData(index, *tier, progress >= 1); });
    auto enemies = enemiesOfStage(ConfigUtil::mConfigStageData[tier->StageId]);
    // Sorts by id as text, so "10" comes before "9"; equal ids keep their order.
    std::ranges::stable_sort(enemies, {}, &StageEnemy::monster);
    enemies_->show(enemies);
  }
  const int daily = UIDataManager::constant(EGlobalId::钱庄预热活动每日次数);
  Txt_EliminatebanditsAtknum.show(formatText(GetTextByKey("LangIns_20190628_028"), info.ActiveTick, daily));
  Img_EliminatebanditsDec.setActive(info.IsCanFight);
  // Warm-up battles need a remaining attempt and stop once the war zone can be fought in.
  UIDataManager::setButtonEnable(*Img_EliminatebanditsAtk, !info.IsCanFight && info.ActiveTick != 0);
}

void SnatchBandits::Img_EliminatebanditsAtkClick() {
  Page_Changansnatch::fight(ETeamType::清剿匪盗, [] { GameMsgHandler::SendBankRobberFight(); }, SnatchType::Eliminatebandits);
}
