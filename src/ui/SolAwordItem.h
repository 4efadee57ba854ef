#pragma once
// Shows an award of any kind. A tap opens a tooltip about the award, or the card of a general.
#include "protocol/core/ItemRecords.h"
#include "ui/Com_HeadIconNarrow.h"
#include "ui/Com_PropIcon.h"

class SolAwordItem : public UIBase {
public:
  bool setItem(const CLS_AwardItem& data);  // logs an error and returns false if the award doesn't exist
  void setCountColor(Color color);

private:
  Ref<Com_PropIcon> P_Icon;
  Ref<Com_HeadIconNarrow> W_Icon;  // used for generals; other awards use P_Icon
};

namespace CommonAward {

// Creates an icon for an award. The award can also be a text from a design table, such as "21_1001_5" (type, id and count). For a
// general, the count is his level. Returns null if the award doesn't exist.
UIBase* OnCreatRewardComUI(const CLS_AwardItem& data, UIBase& screen, Node& parent);
UIBase* OnCreatRewardComUI(std::string_view award, UIBase& screen, Node& parent);

}  // namespace CommonAward
