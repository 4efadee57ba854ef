#pragma once
// A chest at a mark of a progress bar. When it can be opened it shakes, and shines.
#include "engine/tween.h"
#include "layouts/SolChestBox.h"

class SolChestBox : public layout::SolChestBox<> {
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

private:
  Tween _shakeSequence;
};
