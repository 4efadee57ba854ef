#pragma once
// Ranking of players, generals or equipment: the player's own entry, then the list. A tap on an entry shows its details.
#include "features/social/rankings/SolRankItem.h"
#include "layouts/Page_Rank.h"
#include "ui/Com_WarriorAttributeShow.h"
#include "ui/ScrollList.h"

class RankBoard : public layout::RankBoard<> {
public:
  void show(ETopType type, const std::vector<CLS_TopData>& list);

protected:
  void OnLoadedUIObj() override;

private:
  Widget<SolRankItem> Tran_Self{this, "Tran_Self"};
  RowTemplate<SolRankItem> Sol_RankItem{this, "Sol_RankItem"};
  ScrollList<SolRankItem> rows{*this, Tran_List, Sol_RankItem};

  ETopType type_{};
  std::vector<CLS_TopData> list_;
  Ref<Com_WarriorAttributeShow> _warriorAttributeShow;

  void clicked(const SolRankItem& row);
  void show(const CLS_WarriorInfo& general);
  void show(const CLS_EquipInfo& piece);
};
