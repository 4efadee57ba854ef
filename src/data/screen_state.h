#pragma once
// Variables that several screens share, or that a screen keeps after it has closed.
#include <cstdint>
#include <string>

#include "data/account.h"

enum class EPreferentialBenefitsType { GetBoons = 0, PreferentialBenefits = 1, Charge = 2 };

namespace UIDataManager {

// Parts of the current navigation link (ui/GameGotoManager.h): a place in the game, a tab of its screen, and a part of the tab.
// ui_name_tab3 isn't used. The opened screen reads the link with takeLink().
inline std::string ui_name_tab0, ui_name_tab1, ui_name_tab2, ui_name_tab3;
void ResetUIName();  // clears the current link and cancels the navigation to its target

struct Link {
  std::string place, tab, part;
};
// Returns the current link and clears it. If the link leads to another place than `place`, returns an empty link and keeps the
// current one. Pass `place` if the screen opens only after a server answer: the player may have followed another link meanwhile.
Link takeLink(std::string_view place = "");

// --- the offers screen
inline EPreferentialBenefitsType PreferentialBenefitsType = EPreferentialBenefitsType::GetBoons;
inline int ChargeId = 0;  // tab (EPreferenceId) that opens when the player returns from buying ingots; 0: none
inline void SetChargeId(int id) { ChargeId = id; }
inline void ResetChargeId() { ChargeId = 0; }
inline bool CheckIsChargeBack() { return ChargeId != 0; }

// Choices that the player has made on screens, such as "don't ask again". They are reset at logout.
struct Choices {
  bool Btn_CompleteImmediatelyDontTip = false;  // true: no confirmation before ingots are spent to finish a construction
  bool gIsShowPassBox = true;                   // true: asks before a battle is skipped
  bool gIsShowPrebattleBox = true;              // true: warns before a battle if more generals can join

  // --- needed when the player leaves the generals screen to get an item, and when he returns
  bool StrengthenToSweep = false;            // true after a tap on an item that is needed to enhance a general
  bool UpgradethenToSweep = false;           // true after a tap on an experience item that the player doesn't have
  std::int64_t CurrentSelectionGeneral = 0;  // id of the general selected on the generals screen; 0: none

  bool FirstShowMilitaryAffairsRedDot = true;  // true after a login, until the city screen is refreshed
  bool marksAffairsInProgress = false;         // true between the first two refreshes of the city screen after a login
};
inline Choices& choices() { return account<Choices>(); }

inline std::string ScienceInfoName;     // name of the research that the player most recently chose to speed up
inline bool OneKeyIntensifing = false;  // true while the client repeats attempts to enhance a piece of equipment

// --- the city screen
inline bool IsChangeSences = false;  // true after entering a city or the world map, until the task panel is updated

void Close_InterfaceThatMightFlash();  // closes screens that would appear for a moment when a battle ends

}  // namespace UIDataManager
