#pragma once
// Latest data of two kinds of battles that share the screen Page_AutumnAtk: the challenges, and the battles against barbarians. A
// section is a group of stations, and a station is one enemy army.
#include <functional>
#include <string>
#include <vector>

#include "data/account.h"
#include "engine/ordered_map.h"

struct ConfigBarbarianSection;
struct ConfigBarbarianStation;

enum class OpenStytle { Autumn = 0, BeatLevel = 1 };  // Autumn: the barbarians; BeatLevel: the challenges

class AutumnManager {
public:
  using Action = std::function<void()>;
  static AutumnManager& Instance() { return account<AutumnManager>(); }

  OpenStytle nowType = OpenStytle::Autumn;  // the kind of battles that Page_AutumnAtk shows

  // --- return from a battle
  bool AutumnBattle = false;  // the player has chosen a battle in Page_AutumnAtk or Page_Matchless
  // last selected section of the barbarians, the challenges and the matchless generals; opens again after a battle; 0: none
  std::int32_t AutumnSetionId = 0, BeatSetionId = 0, UnmatchId = 0;
  void ResertAutumnID();

  // --- challenges
  std::vector<std::int32_t> BeatDoneList;
  // CountFight: number of victories today; only a victory uses up an attempt. DictCountBuy: number of attempts bought today. Both
  // are keyed by ConfigChallengeSection::Id.
  OrderedMap<std::int32_t, std::int32_t> CountFight, DictCountBuy;
  int ChallengeTotalCount(std::int32_t section) const;
  // Returns the remaining attempts.
  int CountCan(std::int32_t section) const { return ChallengeTotalCount(section) - CountFight.get(section); }

  // --- barbarians
  bool manyiOpen = false;                                 // true on the days when the player can fight the barbarians
  OrderedMap<std::int32_t, std::int32_t> DangerProgress;  // the player's progress, keyed by ConfigBarbarianStation::Id
  std::vector<std::int32_t> DangerBarian, BarbarianBox;   // ids of completed stations; ids of stations with opened award boxes
  bool DangerState(std::int32_t station) const;           // true if the station is unlocked
  // Returns the section's first unlocked station whose progress isn't full, or null.
  const ConfigBarbarianStation* TryGetBarianState(std::int32_t section) const;
  float progressOf(const ConfigBarbarianStation& station) const;  // from 0 to 1; the award box needs more than 0.99
  bool canOpenBox(const ConfigBarbarianStation& station) const;
  static bool IsDoubleScore(const ConfigBarbarianSection& config);
  // Returns the names of the generals that are recommended for the current season, with colour tags.
  static std::vector<std::string> ToGetWarrior(const ConfigBarbarianStation& station);

  static std::string NameDifficulty(int difficulty);  // the difficulty's name as displayed

  // --- purchases that the player must confirm. `Count`: number of purchases today. `warning`: text key of the question
  static void BuyAtkCount(const std::string& warning, int Count, Action Callaction);       // asks whether to buy stamina
  static void BuyBaetAreaCount(const std::string& warning, int Count, Action Callaction);  // asks whether to buy an attempt
  static void offerStamina();
};

inline AutumnManager& autumn() { return AutumnManager::Instance(); }
