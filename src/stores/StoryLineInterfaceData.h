#pragma once
// What the story screen Page_StoryLine is opened with.
#include <functional>

struct StoryLineInterfaceData {
  int m_StoryLineID = 0;          // its first line, a row of ConfigStory
  std::function<void()> m_rFunc;  // when the story ends
  bool m_showBtn_Skip = false;
};
