// List of the clan's members, with a button to leave the clan.
#include "layouts/ClanMembers.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "data/global_constants.h"
#include "features/clan/ClanPanel.h"
#include "handlers/Guild.h"
#include "net/current_request.h"
#include "ui/RowAction.h"

using namespace clan;

class SolClanMemeberItem : public layout::SolClanMemeberItem<> {
public:
  RowAction<> ClickAccuse{this, Btn_Clan_Memeber_Accuse};

  void SetClanMemeberItem(const CLS_GuildMbsInfo& clanPlayerData) {
    // Keeps a copy of the whole member, because the click handler sends it later, when the
    // reference is no longer usable.
    ClanPlayerData = clanPlayerData;
    const auto& player = clanPlayerData.PubPlayerBase;
    Txt_Clan_Memeber_Name->setPlain(player.Name);
    Txt_Clan_Memeber_Job.show(officeName(player.GuildOffice));
    // The button to impeach belongs to the leader's row alone. Rows are filled again for other
    // members, so it must be switched off as well as on.
    Btn_Clan_Memeber_Accuse.setActive(EGuildOffice(player.GuildOffice) == EGuildOffice::诸侯);
    Txt_Clan_Memeber_Donate.show(clanPlayerData.Contribution);
    Txt_Clan_Memeber_Donate_History.show(clanPlayerData.ContributionTotal);
    Txt_Clan_Memeber_Donate_State.show(presenceText(player));
    Img_Clan_Memeber_Donate_Icon.show(presenceIcon(player));
  }

private:
  CLS_GuildMbsInfo ClanPlayerData;

  void OnLoadedUIObj() override {
    // The row does not open the member's window itself. ClanMemberCard listens to this message and
    // decides whether to show the member.
    setOnClick([this] { MessageDispatcher::SendMessage(DispatcherName::ClickClanMemberPlayer, ClanPlayerData); }, node());
  }
};

class ClanMembers : public layout::ClanMembers<ClanPanel> {
  ScrollList<SolClanMemeberItem> ScrollClanMembers{*this, Tran_Clan_Memeber_Area, Sol_Clan_Memeber_Item};

  void OnLoadedUIObj() override {
    makeWindow(*this, *Tran_QuitClanConfirm, "LangIns_194");
    Txt_Desc1.say("city_people_ResignVerify", UIDataManager::GetEGlobalData(EGlobalId::势力加入CD));
    setOnClick([] { GameMsgHandler::SendRequestClanMemeberApplyList(); }, Btn_Clan_Memeber_ApplyList);
    setOnClick([] { GameMsgHandler::Send_C2G_Guild_ListRecruit(); }, Btn_Clan_Memeber_Recruit);
    setOnClick([this] { Tran_QuitClanConfirm.setActive(true); }, Btn_Clan_Memeber_Quit);
    setOnClick([] { GameMsgHandler::SendRequestTryLeave(); }, Btn_OK);
    listen<G2C_Guild_ListMbs>(&ClanMembers::ClanMembersListR);
    listen<ClanChanged>([this] {
      // A closed panel needs no redraw, because ClanMembersListR fills the list when it opens.
      // Passing false keeps the list from jumping to its start while the player reads it.
      if (node().activeSelf()) showMembers(false);
    });
    onCarriedOut<G2C_Guild_TryLeave>([] { MainManager::UI().CloseUI("Page_Clan"); });
  }

  void ClanMembersListR() {
    // Takes the answer only if this client has a request for members being answered and the flag
    // is not set. ClanMemberCard checks the same flag before it opens.
    if (!currentRequest<C2G_Guild_ListMbs>() || screen().replaceClanCityManagementMembersList) return;
    // Must be read before OpenUi, which activates the node.
    const bool isNew = !node().activeSelf();  // false: refreshes the open list, for example after an expulsion
    const bool isOpened = screen().OpenUi(node(), "LangGuild_14");
    Tran_QuitClanConfirm.setOpen(false);
    showMembers(isNew);
    if (!isOpened) return;
    const bool leads = ClanDataManager::isLeader();
    // ClanDetailsWindow accepts answers only in the ClanView state, so from here on it ignores
    // details of other clans until that state is set again.
    data().SetClanDetails(ClanDetailsType::GetClanInfo);
    // The exchange stands first so that the flag is cleared even if the player is not the leader.
    // Otherwise it would stay set and could open the recruiting list on a later visit.
    if (std::exchange(data().GotoMemberInvi, false) && leads) GameMsgHandler::Send_C2G_Guild_ListRecruit();
  }

  void showMembers(bool fromStart) {
    const auto fill = [this](SolClanMemeberItem& row, const CLS_GuildMbsInfo& member) {
      row.SetClanMemeberItem(member);
      row.ClickAccuse = [this] { screen().OpenSecondUi("Tran_Accuse"); };
    };
    ScrollClanMembers.show(data().members, fill, fromStart);
    Txt_Clan_Memeber_Count.say("LangMembers_11", own().CountMember.Value, own().CountMember.Limit);
    // Exactly one of these two buttons is visible: a leader can recruit but is not offered to
    // leave. Both are set on each redraw because the leadership can change while the list is open.
    Btn_Clan_Memeber_Recruit.setActive(ClanDataManager::isLeader());
    Btn_Clan_Memeber_Quit.setActive(!ClanDataManager::isLeader());
  }
};

const ClanPanel::Registration<ClanMembers> registration{"Tran_Clan_Memeber"};
