#pragma once
// A cell for any award, in rows and lists of them. A tap tells what it is.
#include "protocol/core/ItemRecords.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/Com_PropIcon.h"

class SolAwordItem : public UIBase {
public:
  bool setItem(const CLS_AwardItem& data);  // false: there is no such thing; the log tells

private:
  Ref<Com_PropIcon> P_Icon;
  Ref<Com_HeroHeadIcon> W_Icon;  // of generals
  CLS_AwardItem mData;

  void showWarrior(const std::string& name);
  void tell(const Node& icon);
};

namespace CommonAward {

// A new cell for an award, or for one as the design data writes it: "21_1001_5". None where there is no such thing.
SolAwordItem* OnCreatRewardComUI(const CLS_AwardItem& data, UIBase& screen, Node& parent);
SolAwordItem* OnCreatRewardComUI(std::string_view award, UIBase& screen, Node& parent);

}  // namespace CommonAward
