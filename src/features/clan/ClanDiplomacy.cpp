// Lists the other clans of the player's country, and the alliances that they have proposed to his clan.
#include "layouts/ClanDiplomacy.h"

#include "data/player_news.h"
#include "features/clan/ClanPanel.h"
#include "handlers/Guild.h"
#include "handlers/GuildServices.h"
#include "net/current_request.h"
#include "ui/Panels.h"
#include "ui/RowAction.h"
#include "ui/on_enter.h"

namespace {
using namespace clan;

class DiplomacyRow : public UIBase {
protected:
  void show(const CLS_GuildInfoBase& other) {
    Txt_Name->setPlain(other.Name);
    Txt_LV.show(other.Level);
    Txt_State.show(stateName(other.StateId));
  }

private:
  Text Txt_Name{this, "Tran_Clan/Txt_Name"}, Txt_LV{this, "Tran_Clan/Txt_LV"}, Txt_State{this, "Tran_Clan/Txt_State"};
};

class SolClanDiplmacyItem : public DiplomacyRow {
public:
  RowAction<> ClickViewClan{this, Btn_Clan_Diplmacy_Item_Setting};

  void SetClanDiplmacyItem(const CLS_GuildInfoBase& guildInfoBase) {
    show(guildInfoBase);
    // The relation is read when the row is filled and is not stored, so a change becomes visible
    // only when the list fills its rows again. The LordChanged listener of ClanDiplomacy does
    // that.
    Txt_Clan_Diplmacy_Item_Relation.say(ClanDataManager::isAlly(guildInfoBase.Uid) ? "LangIns_202" : "LangIns_204");
  }

private:
  Text Txt_Clan_Diplmacy_Item_Relation{this, "Txt_Clan_Diplmacy_Item_Relation"};
  Button Btn_Clan_Diplmacy_Item_Setting{this, "Btn_Clan_Diplmacy_Item_Setting"};
};

class SolClanDiplmacyApplyItem : public DiplomacyRow {
public:
  // Both buttons share this action and pass their decision as the argument. The row does not know
  // its clan's id: CreatClanUnionApply binds it when it fills the row.
  RowAction<EHandleAction> chooseClickObj;

  void SetClanDiplmacyApplyItem(const CLS_GuildInfoBase& guildInfoBase) { show(guildInfoBase); }

private:
  Button Btn_Clan_Diplmacy_Apply_Item_Agree{this, "Btn_Clan_Diplmacy_Apply_Item_Agree"};
  Button Btn_Clan_Diplmacy_Apply_Item_Disagree{this, "Btn_Clan_Diplmacy_Apply_Item_Disagree"};

  void OnLoadedUIObj() override {
    setOnClick([this] { chooseClickObj(EHandleAction::同意); }, Btn_Clan_Diplmacy_Apply_Item_Agree);
    setOnClick([this] { chooseClickObj(EHandleAction::拒绝); }, Btn_Clan_Diplmacy_Apply_Item_Disagree);
  }
};

class ClanDiplomacy : public layout::ClanDiplomacy<ClanPanel> {
  Text noClans_{this, "Tran_Clans/Txt_Empty"}, noRequests_{this, "Tran_Requests/Txt_Empty"};
  RowTemplate<SolClanDiplmacyItem> Sol_Clan_Diplmacy_Item{this, "Tran_Clans/Sol_Clan_Diplmacy_Item"};
  ScrollList<SolClanDiplmacyItem> ScrollClanDiplomacy{*this, Tran_Clan_Diplmacy_Area, Sol_Clan_Diplmacy_Item};
  RowTemplate<SolClanDiplmacyApplyItem> Sol_Clan_Diplmacy_Apply_Item{this, "Tran_Requests/Sol_Clan_Diplmacy_Apply_Item"};
  ScrollList<SolClanDiplmacyApplyItem> ScrollClanUnionApply{*this, Tran_Clan_Diplmacy_Apply_Area, Sol_Clan_Diplmacy_Apply_Item};

  const Panels lists_{&Tran_Clans, &Tran_Requests};
  // Kept between answers so that a decided request can be removed here without asking the server
  // for the whole list again.
  std::vector<CLS_GuildInfoBase> ClanUnionApplyDataList;

