#pragma once
// Panel where the player chooses how many items to buy, used by Page_Matchless and Page_MatchShop.
#include "layouts/AmountPanel.h"
#include "ui/SolAwordItem.h"

class AmountPanel : public layout::AmountPanel<> {
public:
  struct Offer {
    CLS_AwardItem goods;
    EAwardType money{};
    std::int64_t price = 0;  // for one item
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
