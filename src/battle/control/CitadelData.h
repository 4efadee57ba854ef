#pragma once
// The camp of one side of a battle. The battle ends when a camp has no HP left.
#include <string_view>
#include <vector>

#include "battle/control/battle_types.h"
#include "engine/node.h"

struct BuildPointInfo {  // a part of the camp's wall that enemies can attack
  Ref<Node> build;
  std::vector<glm::vec3> LineDef;  // where attacking soldiers stand, in front of the wall
};

struct CitadelData {
  Battle::BattleCamp mCamp = Battle::BattleCamp::Null;
  Ref<Node> mCitadelObj;
  std::vector<BuildPointInfo> Door;
  const BuildPointInfo* GetBuildInfo(std::string_view key) const;  // finds the entry of `Door` whose `build` has this name

  int mCurrentHP = 0, mMaxHp = 0;
  int Consume = 0;  // sum of all damage to the camp
  int CityDef = 0;

  int ReduceHP(int num);
  float mHpPercent() const { return mMaxHp ? float(mCurrentHP) / float(mMaxHp) : 0; }
};
