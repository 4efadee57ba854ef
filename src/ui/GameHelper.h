#pragma once
// Shows on buttons whether a feature is locked or has something new. Also contains other helpers that several screens share.
#include "data/features.h"
#include "ui/UIBase.h"

class Com_LockLevelTips;
class Com_PurchaseWindow;

namespace GameHelper {

// False: turns the objects gray, and buttons no longer change their colour when touched. True: undoes both.
void EnableGraphic(bool isTrue, const std::vector<Node*>& objects);

// Options for the mark on the button of a locked feature.
struct LockOptions {
  bool ignoreShowCheck = false;  // true: never hides the button
  bool isShowLevelTips = true, isShowLockImage = false;
  std::vector<Node*> objects = {};  // other nodes that turn gray with the button
};
// Updates the button `parent` of a feature. If the feature isn't open yet, the button turns gray and gets a lock, or is hidden;
// ConfigSyOpen::Type decides. Returns null if no lock is shown.
Com_LockLevelTips* DoCreateLockLevelTipsCheck(UIBase& screen, Node& parent, ENameSyOpen sysType, const LockOptions& options = {});
// Shows a lock on the button `parent`, with the level at which the feature opens. An empty `level` removes the lock.
Com_LockLevelTips* ShowLock(UIBase& screen, Node& parent, std::optional<int> level, const LockOptions& options = {});
Com_LockLevelTips& CreateLockLevelTips(UIBase& screen, Node& parent, int lockLevel, bool isShowLevelTips, bool isShowLockImage);

void ShowRedDot(Node& object, UIBase& screen, ENameSyOpen sysType);  // shows a red dot if the feature has something new

Com_PurchaseWindow& ShowComPurchaseWindow();  // opens an empty window; the caller sets the content

bool DoSpringActivityCheck();  // true during the spring event; otherwise tells the player that it isn't running
void QuitGame();

}  // namespace GameHelper
