#pragma once
// The rankings of players, generals and equipment: the player's own entry, then the list. A tap on one tells more.
#include "features/social/rankings/SolRankItem.h"
#include "ui/Com_WarriorAttributeShow.h"
#include "ui/ScrollList.h"

class RankBoard : public UIBase {
public:
  void show(ETopType type, const std::vector<CLS_TopData>& list);

protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_List{this, "Tran_List"};
  Text Txt_Measure{this, "Txt_Measure"};
  Control<SolRankItem> Tran_Self{this, "Tran_Self"};
  RowTemplate<SolRankItem> Sol_RankItem{this, "Sol_RankItem"};
  ScrollList<SolRankItem> rows{*this, Tran_List, Sol_RankItem};
  Tran Tran_WarriorDetail{this, "Tran_WarriorDetail"};

  ETopType type_{};
  std::vector<CLS_TopData> list_;
  std::int64_t asked_ = 0;  // the general or piece that the player wants to see
  Ref<Com_WarriorAttributeShow> _warriorAttributeShow;

  void clicked(const SolRankItem& row);
  void OpenWarriorDetailWindow();
  void OpenEquipDetailWindow();
};
