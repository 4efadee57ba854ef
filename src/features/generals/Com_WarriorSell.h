#pragma once
// Dialog that sells up to ten generals at once. Locked or busy generals can't be sold.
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
      *this, Tran_WarriorSell, {.cellsize = glm::vec2(136, 178), .ConstraintCount = 6}};

  WarriorList WarSellShowWarriorData;
  std::vector<std::int64_t> chosen_;
  bool Descending = true;  // true: the best generals come first

  void OnLoadedUIObj() override;
  void Init(bool fromStart);
  void showChosen();
  void WarriorOnClick(std::int64_t id);
  void ClickSellOk();
};
