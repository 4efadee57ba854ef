#pragma once
// The challenge levels and the campaign against the barbarians, which share a screen; and where the player left it.
#include <functional>
#include <string>
#include <vector>

#include "data/account.h"
#include "engine/ordered_map.h"

struct ConfigBarbarianSection;
struct ConfigBarbarianStation;

enum class OpenStytle { Autumn = 0, BeatLevel = 1 };  // barbarians, challenges

class AutumnManager {
public:
  using Action = std::function<void()>;
  static AutumnManager& Instance() { return account<AutumnManager>(); }

  OpenStytle nowType = OpenStytle::Autumn;  // what the screen opens as

  // --- the sections that come back after a battle; 0: none
  bool AutumnBattle = false;  // the player came to the line-up from one of these screens
  std::int32_t AutumnSetionId = 0, BeatSetionId = 0, UnmatchId = 0;
  void ResertAutumnID();

  // --- challenges
  std::vector<std::int32_t> BeatDoneList;
  OrderedMap<std::int32_t, std::int32_t> CountFight, DictCountBuy;  // attempts used and bought, by section
  int ChallengeTotalCount(std::int32_t section) const;
  int CountCan(std::int32_t section) const { return ChallengeTotalCount(section) - CountFight.get(section); }  // left

  // --- barbarians
  bool manyiOpen = false;                                                       // their days of the season
  OrderedMap<std::int32_t, std::int32_t> DangerProgress;                        // by station
  std::vector<std::int32_t> DangerBarian, BarbarianBox;                         // stations that were won; whose box was opened
  bool DangerState(std::int32_t station) const;                                 // it may be fought
  const ConfigBarbarianStation* TryGetBarianState(std::int32_t section) const;  // its first station that is under way
  float progressOf(const ConfigBarbarianStation& station) const;                // 1: its box is full
  bool boxWaits(const ConfigBarbarianStation& station) const;                   // full, and not yet opened
  static bool IsDoubleScore(const ConfigBarbarianSection& config);
  static std::vector<std::string> ToGetWarrior(const ConfigBarbarianStation& station);  // advised this season, in colour

  static std::string NameDifficulty(int difficulty);  // as players read it

  // --- the player is asked before he buys for the (Count + 1)th time today. `warning` is a key.
  static void BuyAtkCount(const std::string& warning, int Count, Action Callaction);       // stamina
  static void BuyBaetAreaCount(const std::string& warning, int Count, Action Callaction);  // attempts
  static void offerStamina();
};

inline AutumnManager& autumn() { return AutumnManager::Instance(); }
