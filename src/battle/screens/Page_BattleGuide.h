#pragma once
// Guides the player through the tutorial battle. An adviser explains a button or a general, and the battle pauses until the
// player taps. Then this class performs the explained action, for example uses a skill.
#include "layouts/Page_BattleGuide.h"

class Page_BattleUI;

class Page_BattleGuide : public layout::Page_BattleGuide<> {
protected:
  void OnLoadedUIObj() override;
  void onUpdate() override;  // keeps the pointer at its target, and stops the tutorial when the battle ends

private:
  std::vector<std::string> mStoryList, mSoundEffectList, mTipsList;
  std::size_t mTalkIndex = 0, mTipsIndex = 0;
  Ref<Page_BattleUI> battleUI_;
  std::optional<Task<>> lessons_;
  bool tapped_ = false;
  Ref<Node> target_;  // the node that the tutorial points at

  Task<> teach();
  Task<> talk();
  Task<bool> pointAt(Ref<Node> target);  // waits for a tap; returns false at once if `target` is null
  void place();
  Task<> untilTapped();
  void hideAll();
};
