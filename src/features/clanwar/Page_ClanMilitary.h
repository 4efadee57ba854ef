#pragma once
// Screen for the clan's fight against a boss. The clan's leader starts the fight, then members can attack the boss.
#include "features/clanwar/ClanBossRanking.h"
#include "layouts/Page_ClanMilitary.h"

class Page_ClanMilitary : public layout::Page_ClanMilitary<> {
protected:
  void OnLoadedUIObj() override;

private:
  int level_ = 0;

  void ClanBossInfo();
  void ClickOpenClanBoss();
  void ClickAttackClanBoss();
  void goBack();
};
