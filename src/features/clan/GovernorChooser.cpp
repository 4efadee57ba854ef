#include "features/clan/GovernorChooser.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "features/clan/clan_screens.h"
#include "handlers/GuildServices.h"
#include "net/asked.h"

using namespace clan;

void SolClanCityMemeberItem::OnLoadedUIObj() {
  setOnClick(
      [this] { MessageDispatcher::SendMessage(DispatcherName::ClickClanMemberPlayer, CLS_GuildMbsInfo(ClanCityMemeberData)); },
      node());
}

void SolClanCityMemeberItem::SetClanCityMemeberItem(const CLS_GuildMbsInfo& member, bool chosen) {
  ClanCityMemeberData = member;
  const auto& player = member.PubPlayerBase;
  Txt_Clan_City_Memeber_Name->setPlain(player.Name);
  Txt_Clan_City_Memeber_Job.show(officeName(player.GuildOffice));
  Txt_Clan_City_Memeber_Contribution.show(member.Contribution);
  Txt_Clan_City_Memeber_Contribution_History.show(member.ContributionTotal);
  Txt_Clan_City_Memeber_State.show(
      absence(player, {"LangMembers_07", "LangFriend_15", "LangFriend_16", "LangFriend_17", "LangLady_08"}));
  Img_Clan_City_Memeber_Icon.show(presenceIcon(player));
  Img_Clan_City_Memeber_Select.setActive(chosen);
}

void GovernorChooser::OnLoadedUIObj() {
  makeWindow(*this, node(), "Info_ShiliChooseBoss");
  setOnClick([this] { ClickYesChangeClanCityManagement(); }, Btn_Clan_City_Memeber_Sure);
  listen(DispatcherName::ClickClanMemberPlayer, &GovernorChooser::choose);
}

void GovernorChooser::CreatClanCityMemeber(const std::vector<CLS_GuildMbsInfo>& members, std::int32_t city) {
  city_ = city;
  if (!isBackgroundRefresh()) {
    chosen_.reset();
    node().setActive(true);
  }
  ScrollClanCityMemeber.show(members, [this](SolClanCityMemeberItem& row, const CLS_GuildMbsInfo& member) {
    row.SetClanCityMemeberItem(member, chosen_ && chosen_->Puid == member.PubPlayerBase.Puid);
  });
}

void GovernorChooser::choose(const CLS_GuildMbsInfo& member) {
  chosen_ = member.PubPlayerBase;
  ScrollClanCityMemeber.refill();
}

void GovernorChooser::ClickYesChangeClanCityManagement() {
  if (!chosen_) return prompt("Clan_ChooseMember");
  GameMsgHandler::SendRequestSetCityLeader(city_, chosen_->Puid);
}
