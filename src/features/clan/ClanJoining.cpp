// Panel for a player without a clan. It lists the clans of his country. He can join one of them or create a new clan.
#include "layouts/ClanJoining.h"

#include "data/lord.h"
#include "data/number_texts.h"
#include "data/player_news.h"
#include "data/server_clock.h"
#include "features/clan/ClanPanel.h"
#include "handlers/Guild.h"
#include "protocol/core/player_flags.h"
#include "ui/RowAction.h"
#include "ui/on_enter.h"

using namespace clan;

class SolClanJoinListItem : public layout::SolClanJoinListItem<> {
public:
  RowAction<> ClickEnt{this, Btn_ClanJoin}, ClickViewClan{this, Btn_View};

  void SetClanJoinItem(const CLS_GuildInfoBase& clanData, bool applied) {
    Txt_ClanJoinList_Name->setPlain(clanData.Name);
    Txt_ClanJoinList_level.show(clanData.Level);
    Txt_ClanJoinList_Num.show(memberCount(clanData.CountMember));
    Txt_ClanJoinList_Affiliation.show(stateName(clanData.StateId));
    // The comparison also covers a count above the limit: 50 of 50 and 51 of 50 are both full.
    const bool full = clanData.CountMember.Value >= clanData.CountMember.Limit;
    Btn_ClanJoin.setActive(!full && !applied);
    Txt_ClanState.setActive(full || applied);
    // Being full takes priority over having applied. If neither is true the text is set as well,
    // but the line above has hidden it.
    Txt_ClanState.say(full ? "LangIns_203" : "LangIns_196");
    showJoinButton(Btn_ClanJoin, Txt_ClanJoin, clanData.JoinMode);
  }
};

class ClanJoining : public layout::ClanJoining<ClanPanel> {
  ScrollList<SolClanJoinListItem> ScrollJoinClanList{*this, Tran_Clan_List, Sol_ClanJoinList_Item};

  // Ids of the clans that the player has applied to, remembered in this panel alone.
  // CreatJoinClanList looks them up to hide the join button.
  std::vector<std::int64_t> applied_;
  DateTime canJoinAt_{0};
  bool isInvited_ = false;  // isInvited() when the red dot was last updated

  void OnLoadedUIObj() override {
    setOnClick([this] { ClickSearchClan(); }, Btn_Clan_Search);
    onEnter(*this, Ipt_Clan_Search, [this] { ClickSearchClan(); });
    setOnClick([this] { screen().OpenSecondUi("Tran_Clan_Create"); }, Btn_Clan_Create);
    setOnClick([] { GameMsgHandler::Send_C2G_Guild_ListInvite(); }, Btn_Clan_Invite);
    listen(&ClanJoining::ClanListR);
    listen(&ClanJoining::SearchClan);
    listen<G2C_Guild_TryJoin>(&ClanJoining::ClanJoinRet);
    // Hides the dot but leaves isInvited_ unchanged. The next LordChanged with the same flag
    // therefore does not bring back a dot for invitations that the player has just opened.
    listen<G2C_Guild_ListInvite>([this] { Img_RedInvite.setActive(false); });
    listen<LordChanged>([this] {
      if (ownId()) applied_.clear();  // he can apply again if he leaves his new clan
      if (isInvited_ != isInvited()) showInvitations();
    });
    everySecond([this] { showCooldown(); });
  }

  void ClanListR(const G2C_Guild_List& answer) {
    data().SetViewClanDetailsType(ViewClanDetailsType::ClanJoin);
    // The server sends a remaining time, which is turned into a fixed moment. Each tick then
    // subtracts the current server time, so missed ticks cause no drift: with 90 seconds on
    // arrival, 60 are left after 30 seconds.
    canJoinAt_ = UIDataManager::ServerDateTime() + answer.CdCanJoin;
    showCooldown();
    screen().OpenUi(node(), "LangGuild_01");
    CreatJoinClanList(answer.ListGuildInfoBase);
    showInvitations();
    // The flag stays set here. ClanInvitations clears it when the invitations arrive.
    if (data().GotoInvite) GameMsgHandler::Send_C2G_Guild_ListInvite();
  }

  static bool isInvited() { return lordMisc()[EFlagBool::是否显示势力邀请按钮]; }
  void showInvitations() { Img_RedInvite.setActive(isInvited_ = isInvited()); }

  void showCooldown() {
    const auto left = canJoinAt_ - UIDataManager::ServerDateTime();
    // Hides the text once the time is up. The initial value of canJoinAt_ lies in the past, so
    // nothing is shown before the first list arrives.
    Txt_YesJoinClanTime.setActive(left.Ticks > 0);
    if (left.Ticks > 0) Txt_YesJoinClanTime.show(UIDataManager::conversionTimeEx(left));
  }

  void CreatJoinClanList(const std::vector<CLS_GuildInfoBase>& clans) {
    ScrollJoinClanList.show(
        FilTrateTheSameCountryforce(clans),
        [this](SolClanJoinListItem& row, const CLS_GuildInfoBase& other) {
          row.SetClanJoinItem(other, std::ranges::count(applied_, other.Uid) > 0);
          row.ClickViewClan = [this, other] { screen().view(other); };
          row.ClickEnt = [this, other] {
            // Must be set along with the request, because ClanJoinRet gets no clan from the answer
            // and reads this one. The details window applies to the viewed clan too, so both ways
            // of applying work with the same handler.
            screen().viewed = other;
            GameMsgHandler::SendRequestApplyClan(other.Uid);
          };
        },
        ScrollJoinClanList.switchTo(searchedName()));
    Txt_Empty.setActive(ScrollJoinClanList.count() == 0);
  }

  void ClickSearchClan() {
    if (Ipt_Clan_Search->text().empty()) GameMsgHandler::SendRequestClanList({});
    else GameMsgHandler::SendRequsetSearchClan(Ipt_Clan_Search->text());
  }

  void SearchClan(const G2C_Guild_SearchName& answer) {
    if (data().GetViewClanDetailsType() == ViewClanDetailsType::ClanJoin) CreatJoinClanList(answer.ListGuildInfoBase);
  }

  void ClanJoinRet() {
    screen().OpenSecondUi();
    // If the clan accepts everybody, the player is a member now. Page_Clan shows his new clan when the server has sent its id.
    if (ownId() || EGuildJoinMode(screen().viewed.JoinMode) == EGuildJoinMode::自由加入) return;
    // Reached only if the clan still has to decide. The refill then runs the row code again, which
    // finds the id and replaces the join button with the text.
    applied_.push_back(screen().viewed.Uid);
    ScrollJoinClanList.refill();
  }
};

const ClanPanel::Registration<ClanJoining> registration{"Tran_Clan_JoinIn"};
