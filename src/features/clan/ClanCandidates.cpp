// Lists players who have applied to join the clan, or players whom the leader can invite.
#include "layouts/ClanCandidates.h"

#include "engine/real_time.h"
#include "features/clan/ClanPanel.h"
#include "handlers/Guild.h"
#include "net/current_request.h"
#include "ui/LordHead.h"
#include "ui/item_looks.h"

namespace {
using namespace clan;
using namespace GameMsgHandler;

// Counted from the last request that was sent. Refused taps don't extend the wait.
constexpr double secondsBetweenChanges = 10;

}  // namespace

// One row type for both lists. ClanMemeberApplyItem() and ClanMemeberInviiteItem() fill it through
// show(), which switches between the buttons for an application and those for an invitation.
class SolClanMemeberApplyItem : public layout::SolClanMemeberApplyItem<> {
public:
  void ClanMemeberApplyItem(const CLS_PubPlayerBase& applicant) {
    show(applicant, true);
    Txt_Clan_Memeber_Apply_State.show(stateName(applicant.StateId));
  }

  void ClanMemeberInviiteItem(const CLS_GuildRecruitInfo& recruit) {
    show(recruit.PubPlayerBase, false);
    Txt_Clan_Memeber_Apply_State.show(presenceText(recruit.PubPlayerBase));
    // IsInvite decides both the label and the look of the button, so the two must change together.
    Txt_Clan_Memeber_Apply_Zhaomu.say(recruit.IsInvite ? "SociatyRecruit_05" : "LangBarracks_06");
    UIDataManager::SetButtonToGrey(*Btn_Clan_Memeber_Apply_Zhaomu, ButtonType::yellow5, !recruit.IsInvite);
  }

private:
  // A copy of the player in this row. The buttons are connected once and read it when tapped, so a
  // row that is filled again acts on its new player.
  CLS_PubPlayerBase BerApplyData;

  void OnLoadedUIObj() override {
    setOnClick([this] { SendRequestApplyAction(BerApplyData.Puid, EHandleAction::同意); }, Btn_Clan_Memeber_Apply_Agree);
    setOnClick([this] { SendRequestApplyAction(BerApplyData.Puid, EHandleAction::拒绝); }, Btn_Clan_Memeber_Apply_Disagree);
    setOnClick([this] { Send_C2G_Guild_Recruit(std::vector{BerApplyData.Puid}); }, Btn_Clan_Memeber_Apply_Zhaomu);
    setOnClick([this] { PrivateChat(); }, Btn_Clan_Memeber_Apply_Siliao);
  }

  void show(const CLS_PubPlayerBase& player, bool applies) {
    BerApplyData = player;
    Img_Clan_Memeber_Apply_Icon.show(lordHead(player.HeadIndex));
    Txt_Clan_Memeber_Apply_Name->setPlain(player.Name);
    Txt_Clan_Memeber_Apply_LV.show(player.Level);
    Txt_Clan_Memeber_Apply_Power.show(player.CombatPower);
    Tran_Apply_Item.setActive(applies);
    Tran_Invite_Item.setActive(!applies);
  }

  void PrivateChat() {
    // Set before the chat opens. ClanInviteDetail() clears it after the list of players to invite
    // has been opened.
    data().GotoMemberInvi = true;
    chatWith(BerApplyData);
  }
};

// A single panel for two lists, each kept in its own vector. Answers from the server replace or
// shorten the vector, then open() redraws the panel. Whether Tran_Applylistbtn is active tells
// which of the lists is on display.
class ClanCandidates : public layout::ClanCandidates<ClanPanel> {
  ScrollList<SolClanMemeberApplyItem> rows{*this, Tran_Clan_Memeber_Apply_Area, Sol_Clan_Memeber_Apply_Item};

  std::vector<CLS_PubPlayerBase> ClanApplyDataList;
  std::vector<CLS_GuildRecruitInfo> ClanInviteList;
  std::optional<double> mYiJianWaitTime;  // realTime() of the last request for a new list of players to invite

  void OnLoadedUIObj() override {
    // The id 0 stands for no particular player; the action itself covers all applicants.
    setOnClick([] { SendRequestApplyAction(0, EHandleAction::同意全部); }, Btn_Clan_Memeber_AllAgree);
    setOnClick([this] { screen().ClickClanMembersUI(); }, Btn_Clan_Memeber_MemeberList);
    setOnClick([this] { InviteAllClick(); }, Btn_Clan_Memeber_Zhaomu);
    setOnClick([this] { changeRecruits(); }, Btn_Clan_Memeber_Huan);
    listen(&ClanCandidates::ClanApplyList);
    listen(&ClanCandidates::ClanOperationApplyRet);
    // Both answers carry a ListRecruit, so one template handles the first list and its replacement
    // alike.
    listen<G2C_Guild_ListRecruit>(&ClanCandidates::ClanInviteDetail<G2C_Guild_ListRecruit>);
    listen<G2C_Guild_ListRecruitChange>(&ClanCandidates::ClanInviteDetail<G2C_Guild_ListRecruitChange>);
  }

