#pragma once
// A passive skill that works again and again.
#include <string>

#include "engine/object.h"

class Formation;
class SkillInfo;

struct LoopDataInfo {
  Ref<Formation> gOwn;
  SkillInfo* gInfo = nullptr;
  float gInterval = 10;        // seconds
  std::string gPassiveEffect;  // code_value
  float gRunTime = 0;

  void Update();  // once a physics step
};
