/*
 * Picks the window by the type of the award: the general's card ignores `beside`, while the two
 * tooltips are placed by it.
 */
#include "ui/award_tip.h"

#include "ui/Com_DecTip.h"
#include "ui/Com_DecTipItem.h"
#include "ui/Com_WarriorAttributeShow.h"

void openAwardTip(UIBase& screen, const Node& beside, EAwardType type, std::int32_t id) {
  switch (type) {
    case EAwardType::武将:
    case EAwardType::绑定武将: return MainManager::UI().createUI<Com_WarriorAttributeShow>(screen).SetWarriorInUi(id, true);
    case EAwardType::装备: return FloatingTip::open<Com_DecTip>(screen, beside).CreatEquipTip(id);
    // Every type without a case of its own is treated as an item.
    default: return FloatingTip::open<Com_DecTipItem>(screen, beside).CreatDecTip(id);
  }
}
