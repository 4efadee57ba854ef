/*
 * Runs the ranking screen: two levels of tabs select an entry in the tables below, and its type
 * decides which list is shown and on which board. Loading the screen requests the version message,
 * and its arrival selects a tab through choose(), which redraws both rows of tabs and calls
 * LoadWindowInfoByFlag(). That method runs again on each list message, so a list that was missing
 * appears once it is cached.
 */
#include "features/social/rankings/Page_Rank.h"

#include <algorithm>
#include <span>

#include "data/screen_state.h"
#include "handlers/Top.h"
#include "stores/RankMgr.h"
#include "ui/Com_GeneralPlayerInfo.h"
#include "ui/chosen_tab.h"

static const Screen<Page_Rank> screen;

namespace {

struct Ranking {
  std::string_view flag;  // name in navigation links
  ETopType type;
  const char* title = "";
};
// Has no title, because choose() draws no sub-tabs for the clan ranking.
constexpr Ranking clans[]{{"ClanScores", ETopType::势力战力}};
constexpr Ranking players[]{{"PlayerLevel", ETopType::玩家等级, "LangRanking_04"},
                            {"PlayerScore", ETopType::玩家战力, "LangRanking_05"}};
constexpr Ranking generals[]{{"HeroScores", ETopType::武将战力, "LangRanking_06"}};
constexpr Ranking equipment[]{{"Weapon", ETopType::装备武将武器, "LangRanking_07"},
                              {"Armor", ETopType::装备武将衣服, "LangRanking_08"},
                              {"Helmet", ETopType::装备武将头盔, "LangRanking_09"},
                              {"Boot", ETopType::装备武将鞋子, "LangRanking_10"}};
// A main tab with its rankings. `rankings` only refers to one of the arrays above and copies
// nothing, so those arrays have to outlive it.
struct Board {
  std::string_view flag;
  const char* title;
  std::span<const Ranking> rankings;
};
constexpr Board boards[]{{"Clan", "ShiLiPaiHang_02", clans},
                         {"Player", "LangRanking_01", players},
                         {"Hero", "LangRanking_02", generals},
                         {"Equip", "LangRanking_03", equipment}};

struct Place {
  int board = 0, ranking = 0;
};

template <class List>
int indexOf(const List& list, std::string_view flag) {  // returns 0 (the first entry) if no entry has this flag
  const auto found = std::ranges::find_if(list, [flag](const auto& each) { return each.flag == flag; });
  return found == std::end(list) ? 0 : int(found - std::begin(list));
}

}  // namespace

void Page_Rank::OnLoadedUIObj() {
  ShowTitle(*Tran_Title_Top, "main_ui_btn_rank");
  Tran_ClanRank.setActive(false);
  Tran_RankBoard.setActive(false);
  showMainTitles();
  listen<G2C_Top_TopVersion>([this] { ReceiveTopVersionMsg(); });
  listen<G2C_Top_Toplist>([this] { LoadWindowInfoByFlag(); });
  Com_GeneralPlayerInfo::showOn(*this, *Tran_PlayerInfo);
  GameMsgHandler::RequestTopVersion();
}

void Page_Rank::ReceiveTopVersionMsg() {
  const auto link = UIDataManager::takeLink("Rank");
  if (link.tab.empty()) return choose(chosenTab<Place>(*this).board, chosenTab<Place>(*this).ranking);
  const int board = indexOf(boards, link.tab);
  // A link with the tab "Equip" and the part "Helmet" selects board 3 and ranking 2. An unknown
  // part selects ranking 0 of the board.
  choose(board, indexOf(boards[board].rankings, link.part));
}

void Page_Rank::showMainTitles() {
  _mainTitles.show(int(std::size(boards)), [this](SolBtnTag& title, int index) {
    title.SetData(boards[index].title);
    title.Img_Tag.node().name = "Tog_Title";
    // While `main` is still -1, no index matches and no title is marked.
    title.SetImgState(index == main);
    setOnClick([this, index] { choose(index, 0); }, title.Img_Tag);
  });
}

void Page_Rank::choose(int mainTitle, int subTitle) {
  main = mainTitle;
  sub = subTitle;
  chosenTab<Place>(*this) = {main, sub};
  showMainTitles();
  const auto& rankings = boards[main].rankings;
  _subTitles.show(rankings.front().type == ETopType::势力战力 ? 0 : int(rankings.size()), [&](SolBtnTag& title, int index) {
    title.SetData(rankings[std::size_t(index)].title);
    title.SetImgState(index == sub);
    // Captures `this` and a copy of the index, but no reference, because a tap comes after
    // choose() has returned and its locals are gone.
    setOnClick([this, index] { choose(main, index); }, title.Img_Tag);
  });
  LoadWindowInfoByFlag();
}

// Shows the selected ranking. If it isn't cached, GetTopList() requests it, and this function runs again after the answer.
void Page_Rank::LoadWindowInfoByFlag() {
  // A list message can arrive before a tab is selected, and -1 would then index outside `boards`.
  if (main < 0) return;
  const auto type = boards[main].rankings[std::size_t(sub)].type;
  const auto* list = RankMgr::Instance().GetTopList(type);
  const bool ofClans = type == ETopType::势力战力;
  Tran_ClanRank.setActive(ofClans && list);
  Tran_RankBoard.setActive(!ofClans && list);
  if (!list) return;
  if (ofClans) Tran_ClanRank->show(*list);
  else Tran_RankBoard->show(type, *list);
}