  // Shows the applicants or the players to invite. Keeps the scroll position after the player has answered an application, so
  // that his next tap doesn't hit the wrong row.
  template <class Player, class Fill>
  bool open(bool applicants, const std::vector<Player>& players, Fill fill, const std::string& count) {
    // Must be computed before the calls below, which change what it reads. The view is new if the
    // panel was closed, if it showed the other list, or if the player has asked for other
    // recruits.
    const bool isNew =
        !node().activeSelf() || Tran_Applylistbtn->activeSelf() != applicants || currentRequest<C2G_Guild_ListRecruitChange>();
    const bool isOpened = screen().OpenUi(node(), applicants ? "LangMembers_10" : "SociatyRecruit_10");
    // Gives up only if a new view couldn't be opened. A list that is already on display is still
    // refreshed, although the function then returns false.
    if (isNew && !isOpened) return false;
    Txt_CityEarnings.say(applicants ? "LangGuild_05" : "LangMembers_06");
    Tran_Applylistbtn.setActive(applicants);
    Tran_Invitelistbtn.setActive(!applicants);
    rows.show(players, fill, isNew);
    Txt_Empty.setActive(players.empty());
    Txt_Empty.say(applicants ? "Clan_NoApplicants" : "Clan_NoRecruits");
    Txt_Clan_Memeber_Apply_Count.show(count);
    return isOpened;
  }

  void ClanApplyList(const G2C_Guild_ListApply& answer) {
    ClanApplyDataList = answer.ListApply;
    // The data is always stored, but it is shown only if the player asked for it or is looking at
    // the applicants. Otherwise an unrequested answer would open this panel over another one.
    if (currentRequest<C2G_Guild_ListApply>() || (node().activeSelf() && Tran_Applylistbtn->activeSelf())) CreatClanApply();
  }

  void ClanOperationApplyRet(const G2C_Guild_ApplyAction& answer) {
    const bool all = EHandleAction(answer.HandleAction) == EHandleAction::同意全部;
    // Updates the stored list without asking the server again. If 11, 12 and 13 have applied and
    // the answer names 12, then 11 and 13 remain, whether 12 was accepted or refused. Accepting
    // everyone empties the list.
    std::erase_if(ClanApplyDataList,
                  [&](const CLS_PubPlayerBase& applicant) { return all || applicant.Puid == answer.TargetPuid; });
    CreatClanApply();
  }

  void CreatClanApply() {
    open(true, ClanApplyDataList, &SolClanMemeberApplyItem::ClanMemeberApplyItem,
         Util::StringFormat("LangMembers_11", own().CountMember.Value, own().CountMember.Limit));
  }

  template <class Answer>
  void ClanInviteDetail(const Answer& answer) {
    ClanInviteList = answer.ListRecruit;
    const auto count = LanguageManager::GetTextByKey("SociatyRecruit_09") + std::to_string(ClanInviteList.size());
    // If the panel didn't open, the new list remains stored, but the clan's shared state is left
    // alone: GotoMemberInvi stays set and the current section doesn't change.
    if (!open(false, ClanInviteList, &SolClanMemeberApplyItem::ClanMemeberInviiteItem, count)) return;
    data().GotoMemberInvi = false;
    data().SetClanDetails(ClanDetailsType::ClanMember);
  }

  void InviteAllClick() {
    // All listed players must fit, or nobody is invited. With 47 members and a limit of 50 there
    // are 3 places: 3 players pass, 4 only cause the prompt.
    if (own().CountMember.Limit - own().CountMember.Value < std::ssize(ClanInviteList)) return prompt("SociatyRecruit_02");
    std::vector<std::int64_t> players;
    for (const auto& recruit : ClanInviteList) players.push_back(recruit.PubPlayerBase.Puid);
    Send_C2G_Guild_Recruit(players);
  }

  void changeRecruits() {
    // Without a value there has been no request yet, so the first tap always passes. After that, a
    // tap exactly 10 seconds after the last request is still refused.
    if (mYiJianWaitTime && realTime() - *mYiJianWaitTime <= secondsBetweenChanges) return prompt("SociatyRecruit_01");
    mYiJianWaitTime = realTime();
    Send_C2G_Guild_ListRecruitChange();
  }
};

const ClanPanel::Registration<ClanCandidates> registration{"Tran_Clan_Memeber_ApplyList"};
