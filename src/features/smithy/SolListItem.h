#pragma once
// Row for a product that the smithy has just made.
#include <optional>

#include "layouts/Page_WorkShop.h"
#include "ui/Com_PropIcon.h"

class SolListItem : public layout::SolListItem<> {
public:
  void SetData(const CLS_AwardItem& item);
  void SetData(const CLS_EquipInfo& piece, std::optional<int> owned);  // `owned`: number of such pieces that the player has now

private:
  Widget<Com_PropIcon> mIcon{this, "Img_ListIcon/Com_PropIcon"};

  void name(EAwardType kind, std::int32_t id);
};
