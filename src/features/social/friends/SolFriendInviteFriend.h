#pragma once
// An award for inviting friends of the platform: what it takes, and a chest that shows what it holds.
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
