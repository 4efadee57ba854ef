#pragma once
// What one screen leaves for the next.
#include <string>

enum class EPreferentialBenefitsType { GetBoons = 0, PreferentialBenefits = 1, Charge = 2 };

namespace UIDataManager {

// The tabs that a navigation link leads to. The screen that opens reads them, and calls ResetUIName.
inline std::string ui_name_tab0, ui_name_tab1, ui_name_tab2, ui_name_tab3;
void ResetUIName();  // the link is done, too

inline EPreferentialBenefitsType PreferentialBenefitsType = EPreferentialBenefitsType::GetBoons;  // of the offers screen

}  // namespace UIDataManager
