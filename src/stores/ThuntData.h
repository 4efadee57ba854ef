#pragma once
// The treasure hunt, as the server told of it last.
#include <glm/vec3.hpp>

#include "data/account.h"
#include "protocol/world/Thunt.h"

struct ConfigArmyMap;
struct ConfigTreasureHuntLevel;

enum class ETreasureHuntLevel { 高级龙脉 = 1, 中级龙脉, 低级龙脉 };  // the best first

struct ThuntData {
  static ThuntData& Instance() { return account<ThuntData>(); }

  CLS_ThuntInfoTime mThuntInfoTime;
  OrderedMap<std::int64_t, CLS_ThuntInfoTreasure> mDictTreasure;

  // The treasure that was tapped last, and where it stands in the scene: the next hunters go there.
  std::int64_t mCurTreasureUid = 0;
  glm::vec3 mVectorOpp{0};
  const CLS_ThuntInfoTreasure* GetCurInfo() const { return mDictTreasure.find(mCurTreasureUid); }

  static int GetThuntNum();  // awards that the player may take
  static int awardsTaken();

  // The first grade stands in for what isn't known.
  static const ConfigTreasureHuntLevel& GetThuntCfg(int level);
  const ConfigTreasureHuntLevel& GetThuntCfgByUid(std::int64_t TreasureUid) const;
  const ConfigArmyMap* GetArmyMapCfg(std::int64_t TreasureUid) const;

  static std::string awardPreview(ETreasureHuntLevel grade, int lordLevel);
  static std::string rankAward(int rank);  // empty beyond the ranks that win something
};
