#pragma once
// The tutorial over a teaching battle: the adviser talks, points at a control, and does what the control does. The battle
// stands still meanwhile. What is said is the first row of ConfigTeachStage.
#include "layouts/Page_BattleGuide.h"

class Page_BattleUI;

class Page_BattleGuide : public layout::Page_BattleGuide<> {
protected:
  void OnLoadedUIObj() override;
  void onUpdate() override;  // a battle that is decided ends the lessons

private:
  std::vector<std::string> mStoryList, mSoundEffectList, mTipsList;
  std::size_t mTalkIndex = 0, mTipsIndex = 0;
  Ref<Page_BattleUI> battleUI_;
  std::optional<Task<>> lessons_;
  bool tapped_ = false;
  Ref<Node> target_;  // that is pointed at

  Task<> teach();
  Task<> talk();
  Task<bool> pointAt(Ref<Node> target);  // false, at once, where there is no such thing
  void place();
  Task<> untilTapped();
  void hideAll();
};
