#pragma once
// Row for a product that the smithy has just made.
#include <optional>

#include "layouts/Page_WorkShop.h"
#include "ui/Com_PropIcon.h"

class SolListItem : public layout::SolListItem<> {
public:
  void SetData(const CLS_AwardItem& item);
  void SetData(const CLS_EquipInfo& piece, std::optional<int> owned);  // `owned`: number of such pieces that the player has now

protected:
  void OnLoadedUIObj() override;

private:
  Widget<Com_PropIcon> mIcon{this, "Img_ListIcon/Com_PropIcon"};

  std::int32_t item_ = 0;  // 0 for equipment

  void name(EAwardType kind, std::int32_t id);
  void showOwned();
};
