#include "features/exile/Page_CityCollect.h"

#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "engine/format.h"
#include "features/exile/share_place.h"
#include "handlers/Exile.h"
#include "net/asked.h"
#include "stores/ExileArmyData.h"
#include "ui/OpenUIManager.h"

static const Screen<Page_CityCollect> screen;

using namespace ExileArmyTool;

namespace {

void askToRemove(const char* question, std::int64_t puid) {
  MainManager::UI().ShowPopUp(question, ePopUpType::TypeCancelOK, [puid] { GameMsgHandler::SendExile_MarkRemove(puid); });
}

}  // namespace

void SolCollectInfo::show(const CLS_ExileInfoMark& mark, bool selected) {
  Txt_Name->setPlain(mark.MarkName);
  Txt_Pos.show(mapName(mark.ExileIndex));
  Img_Select.setActive(selected);
}

void Page_CityCollect::OnLoadedUIObj() {
  constexpr std::int64_t everybody = 0;
  ShowTitle(*this, *Tran_UIHead, "LiuWangJun_3_4");
  for (const auto* tab : {&Tog_Collect, &Tog_Clan})
    (*tab)->changed.add(scope(), [this](bool on) {
      if (on) RefreshList();
    });
  setOnClick([this] { go(); }, Btn_Go);
  setOnClick([this] { shareWithClan(scope(), baseLink(selection().Name, selection().ExileIndex)); }, Btn_Share);
  setOnClick([this] { MainManager::OpenUI().OpenWith("Page_ChangeMarkName", selection()); }, Btn_ChangeName);
  setOnClick([this] { askToRemove("LiuWangJun_75", selection().Puid); }, Btn_Delete);
  setOnClick([] { askToRemove("LiuWangJun_73", everybody); }, Btn_DeleteAll);
  listen([this](const G2C_Exile_ListMark& answer) { RefreshListMark(answer); });
  listen([this](const G2C_Exile_ListMyGuild& answer) { RefreshListMyGuild(answer); });
  listen<G2C_Exile_MarkRemove>([this] { RefreshList(); });
  showEntries(true);
  Txt_NoItem.setActive(false);
  RefreshList();
}

void Page_CityCollect::RefreshList() {
  if (Tog_Clan->on()) GameMsgHandler::SendExile_ListMyGuild();
  else GameMsgHandler::SendExile_ListMark();
}

void Page_CityCollect::RefreshListMark(const G2C_Exile_ListMark& answer) {
  if (Tog_Clan->on()) return;
  entries_.clear();
  for (const auto& [puid, mark] : answer.DictExile) entries_.push_back(mark);
  Txt_tipsNum.show(formatText("{0}/{1}", entries_.size(), UIDataManager::GetGlobalConfigData(EGlobalId::流亡军收藏玩家上限)));
  showEntries(true);
}

void Page_CityCollect::RefreshListMyGuild(const G2C_Exile_ListMyGuild& answer) {
  if (!Tog_Clan->on()) return;
  entries_.clear();
  for (const auto& [puid, member] : answer.DictExile)
    if (member.Puid != UserDataManagerClient::GetPuid() && GetCfg(member.ExileIndex))
      entries_.push_back({.Puid = member.Puid, .ExileIndex = member.ExileIndex, .MarkName = member.Name, .Name = member.Name});
  showEntries(false);
}

void Page_CityCollect::showEntries(bool bookmarks) {
  Tran_Tips.setActive(bookmarks);
  Btn_ChangeName.setActive(bookmarks);
  Btn_DeleteAll.setActive(bookmarks && !entries_.empty());
  Txt_NoItem.setActive(entries_.empty());
  Txt_NoItem.say(bookmarks ? "Exile_NoMarks" : UserDataManagerClient::IsInClan() ? "Exile_NoMembers" : "LangIns_0222_35");
  Tran_Right.setActive(!entries_.empty());
  Txt_Type.say(bookmarks ? "LiuWangJun_3_4" : "LiuWangJun_3_5");
  mCollectInfoList.show(int(entries_.size()), [this](SolCollectInfo& row, int entry) {
    const auto index = std::size_t(entry);
    row.show(entries_[index], index == selected_);
    row.tapped = [this, index] { select(index); };
  });
  if (!entries_.empty()) select(isBackgroundRefresh() ? std::min(selected_, entries_.size() - 1) : 0);
}

void Page_CityCollect::select(std::size_t index) {
  selected_ = index;
  Txt_SelectName->setPlain(selection().MarkName);
  Txt_PosInfo.show(mapName(selection().ExileIndex));
  Btn_Delete.setActive(ExileArmyData::Instance().mDictExileCollect.contains(selection().Puid));  // not every member is marked
  mCollectInfoList.refill();
}

void Page_CityCollect::go() {
  const auto base = selection().ExileIndex;
  ExileArmyData::Instance().mCollectExileIndex = base;
  MainManager::OpenUI().OpenCityUIAfterCloseAll();
  GameMsgHandler::SendExile_MapInfo(base.StateId, MapNum(base));
}
