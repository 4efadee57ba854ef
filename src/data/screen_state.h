#pragma once
// What one screen leaves for the next.
#include <cstdint>
#include <string>

#include "data/account.h"

enum class EPreferentialBenefitsType { GetBoons = 0, PreferentialBenefits = 1, Charge = 2 };

namespace UIDataManager {

// Where a navigation link leads: to a place, a tab of it, a part of that. The screen that it opens takes it.
inline std::string ui_name_tab0, ui_name_tab1, ui_name_tab2, ui_name_tab3;
void ResetUIName();  // the link is done, too

struct Link {
  std::string place, tab, part;
};
// None while it is still on its way. Who takes it only with the server's answer names the place: by then another may be meant.
Link takeLink(std::string_view place = "");

// --- the offers screen
inline EPreferentialBenefitsType PreferentialBenefitsType = EPreferentialBenefitsType::GetBoons;
inline int ChargeId = 0;  // its tab that sent the player to the recharge page, to come back to
inline void SetChargeId(int id) { ChargeId = id; }
inline void ResetChargeId() { ChargeId = 0; }
inline bool CheckIsChargeBack() { return ChargeId != 0; }

// Gone with logout: the next lord makes his own choices.
struct Choices {
  bool Btn_CompleteImmediatelyDontTip = false;  // finishes work at a price without being asked again
  bool gIsShowPassBox = true;                   // asks before a battle is skipped
  bool gIsShowPrebattleBox = true;              // checks the line-up before a battle

  // Where he comes from.
  bool StrengthenToSweep = false;            // left the generals to sweep a stage for materials
  bool UpgradethenToSweep = false;           // left the materials for that
  std::int64_t CurrentSelectionGeneral = 0;  // who showed on the screen of generals

  bool FirstShowMilitaryAffairsRedDot = true;  // on the city screen, once after each login
};
inline Choices& choices() { return account<Choices>(); }

inline std::string ScienceInfoName;     // the science that the academy shows
inline bool OneKeyIntensifing = false;  // while equipment is enhanced step by step: nothing says "wait"

// --- the city screen
inline bool IsChangeSences = false;  // a city has been entered since the screen looked last

void Close_InterfaceThatMightFlash();  // after a battle

}  // namespace UIDataManager
