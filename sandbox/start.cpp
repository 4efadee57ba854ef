// What a new player has. Buildings and the like belong to their modules, which make them when first asked.
#include "Player.h"

void Player::start() {
  base.Level = 1;
  base.Gem = 1'000;
  base.Gold = 10'000;
  base.Silver = base.Wood = base.Iron = base.Food = 20'000;
  base.Spirit = 100;
  base.SoldiersBu = base.SoldiersQi = base.SoldiersGong = 2'000;

  misc.ServerConfigId = 1;
  misc.TickTimeRegister = DateTime::Now().Ticks;
  misc.TitleId = 1;
  misc.set(EFlagInt::武将背包上限, 100);
  misc.InfoSeason = {.SeasonNum = 1, .SeasonPeriod = 1, .SeasonDay = 1};
}
