#pragma once
// Data of the siege screen (the battle for one city of the world map), and news of all sieges.
#include "data/account.h"
#include "protocol/core/Info.h"
#include "protocol/world/Strategy.h"

class BigMapPvpDataPro {
public:
  static BigMapPvpDataPro& Instance() { return account<BigMapPvpDataPro>(); }

  // Id of the inner city in the table ConfigGuard. The other ids in this table are the city's four walls.
  static constexpr std::int32_t innerCity = 1;

  CLS_StrategyFightInfo CityInfo;
  bool isBreached() const;  // true if a wall has fallen, so that the inner city can be attacked
  void RankPvpScore();      // sorts the scores, highest first

  // --- state of the siege screen
  bool EnterBigMapPvp = false;  // the siege screen is open, or was open before the current battle
  bool IsAttack = true;
  bool IsLeft = true, IsRight = true;  // IsLeft: the panel of the camps is open; IsRight: the panel of the city is open
  std::int32_t CurdefId = 2;           // the camp (a wall or the inner city) that the screen shows
  std::int32_t CurClickDefId = -1;     // the camp that the player has chosen; -1: none
  void chooseCamp();                   // sets CurdefId to the player's choice, or to a wall if he hasn't chosen a camp

  // --- search for an opponent
  bool IsAtkMatching = false, IsDefMatching = false;
  DateTime DtMatchingStart, DtMatchingEnd, AtkDtMatchingStart, AtkDtMatchingEnd;

  // --- news, oldest first
  std::vector<CLS_GameNotify> PushNoticeInfo;       // results of battles in sieges
  std::vector<CLS_GameNotify> mWorldMapNoticeInfo;  // the ten most recent conquests of cities by clans
  void addConquest(const CLS_GameNotify& notice);
  // Returns up to `most` messages about the city in CityInfo, newest first. Deletes older messages about this city.
  std::vector<CLS_GameNotify> latestNotices(std::size_t most);
  static std::string Init(const CLS_GameNotify& notic);  // returns the message's text for the player
};

inline BigMapPvpDataPro& siege() { return BigMapPvpDataPro::Instance(); }
