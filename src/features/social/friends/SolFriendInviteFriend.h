#pragma once
// An award for inviting friends of the platform: what it takes, and a chest that shows what it holds.
#include "ui/UIBase.h"

struct ConfigFriendAward;

class SolFriendInviteFriend : public UIBase {
public:
  void InitInviteFriendData(const ConfigFriendAward& data);

protected:
  void OnLoadedUIObj() override;

private:
  Text Txt_AwardConditions{this, "Txt_AwardConditions"};
  Image Img_AwardBox{this, "Img_AwardBox"};

  std::string _awardList;
};
