#pragma once
// Shows on buttons whether a feature is locked or has something new. Also contains other helpers that several screens share.
#include "data/features.h"
#include "ui/UIBase.h"

class Com_LockLevelTips;
class Com_PurchaseWindow;

namespace GameHelper {

// Turns the objects gray, or restores their colours if `isTrue` is true. Gray buttons don't get darker while they are pressed.
void EnableGraphic(bool isTrue, const std::vector<Node*>& objects);

// Options for marking a button as locked.
struct LockOptions {
  bool ignoreShowCheck = false;  // true: never hides the button
  bool isShowLevelTips = true, isShowLockImage = false;
  std::vector<Node*> objects = {};  // other nodes that turn gray with the button
};
// If the feature isn't open yet, marks its button `parent` as locked or hides the button, depending on ConfigSyOpen::Type.
// Returns null if the button isn't marked.
Com_LockLevelTips* DoCreateLockLevelTipsCheck(UIBase& screen, Node& parent, ENameSyOpen sysType, const LockOptions& options = {});
// Marks the button `parent` as locked. `level`: the level at which the feature opens; an empty `level` removes the mark.
Com_LockLevelTips* ShowLock(UIBase& screen, Node& parent, std::optional<int> level, const LockOptions& options = {});
Com_LockLevelTips& CreateLockLevelTips(UIBase& screen, Node& parent, int lockLevel, bool isShowLevelTips, bool isShowLockImage);

// A red dot marks news on the button of a feature. red_dot_rules.cpp has a rule for each feature.
struct RedDot {
  bool show = false;
  int count = 0;  // number on the dot; 0: no number
  bool operator==(const RedDot&) const = default;
};
RedDot CheckIsShowRedDot(ENameSyOpen sysType);
void ShowRedDot(Node& object, UIBase& screen, ENameSyOpen sysType);  // shows a red dot if the feature is open and has news

Com_PurchaseWindow& ShowComPurchaseWindow();  // opens an empty window; the caller sets the content

bool DoSpringActivityCheck();  // true if the current season is spring; otherwise a prompt tells the player that it isn't
void QuitGame();

}  // namespace GameHelper
