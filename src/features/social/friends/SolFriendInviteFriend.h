#pragma once
// Row of the friends screen: an award for inviting friends from the publisher's platform. Shows the award's condition and a
// chest. A tap on the chest shows what the award contains.
#include "layouts/Page_Friend.h"

struct ConfigFriendAward;

class SolFriendInviteFriend : public layout::SolFriendInviteFriend<> {
public:
  void InitInviteFriendData(const ConfigFriendAward& data);

protected:
  void OnLoadedUIObj() override;

private:
  std::string _awardList;
};
