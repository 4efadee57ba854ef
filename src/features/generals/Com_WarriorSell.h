#pragma once
// Generals to sell, up to ten at once. Who is locked or busy isn't for sale.
#include <vector>

#include "data/UserDataManager.h"
#include "layouts/Com_WarriorSell.h"
#include "ui/Com_HeroHeadIconBig.h"
#include "ui/ScrollList.h"

class Com_WarriorSell : public layout::Com_WarriorSell<> {
public:
  void open();

private:
  ScrollList<Com_HeroHeadIconBig> mMyWarriorList{
      *this, Tran_WarriorSell, "Com_HeroHeadIconBig", {.cellsize = glm::vec2(136, 178), .ConstraintCount = 6}};

  WarriorList WarSellShowWarriorData;
  std::vector<std::int64_t> chosen_;
  bool Descending = true;  // the best first

  void OnLoadedUIObj() override;
  void Init(bool fromStart);
  void showChosen();
  void WarriorOnClick(std::int64_t id);
  void ClickSellOk();
};
