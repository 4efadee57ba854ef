#pragma once
// The world map and the sieges of its cities. Requests that report the results of the battles are in BattleResult.h.
#include "engine/real_time.h"
#include "net/Sender.h"
#include "protocol/world/Map.h"
#include "protocol/world/Strategy.h"

namespace DispatcherName {
inline constexpr char UI_Trivald_G2C_Map_PushGameNotify[] = "UI_Trivald_G2C_Map_PushGameNotify";
inline constexpr char UI_G2C_Strategy_MatchingCancel[] = "UI_G2C_Strategy_MatchingCancel";
inline constexpr char UI_G2C_Strategy_NotifyRefreshCityInfo[] = "UI_G2C_Strategy_NotifyRefreshCityInfo";
}  // namespace DispatcherName

namespace GameMsgHandler {

inline const Sender<C2G_Map_ListCity> SendMapListCity{"SendMapListCity"};
inline const Sender<C2G_Strategy_Map> SendStrategyMap{"SendStrategyMap"};
void EnterMap();      // requests the cities, and opens the map when they arrive
void AskForCities();  // requests the cities without opening the map
inline const Sender<C2G_Strategy_CityInfo> SendStrategyCityInfo{"SendStrategyCityInfo"};
inline const Sender<C2G_Strategy_Mass> RequestStrategyMass{"RequestStrategyMass"};  // asks the clan's members to join a siege

inline const Sender<C2G_Strategy_FightInfo> SendStrategyFightInfo{"SendStrategyFightInfo"};
inline const Sender<C2G_Strategy_Attack> SendStrategyAttack{"SendStrategyAttack", forgetSleep};
inline const Sender<C2G_Strategy_Defense> SendStrategyDefense{"SendStrategyDefense", forgetSleep};
inline const Sender<C2G_Strategy_MatchingCancel> SendStrategyMatchingCancle{"SendStrategyMatchingCancle"};

}  // namespace GameMsgHandler
