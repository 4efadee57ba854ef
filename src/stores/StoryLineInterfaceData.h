#pragma once
// Parameters of the screen Page_StoryLine, which shows a conversation one line at a time.
#include <functional>

struct StoryLineInterfaceData {
  int m_StoryLineID = 0;          // id of the first line, a row of ConfigStory
  std::function<void()> m_rFunc;  // called when the conversation ends
  bool m_showBtn_Skip = true;
};
