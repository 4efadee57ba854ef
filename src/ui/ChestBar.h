#pragma once
// Chests along a progress bar. In the layout, the bar needs a child SolChestBox, the template for the chests.
#include "ui/Rows.h"
#include "ui/SolChestBox.h"

class ChestBar {
public:
  ChestBar(UIBase* screen, const std::string& bar)
      : screen_(*screen), bar_(screen, bar), Sol_ChestBox(screen, bar + "/SolChestBox") {}

  struct Chest {
    float at;  // position on the bar; 1 is its end
    std::string mark;
    EGetState state;
    std::function<void()> tapped;  // null: ignores taps
  };
  void show(const std::vector<Chest>& chests, float progress);

  // A chest that the player can open when a counter, such as the number of his wins, has reached `count`.
  struct Counted {
    std::int32_t id, count;
    std::string awards;  // a tap shows these awards, unless the player can open the chest now; may be empty
  };
  using Open = std::function<void(std::int32_t chest)>;
  // `count`: current value of the counter; `opened`: ids of opened chests.
  // `mark`: text or text key for the chests' labels; {0} is replaced by the chest's count.
  void show(const std::vector<Counted>& chests, std::int64_t count, const std::vector<std::int32_t>& opened, const Open& open,
            std::string_view mark = "{0}");

protected:
  UIBase& screen_;
  Slider bar_;
  RowTemplate<SolChestBox> Sol_ChestBox;
  Rows<SolChestBox> boxes_{Sol_ChestBox};
};
