#pragma once
// Ranking of the clans in a contest. A panel that slides in from the side shows the best five clans. A window shows all ranks
// with their rewards.
#include <optional>

#include "layouts/ContestRanking.h"
#include "layouts/SolCCARankingDetails.h"
#include "protocol/world/King.h"
#include "ui/Com_PropIcon.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"
#include "ui/SlidingPanel.h"

using ContestScore = CLS_KingTopScoreNode;

struct RankChest {  // reward for a rank
  std::string Award, icon;
  std::int32_t Quality = 0;
};

class SolClanInfo : public layout::SolClanInfo<> {
public:
  void Init(const ContestScore& info, float max);
};

// Row for a clan in the ranking's window. An additional row shows the player's own clan.
class SolCCARankingDetails : public layout::SolCCARankingDetails<> {
public:
  void Init(const ContestScore& info, float max);
  void IsNullInit(int index);
  void ShowBoxICon(const std::optional<RankChest>& chest);
};

class ContestRanking : public layout::ContestRanking<> {
public:
  using ChestOf = std::function<std::optional<RankChest>(int rank)>;
  void show(std::vector<ContestScore> scores, ContestScore own, int ranks, ChestOf chestOf);

  std::function<void()> detailsOpened;

protected:
  void OnLoadedUIObj() override;

private:
  Rows<SolClanInfo> ClanList{Sol_ClanInfo};
  SlidingPanel drawer_{Tran_RightList, Tran_ListOpen, Tran_ListClose, Btn_ClanList, Img_arrowR};
  bool isRight = false;  // true if the drawer is closed

  ScrollList<SolCCARankingDetails> Itemlist{*this, Tran_TopScore, Sol_CCARankingDetails, {.childOnTouch = true}};
};
