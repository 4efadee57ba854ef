#pragma once
// The camp of one side of a battle. A side loses when its camp has no HP left.
#include <string_view>
#include <vector>

#include "battle/control/battle_types.h"
#include "engine/node.h"

struct BuildPointInfo {  // a place at the wall of the camp
  Ref<Node> build;
  std::vector<glm::vec3> LineDef;  // where soldiers stand in front of the wall
};

struct CitadelData {
  Battle::BattleCamp mCamp = Battle::BattleCamp::Null;
  Ref<Node> mCitadelObj;
  std::vector<BuildPointInfo> Door;
  const BuildPointInfo* GetBuildInfo(std::string_view key) const;  // `key`: name of the place's node

  int mCurrentHP = 0, mMaxHp = 0;
  int Consume = 0;  // sum of all damage to the camp
  int CityDef = 0;

  int ReduceHP(int num);
  float mHpPercent() const { return mMaxHp ? float(mCurrentHP) / float(mMaxHp) : 0; }
};
