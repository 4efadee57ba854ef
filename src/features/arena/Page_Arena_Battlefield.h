#pragma once
// Lists the results of the player's last attacks and defences in the arena.
#include "layouts/Page_Arena_Battlefield.h"
#include "protocol/battle/Arena.h"
#include "ui/ScrollList.h"
#include "ui/UIBase.h"

class SolArenaBattlefield : public layout::SolArenaBattlefield<> {
public:
  void SetLabel(const CLS_ArenaBattleReport& rInfo);

protected:
  void OnLoadedUIObj() override;
};

class Page_Arena_Battlefield : public layout::Page_Arena_Battlefield<UIRefreshed<G2C_ArenaBattleReport>> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const G2C_ArenaBattleReport& answer) override;

private:
  ScrollList<SolArenaBattlefield> BattleItemScroll{*this, Tran_rect, Sol_Arena_Battlefield};
};
