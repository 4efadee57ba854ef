#pragma once
// A cell for any award, in rows and lists of them. A tap tells what it is.
#include "protocol/core/ItemRecords.h"
#include "ui/Com_HeadIconNarrow.h"
#include "ui/Com_PropIcon.h"

class SolAwordItem : public UIBase {
public:
  bool setItem(const CLS_AwardItem& data);  // false: there is no such thing; the log tells
  void setCountColor(Color color);

private:
  Ref<Com_PropIcon> P_Icon;
  Ref<Com_HeadIconNarrow> W_Icon;  // of generals
};

namespace CommonAward {

// A new icon for an award, or for one as the design data writes it: "21_1001_5". The count of a general is his level. None
// where there is no such thing.
UIBase* OnCreatRewardComUI(const CLS_AwardItem& data, UIBase& screen, Node& parent);
UIBase* OnCreatRewardComUI(std::string_view award, UIBase& screen, Node& parent);

}  // namespace CommonAward
