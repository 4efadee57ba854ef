#pragma once
// A side's camp. Who takes it has won.
#include <string_view>
#include <vector>

#include "battle/control/battle_types.h"
#include "engine/node.h"

struct BuildPointInfo {  // a place at its wall
  Ref<Node> build;
  std::vector<glm::vec3> LineDef;  // where soldiers stand before it
};

struct CitadelData {
  Battle::BattleCamp mCamp = Battle::BattleCamp::Null;
  Ref<Node> mCitadelObj;
  std::vector<BuildPointInfo> Door;
  const BuildPointInfo* GetBuildInfo(std::string_view key) const;  // by the name of the place

  int mCurrentHP = 0, mMaxHp = 0;
  int Consume = 0;  // taken so far, also beyond the last HP
  int CityDef = 0;

  int ReduceHP(int num);
  float mHpPercent() const { return mMaxHp ? float(mCurrentHP) / float(mMaxHp) : 0; }
};
