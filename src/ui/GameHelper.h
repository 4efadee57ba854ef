#pragma once
// How features that aren't open yet, or have something new, show on their buttons; and what else several screens do alike.
#include "data/features.h"
#include "ui/UIBase.h"

class Com_LockLevelTips;
class Com_PurchaseWindow;

namespace GameHelper {

// Gray, and dead to touches' tint, or as it was.
void EnableGraphic(bool isTrue, const std::vector<Node*>& objects);

// A button of a feature that is still locked turns gray under a lock, or hides. None where it is open or hidden.
struct LockLook {
  bool ignoreShowCheck = false;  // it never hides
  bool isShowLevelTips = true, isShowLockImage = false;
  std::vector<Node*> objects = {};  // turn gray with it
};
Com_LockLevelTips* DoCreateLockLevelTipsCheck(UIBase& screen, Node& parent, ENameSyOpen sysType, const LockLook& look = {});
Com_LockLevelTips* ShowLock(UIBase& screen, Node& parent, std::optional<int> level, const LockLook& look = {});  // none: open
Com_LockLevelTips& CreateLockLevelTips(UIBase& screen, Node& parent, int lockLevel, bool isShowLevelTips, bool isShowLockImage);

void ShowRedDot(Node& object, UIBase& screen, ENameSyOpen sysType);  // without a number

Com_PurchaseWindow& ShowComPurchaseWindow();  // over everything; the caller fills it

bool DoSpringActivityCheck();  // in other seasons a prompt says so, and leads back to the city
void QuitGame();

}  // namespace GameHelper
