#pragma once
// Dialog that lists the defenders of a treasure: players' armies or, if no player holds the treasure, computer-controlled guards.
#include "layouts/Page_ThuntDef.h"
#include "protocol/world/Thunt.h"
#include "ui/ScrollList.h"

class Com_HeroHeadIcon;

class SolThuntDefList : public layout::SolThuntDefList<> {
public:
  void InitData(const CLS_TreasureArmy& data, int countryId);
  void InitCfg(std::int64_t TreasureUid);  // shows the computer-controlled guards

private:
  void show(const std::string& head, int countryId, const std::string& name, const std::string& clan);
  Com_HeroHeadIcon& addGeneral();
};

class Page_ThuntDef : public layout::Page_ThuntDef<UIRefreshed<std::int64_t>> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const std::int64_t& TreasureUid) override;

private:
  ScrollList<SolThuntDefList> mScroll{*this, Tran_Info, Sol_ThuntDefList, {.childOnTouch = true}};
  std::int64_t uid_ = 0;

  void show(const G2C_Thunt_ListSeize& answer);
};
