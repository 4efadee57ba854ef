/*
 * Switches a tab's marker, text colour and icon between selected and unselected, and writes its
 * load as busy/room, for example 1/2.
 */
#include "features/city/SolAssistantTitle.h"

#include "resources/LoadSpriteManager.h"
#include "ui/TextColorManager.h"

void SolAssistantTitle::Select(bool isTrue) {
  constexpr const char* icons[][2]{{"ui_zjm_button_renwu_jianzao01", "ui_zjm_button_renwu_jianzao01_on"},
                                   {"ui_zjm_button_renwu_yanjiu01", "ui_zjm_button_renwu_yanjiu01_on"},
                                   {"ui_zjm_button_renwu_duiwu01", "ui_zjm_button_renwu_duiwu01_on"}};
  constexpr int selected = 14, other = 4;  // colour ids for TextColorManager
  Img_Selected.setActive(isTrue);
  Txt_State->setColor(TextColorManager::GetColorByIndex(isTrue ? selected : other));
  // Type picks the row and isTrue the column (false 0, true 1), so the rows must keep the order of
  // the enum. None has no row and leaves the icon alone.
  if (Type != EAssistantTitleType::None) MainManager::LoadSprite().setImageSprite(*Img_Icon, icons[int(Type)][isTrue]);
}

void SolAssistantTitle::count(int busy, int room) { Txt_State.show(std::to_string(busy) + "/" + std::to_string(room)); }
