#pragma once
// State of the screen for the Chang'an event. The state is kept during battles and while the screen is closed.
#include <cstdint>

#include "data/account.h"
#include "engine/date_time.h"

struct ConfigBankActive;
struct ConfigBankNew;

// Views of the Chang'an event's screen.
enum class SnatchType { Main, Eliminatebandits, ActivityDmg, treasury, Ranking, CountryRanking };

struct SnatchData {
  static SnatchData& Instance() { return account<SnatchData>(); }

  bool SnatchIsSignUp = false;                            // the player's clan has signed up
  const ConfigBankActive* CurConfigBankActive = nullptr;  // the bandits that the player fights next
  const ConfigBankNew* CurClickConfigBankNew = nullptr;   // the stronghold that the player attacks
  std::int32_t CurrentHP = 0;                             // remaining HP of the attacked stronghold's wall
  std::int32_t ChallengesLeft = 0;                        // number of attacks on strongholds that the player has left
  DateTime TreasuryOpenOn{0};  // day of the last check whether the player can attack the treasury; 0 if he couldn't
};
