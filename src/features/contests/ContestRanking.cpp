/*
 * Fills the side drawer, the ranking window and the player's own row from one call to show(). The
 * score of the first entry becomes the full length for the bars, so the caller must pass the
 * scores sorted with the best first. The window has a row for each requested rank: ranks beyond
 * the list get a placeholder, but still show their chest.
 */
#include "features/contests/ContestRanking.h"

#include "data/lord.h"
#include "ui/OpenUIManager.h"
#include "ui/RankBadge.h"

namespace {

// Draws the bar as a share of max: score 150 with max 600 fills 0.25. A max below 1 gives an empty
// bar, which avoids a division by zero.
void showScore(const Text& text, const Image& bar, std::int64_t score, float max) {
  text.say("Contest_score", score);
  bar->setFill(max < 1 ? 0 : float(score) / max);
}

}  // namespace

void SolClanInfo::Init(const ContestScore& info, float max) {
  Txt_Index.show(info.Rank);
  Txt_ClanName->setPlain(info.GuildName);
  showScore(Txt_Score, Img_Fill, info.Score, max);
}

void SolCCARankingDetails::Init(const ContestScore& info, float max) {
  Tran_less.setActive(info.Rank % 2 != 0);
  Tran_Shuang.setActive(info.Rank % 2 == 0);
  // Ranks 1 to 3 get a picture of their own and hide the rank text. Rank 0 gets no medal.
  const bool medal = info.Rank >= 1 && info.Rank <= 3;
  Img_Lvbg.show(medal ? fmt::format("ui_phb_pm{}", info.Rank) : "ui_common_guankadi");
  Txt_LvDetails.setActive(!medal);
  Txt_LvDetails.show(rankText(info.Rank));
  Txt_ForceNameDetails->setPlain(info.GuildName);
  Txt_NoOne.setActive(false);
  showScore(Txt_ForceScroe, Img_Disbar, info.Score, max);
}

void SolCCARankingDetails::IsNullInit(int index) {
  // Init must run first: it hides Txt_NoOne and writes a score of 0, which the next two lines
  // replace.
  Init({.Rank = index + 1}, 0);
  Txt_ForceScroe.show("");
  Txt_NoOne.setActive(true);
}

void SolCCARankingDetails::ShowBoxICon(const std::optional<RankChest>& chest) {
  Img_Reword.setActive(chest.has_value());
  if (!chest) return;
  Img_Reword->SetSprite(chest->icon, chest->Quality, 0, Com_PropIcon::ClickType::click,
                        [awards = chest->Award](const auto&, Node&) { MainManager::OpenUI().OpenAwardBox(awards); });
}

void ContestRanking::OnLoadedUIObj() {
  ShowErjiTitle(*Tran_CCARankingDetailstitle, "jucheng_title");
  // slide() gets the value from before the flip. The first click passes false and leaves isRight
  // true, which means closed.
  setOnClick([this] { drawer_.slide(scope(), std::exchange(isRight, !isRight)); }, Btn_ClanList);
  setOnClick(
      [this] {
        Tran_CountyCityAgainst.setActive(true);
        if (detailsOpened) detailsOpened();
      },
      Btn_info);
  setOnClick([this] { Tran_CountyCityAgainst.setActive(false); }, Btn_CCARankingDetailsclose);
}

void ContestRanking::show(std::vector<ContestScore> scores, ContestScore own, int ranks, ChestOf chestOf) {
  constexpr int inDrawer = 5;
  const float top = scores.empty() ? 0 : float(scores.front().Score);
  ClanList.show(std::min(int(scores.size()), inDrawer),
                [&](SolClanInfo& row, int index) { row.Init(scores[std::size_t(index)], top); });
  // Copies the scores and chestOf into the function, so filling a row doesn't depend on this
  // call's parameters.
  Itemlist.show(ranks, [=](SolCCARankingDetails& row, int index) {
    if (index < int(scores.size())) row.Init(scores[std::size_t(index)], top);
    else row.IsNullInit(index);
    row.ShowBoxICon(chestOf(index + 1));
  });
  // If the given entry has no clan name, the row still shows the player's clan.
  if (own.GuildName.empty()) own.GuildName = lord().GuildName;
  Tran_CCARankingself->Init(own, top);
}
