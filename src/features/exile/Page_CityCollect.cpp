/*
 * Shows two kinds of bases in one list: bookmarks and clan members. A tap on a tab sends the
 * request for that tab; the answer is turned into CLS_ExileInfoMark entries, and showEntries
 * passes them to the list. The list reports its selection to select(), and the buttons act on
 * selection().
 */
#include "features/exile/Page_CityCollect.h"

#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "engine/format.h"
#include "engine/ui/plain.h"
#include "features/exile/share_place.h"
#include "handlers/Exile.h"
#include "stores/ExileArmyData.h"
#include "ui/OpenUIManager.h"

static const Screen<Page_CityCollect> screen;

using namespace ExileArmyTool;

namespace {

// The id is captured by value, so the confirmation removes the bookmark that the question was
// about, even if the selection changes meanwhile.
void askToRemove(const std::string& question, std::int64_t puid) {
  MainManager::UI().ShowPopUp(question, ePopUpType::TypeCancelOK, [puid] { GameMsgHandler::SendExile_MarkRemove(puid); });
}

}  // namespace

void SolCollectInfo::show(const CLS_ExileInfoMark& mark, bool selected) {
  Txt_Name->setPlain(mark.MarkName);
  Txt_Pos.show(mapName(mark.ExileIndex));
  Img_Select.setActive(selected);
}

void Page_CityCollect::OnLoadedUIObj() {
  // Sent in place of a player's id to remove all bookmarks at once.
  constexpr std::int64_t everybody = 0;
  ShowTitle(*Tran_UIHead, "LiuWangJun_3_4");
  const auto showTab = [this] {
    showEntries({}, Tog_Collect->on());  // removes the other tab's entries
    // showEntries has just shown this text for the empty list. It stays hidden until the answer
    // tells whether there are entries.
    Txt_NoItem.setActive(false);
  };
  for (const auto* tab : {&Tog_Collect, &Tog_Clan}) {
    (*tab)->changed.add(scope(), [showTab](bool on) {
      if (on) showTab();
    });
    setOnClick([this] { RefreshList(); }, *tab);
  }
  entries_.fill = [this](SolCollectInfo& row, const CLS_ExileInfoMark& entry, bool isChosen) {
    row.show(entry, isChosen);
    // Keeps the id and not the entry, because each answer replaces the entries.
    row.tapped = [this, id = entry.Puid] { entries_.choose(id); };
  };
  entries_.chosen = [this](const CLS_ExileInfoMark* entry) { select(entry); };
  setOnClick([this] { go(); }, Btn_Go);
  setOnClick([this] { shareWithClan(scope(), baseLink(selection().Name, selection().ExileIndex)); }, Btn_Share);
  setOnClick([this] { MainManager::OpenUI().OpenWith("Page_ChangeMarkName", selection()); }, Btn_ChangeName);
  setOnClick([this] { askToRemove(Util::StringFormat("LiuWangJun_75", ui::plain(selection().MarkName)), selection().Puid); },
             Btn_Delete);
  setOnClick([] { askToRemove("LiuWangJun_73", everybody); }, Btn_DeleteAll);
  listen([this](const G2C_Exile_ListMark& answer) { RefreshListMark(answer); });
  listen([this](const G2C_Exile_ListMyGuild& answer) { RefreshListMyGuild(answer); });
  listen<G2C_Exile_MarkRemove>([this] { RefreshList(); });
  showTab();
  RefreshList();
}

void Page_CityCollect::RefreshList() {
  if (Tog_Clan->on()) GameMsgHandler::SendExile_ListMyGuild();
  else GameMsgHandler::SendExile_ListMark();
}

void Page_CityCollect::RefreshListMark(const G2C_Exile_ListMark& answer) {
  // The answer may arrive after the player has changed tabs, and would then fill the wrong list.
  if (Tog_Clan->on()) return;
  std::vector<CLS_ExileInfoMark> marks;
  for (const auto& [puid, mark] : answer.DictExile) marks.push_back(mark);
  Txt_tipsNum.show(formatText("{0}/{1}", marks.size(), UIDataManager::GetGlobalConfigData(EGlobalId::流亡军收藏玩家上限)));
  showEntries(std::move(marks), true);
}

void Page_CityCollect::RefreshListMyGuild(const G2C_Exile_ListMyGuild& answer) {
  if (!Tog_Clan->on()) return;
  std::vector<CLS_ExileInfoMark> members;
  // Leaves out the player himself and members whose map isn't in the config. The member's name
  // goes into both names: the rows show MarkName, while the shared link uses Name.
  for (const auto& [puid, member] : answer.DictExile)
    if (member.Puid != UserDataManagerClient::GetPuid() && GetCfg(member.ExileIndex))
      members.push_back({.Puid = member.Puid, .ExileIndex = member.ExileIndex, .MarkName = member.Name, .Name = member.Name});
  showEntries(std::move(members), false);
}

void Page_CityCollect::showEntries(std::vector<CLS_ExileInfoMark> entries, bool bookmarks) {
  Tran_Tips.setActive(bookmarks);
  Btn_ChangeName.setActive(bookmarks);
  // The entries are read up to here and in the next line; they must not be moved into the list
  // before that.
  Btn_DeleteAll.setActive(bookmarks && !entries.empty());
  Txt_NoItem.setActive(entries.empty());
  // An empty clan tab has two reasons with different texts: no other members to show, or no clan.
  Txt_NoItem.say(bookmarks ? "Exile_NoMarks" : UserDataManagerClient::IsInClan() ? "Exile_NoMembers" : "LangIns_0222_35");
  Txt_Type.say(bookmarks ? "LiuWangJun_3_4" : "LiuWangJun_3_5");
  entries_.update(std::move(entries));
}

void Page_CityCollect::select(const CLS_ExileInfoMark* entry) {
  Tran_Right.setActive(entry != nullptr);
  if (!entry) return;
  Txt_SelectName->setPlain(entry->MarkName);
  Txt_PosInfo.show(mapName(entry->ExileIndex));
  // On both tabs, this button is only visible if the player has a bookmark for the selected base.
  Btn_Delete.setActive(ExileArmyData::Instance().mDictExileCollect.contains(entry->Puid));
}

void Page_CityCollect::go() {
  // A copy, so that it remains valid after the screens have closed and the list is gone.
  const auto base = selection().ExileIndex;
  ExileArmyData::Instance().mCollectExileIndex = base;
  MainManager::OpenUI().OpenCityUIAfterCloseAll();
  GameMsgHandler::SendExile_MapInfo(base.StateId, MapNum(base));
}
