#pragma once
// The player's base and armies on the exile maps, where players attack each other's bases. Also calculates how long marches
// take, but only for display: the server calculates the real durations.
#include <optional>

#include "data/account.h"
#include "stores/ExileArmyTool.h"

struct ExileArmyData {
  static ExileArmyData& Instance() { return account<ExileArmyData>(); }

  // --- latest data from the server
  std::optional<G2C_Exile_MapInfo> mCur_Exile_MapInfo;
  CLS_ExileInfoMy mExileInfoMy;
  OrderedMap<std::int64_t, CLS_ExileInfoMark> mDictExileCollect;  // bookmarked bases, keyed by the owner's player id

  // --- the next march: its target, and positions in the scene. The exit and entry gates are at the same positions on every map.
  std::optional<CLS_ExileInfoSimple> mCurSecltCityInfo;
  glm::vec3 mVectorOpp{0}, mVectorMyExit{0}, mVectorOppEntry{0};

  // --- where the camera looks after a map has loaded
  std::optional<CLS_ExileIndex> mCollectExileIndex;  // position of the base that the player has selected in Page_CityCollect

  const CLS_ExileIndex& mSelfExileIndex() const { return mExileInfoMy.InfoSimple.ExileIndex; }
  bool shows(ExileMap map) const { return mCur_Exile_MapInfo && map == ExileMap(*mCur_Exile_MapInfo); }
  bool IsSelfMap() const;
  const CLS_ExileInfoSimple* baseAt(int slot) const;  // base on the open map; null if the slot is free
  bool CurMapIndexHavePlayer(int slot) const { return baseAt(slot); }

  // --- data from the tables
  static std::vector<const ConfigArmyMap*> GetExileArmyList(int stateId);
  static const ConfigArmyMap* GetExileArmyCityInfo(ExileMap map) { return ExileArmyTool::GetCfg(map); }
  const ConfigArmyMap* GetCurExileArmyMapInfo() const;
  static std::string GetPosName(const CLS_ExileIndex& index);  // text key of the map's name

  // --- the player's armies; those that return from an attack are at the end of the list
  std::vector<CLS_ExileInfoArmyAtt> armies() const;
  const CLS_ExileInfoArmyAtt* GetExileInfoArmyAttData(std::int64_t armyUid) const;
  // Returns the army that the player has sent to player `puid`; null if there is none.
  const CLS_ExileInfoArmyAtt* GetUserArmyAttData(std::int64_t puid) const;

  static bool IsSelf(const CLS_ExileInfoSimple& base);
  static bool IsSameGuide(const CLS_ExileInfoSimple& base);  // the base belongs to a member of the player's clan

  // --- positions in the scene
  void InitExitAndEntryPos();
  glm::vec3 GetSelfPos() const;  // position of the player's base; zero outside the exile scene
  void SetOtherPos();
  static glm::vec3 GetOtherPos(const CLS_ExileInfoSimple& base);  // position of the base's slot on the open map

  // --- durations in seconds
  int GetMarchTime(const std::optional<CLS_ExileInfoSimple>& base) const;
  int GetMarchTime(int StateId, int mapIdex, glm::vec3 pos) const;
  static int Exile同地图距离所需秒数(CLS_Vector2 from, CLS_Vector2 to);  // seconds for a march within one map
  static int Exile州之间距离所需秒数(int StateId1, int StateId2);        // seconds for a march between two regions (ConfigState)
  static int Exile州地图距离所需秒数(int map1, int map2);                // seconds to add if the maps' numbers (MapIndex) differ
  static int secondsBetween(ExileMap from, ExileMap to);  // seconds from one map's exit gate to the other map's entry gate
  static float scoutingShare();                           // scouts need this fraction of an army's marching time
};
