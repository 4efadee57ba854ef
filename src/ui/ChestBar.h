#pragma once
// Chests along a bar of progress. Below the bar stands their template, SolChestBox.
#include "ui/Rows.h"
#include "ui/SolChestBox.h"

class ChestBar {
public:
  ChestBar(UIBase* screen, const std::string& bar)
      : screen_(*screen), bar_(screen, bar), Sol_ChestBox(screen, bar + "/SolChestBox") {}

  struct Chest {
    float at;  // on the bar: 1 is its end
    std::string mark;
    SolChestBox::State state;
    std::function<void()> tapped;  // none: a tap does nothing
  };
  void show(const std::vector<Chest>& chests, float progress);

  // Chests that a count opens, each where that count stands. `mark` is the key of what is written below them: {0} is the count.
  struct Counted {
    std::int32_t id, count;
    std::string awards;  // a tap shows them while the chest can't be opened; empty: it does nothing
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
