/*
 * Lets one clan member be picked from a list and asks the server to make him leader of a given
 * city. CreatClanCityMemeber() must come first: it stores the city and hands the members to the
 * choice list, which fills a row for each. A tap on a row changes the choice, and the confirm
 * button sends the city with the chosen player's Puid.
 */
#include "features/clan/GovernorChooser.h"

#include "features/clan/clan_screens.h"
#include "handlers/GuildServices.h"

using namespace clan;

void SolClanCityMemeberItem::SetClanCityMemeberItem(const CLS_GuildMbsInfo& member, bool chosen) {
  const auto& player = member.PubPlayerBase;
  Txt_Clan_City_Memeber_Name->setPlain(player.Name);
  Txt_Clan_City_Memeber_Job.show(officeName(player.GuildOffice));
  Txt_Clan_City_Memeber_Contribution.show(member.Contribution);
  Txt_Clan_City_Memeber_Contribution_History.show(member.ContributionTotal);
  Txt_Clan_City_Memeber_State.show(
      presenceText(player, {"LangMembers_07", "LangFriend_15", "LangFriend_16", "LangFriend_17", "LangLady_08"}));
  Img_Clan_City_Memeber_Icon.show(presenceIcon(player));
  Img_Clan_City_Memeber_Select.setActive(chosen);
}

void GovernorChooser::OnLoadedUIObj() {
  makeWindow(*this, node(), "Info_ShiliChooseBoss");
  setOnClick([this] { ClickYesChangeClanCityManagement(); }, Btn_Clan_City_Memeber_Sure);
  // With both off, the list may be without a choice, at the start or after the chosen member has
  // left. chosen() and the confirm button both handle that case.
  members_.choosesFirst = members_.replacesLost = false;
  members_.fill = [this](SolClanCityMemeberItem& row, const CLS_GuildMbsInfo& member, bool isChosen) {
    row.SetClanCityMemeberItem(member, isChosen);
    row.tapped = [this, id = idOf(member)] { members_.choose(id); };
  };
  // A closed window ignores the list, because it gets a fresh one each time CreatClanCityMemeber()
  // is called.
  listen([this](const G2C_Guild_ListMbs& clan) {  // the server also sends the list when a member has joined or left
    if (node().activeSelf()) members_.update(clan.ListMember);
  });
}

void GovernorChooser::CreatClanCityMemeber(const std::vector<CLS_GuildMbsInfo>& members, std::int32_t city) {
  city_ = city;
  members_.open(members);
}

// Returns a default-constructed player if nobody is chosen.
CLS_PubPlayerBase GovernorChooser::chosen() const {
  const auto* member = members_.selected();
  return member ? member->PubPlayerBase : CLS_PubPlayerBase{};
}

void GovernorChooser::ClickYesChangeClanCityManagement() {
  // Without this check, the request would carry the Puid of the empty player that chosen()
  // returns.
  if (!members_.selected()) return prompt("Clan_ChooseMember");
  GameMsgHandler::SendRequestSetCityLeader(city_, chosen().Puid);
}
