/*
 * Fills a reserve slot by comparing the player's level with the level the slot requires, then
 * passes the general of an open slot to the nested portrait.
 */
#include "battle/lineup/SolPreBattleItem.h"

#include "data/UserDataManagerClient.h"
#include "engine/log.h"

bool SolPreBattleItem::CheckIsUnlock() const { return UserDataManagerClient::GetUserLevel() >= Config.Level; }

void SolPreBattleItem::InitData(const ConfigTeamNnlocked& config, const Warrior& general) {
  Config = config;
  const bool open = CheckIsUnlock();
  // Exactly one of these three nodes is active afterwards.
  Tran_Warrior.setActive(open && general);
  Tran_Leisure.setActive(open && !general);
  Tran_Lock.setActive(!open);
  Txt_Lock.say("Info_BuZhen_03", Config.Level);
  if (!general) return;
  // The general stays hidden behind the lock, and the portrait isn't updated.
  if (!open) return logs::error("未解锁的援军位置有武将，请服务器检查援军列表");
  WarriorItem->Init(general, false);
  Txt_FightForce.show(general->CombatPower);
  showGeneralName(*Txt_WarriorName, *general);
}
