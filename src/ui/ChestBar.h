#pragma once
// Chests along a progress bar. Their template, SolChestBox, is below the bar in the layout.
#include "ui/Rows.h"
#include "ui/SolChestBox.h"

class ChestBar {
public:
  ChestBar(UIBase* screen, const std::string& bar)
      : screen_(*screen), bar_(screen, bar), Sol_ChestBox(screen, bar + "/SolChestBox") {}

  struct Chest {
    float at;  // position on the bar; 1 is its end
    std::string mark;
    SolChestBox::State state;
    std::function<void()> tapped;  // null: ignores taps
  };
  void show(const std::vector<Chest>& chests, float progress);

  // A chest that opens when a count is reached. show() places the chest at this count on the bar. The text key
  // `mark` is used for all labels; {0} in its text becomes the count.
  struct Counted {
    std::int32_t id, count;
    std::string awards;  // shown by a tap while the chest can't be opened; empty: the tap does nothing
  };
  using Open = std::function<void(std::int32_t chest)>;
  void show(const std::vector<Counted>& chests, std::int64_t count, const std::vector<std::int32_t>& opened, const Open& open,
            std::string_view mark = "{0}");

protected:
  UIBase& screen_;
  Slider bar_;
  RowTemplate<SolChestBox> Sol_ChestBox;
  Rows<SolChestBox> boxes_{Sol_ChestBox};
};
