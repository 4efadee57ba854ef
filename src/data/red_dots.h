#pragma once
// The red dots of the city's buttons.
#include "engine/ordered_map.h"

enum class EnumRedDotBtn {
  角色 = 0,
  武将 = 1,
  背包 = 2,
  任务 = 3,
  糖卡 = 4,
  商城 = 5,
  出征 = 6,
  募兵 = 7,
  聊天 = 8,
  地图 = 9,
  雇佣 = 10,
  日常任务 = 11,
};

struct CityUIMsg {  // what Page_CityUI_RefreshRedPoint carries
  EnumRedDotBtn type{};
  int num = 0;  // -1: a dot without a number
  bool onoff = true;
};

namespace UIDataManager {

void RefreshBtnRedDot(EnumRedDotBtn button, int num, bool onoff);
const OrderedMap<EnumRedDotBtn, CityUIMsg>& redDots();  // as told last

}  // namespace UIDataManager
