/*
 * Handles a clan's membership, settings, members and impeachment, and opens the clan screens.
 * Answers go through the table of handlers: some update ClanDataManager, the others are just
 * announced to the screens or cause a prompt or a new request. The details of the player's own
 * clan take the longest path, because the reason kept in ClanDataManager decides whether they are
 * stored there and whether a screen opens. The two request functions at the end either send a
 * message or open Page_Clan and hand it the request.
 */
#include "handlers/Guild.h"

#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "data/screen_state.h"
#include "data/unlocks.h"
#include "net/Handlers.h"
#include "stores/ClanDataManager.h"
#include "ui/UIManager.h"

namespace {

using namespace DispatcherName;

ClanDataManager& clan() { return ClanDataManager::Instance(); }

// Opens the clan screen. The screen then requests its data itself, so that it can't miss the answer.
void openWith(const Payload& request, std::function<void()> shown) {
  // Clears the flag that openAwaited sets for the link "clan_tech", so that an earlier link has no
  // effect on this opening.
  clan().ShowClan = false;
  MainManager::UI().open("Page_Clan", std::move(shown));
  // Nothing is sent here: the request travels to the screen as the data of this refresh. The
  // screen must therefore be opened first.
  MainManager::UI().refreshUI("Page_Clan", request);
}

// If the current navigation link leads to a clan screen, opens this screen. Call this when the clan's data has arrived, because
// the screen needs the data.
void openAwaited() {
  const auto& tab = UIDataManager::ui_name_tab1;
  // Only "clan_tech" needs this flag, which is set before Page_Clan opens below.
  if (tab == "clan_tech") clan().ShowClan = true;
  // Pairs each link with its screen: "clan_gover", for example, opens Page_ClanAffairs. A link
  // that isn't in this table opens nothing.
  static constexpr std::pair<std::string_view, std::string_view> screens[]{
      {"clan_tech", "Page_Clan"}, {"clan_gover", "Page_ClanAffairs"}, {"clan_military", "Page_ClanMilitary"}};
  // Returns at the first match, so at most one screen opens.
  for (const auto& [awaited, screen] : screens)
    if (tab == awaited) return void(MainManager::UI().OpenUI(screen, EUIOderType::StackUI));
}

// Works in stages, and each check ends the work for answers that need no more: first the player's
// data, then the stored own clan, and last the screens.
void detailsReceived(const Received<G2C_Guild_ListDetails>& answer) {
  const auto& details = answer.body.GuildInfoDetails;
  // Null means that there is no lord to compare the clan with, and the answer is then dropped.
  const auto* lord = UserDataManagerClient::GetUserInfoBase();
  if (!lord || details.Uid != lord->GuildUid) return;  // ignores details of other clans
  UserDataManagerClient::SetClanDetail(answer.body);
  if (lord->MyCapitalCity != details.CapitalCity) {
    // The lord's data is read through a pointer to const, so a new capital is written into a copy,
    // which then replaces the whole record. An unchanged capital skips this.
    auto moved = *lord;
    moved.MyCapitalCity = details.CapitalCity;
    UserDataManagerServer::SetUserInfoBase(moved);
  }

  // The reason comes from the store, not from the answer. With a reason other than these two, the
  // clan's details and the capital have been saved above, but setOwnClan isn't called and no
  // screen opens.
  const auto reason = clan().GetClanDetails();
  if (reason != ClanDetailsType::ThisClanOpen && reason != ClanDetailsType::GetClanInfo) return;
  clan().setOwnClan(details);
  // A background refresh updates the data but must not open a screen or send a further request.
  if (isBackgroundRefresh()) return;
  // GetClanInfo follows the navigation link. The only other reason that gets this far is
  // ThisClanOpen, which requests the members if GotoMemberInvi is set.
  if (reason == ClanDetailsType::GetClanInfo) openAwaited();
  else if (clan().GotoMemberInvi) GameMsgHandler::SendRequestClanMemeber();
}

// The answer's content isn't used. The list of recruits is requested again instead, so that it
// shows the server's state after the recruitment.
void recruited(const Received<G2C_Guild_Recruit>&) {
  prompt("SociatyRecruit_04");
  GameMsgHandler::Send_C2G_Guild_ListRecruit();
}

// Returns a handler that stores a changed setting of the clan. The handler reads the new value from the request, because the
// answer doesn't contain it.
template <class Request, class Value>
auto storeSetting(Value CLS_GuildInfoDetails::* field, Value Request::* wanted) {
  // Captures both member pointers by value, because the handler runs long after storeSetting has
  // returned.
  return [=](const auto&) {
    // Copies one field: for a rename, the Name in the request becomes the Name of the own clan. If
    // there is no request to read, the stored clan stays unchanged.
    if (const auto request = currentRequest<Request>()) clan().changeOwnClan([&](auto& own) { own.*field = (*request).*wanted; });
  };
}

// Takes the member count from the server instead of adding one, so it is right whether the
// applicant was accepted or rejected.
void applicationAnswered(const Received<G2C_Guild_ApplyAction>& answer) {
  clan().changeOwnClan([&](auto& own) { own.CountMember = answer.body.CountMember; });
}

// Links each type of answer to its handler and to the event for the screens. Entries without a
// function store nothing here. The setting entries all use storeSetting, so a new setting of this
// kind needs only its two fields, which must have the same type.
const Handlers handlers{
    on<G2C_Guild_ListDetails>("_receiveClanDetails", detailsReceived).reads().announce("UI_G2C_Guild_ClanDetails"),
    on<G2C_Guild_List>("_receiveClanJoinList").reads().announce("UI_G2C_Guild_List"),
    on<G2C_Guild_SearchName>("_receiveSearchClan", [](const auto& answer) { clan().updateAllies(answer.body.ListGuildInfoBase); })
        .reads()
        .announce("UI_G2C_SearchClan"),
    acts<G2C_Guild_Create>("_receiveCreateClan"),  // Page_Clan requests the clan's data when the server has sent the clan's id
    acts<G2C_Guild_TryJoin>("_receiveApplyClan").announce("UI_JoinClan"),
    on<G2C_Guild_ListInvite>("Receive_G2C_Guild_ListInvite").reads().announce("UI_G2C_Guild_ListInvite"),
    acts<G2C_Guild_InviteAccept>("Receive_G2C_Guild_InviteAccept").announce("UI_G2C_Guild_InviteAccept"),
    acts<G2C_Guild_InviteReject>("Receive_G2C_Guild_InviteReject").announce("UI_G2C_Guild_InviteReject"),

    acts<G2C_Guild_JoinMode>("_receiveJoinMode", storeSetting(&CLS_GuildInfoDetails::JoinMode, &C2G_Guild_JoinMode::JoinMode))
        .announce("UI_G2C_Guild_JoinSetting"),
    acts<G2C_Guild_Rename>("_receiveChangeClaneName", storeSetting(&CLS_GuildInfoDetails::Name, &C2G_Guild_Rename::Name))
        .announce("UI_G2C_Guild_ChangeClanName"),
    acts<G2C_Guild_Manifesto>("_receiveModifyManifesto",
                              storeSetting(&CLS_GuildInfoDetails::Manifesto, &C2G_Guild_Manifesto::Manifesto))
        .announce("UI_G2C_ModifyClanManifestoOrNotice"),
    acts<G2C_Guild_Notice>("_receiveModifyNotice", storeSetting(&CLS_GuildInfoDetails::Notice, &C2G_Guild_Notice::Notice))
        .announce("UI_G2C_ModifyClanManifestoOrNotice"),
    on<G2C_Guild_ListLogRecord>("_receiveClanEvent").reads().announce("UI_G2C_Guild_LogList"),
    on<G2C_Guild_ListLogSituation>("_receiveSituationMsg",
                                   [](const auto& answer) { clan().SetClanMilitaryIntelligenceList(answer.body.ListLog); })
        .reads()
        .announce("UI_C2G_Guild_ListLogSituation"),

    on<G2C_Guild_ListMbs>("_receiveClanMemeber", [](const auto& answer) { clan().setMembers(answer.body.ListMember); })
        .reads()
        .announce("UI_G2C_Guild_ListMemeber"),
    acts<G2C_Guild_TryKick>("_receiveTryKick").announce("UI_G2C_Guild_TryKick"),
    acts<G2C_Guild_Abdicate>("_receiveAbdicate").announce("UI_G2C_Guild_Abdicate"),
    acts<G2C_Guild_TryLeave>("_receiveTryLeave").announce("UI_G2C_Guild_TryLeave"),
    on<G2C_Guild_ListApply>("_receiveClanMemeberApplyList").reads().announce("UI_G2C_Guild_ListMemeberApplyList"),
    acts<G2C_Guild_ApplyAction>("_receiveApplyAction", applicationAnswered)
        // If the server refuses this request, updates the list of applicants: some may have joined another clan.
        .refused([] { GameMsgHandler::SendRequestClanMemeberApplyList(); })
        .announce("ClanOperationApply"),
    on<G2C_Guild_ListRecruit>("Receive_C2G_Guild_ListRecruit").reads().announce("UI_G2C_Guild_ListRecruit"),
    acts<G2C_Guild_Recruit>("Receive_G2C_Guild_Recruit", recruited),
    on<G2C_Guild_ListRecruitChange>("Receive_G2C_Guild_ListRecruitChange", [](const auto&) { prompt("SociatyRecruit_03"); })
        .readsWithoutRefresh()
        .announce("G2C_Guild_ListRecruitChange"),

    on<G2C_Guild_ImpeachInfo>("_receiveAccuseInfo")
        .reads()
        .announce(UI_C2G_Guild_ImpeachInfo, &G2C_Guild_ImpeachInfo::ImpeachInfo),
    acts<G2C_Guild_ImpeachStart>("_receiveApplyAccuse").announce(UI_C2G_Guild_ImpeachStart, &G2C_Guild_ImpeachStart::ImpeachInfo),
    acts<G2C_Guild_ImpeachEchoes>("_receiveAnswerAccuse")
        .announce(UI_C2G_Guild_ImpeachEchoes, &G2C_Guild_ImpeachEchoes::ImpeachInfo),
};

}  // namespace

void GameMsgHandler::SendRequestClanDetails(std::int64_t _id, std::function<void()> act, bool isShowPageClan) {
  const C2G_Guild_ListDetails request{.Uid = _id};
  // Page_Clan opens only if all four conditions hold: the reason is ThisClanOpen, the screen isn't
  // there yet, the function is unlocked and the caller wants the screen. The function then returns
  // without sending, because the screen makes the request. In all other cases the request goes out
  // directly and `act` is dropped.
  if (clan().GetClanDetails() == ClanDetailsType::ThisClanOpen && !MainManager::UI().GetTargetUI("Page_Clan") &&
      UIDataManager::IsUnlock("Function_guild_main", true) && isShowPageClan)
    return openWith(request, std::move(act));
  send(request);
}

// Has no path that sends directly, unlike SendRequestClanDetails: while the function is locked, no
// request is made and `act` doesn't run.
void GameMsgHandler::SendRequestClanList(std::function<void()> act) {
  if (UIDataManager::IsUnlock("Function_guild_main", true)) openWith(C2G_Guild_List{}, std::move(act));
}
