#pragma once
// Red dots (marks for news) on the buttons of the city screen.
#include "engine/ordered_map.h"

enum class EnumRedDotBtn {
  角色 = 0,       // the lord
  武将 = 1,       // generals
  背包 = 2,       // bag
  任务 = 3,       // tasks
  糖卡 = 4,       // not used
  商城 = 5,       // shop
  出征 = 6,       // campaign
  募兵 = 7,       // recruiting
  聊天 = 8,       // chat
  地图 = 9,       // map
  雇佣 = 10,      // hired generals
  日常任务 = 11,  // daily tasks
};

struct CityUIMsg {  // payload of the event Page_CityUI_RefreshRedPoint
  EnumRedDotBtn type{};
  int num = 0;  // number on the dot; 0: no dot; -1: a dot without a number
  bool onoff = true;
};

namespace UIDataManager {

void RefreshBtnRedDot(EnumRedDotBtn button, int num, bool onoff);
const OrderedMap<EnumRedDotBtn, CityUIMsg>& redDots();  // the dots that were set with RefreshBtnRedDot()

}  // namespace UIDataManager
