#pragma once
// A chest at a mark of a progress bar. When it can be opened it shakes, and shines.
#include "engine/tween.h"
#include "ui/UIBase.h"

class SolChestBox : public UIBase {
public:
  enum class State { Closed, Ready, Opened };
  struct Look {
    const char *closed, *opened;
  };
  static constexpr Look usual{"ui_icon_sectionbox_02", "ui_icon_sectionbox_31"};
  static constexpr Look ofSection[]{// for a third of its stars, two thirds, and all
                                    {"ui_icon_sectionbox_01", "ui_icon_sectionbox_21"},
                                    {"ui_icon_sectionbox_11", "ui_icon_sectionbox_03"},
                                    usual};
  void show(std::string_view mark, State state, Look look = usual);
  void placeAt(float part);  // of the bar that it stands on
  void number(int index) const { Btn_Chest_0.node().name = "Btn_Chest_" + std::to_string(index); }

  Button Btn_Chest_0{this, "Btn_Chest_0"};
  Text Txt_AddHas_0{this, "Txt_AddHas_0"};  // its state in words, where the owner wants that
  Image Img_Dire{this, "Img_Dire"};         // an arrow above it

private:
  Image Img_Chest_0{this, "Btn_Chest_0/Img_Chest_0"};
  Text Txt_AddChest_0{this, "Txt_AddChest_0"};
  Tran Tran_Eff_0{this, "Btn_Chest_0/Tran_Eff_0"};

  Tween _shakeSequence;
};
