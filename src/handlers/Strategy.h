#pragma once
// The world map and the sieges of its cities. What their battles end with: BattleResult.h.
#include "net/Sender.h"
#include "protocol/world/Map.h"
#include "protocol/world/Strategy.h"

namespace GameMsgHandler {

inline const Sender<C2G_Map_ListCity> SendMapListCity{"SendMapListCity"};
inline const Sender<C2G_Strategy_Map> SendStrategyMap{"SendStrategyMap"};  // its answer leads onto the map
inline const Sender<C2G_Strategy_CityInfo> SendStrategyCityInfo{"SendStrategyCityInfo"};
inline const Sender<C2G_Strategy_Mass> RequestStrategyMass{"RequestStrategyMass"};  // calls the clan to arms

inline const Sender<C2G_Strategy_FightInfo> SendStrategyFightInfo{"SendStrategyFightInfo"};
inline const Sender<C2G_Strategy_Attack> SendStrategyAttack{"SendStrategyAttack"};
inline const Sender<C2G_Strategy_Defense> SendStrategyDefense{"SendStrategyDefense"};
inline const Sender<C2G_Strategy_MatchingCancel> SendStrategyMatchingCancle{"SendStrategyMatchingCancle"};

}  // namespace GameMsgHandler
