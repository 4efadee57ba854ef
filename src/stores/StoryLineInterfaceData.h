#pragma once
// Parameters of the screen Page_StoryLine, which tells a part of the story.
#include <functional>

struct StoryLineInterfaceData {
  int m_StoryLineID = 0;          // first line of the story, a row of ConfigStory
  std::function<void()> m_rFunc;  // callback for the end of the story
  bool m_showBtn_Skip = false;
};
