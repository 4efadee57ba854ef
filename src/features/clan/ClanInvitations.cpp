// Lists the clans that have invited the player. He can accept or refuse each invitation.
#include "engine/ui/plain.h"
#include "features/clan/ClanPanel.h"
#include "handlers/Guild.h"
#include "layouts/ClanWindows.h"
#include "ui/TextColorManager.h"
#include "ui/item_looks.h"

using namespace clan;

class SolInviteInfo : public layout::SolInviteInfo<> {
public:
  void InitData(const CLS_GuildInviteInfo& Info) {
    clan_ = Info.Uid;
    // Rank 0 means that there is no rank to print, so a text replaces the number.
    const auto rank = Info.Rank ? std::to_string(Info.Rank) : LanguageManager::GetTextByKey("LangIns_0225_154");
    Txt_InviteInfoClan.show(TextColorManager::GetHtmlColorStringByIndex(textColor::green, "[" + ui::plain(Info.Name) + "]") +
                            Util::StringFormat("SociatyRecruit_13", rank, Info.CombatPower));
  }

private:
  // The buttons are connected once and read this id at the time of the click, so InitData must set
  // it whenever the row gets another invitation.
  std::int64_t clan_ = 0;

  void OnLoadedUIObj() override {
    // The request takes a list of ids. One refusal sends a list with a single id, and its answer
    // reaches InviteReject in the same way as the answer to refusing all.
    setOnClick([this] { GameMsgHandler::Send_C2G_Guild_InviteReject(std::vector{clan_}); }, Btn_Clan_Refuse);
    setOnClick([this] { GameMsgHandler::Send_C2G_Guild_InviteAccept(clan_); }, Btn_Clan_Agree);
  }
};

class ClanInvitations : public layout::ClanInvitations<ClanPanel> {
  ScrollList<SolInviteInfo> InviteListScroll{*this, Tran_InviteInfoPos, Sol_InviteInfo};

  std::vector<CLS_GuildInviteInfo> InviteDataList;

  void OnLoadedUIObj() override {
    makeWindow(*this, node(), "SociatyRecruit_11");
    setOnClick([this] { RefuseAllInvite(); }, Btn_Clan_InviteRefuse);
    listen(&ClanInvitations::OpenInvitePanel);
    listen(&ClanInvitations::InviteReject);
    listen<G2C_Guild_InviteAccept>(&ClanInvitations::RefershInviteInfo);
  }

  void OpenInvitePanel(const G2C_Guild_ListInvite& answer) {
    // ClanJoining requests this list whenever its own list arrives while the flag is set. Clearing
    // it here stops the window from opening again at the next update.
    data().GotoInvite = false;
    InviteDataList = answer.ListInvite;
    screen().OpenSecondUi(node().name);
    CreatInviteList();
  }

  void CreatInviteList() {
    InviteListScroll.show(InviteDataList, &SolInviteInfo::InitData);
    Txt_Empty.setActive(InviteDataList.empty());
    UIDataManager::SetButtonToGrey(*Btn_Clan_InviteRefuse, ButtonType::yellow5, !InviteDataList.empty());
  }

  void RefuseAllInvite() {
    std::vector<std::int64_t> clans;
    // Takes the ids from the list on display, so an invitation that is not yet in it is not
    // refused.
    for (const auto& invitation : InviteDataList) clans.push_back(invitation.Uid);
    GameMsgHandler::Send_C2G_Guild_InviteReject(clans);
  }

  void InviteReject(const G2C_Guild_InviteReject& answer) {
    // The text depends on how many clans the answer names, not on which button was clicked.
    // Refusing all with one invitation left therefore gives the text for a single refusal.
    prompt(answer.ListReject.size() == 1 ? "SociatyRecruit_14" : "SociatyRecruit_15");
    // Removes just the clans that the server has confirmed. With invitations from 3, 7 and 9 and
    // an answer naming 7, the rows for 3 and 9 stay.
    std::erase_if(InviteDataList,
                  [&](const auto& invitation) { return std::ranges::count(answer.ListReject, invitation.Uid) > 0; });
    CreatInviteList();
  }

  void RefershInviteInfo() {
    const auto leave = [] { MainManager::UI().CloseUI("Page_Clan"); };
    // The same callback is passed twice, so both ways of ending the pop-up that take a callback
    // close the clan page.
    MainManager::UI().ShowPopUp("SociatyRecruit_16", ePopUpType::TypeOK, leave, leave);
  }
};

const ClanPanel::Registration<ClanInvitations> registration{"Tran_Clan_InviteList"};
