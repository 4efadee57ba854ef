#pragma once
// Tutorial of the teaching battle. The adviser explains a control and points at it. After the player's tap, the tutorial
// does what the control would do. The battle is paused meanwhile. The first row of ConfigTeachStage contains the texts.
#include "layouts/Page_BattleGuide.h"

class Page_BattleUI;

class Page_BattleGuide : public layout::Page_BattleGuide<> {
protected:
  void OnLoadedUIObj() override;
  void onUpdate() override;  // stops the lessons once the battle is decided

private:
  std::vector<std::string> mStoryList, mSoundEffectList, mTipsList;
  std::size_t mTalkIndex = 0, mTipsIndex = 0;
  Ref<Page_BattleUI> battleUI_;
  std::optional<Task<>> lessons_;
  bool tapped_ = false;
  Ref<Node> target_;  // the node that the tutorial points at

  Task<> teach();
  Task<> talk();
  Task<bool> pointAt(Ref<Node> target);  // returns false immediately if `target` is null
  void place();
  Task<> untilTapped();
  void hideAll();
};
