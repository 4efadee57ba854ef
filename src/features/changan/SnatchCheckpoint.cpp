/*
 * Shows one stronghold and starts attacks on it. show() keeps a copy of the zone, which the attack
 * button uses and update() looks up again in newer data. attack() first puts the target and its
 * strength into SnatchData and then opens the line-up, which sends the battle request when the
 * player begins.
 */
#include "features/changan/SnatchCheckpoint.h"

#include <algorithm>

#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/tables/battles.h"
#include "data/tables/wars.h"
#include "engine/format.h"
#include "features/changan/Page_Changansnatch.h"
#include "handlers/BattleEntry.h"

using LanguageManager::GetTextByKey;

void StrongholdLife::show(std::int64_t left, std::int64_t total) {
  // A total of 0 gives an empty bar instead of a division by zero.
  node().get<ui::Slider>()->setValue(total > 0 ? float(left) / float(total) : 0);
  Txt_Life.show(fmt::format("{}/{}", left, total));
}

void SnatchCheckpoint::OnLoadedUIObj() {
  setOnClick([this] { node().setActive(false); }, Btn_CheckpointInformationClose);
  // Reads `curWarZoneInfo` at the tap, so it uses the data of the latest show() or update().
  setOnClick([this] { attack(curWarZoneInfo, SnatchType::ActivityDmg); }, Img_CheckpointInformationAtk);
}

void SnatchCheckpoint::show(const CLS_WarZoneInfo& zone, const ConfigBankNew& row) {
  constexpr int inFront = 6;
  curWarZoneInfo = zone;
  node().setActive(true);
  const auto* stage = ConfigUtil::mConfigStageData[row.StageId];
  // Without a stage row the power is 0 and both enemy lists are empty.
  Txt_CurrentPower.show(formatText(GetTextByKey("ChangAnduobao_01"), stage ? stage->Battleforce : 0));
  Txt_CheckpointInformationName.say(row.Name);
  Img_CheckpointInformationHp->show(zone.Hp, row.TotalHp);
  std::vector<StageEnemy> front, behind;
  // Splits by position: 6 still belongs to the front row, 7 is the first reserve.
  for (const auto& enemy : enemiesOfStage(stage)) (enemy.position <= inFront ? front : behind).push_back(enemy);
  strikers_->show(front);
  Txt_Reinforcements.setActive(!behind.empty());
  reinforcements_->show(behind);
}

void SnatchCheckpoint::update(const std::vector<CLS_WarZoneInfo>& zones) {
  if (!node().activeSelf()) return;
  const auto zone = std::ranges::find(zones, curWarZoneInfo.ConfigID, &CLS_WarZoneInfo::ConfigID);
  // The window stays open only while the stronghold is in the list, unlocked and not yet beaten;
  // show() then refreshes it with the new strength.
  const bool isOpen = zone != zones.end() && zone->BankDefend == EBankDefend::已解锁 && zone->Hp > 0;
  if (const auto* row = isOpen ? ConfigUtil::mConfigBankNewData[zone->ConfigID] : nullptr) show(*zone, *row);
  else node().setActive(false);
}

// Opens the line-up. Without attempts, the player learns it now, but can already prepare his line-up for the next attempt,
// because attempts come back with time.
void SnatchCheckpoint::attack(const CLS_WarZoneInfo& zone, SnatchType comeBackTo) {
  auto& data = SnatchData::Instance();
  data.CurClickConfigBankNew = ConfigUtil::mConfigBankNewData[zone.ConfigID];
  if (!data.CurClickConfigBankNew) return;
  if (data.ChallengesLeft < 1) prompt("LangIns_0306_22");
  data.CurrentHP = cutToInt(double(zone.Hp));
  // Copies the id, because the request is sent later, when `zone` may refer to changed data.
  Page_Changansnatch::fight(ETeamType::长安夺宝, [id = zone.ConfigID] { GameMsgHandler::SendBankWarZoneFight(id); }, comeBackTo);
}
