#pragma once
// Shows on buttons whether a feature is locked or has something new. Also contains other helpers that several screens share.
#include "data/features.h"
#include "ui/UIBase.h"

class Com_LockLevelTips;
class Com_PurchaseWindow;

namespace GameHelper {

// False turns the objects gray and removes the tint of touched buttons. True restores both.
void EnableGraphic(bool isTrue, const std::vector<Node*>& objects);

// The look of a locked button.
struct LockLook {
  bool ignoreShowCheck = false;  // true: never hides the button
  bool isShowLevelTips = true, isShowLockImage = false;
  std::vector<Node*> objects = {};  // other objects that turn gray, too
};
// If a feature isn't open yet, its button turns gray and gets a lock, or the button is hidden. Returns null if no lock was added.
Com_LockLevelTips* DoCreateLockLevelTipsCheck(UIBase& screen, Node& parent, ENameSyOpen sysType, const LockLook& look = {});
// Shows a lock on the button. Without a level, hides the lock, because the feature is open.
Com_LockLevelTips* ShowLock(UIBase& screen, Node& parent, std::optional<int> level, const LockLook& look = {});
Com_LockLevelTips& CreateLockLevelTips(UIBase& screen, Node& parent, int lockLevel, bool isShowLevelTips, bool isShowLockImage);

void ShowRedDot(Node& object, UIBase& screen, ENameSyOpen sysType);  // a dot without a number

Com_PurchaseWindow& ShowComPurchaseWindow();  // opens the window above all screens; the caller then sets its content

bool DoSpringActivityCheck();  // returns true during the spring event; otherwise shows a prompt that leads to the city
void QuitGame();

}  // namespace GameHelper
