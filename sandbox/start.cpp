// Initial values of a new player, mostly from GlobalConfig. Modules such as the fief create their own data on first use.
#include "Player.h"
#include "constants.h"
#include "engine/split.h"
#include "protocol/core/player_flags.h"
#include "tables.h"

void Player::start() {
  using enum EGlobalId;
  misc.ServerConfigId = 1;  // set first, because the server's season strengthens generals
  base.Level = number(玩家初始等级);
  base.Spirit = number(初始体力数量);
  base.Gold = number(玩家初始金币);
  base.Gem = number(玩家初始元宝);
  base.Silver = number(玩家初始银币);
  base.Food = number(玩家初始粮草);
  base.Wood = number(玩家初始木材);
  base.Iron = number(玩家初始铁矿);
  gain({.Type = EAwardType::全兵种兵力, .Count = number(玩家初始全兵种兵力)});
  for (const auto general : splitInts(constant(初始武将列表), '|'))
    if (general != 0) gain({.Type = EAwardType::武将, .ConfigId = general, .Count = 1});
  for (const auto item : split(constant(初始道具), '|')) {
    const auto numbers = splitInts(item, '_');
    if (numbers.size() == 2) gain({.Type = EAwardType::道具, .ConfigId = numbers[0], .Count = numbers[1]});
  }

  misc.TickTimeRegister = DateTime::Now().Ticks;
  misc.TitleId = 1;
  misc.set(EFlagInt::武将背包上限, 50);
  misc.set(EFlagInt::长安夺宝活动状态, 1);
  misc.InfoSeason = {.SeasonNum = 1, .SeasonPeriod = 1};
}
