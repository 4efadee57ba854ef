#pragma once
// The siege that the player looks at on the world map, and the news of all sieges.
#include "data/account.h"
#include "protocol/core/Info.h"
#include "protocol/world/Strategy.h"

class BigMapPvpDataPro {
public:
  static BigMapPvpDataPro& Instance() { return account<BigMapPvpDataPro>(); }

  static constexpr std::int32_t innerCity = 1;  // the other camps are its walls: left, right, top, bottom

  CLS_StrategyFightInfo CityInfo;
  bool breached() const;  // a wall has fallen: the inner city lies open
  void RankPvpScore();    // the best first

  // --- its screen
  bool EnterBigMapPvp = false;  // is open, or will be again after the battle
  bool IsAttack = true;
  bool IsLeft = true, IsRight = true;  // its panels are out
  std::int32_t CurdefId = 2;           // the camp that it shows
  std::int32_t CurClickDefId = -1;     // the one that the player chose; -1: none
  void chooseCamp();                   // his own choice, else a wall that stands better than the one before it

  // --- waiting for an opponent
  bool IsAtkMatching = false, IsDefMatching = false;
  DateTime DtMatchingStart, DtMatchingEnd, AtkDtMatchingStart, AtkDtMatchingEnd;

  // --- news, the oldest first
  std::vector<CLS_GameNotify> PushNoticeInfo;       // who has beaten whom
  std::vector<CLS_GameNotify> mWorldMapNoticeInfo;  // which clan has taken which city: the last ten
  void addConquest(const CLS_GameNotify& notice);
  std::vector<CLS_GameNotify> latestNotices(std::size_t most);  // of this city, the newest first; its older ones are forgotten
  static std::string Init(const CLS_GameNotify& notic);         // as players read it
};

inline BigMapPvpDataPro& siege() { return BigMapPvpDataPro::Instance(); }
