#pragma once
// The clan screen: clans to join, or the player's own clan. It consists of panels (ClanPanel.h). Most panels open when the server
// has sent their data.

#include "layouts/Page_Clan.h"
#include "protocol/social/Guild.h"

class ClanPanel;

class Page_Clan : public layout::Page_Clan<> {
public:
  // Shows `panel` and hides the others. While open screens are refreshed in the background, does nothing and returns false.
  bool OpenUi(const Node& panel, std::string_view title);
  void OpenSecondUi(std::string_view overlay = {});  // shows the window with this name and hides the others; empty: hides all
  void InitClatBaseInfo();                           // opens the main panel if it was requested and the clan's data has arrived
  void ClickClanMembersUI();
  void view(const CLS_GuildInfoBase& clan);  // requests the details of another clan

  CLS_GuildInfoBase viewed;                           // the clan that the player last viewed or tried to join
  bool replaceClanCityManagementMembersList = false;  // true if the list of members is used to choose a governor
  std::string linkedView;                             // tab that a navigation link opens on the panel ClanCities

protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload& request) override;

private:
  std::pair<std::int64_t, std::int32_t> place_;  // the player's clan id and rank in the clan (EGuildOffice) at the last update
  std::string_view tapped_;                      // button of the main panel that was used last
  std::string_view panelToReopen_;               // button whose panel opens again when the player returns from another screen

  void ClanDetails(const G2C_Guild_ListDetails& answer);
  void followClan();  // updates the screen if the player's clan or his rank in the clan has changed
  void followLink();
  void goBack();
};
