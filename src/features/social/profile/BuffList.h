#pragma once
// The player's bonuses, grouped by headings.
#include "features/social/profile/SolPersonalBuffItem.h"
#include "layouts/Page_PersonInformation.h"
#include "protocol/core/Buff.h"
#include "ui/ScrollList.h"

class BuffList : public layout::BuffList<> {
protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolPersonalBuffItem> rows{*this, Tran_BuffItem, Sol_PersonalBuffItem};

  struct Entry {
    const char* title;  // text key of a heading; null: the entry is a bonus
    int id = 0;
    float value = 0;
  };
  std::vector<Entry> _dataList;

  void RefreshPersonalBuff(const G2C_Buff_InfoAll& answer);
};