  void OnLoadedUIObj() override {
    setOnClick([this] { ClickSearchClan(); }, Btn_Clan_Diplomacy_Search);
    onEnter(*this, Ipt_Clan_Diplomacy_Search, [this] { ClickSearchClan(); });
    setOnClick([] { GameMsgHandler::SendRequestListAllianceApply(); }, Btn_Clan_Diplomacy_List);
    setOnClick([] { GameMsgHandler::SendRequestAllianceList(); }, Btn_Clan_Diplmacy_Apply_DiplmacyList);
    listen(&ClanDiplomacy::ClanDiplomacyRet);
    listen(&ClanDiplomacy::SearchClan);
    listen(&ClanDiplomacy::ClanUnionApplyList);
    listen<G2C_Guild_AllianceApplyAction>(&ClanDiplomacy::ClanUnionApplyOperation);
    listen<LordChanged>([this] { ScrollClanDiplomacy.refill(); });  // another clan may have accepted an alliance
  }

  void ClanDiplomacyRet(const G2C_Guild_ListDiplomacy& answer) {
    // The mode, search text and visible list are reset only if OpenUi returns true. Otherwise the
    // answer just fills the clan list, and a text in the search box stays.
    if (screen().OpenUi(node(), "LangDiplomacy_01")) {
      // Must be set before the player searches or views a clan. SearchClan below and
      // ClanDetailsWindow both read it to tell this panel's use from that of ClanJoining.
      data().SetViewClanDetailsType(ViewClanDetailsType::UnionClan);
      Ipt_Clan_Diplomacy_Search->setText("");
      lists_.show(Tran_Clans);
    }
    CreatClanDiplomacy(answer.ListGuildInfoBase);
  }

  void ClickSearchClan() {
    // An empty box means no filter, so it requests the full list instead of searching for an empty
    // name.
    if (Ipt_Clan_Diplomacy_Search->text().empty()) GameMsgHandler::SendRequestAllianceList();
    else GameMsgHandler::SendRequsetSearchClan(Ipt_Clan_Diplomacy_Search->text());
  }

  void SearchClan(const G2C_Guild_SearchName& answer) {
    // ClanJoining listens to the same search answer. The mode decides which of the two panels
    // takes it, so a search made there does not fill this list.
    if (data().GetViewClanDetailsType() == ViewClanDetailsType::UnionClan) CreatClanDiplomacy(answer.ListGuildInfoBase);
  }

  // Shared by the full list and the search results, so both get the same country filter, row
  // actions and empty text.
  void CreatClanDiplomacy(const std::vector<CLS_GuildInfoBase>& clans) {
    ScrollClanDiplomacy.show(
        FilTrateTheSameCountryforce(clans),
        [this](SolClanDiplmacyItem& row, const CLS_GuildInfoBase& other) {
          row.SetClanDiplmacyItem(other);
          // Captures a copy of the clan. The list passed in belongs to the server's answer, while
          // the row's button can be clicked long afterwards.
          row.ClickViewClan = [this, other] { screen().view(other); };
        },
        ScrollClanDiplomacy.switchTo(searchedName()));
    // Uses the count of the scroll list, not clans.size(). If a search finds three clans but the
    // filter removes all three, the empty text must still appear.
    noClans_.setActive(ScrollClanDiplomacy.count() == 0);
  }

  void ClanUnionApplyList(const G2C_Guild_ListAllianceApply& answer) {
    ClanUnionApplyDataList = answer.ListGuildInfoBase;
    lists_.show(Tran_Requests);
    CreatClanUnionApply();
  }

  void ClanUnionApplyOperation() {
    // This handler takes nothing from the answer, so the clan is found through the request that
    // was answered. With requests from clans 5 and 8 and a decision on 5, only 8 stays, whether
    // the player agreed or refused. If there is no such request, nothing is removed and the list
    // is just drawn again.
    if (const auto decided = currentRequest<C2G_Guild_AllianceApplyAction>())
      std::erase_if(ClanUnionApplyDataList, [&](const CLS_GuildInfoBase& other) { return other.Uid == decided->Uid; });
    CreatClanUnionApply();
  }

  void CreatClanUnionApply() {
    const auto fill = [](SolClanDiplmacyApplyItem& row, const CLS_GuildInfoBase& other) {
      row.SetClanDiplmacyApplyItem(other);
      // Captures the id by value, because the reference to the clan must not be used once the row
      // has been filled.
      row.chooseClickObj = [id = other.Uid](EHandleAction action) { GameMsgHandler::SendRequestAllianceApplyAction(id, action); };
    };
    ScrollClanUnionApply.show(ClanUnionApplyDataList, fill);
    noRequests_.setActive(ClanUnionApplyDataList.empty());
  }
};

const ClanPanel::Registration<ClanDiplomacy> registration{"Tran_Clan_Diplomacy"};

}  // namespace
