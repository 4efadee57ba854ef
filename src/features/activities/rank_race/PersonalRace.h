#pragma once
// A race of the lords: what each range of ranks earns, a task, two gift bags, and where to grow stronger.
#include "ui/AwardIcons.h"
#include "features/activities/rank_race/races.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

class SolCentumInfo : public UIBase {
public:
  void SetData(const races::RankRange& range);

private:
  Text Txt_IntrolRank{this, "Txt_IntrolRank"};
  AwardIcons Tran_ShowPos{this, "Tran_ShowPos"};
};

class SolSpreeInfo : public UIBase {
public:
  void InitData(std::int32_t race, races::GiftBag bag);

private:
  Image Img_SpreeIconPos{this, "Img_Frame/Img_SpreeIconPos"}, Img_CostIcon{this, "Btn_TobuyGift/Img_CostIcon"};
  Text Txt_SpreeName{this, "Txt_SpreeName"}, Txt_SpreeCanBuyCount{this, "Txt_SpreeCanBuyCount"};
  Button Btn_TobuyGift{this, "Btn_TobuyGift"};
  Text Txt_NeedCost{this, "Btn_TobuyGift/Txt_NeedCost"};

  std::int32_t race_ = 0;
  races::GiftBag bag_{};

  void OnLoadedUIObj() override;
  void buy();
};

class PersonalRace : public UIBase {
public:
  void show(const ConfigActivityRank& race);

private:
  Tran Tran_Centum{this, "Tran_TotalRank/Tran_Centum"};
  RowTemplate<SolCentumInfo> Sol_CentumInfo{this, "Tran_TotalRank/Tran_Centum/Sol_CentumInfo"};
  ScrollList<SolCentumInfo> ranges_{*this, Tran_Centum, Sol_CentumInfo};

  Text Txt_NeedStruct{this, "Tran_TotalRank/Tran_SelfRequire/Txt_NeedStruct"};
  Text Txt_Limit{this, "Tran_TotalRank/Tran_SelfRequire/Txt_Limit"};
  AwardIcons Tran_AwardPos{this, "Tran_TotalRank/Tran_SelfRequire/Tran_AwardPos"};
  Button Btn_ReceAwrd{this, "Tran_TotalRank/Tran_SelfRequire/Btn_ReceAwrd"};
  Text Txt_CanRece{this, "Tran_TotalRank/Tran_SelfRequire/Btn_ReceAwrd/Txt_CanRece"};

  RowTemplate<SolSpreeInfo> Sol_SpreeInfo{this, "Image/Tran_gift/Tran_Boby/Sol_SpreeInfo"};
  Rows<SolSpreeInfo> spreeList{Sol_SpreeInfo};

  Image Img_Generalfoster{this, "Image/Tran_Goto/Tran_GotoPos/Img_Generalfoster"};
  Image Img_Acquiregeneral{this, "Image/Tran_Goto/Tran_GotoPos/Img_Acquiregeneral"};
  Image Img_Upgraded{this, "Image/Tran_Goto/Tran_GotoPos/Img_Upgraded"};
  Image Img_Equipforge{this, "Image/Tran_Goto/Tran_GotoPos/Img_Equipforge"};

  const ConfigActivityRank* race_ = nullptr;

  void OnLoadedUIObj() override;
  void showTask();
  void showBags();
  void claim();
};
