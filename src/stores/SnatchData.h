#pragma once
// The treasure of Chang'an: what its screen leaves for the battles, and for its own next opening.
#include <cstdint>

#include "data/account.h"
#include "engine/date_time.h"

struct ConfigBankActive;
struct ConfigBankNew;

// The views of the screen. It opens on one of the first four when refreshed with it.
enum class SnatchType { Main, Eliminatebandits, ActivityDmg, treasury, Ranking, CountryRanking };

struct SnatchData {
  static SnatchData& Instance() { return account<SnatchData>(); }

  bool SnatchIsSignUp = false;                            // the player's clan
  const ConfigBankActive* CurConfigBankActive = nullptr;  // the bandits whom he fights next
  const ConfigBankNew* CurClickConfigBankNew = nullptr;   // the stronghold that he attacks,
  std::int32_t CurrentHP = 0;                             // and what is left of its wall
  DateTime TreasuryOpenOn{0};                             // the day on which it was last seen without its strongholds
};
