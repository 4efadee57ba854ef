#pragma once
// The clan screen: clans to join, or the player's own clan. Its visible parts are panels, each in its own file (ClanPanel.h). A
// button sends a request, and the panel that receives the answer opens itself.

#include "layouts/Page_Clan.h"
#include "protocol/social/Guild.h"

class ClanPanel;

class Page_Clan : public layout::Page_Clan<> {
public:
  // Shows this panel and hides the others. During a background refresh, does nothing and returns false.
  bool OpenUi(const Node& panel, std::string_view title);
  void OpenSecondUi(std::string_view overlay = {});  // shows this window and hides the others. An empty name hides all of them
  void InitClatBaseInfo();                           // opens the main panel if the clan's data was requested and is known
  void ClickClanMembersUI();
  void view(const CLS_GuildInfoBase& clan);  // requests the details of another clan

  CLS_GuildInfoBase viewed;                           // the clan that the player viewed last or asked to join last
  bool replaceClanCityManagementMembersList = false;  // true if the list of members is used to choose a governor
  std::string linkedView;                             // tab that a link has requested on the panel of the clan's cities

protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload& request) override;

private:
  std::pair<std::int64_t, std::int32_t> place_;  // the player's clan and his office in it, at the last check
  std::string_view tapped_;                      // button that opened the visible panel
  std::string_view panelToReopen_;               // button whose panel opens again when the player returns from another screen

  void ClanDetails(const G2C_Guild_ListDetails& answer);
  void followClan();  // updates the screen if the player's clan or his office in it has changed
  void followLink();
  void goBack();
};
