#pragma once
// The challenges and the campaign against the barbarians, which share a screen. Also remembers the open section.
#include <functional>
#include <string>
#include <vector>

#include "data/account.h"
#include "engine/ordered_map.h"

struct ConfigBarbarianSection;
struct ConfigBarbarianStation;

enum class OpenStytle { Autumn = 0, BeatLevel = 1 };  // the barbarians, the challenges

class AutumnManager {
public:
  using Action = std::function<void()>;
  static AutumnManager& Instance() { return account<AutumnManager>(); }

  OpenStytle nowType = OpenStytle::Autumn;  // what the screen shows

  // --- sections that open again after a battle; 0 for none
  bool AutumnBattle = false;  // the player opened the line-up from one of these screens
  std::int32_t AutumnSetionId = 0, BeatSetionId = 0, UnmatchId = 0;
  void ResertAutumnID();

  // --- challenges
  std::vector<std::int32_t> BeatDoneList;
  OrderedMap<std::int32_t, std::int32_t> CountFight, DictCountBuy;  // attempts used and bought; key: section
  int ChallengeTotalCount(std::int32_t section) const;
  // Returns the remaining attempts.
  int CountCan(std::int32_t section) const { return ChallengeTotalCount(section) - CountFight.get(section); }

  // --- barbarians
  bool manyiOpen = false;                                 // true on the days when the barbarians can be fought
  OrderedMap<std::int32_t, std::int32_t> DangerProgress;  // key: station
  std::vector<std::int32_t> DangerBarian, BarbarianBox;   // won stations; stations whose box was opened
  bool DangerState(std::int32_t station) const;           // true if the player can fight there
  const ConfigBarbarianStation* TryGetBarianState(std::int32_t section) const;  // the first station with incomplete progress
  float progressOf(const ConfigBarbarianStation& station) const;                // 1: the box can be opened
  bool boxWaits(const ConfigBarbarianStation& station) const;                   // true if the box can be opened and wasn't yet
  static bool IsDoubleScore(const ConfigBarbarianSection& config);
  // Names of the generals that are recommended for this season, with colour tags.
  static std::vector<std::string> ToGetWarrior(const ConfigBarbarianStation& station);

  static std::string NameDifficulty(int difficulty);  // the name that players see

  // --- purchases, after a confirmation. `Count`: number of purchases today. `warning`: text key of the question
  static void BuyAtkCount(const std::string& warning, int Count, Action Callaction);       // buys stamina
  static void BuyBaetAreaCount(const std::string& warning, int Count, Action Callaction);  // buys attempts
  static void offerStamina();
};

inline AutumnManager& autumn() { return AutumnManager::Instance(); }
