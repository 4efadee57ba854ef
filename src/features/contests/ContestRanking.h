#pragma once
// The clans of a contest by their scores: the best five in a drawer at the side, and all with their rewards in a window.
#include <optional>

#include "protocol/world/King.h"
#include "ui/Com_PropIcon.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"
#include "ui/SlidingPanel.h"

using ContestScore = CLS_KingTopScoreNode;

struct RankChest {  // what a rank is rewarded with
  std::string Award, icon;
  std::int32_t Quality = 0;
};

class SolClanInfo : public UIBase {
public:
  void Init(const ContestScore& info, float max);

private:
  Text Txt_Index{this, "Imabg/Txt_Index"}, Txt_ClanName{this, "Txt_ClanName"}, Txt_Score{this, "CalnBackground/Txt_Score"};
  Image Img_Fill{this, "CalnBackground/Img_Fill"};
};

// Also the line of the player's own clan.
class SolCCARankingDetails : public UIBase {
public:
  void Init(const ContestScore& info, float max);
  void IsNullInit(int index);
  void ShowBoxICon(const std::optional<RankChest>& chest);

private:
  Tran Tran_less{this, "Tran_less"}, Tran_Shuang{this, "Tran_Shuang"};  // behind odd and even ranks
  Image Img_Lvbg{this, "Img_Lvbg"}, Img_Disbar{this, "Background/Img_Disbar"};
  Text Txt_LvDetails{this, "Img_Lvbg/Txt_LvDetails"}, Txt_ForceNameDetails{this, "Txt_ForceNameDetails"};
  Text Txt_NoOne{this, "Txt_NoOne"}, Txt_ForceScroe{this, "Background/Txt_ForceScroe"};
  Control<Com_PropIcon> Img_Reword{this, "Img_Reword"};
};

class ContestRanking : public UIBase {
public:
  using ChestOf = std::function<std::optional<RankChest>(int rank)>;
  void show(std::vector<ContestScore> scores, ContestScore own, int ranks, ChestOf chestOf);

  Text Txt_MetroName{this, "Tran_RightList/Txt_MetroName"};
  std::function<void()> detailsOpened;

protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_RightList{this, "Tran_RightList"}, Tran_ListOpen{this, "Tran_ListOpen"}, Tran_ListClose{this, "Tran_ListClose"};
  Image Btn_ClanList{this, "Tran_RightList/Btn_ClanList"};
  Button Btn_info{this, "Tran_RightList/Btn_info"};
  Image Img_arrowR{this, "Tran_RightList/Btn_ClanList/Img_arrowR"};
  RowTemplate<SolClanInfo> Sol_ClanInfo{this, "Tran_RightList/Tran_solPar/Sol_ClanInfo"};
  Rows<SolClanInfo> ClanList{Sol_ClanInfo};
  SlidingPanel drawer_{Tran_RightList, Tran_ListOpen, Tran_ListClose, Btn_ClanList, Img_arrowR};
  bool isRight = false;  // the drawer is closed

  Tran Tran_CountyCityAgainst{this, "Tran_CountyCityAgainst"};
  Tran Tran_CCARankingDetailstitle{this, "Tran_CountyCityAgainst/Tran_Window/Tran_CCARankingDetailstitle"};
  Button Btn_CCARankingDetailsclose{this, "Tran_CountyCityAgainst/Tran_Window/Btn_CCARankingDetailsclose"};
  Tran Tran_TopScore{this, "Tran_CountyCityAgainst/Tran_Window/Tran_TopScore"};
  RowTemplate<SolCCARankingDetails> Sol_CCARankingDetails{this, "Tran_CountyCityAgainst/Tran_Window/Sol_CCARankingDetails"};
  ScrollList<SolCCARankingDetails> Itemlist{*this, Tran_TopScore, Sol_CCARankingDetails, {.childOnTouch = true}};
  Control<SolCCARankingDetails> Tran_CCARankingself{this, "Tran_CountyCityAgainst/Tran_Window/Tran_CCARankingself"};
};
