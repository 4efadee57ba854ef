#pragma once
// A cell for any award, for rows and lists. A tap opens the award's tip.
#include "protocol/core/ItemRecords.h"
#include "ui/Com_HeadIconNarrow.h"
#include "ui/Com_PropIcon.h"

class SolAwordItem : public UIBase {
public:
  bool setItem(const CLS_AwardItem& data);  // false and a log entry if there is no such award
  void setCountColor(Color color);

private:
  Ref<Com_PropIcon> P_Icon;
  Ref<Com_HeadIconNarrow> W_Icon;  // for generals
};

namespace CommonAward {

// Creates an icon for an award, also from its form in design tables: "21_1001_5". For a general the count is his level. Returns
// null if there is no such award.
UIBase* OnCreatRewardComUI(const CLS_AwardItem& data, UIBase& screen, Node& parent);
UIBase* OnCreatRewardComUI(std::string_view award, UIBase& screen, Node& parent);

}  // namespace CommonAward
