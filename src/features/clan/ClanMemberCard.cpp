// Window with details of a clan member, and buttons to chat with him, add him as a friend, expel him or make him the leader.
#include "app/DispatcherName.h"
#include "data/UserDataManagerClient.h"
#include "engine/ui/plain.h"
#include "features/clan/ClanPanel.h"
#include "handlers/Friend.h"
#include "handlers/Guild.h"
#include "layouts/ClanWindows.h"
#include "protocol/social/Friend.h"
#include "ui/LordHead.h"

using namespace clan;

class ClanMemberCard : public layout::ClanMemberCard<ClanPanel> {
  CLS_PubPlayerBase member_;

  void OnLoadedUIObj() override {
    makeWindow(*this, node());
    setOnClick([this] { chatWith(member_); }, Btn_Clan_Memeber_Details_Chat);
    setOnClick([this] { send(C2G_Friend_Apply{.Uid = member_.Puid}); }, Btn_Clan_Memeber_Details_AddFriend);
    setOnClick([this] { ask("Clan_AskExpel", GameMsgHandler::SendRequestTryKick); }, Btn_Clan_Memeber_Details_Kick);
    setOnClick([this] { ask("Clan_AskHandOver", GameMsgHandler::SendRequestAbdicate); }, Btn_Clan_Memeber_Details_Change);
    listen(DispatcherName::ClickClanMemberPlayer, &ClanMemberCard::ClickClanMembers);
    onCarriedOut<G2C_Friend_Apply, G2C_Guild_TryKick, G2C_Guild_Abdicate>([this] { node().setActive(false); });
    // After an abdication, the screen updates the list itself, because the player's rank in the clan changes.
    listen<G2C_Guild_TryKick>([this] { screen().ClickClanMembersUI(); });
    listen<ClanChanged>([this] {
      const auto idOf = [](const CLS_GuildMbsInfo& member) { return member.PubPlayerBase.Puid; };
      if (std::ranges::count(data().members, member_.Puid, idOf) == 0) node().setActive(false);  // the member has left the clan
    });
  }

  void ClickClanMembers(const CLS_GuildMbsInfo& member) {
    if (screen().replaceClanCityManagementMembersList || member.PubPlayerBase.Puid == UserDataManagerClient::GetPuid()) return;
    member_ = member.PubPlayerBase;
    Txt_Clan_Memeber_Details_Name->setPlain(member_.Name);
    Txt_Clan_Memeber_Details_Time.show(ClanDataManager::TimeConversion(member.TimeJoin, true, false));
    Txt_Clan_Memeber_Details_offline.show(presenceText(member_));
    LordHead{Img_Clan_Memeber_Details_Frame, Img_Clan_Memeber_Details_Icon, Img_Vip}.show(member_.HeadIndex, member_.VipLevel);
    Btn_Clan_Memeber_Details_Kick.setActive(ClanDataManager::isLeader());
    Btn_Clan_Memeber_Details_Change.setActive(ClanDataManager::isLeader());
    screen().OpenSecondUi(node().name);
  }

  // Asks the player the question. If he confirms, calls `send` with the member's id.
  void ask(const std::string& question, const auto& send) const {
    MainManager::UI().ShowPopUp(Util::StringFormat(question, ui::plain(member_.Name)), ePopUpType::TypeCancelOK,
                                [&send, id = member_.Puid] { send(id); });
  }
};

const ClanPanel::Registration<ClanMemberCard> registration{"Tran_Clan_Memeber_DetailsInfo"};
