// Ranking of the players in the current siege.
#include "layouts/Page_PvpTheBigCity.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/lord.h"
#include "stores/BigMapPvpDataPro.h"
#include "ui/ScrollList.h"

// Used for the rows of the list and for the player's own line. The rank is a text, because a
// player without a rank gets a message in its place.
class SolArmsDrillMatchdetails : public UIBase {
public:
  void SetData(const std::string& rank, const std::string& name, std::int64_t score) {
    Txt_ranks.show(rank);
    Txt_playername->setPlain(name);
    Txt_score.say("Contest_score", score);
  }

private:
  Text Txt_ranks{this, "Txt_ranks"}, Txt_playername{this, "Txt_playername"}, Txt_score{this, "Txt_score"};
};

class Page_PvpTheBigCity : public layout::Page_PvpTheBigCity<> {
protected:
  void OnLoadedUIObj() override {
    constexpr int RankNum = 10;
    setOnClick(closer(), Btn_paimingClose);
    auto& siege = BigMapPvpDataPro::Instance();
    siege.RankPvpScore();
    // A copy, taken after RankPvpScore() has run. The row callback holds its own copy as well, so
    // it doesn't depend on the store or on this function's variables.
    const auto scores = siege.CityInfo.ListScore;
    Txt_Empty.setActive(scores.empty());
    mScroll.show(std::min(RankNum, int(scores.size())), [scores](SolArmsDrillMatchdetails& row, int index) {
      row.SetData(std::to_string(index + 1), scores[std::size_t(index)].PlayerName, scores[std::size_t(index)].Score);
    });

    // Searches all scores, not just the ten in the list: a player at index 13 sees rank 14. The
    // rank is purely the position in ListScore. A player who isn't in it gets a score of 0.
    const auto place = std::ranges::find(scores, lord().Puid, &CLS_StrategyTopScoreNode::Puid);
    if (place == scores.end()) own->SetData(LanguageManager::GetTextByKey("jucheng_tips"), lord().Name, 0);
    else own->SetData(std::to_string(place - scores.begin() + 1), lord().Name, place->Score);
  }

private:
  Widget<SolArmsDrillMatchdetails> own{this, "ArmsDrillMatchdetails"};

  ScrollList<SolArmsDrillMatchdetails> mScroll{*this, Tran_RankingDetailsArea, Sol_ArmsDrillMatchdetails};
};

static const Screen<Page_PvpTheBigCity> screen;
