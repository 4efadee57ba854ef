#pragma once
// Something that the smithy has just made.
#include <optional>

#include "data/UserDataManager.h"
#include "ui/Com_PropIcon.h"

class SolListItem : public UIBase {
public:
  void SetData(const CLS_AwardItem& item);
  void SetData(const CLS_EquipInfo& piece, std::optional<int> owned);  // how many of its like there are now

private:
  Control<Com_PropIcon> mIcon{this, "Img_ListIcon/Com_PropIcon"};
  Text Txt_ListName{this, "Txt_ListName"}, Txt_ListNum{this, "Txt_ListNum"};

  void name(EAwardType kind, std::int32_t id);
};
