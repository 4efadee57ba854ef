#pragma once
// A chest on a progress bar. The chest shakes and shines while the player can open it.
#include "engine/tween.h"
#include "layouts/SolChestBox.h"
#include "ui/claims.h"

class SolChestBox : public layout::SolChestBox<> {
public:
  struct Look {
    const char *closed, *opened;
  };
  static constexpr Look usual{"ui_icon_sectionbox_02", "ui_icon_sectionbox_31"};
  static constexpr Look ofSection[]{// chests for one third, two thirds and all of a section's stars
                                    {"ui_icon_sectionbox_01", "ui_icon_sectionbox_21"},
                                    {"ui_icon_sectionbox_11", "ui_icon_sectionbox_03"},
                                    usual};
  void show(std::string_view mark, EGetState state, Look look = usual);
  void placeAt(float part);  // position on the progress bar, 0 to 1
  void number(int index) const { Btn_Chest_0.node().name = "Btn_Chest_" + std::to_string(index); }

private:
  Tween _shakeSequence;
};
