#pragma once
// Chests along a bar of progress, each where the count that opens it stands.
#include "ui/Rows.h"
#include "ui/SolChestBox.h"

class CountedChests {
public:
  struct Chest {
    std::int32_t id, count;
    std::string awards;  // a tap shows them while the chest can't be opened; empty: it does nothing
  };

  // Below the bar stands the chests' template. `mark` is a text key: what is written below a chest, {0} is its count.
  CountedChests(UIBase* screen, const std::string& bar, std::string_view mark = "{0}")
      : screen_(*screen), bar_(screen, bar), Sol_ChestBox(screen, bar + "/SolChestBox"), mark_(mark) {}

  using Open = std::function<void(std::int32_t chest)>;
  void show(const std::vector<Chest>& chests, std::int64_t count, const std::vector<std::int32_t>& opened, const Open& open);

private:
  UIBase& screen_;
  Slider bar_;
  RowTemplate<SolChestBox> Sol_ChestBox;
  Rows<SolChestBox> boxes_{Sol_ChestBox};
  std::string mark_;
};
