#pragma once
// Variables that one screen sets and another screen reads.
#include <cstdint>
#include <string>

#include "data/account.h"

enum class EPreferentialBenefitsType { GetBoons = 0, PreferentialBenefits = 1, Charge = 2 };

namespace UIDataManager {

// Parts of the current navigation link (ui/GameGotoManager.h): a place in the game, a tab of its screen, and a part of the tab.
// ui_name_tab3 isn't used. The opened screen reads the link with takeLink().
inline std::string ui_name_tab0, ui_name_tab1, ui_name_tab2, ui_name_tab3;
void ResetUIName();  // clears the current link and ends the navigation that it started

struct Link {
  std::string place, tab, part;
};
// Returns and clears the current link. If `place` is given and the link leads to another place, returns an empty link and clears
// nothing. So a screen that waited for a server answer doesn't take a newer link of another screen.
Link takeLink(std::string_view place = "");

// --- the offers screen
inline EPreferentialBenefitsType PreferentialBenefitsType = EPreferentialBenefitsType::GetBoons;
inline int ChargeId = 0;  // offers tab from which the recharge page was opened; closing that page returns to the tab
inline void SetChargeId(int id) { ChargeId = id; }
inline void ResetChargeId() { ChargeId = 0; }
inline bool CheckIsChargeBack() { return ChargeId != 0; }

// The player's choices and positions on screens. They are reset at logout.
struct Choices {
  bool Btn_CompleteImmediatelyDontTip = false;  // true: completes work for ingots without asking again
  bool gIsShowPassBox = true;                   // true: asks before a battle is skipped
  bool gIsShowPrebattleBox = true;              // true: warns before a battle if more generals can join

  // --- screens that the player came from
  bool StrengthenToSweep = false;            // true if the player left the screen of a general to win materials for him
  bool UpgradethenToSweep = false;           // true if the player left the page with experience items to win more of them
  std::int64_t CurrentSelectionGeneral = 0;  // the general shown on the generals screen

  bool FirstShowMilitaryAffairsRedDot = true;  // true until the city screen has shown the dot of military affairs after a login
};
inline Choices& choices() { return account<Choices>(); }

inline std::string ScienceInfoName;     // name of the research for which the speed-up page was opened last
inline bool OneKeyIntensifing = false;  // true while equipment is enhanced in several steps; Page_NetWait is then transparent

// --- the city screen
inline bool IsChangeSences = false;  // true if the player has entered a city since the task tracker was updated

void Close_InterfaceThatMightFlash();  // closes screens that would be visible for a moment after a battle

}  // namespace UIDataManager
