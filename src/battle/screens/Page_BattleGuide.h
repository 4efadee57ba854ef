#pragma once
// The tutorial over a teaching battle: the adviser talks, points at a control, and does what the control does. The battle
// stands still meanwhile. What is said is the first row of ConfigTeachStage.
#include "ui/UIBase.h"

class Page_BattleUI;

class Page_BattleGuide : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void onUpdate() override;  // a battle that is decided ends the lessons

private:
  Tran Tran_talk{this, "Tran_talk"}, Tran_Spine{this, "Tran_Spine"}, Tran_click{this, "Tran_click"};
  Text Txt_Story{this, "Tran_talk/l/Txt_Story"};
  Button Btn_click{this, "Tran_click/Btn_click"};
  Image Img_desc{this, "Tran_click/Btn_click/Img_desc"};
  Text Txt_des{this, "Tran_click/Btn_click/Img_desc/Txt_des"};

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
