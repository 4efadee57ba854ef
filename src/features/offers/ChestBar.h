#pragma once
// A progress bar with chests at even distances, the last one at its end.
#include <span>

#include "ui/Rows.h"
#include "ui/SolChestBox.h"

class ChestBar : public UIBase {
public:
  struct Chest {
    std::string mark;
    int state;  // OfferState
  };
  void show(const std::vector<Chest>& chests, float progress);
  void pointAt(int index);
  static int firstOpen(const std::vector<Chest>& chests);  // that is ahead or can be claimed; else the last
  std::function<void(int index)> tapped;

  // Of the bar, where each threshold is one chest further.
  static float progress(std::span<const std::int32_t> thresholds, std::int64_t reached);

private:
  struct SolOfferChest : UIBase {
    Control<SolChestBox> box{this, "Sol_ChestBox"};
    Text Txt_AddHas_0{this, "Txt_AddHas_0"};
    Image Img_Dire{this, "Img_Dire"};
  };
  Slider Sld_bar{this, "Sld_bar"};
  RowTemplate<SolOfferChest> Sol_chest{this, "Tran_chests/Sol_chest"};
  Rows<SolOfferChest> chests_{Sol_chest};
};
