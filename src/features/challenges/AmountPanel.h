#pragma once
// How many of a thing the player buys on the screens of the matchless. Its layout is AmountPanel.
#include "layouts/AmountPanel.h"
#include "ui/SolAwordItem.h"

class AmountPanel : public layout::AmountPanel<> {
public:
  struct Offer {
    CLS_AwardItem goods;
    EAwardType money{};
    std::int64_t price = 0;  // of one
    int most = 99;
    std::function<void(int amount)> buy;
  };
  void open(Offer offer);
  void close() { node().setActive(false); }

protected:
  void OnLoadedUIObj() override;

private:
  Offer offer_;

  int amount() const { return int(Sld_use->value()); }
  void useItemBySlider();
};
