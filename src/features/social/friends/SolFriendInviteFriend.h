#pragma once
// Award for inviting friends from the publisher's platform: its condition, and a chest that shows the content.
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
