#pragma once
// Shows a general's attributes before and after he has reached a new level. A tap closes the screen.
#include "layouts/Page_UpLvSuccess.h"
#include "protocol/core/WarriorRecords.h"

struct WarriorUpLvInfo {
  CLS_WarriorInfo before, after;
};

class Page_UpLvSuccess : public layout::Page_UpLvSuccess<UIRefreshed<WarriorUpLvInfo>> {
public:
  static void Open(const CLS_WarriorInfo& before, const CLS_WarriorInfo& after);

protected:
  void OnLoadedUIObj() override;
  void refresh(const WarriorUpLvInfo& info) override;

private:
  struct Line {
    Line(UIBase* screen, const std::string& name)
        : old(screen, "Tran_BanquetBuy/Image_" + name + "/Txt_" + name + "Old"),
          now(screen, "Tran_BanquetBuy/Image_" + name + "/Txt_" + name + "New") {}
    Text old, now;
  };
  Line attack{this, "Attack"}, defense{this, "Defense"}, strategy{this, "Strategy"}, troops{this, "Troops"};
};
