#pragma once
// Latest data from the server about the treasure hunt, in which armies fight for treasures on the exile maps (the maps
// where players attack each other's bases).
#include <glm/vec3.hpp>

#include "data/account.h"
#include "protocol/world/Thunt.h"

struct ConfigArmyMap;
struct ConfigTreasureHuntLevel;

enum class ETreasureHuntLevel { 高级龙脉 = 1, 中级龙脉, 低级龙脉 };  // grades of treasures: high, middle, low

struct ThuntData {
  static ThuntData& Instance() { return account<ThuntData>(); }

  CLS_ThuntInfoTime mThuntInfoTime;
  OrderedMap<std::int64_t, CLS_ThuntInfoTreasure> mDictTreasure;

  // The treasure that the player tapped last, and its position in the scene. The next army for the treasure hunt marches there.
  std::int64_t mCurTreasureUid = 0;
  glm::vec3 mVectorOpp{0};
  const CLS_ThuntInfoTreasure* GetCurInfo() const { return mDictTreasure.find(mCurTreasureUid); }

  static int GetThuntNum();  // number of awards per day that the player's VIP level allows
  static int awardsTaken();

  // GetThuntCfg() and GetThuntCfgByUid() return the table row for a grade of treasures. If the grade or the treasure is unknown,
  // they return the row for the best grade.
  static const ConfigTreasureHuntLevel& GetThuntCfg(int level);
  const ConfigTreasureHuntLevel& GetThuntCfgByUid(std::int64_t TreasureUid) const;
  const ConfigArmyMap* GetArmyMapCfg(std::int64_t TreasureUid) const;

  static std::string awardPreview(ETreasureHuntLevel grade, int lordLevel);
  static std::string rankAward(int rank);  // empty if the rank has no award
};
