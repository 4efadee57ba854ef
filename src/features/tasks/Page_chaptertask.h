#pragma once
// A chapter of tasks, with its own reward at the end. Between two chapters their story is told.
#include "engine/task.h"
#include "features/tasks/SolTaskInfo.h"
#include "ui/AwardIcons.h"
#include "ui/ScrollList.h"

class Page_chaptertask : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_title{this, "Tran_title"};
  Text Txt_chapterNum{this, "Txt_chapterNum"}, Txt_Taskstatistics{this, "Txt_Taskstatistics"},
      Txt_nextChapter{this, "Txt_nextChapter"};
  Tran Tran_ui_r{this, "Tran_ui_r"};
  RowTemplate<SolTaskInfo> Sol_chaptertaskItem{this, "Sol_TaskInfo"};
  ScrollList<SolTaskInfo> rows_{*this, Tran_ui_r, Sol_chaptertaskItem};

  AwardIcons Tran_RewardScrr{this, "Tran_ui_l/Tran_RewardScrr", "Sol_AwordItem"};  // of the whole chapter
  Button Btn_examine{this, "Tran_ui_l/Btn_examine"};
  Text Txt_examine{this, "Tran_ui_l/Btn_examine/Txt_examine"};
  Tran Tran_GeneralAward{this, "Tran_ui_l/Tran_GeneralAward"};  // what a later chapter promises
  Control<SolAwordItem> expected_{this, "Tran_ui_l/Tran_GeneralAward/Tran_GeneralIcon"};
  Text Txt_GetWay{this, "Tran_ui_l/Tran_GeneralAward/Txt_GetWay"};

  Image Img_TitleHat{this, "Tran_ui_l/Tran_Title/Img_TitleHat"};  // the player's own title
  Text Txt_TitleName{this, "Tran_ui_l/Tran_Title/Txt_TitleName"};
  Button Btn_GotoTitle{this, "Tran_ui_l/Tran_Title/Btn_GotoTitle"};

  Image Tran_Action{this, "Tran_Action"};  // the story
  Tran Tran_Action_End{this, "Tran_Action/Tran_Action_End"}, Tran_Action_Begin{this, "Tran_Action/Tran_Action_Begin"};
  Text Txt_EndDesc{this, "Tran_Action/Tran_Action_End/Txt_EndDesc"},
      Txt_ChapterDesc{this, "Tran_Action/Tran_Action_Begin/Txt_ChapterDesc"};
  Image Img_CurChapter{this, "Tran_Action/Tran_Action_Begin/Img_CurChapter"};

  std::vector<TaskInfo> tasks_;
  int titleSeen_ = 0;
  int ended_ = 0;  // the chapter whose reward has just been claimed
  bool tapped_ = false;

  void Receive_Task_List();
  void showRewards();
  void LoadTitleInfo();
  void announceTitle();
  void OnClickGetAllTask();
  void CheckGameTips();

  Task<> tellStory(std::function<void()> goOn);
  Task<> pass(const Tran& panel, bool goesAtOnce);  // at a tap, without fading
};
