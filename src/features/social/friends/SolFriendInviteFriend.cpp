/*
 * Fills the row from an award's configuration and keeps the award string, which the chest's click
 * handler reads when tapped.
 */
#include "features/social/friends/SolFriendInviteFriend.h"

#include "data/tables/lord.h"
#include "ui/OpenUIManager.h"

void SolFriendInviteFriend::OnLoadedUIObj() {
  setOnClick([this] { MainManager::OpenUI().OpenAwardBox(_awardList); }, Img_AwardBox);
}

void SolFriendInviteFriend::InitInviteFriendData(const ConfigFriendAward& data) {
  Txt_AwardConditions.say(data.Desc, data.Condition);
  _awardList = data.Award;
}
