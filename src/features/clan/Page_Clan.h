#pragma once
// The clan: one to join, or the player's own. The screen is a frame; what the player sees of it are its panels, each in a file
// of its own (ClanPanel.h). A button sends a request, and the panel that hears the answer brings itself to the front.

#include "layouts/Page_Clan.h"
#include "protocol/social/Guild.h"

class ClanPanel;

class Page_Clan : public layout::Page_Clan<> {
public:
  bool OpenUi(const Node& panel, std::string_view title);  // it alone shows; false in a background refresh, which opens nothing
  void OpenSecondUi(std::string_view overlay = {});        // the same over it; none closes them all
  void InitClatBaseInfo();                                 // the main panel, from the stored details
  void ClickClanMembersUI();
  void view(const CLS_GuildInfoBase& clan);  // asks for another clan's details

  CLS_GuildInfoBase viewed;                           // the clan that was looked at or applied to last
  bool replaceClanCityManagementMembersList = false;  // the members are wanted to choose a governor from
  std::string linkedView;                             // of the cities' panel, where a link has named one

protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload& request) override;

private:
  std::pair<std::int64_t, std::int32_t> place_;  // the player's clan, and his office there
  std::string_view tapped_;                      // the button that led to the panel on show
  std::string_view left_;                        // the one to whose panel he comes back from another screen

  void ClanDetails(const G2C_Guild_ListDetails& answer);
  void followClan();  // he may be taken in, promoted or expelled while he looks
  void followLink();
  void goBack();
};
