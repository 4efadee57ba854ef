#pragma once
// Shows the conditions for the three stars of a level, and marks the conditions that the player has met.
#include <array>

#include "layouts/Com_StoryLevel_Condition.h"
#include "stores/StationProgress.h"

class Com_StoryLevel_Condition : public layout::Com_StoryLevel_Condition<> {
public:
  void SetInfo(std::string rStr, bool rIsActice) {
    Txt_Desc.show(std::move(rStr));
    Tran_completeTip.setActive(rIsActice);
  }
};

class StarConditions : public UIBase {
public:
  // `stars`: bit 0 is set if the player has earned the first star, bit 1 for the second, bit 2 for the third.
  template <class Station>
  void show(const Station& row, std::int64_t stars) {
    for (int star = 0; const auto& line : lines_) {
      line->SetInfo(StationProgress::GetLevelCondition(star + 1, row), stars >> star & 1);
      ++star;
    }
  }

private:
  std::array<Widget<Com_StoryLevel_Condition>, 3> lines_{
      {{this, "Tran_condition1"}, {this, "Tran_condition2"}, {this, "Tran_condition3"}}};
};
