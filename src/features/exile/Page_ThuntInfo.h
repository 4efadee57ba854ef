#pragma once
// Dialog with details of a treasure: its awards, and the players whose armies have held it longest.
#include "features/exile/HunterRow.h"
#include "layouts/Page_ThuntInfo.h"
#include "protocol/world/Thunt.h"
#include "ui/AwardIcons.h"
#include "ui/ScrollList.h"

class SolThuntTopInfo : public layout::SolThuntTopInfo<HunterRow> {
public:
  void InitData(const CLS_TreasureTop& data, int idex, bool award);
};

class Page_ThuntInfo : public layout::Page_ThuntInfo<UIRefreshed<std::int64_t>> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const std::int64_t& TreasureUid) override;

private:
  ScrollList<SolThuntTopInfo> mScroll{*this, Tran_Info, Sol_ThuntTopInfo};

  std::int64_t uid_ = 0;
  std::vector<CLS_TreasureTop> mThuntTopData;

  void show(const G2C_Thunt_Treasure& answer);
  void share();
};
