#pragma once
// A conversation before or after a battle, line by line. The speakers are on the left and on the right.
#include "layouts/Page_StoryLine.h"
#include "stores/StoryLineInterfaceData.h"

struct ConfigStory;

class Page_StoryLine : public layout::Page_StoryLine<UIRefreshed<StoryLineInterfaceData>> {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override { line_.end(); }
  void refresh(const StoryLineInterfaceData& data) override;

private:
  struct Side {
    Image portrait;
    Tran texts, restingPlace, entryPlace;
    Text name, content;
    bool spoke = false;
  };
  Side left_{{this, "Img_Icon0"},
             {this, "Tran_play0"},
             {this, "Tran_play0/Tran_Icon0"},
             {this, "Tran_play0/Tran_Icon0begin"},
             {this, "Tran_play0/Txt_Icon0Name"},
             {this, "Tran_play0/Txt_Icon0Content"}};
  Side right_{{this, "Img_Icon1"},
              {this, "Tran_play1"},
              {this, "Tran_play1/Tran_Icon1"},
              {this, "Tran_play1/Tran_Icon1begin"},
              {this, "Tran_play1/Txt_Icon1Name"},
              {this, "Tran_play1/Txt_Icon1Content"}};

  std::function<void()> m_rFunc;
  int m_CurStoryID = -1;
  bool m_click = false;  // true if the player can already skip the line
  Scope line_;           // timers of the current line, and the movement of the speaker's portrait

  void showLine(int id);
  void StoryLineStart(const ConfigStory& line);
  void StoryLineClick();
  void end();
};
