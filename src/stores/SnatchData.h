#pragma once
// The Chang'an event: state that its screen keeps for battles and until it opens again.
#include <cstdint>

#include "data/account.h"
#include "engine/date_time.h"

struct ConfigBankActive;
struct ConfigBankNew;

// Views of the screen. It can be opened with one of the first four.
enum class SnatchType { Main, Eliminatebandits, ActivityDmg, treasury, Ranking, CountryRanking };

struct SnatchData {
  static SnatchData& Instance() { return account<SnatchData>(); }

  bool SnatchIsSignUp = false;                            // the player's clan has signed up
  const ConfigBankActive* CurConfigBankActive = nullptr;  // the next bandits to fight
  const ConfigBankNew* CurClickConfigBankNew = nullptr;   // the stronghold that the player attacks
  std::int32_t CurrentHP = 0;                             // remaining strength of that stronghold's wall
  DateTime TreasuryOpenOn{0};  // last day on which the treasury could be attacked; 0 if it can't be attacked now
};
