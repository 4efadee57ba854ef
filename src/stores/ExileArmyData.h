#pragma once
// The player's place on the exile maps, the map that he looks at, and how long marches take. The times are for showing: those
// of the server hold.
#include <optional>

#include "data/account.h"
#include "stores/ExileArmyTool.h"

struct ExileArmyData {
  static ExileArmyData& Instance() { return account<ExileArmyData>(); }

  // --- as the server told it last
  std::optional<G2C_Exile_MapInfo> mCur_Exile_MapInfo;
  CLS_ExileInfoMy mExileInfoMy;
  OrderedMap<std::int64_t, CLS_ExileInfoMark> mDictExileCollect;  // bookmarks, by player

  // --- the next march. Its points lie in the scene, where every map has its gates at the same places.
  std::optional<CLS_ExileInfoSimple> mCurSecltCityInfo;
  glm::vec3 mVectorOpp{0}, mVectorMyExit{0}, mVectorOppEntry{0};

  // --- where the camera goes when a map has come
  std::optional<CLS_ExileIndex> mCollectExileIndex;
  bool isGotoMyPostion = true;  // off: it stays, the map comes again because somebody has moved

  const CLS_ExileIndex& mSelfExileIndex() const { return mExileInfoMy.InfoSimple.ExileIndex; }
  bool shows(ExileMap map) const { return mCur_Exile_MapInfo && map == ExileMap(*mCur_Exile_MapInfo); }
  bool IsSelfMap() const;
  const CLS_ExileInfoSimple* baseAt(int slot) const;  // of the shown map
  bool CurMapIndexHavePlayer(int slot) const { return baseAt(slot); }

  // --- design data
  static std::vector<const ConfigArmyMap*> GetExileArmyList(int stateId);
  static const ConfigArmyMap* GetExileArmyCityInfo(ExileMap map) { return ExileArmyTool::GetCfg(map); }
  const ConfigArmyMap* GetCurExileArmyMapInfo() const;
  static std::string GetPosName(const CLS_ExileIndex& index);  // a key

  // --- the player's armies: those that set out, then those that come home from a victory
  std::vector<CLS_ExileInfoArmyAtt> armies() const;
  const CLS_ExileInfoArmyAtt* GetExileInfoArmyAttData(std::int64_t armyUid) const;
  const CLS_ExileInfoArmyAtt* GetUserArmyAttData(std::int64_t puid) const;  // sent to that player

  static bool IsSelf(const CLS_ExileInfoSimple& base);
  static bool IsSameGuide(const CLS_ExileInfoSimple& base);  // of the player's clan

  // --- places in the scene
  void InitExitAndEntryPos();
  glm::vec3 GetSelfPos() const;  // also while another map shows; zero outside the scene
  void SetOtherPos();
  static glm::vec3 GetOtherPos(const CLS_ExileInfoSimple& base);  // of its slot on the shown map

  // --- seconds
  int GetMarchTime(const std::optional<CLS_ExileInfoSimple>& base) const;
  int GetMarchTime(int StateId, int mapIdex, glm::vec3 pos) const;
  static int Exile同地图距离所需秒数(CLS_Vector2 from, CLS_Vector2 to);  // within a map
  static int Exile州之间距离所需秒数(int StateId1, int StateId2);        // between states
  static int Exile州地图距离所需秒数(int map1, int map2);                // between the maps of a state
  static int secondsBetween(ExileMap from, ExileMap to);                 // from gate to gate
  static float scoutingShare();                                          // of an army's time
};
