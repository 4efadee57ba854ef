#pragma once
// The world map and the sieges of its cities. What their battles end with: BattleResult.h.
#include "net/Sender.h"
#include "protocol/world/Map.h"
#include "protocol/world/Strategy.h"

namespace DispatcherName {

inline constexpr char UI_Trivald_G2C_Map_ListCity[] = "UI_Trivald_G2C_Map_ListCity";
inline constexpr char UI_Trivald_G2C_Map_PushGameNotify[] = "UI_Trivald_G2C_Map_PushGameNotify";
inline constexpr char UI_Trivald_G2C_Map_ListMyCity[] = "UI_Trivald_G2C_Map_ListMyCity";
inline constexpr char UI_G2C_Strategy_CityInfo[] = "UI_G2C_Strategy_CityInfo";
inline constexpr char UI_G2C_Strategy_Mass[] = "UI_G2C_Strategy_Mass";
inline constexpr char UI_G2C_Strategy_FightInfo[] = "UI_G2C_Strategy_FightInfo";
inline constexpr char UI_G2C_Strategy_MatchingCancel[] = "UI_G2C_Strategy_MatchingCancel";
inline constexpr char UI_G2C_Strategy_Defense[] = "UI_G2C_Strategy_Defense";
inline constexpr char UI_G2C_Strategy_Attack[] = "UI_G2C_Strategy_Attack";
inline constexpr char UI_G2C_Strategy_NotifyMatchingEndDefense[] = "UI_G2C_Strategy_NotifyMatchingEndDefense";
inline constexpr char UI_G2C_Strategy_NotifyMatchingAttackPlayer[] = "UI_G2C_Strategy_NotifyMatchingAttackPlayer";
inline constexpr char UI_G2C_Strategy_NotifyMatchingAttackNpc[] = "UI_G2C_Strategy_NotifyMatchingAttackNpc";
inline constexpr char UI_G2C_Strategy_NotifyMatchingAttackWall[] = "UI_G2C_Strategy_NotifyMatchingAttackWall";
inline constexpr char UI_G2C_Strategy_NotifyRefreshWallHp[] = "UI_G2C_Strategy_NotifyRefreshWallHp";
inline constexpr char UI_G2C_Strategy_NotifyRefreshCityInfo[] = "UI_G2C_Strategy_NotifyRefreshCityInfo";
inline constexpr char UI_G2C_Guild_NotifySituation[] = "UI_G2C_Guild_NotifySituation";

}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Map_ListCity> SendMapListCity{"SendMapListCity"};
inline const Sender<C2G_Strategy_Map> SendStrategyMap{"SendStrategyMap"};
void EnterMap();      // with the answer
void AskForCities();  // the same answer, and the player stays where he is
inline const Sender<C2G_Strategy_CityInfo> SendStrategyCityInfo{"SendStrategyCityInfo"};
inline const Sender<C2G_Strategy_Mass> RequestStrategyMass{"RequestStrategyMass"};  // calls the clan to arms

inline const Sender<C2G_Strategy_FightInfo> SendStrategyFightInfo{"SendStrategyFightInfo"};
inline const Sender<C2G_Strategy_Attack> SendStrategyAttack{"SendStrategyAttack"};
inline const Sender<C2G_Strategy_Defense> SendStrategyDefense{"SendStrategyDefense"};
inline const Sender<C2G_Strategy_MatchingCancel> SendStrategyMatchingCancle{"SendStrategyMatchingCancle"};

}  // namespace GameMsgHandler
