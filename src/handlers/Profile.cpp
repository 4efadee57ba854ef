/*
 * Applies the server's answers about the player's profile to the client's data and informs the
 * screens by messages. Flags make a round trip: Send_ModifyFlag() packs type and index into one
 * key, the server's answer contains a key and a value, and flagChanged() stores them and reacts to
 * the type. PlayStoryLine() uses such a flag to skip parts of the story that are marked as seen.
 */
#include "handlers/Profile.h"

#include "app/MessageDispatcher.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "data/lord.h"
#include "data/tables/levels.h"
#include "features/guide/GuideManager.h"
#include "net/Handlers.h"
#include "protocol/core/Title.h"
#include "protocol/core/player_flags.h"
#include "stores/StoryLineInterfaceData.h"
#include "ui/OpenUIManager.h"

namespace {

void flagChanged(const Received<G2C_Info_ChangeFlagClient>& answer) {
  // Stored first, so that the guide and the receivers of the message below run with the new value
  // in place.
  UserDataManagerServer::ModifyMiscValue(answer.body.FlagKey, answer.body.FlagValue);
  const auto type = UserDataManagerClient::GetFlagType(answer.body.FlagKey);
  if (type == EUserInfoMiscFlag::新手引导) {
    GuideManager::Instance().DoGuide();
  } else if (type == EUserInfoMiscFlag::地图收藏) {
    prompt(answer.body.FlagValue != 0 ? "Favourite_added" : "Favourite_removed");
    MessageDispatcher::SendMessage("UI_G2C_City_Mask");
  }
}

void mottoChanged(const Received<G2C_Info_ChangeSignature>& answer) {
  // Changes one field in a copy and stores the whole copy, so the other fields keep their values.
  auto misc = lordMisc();
  misc.Signature = answer.body.Signature;
  UserDataManagerServer::SetUserInfoMisc(misc);
}

const Handlers handlers{
    acts<G2C_Info_ChangeName>("Receive_C2G_INFO_CHANGENAME",
                              [](const auto& answer) { UserDataManagerServer::ModifyUserName(answer.body.Name); })
        .announce("ChangeNameReceive")
        .announce("City_RefreshChangeName"),
    on<G2C_Info_ChangeFlagClient>("Receive_C2G_INFO_CHANGEFLAGCLIENT", flagChanged).recoveredBySender(),
    acts<G2C_Info_SubmitBug>("Receive_C2G_INFO_SUBMITBUG").announce("FeedbackReceive"),
    acts<G2C_Info_ChangeSignature>("ReceivePersonSignatureMsg", mottoChanged).announce("UI_Personal_signature_refresh"),
    on<G2C_Title_GetAward>("ReceiveTitleAwardMsg").announce("UI_Get_TitleAward"),
    on<G2C_Buff_InfoAll>("ReceivePersonBuffInfo").reads().announce("UI_G2C_PersonInfomation_Info"),
    on<G2C_Help_Fast>("ret_Help_Fast").reads().announce("UI_G2C_Help_Fast"),
};

}  // namespace

void GameMsgHandler::Send_ModifyFlag(EUserInfoMiscFlag type, int index, int vale) {
  // An index as large as the base value would produce a key of the next type, so indexes have to
  // stay below it.
  send(C2G_Info_ChangeFlagClient{.FlagKey = int(type) * int(EUserInfoMiscFlag::类型基础数值) + index, .FlagValue = vale});
}

void GameMsgHandler::SendGuide(int value) { Send_ModifyFlag(EUserInfoMiscFlag::新手引导, 1, value); }

bool GameMsgHandler::PlayStoryLine(int storylineid, std::function<void()> rFunc, bool showBtn) {
  if (UserDataManagerClient::GetFlagValue(EUserInfoMiscFlag::剧情播放, storylineid) == 1) return false;
  Send_ModifyFlag(EUserInfoMiscFlag::剧情播放, storylineid, 1);
  // A part's ids start at its number times 100 plus 1: part 7 begins with 701, and part 8 with
  // 801.
  const int first = storylineid * 100 + 1;
  if (!ConfigUtil::mConfigStoryData.ContainsKey(first)) return false;
  MainManager::OpenUI().OpenStoryLine({.m_StoryLineID = first, .m_rFunc = std::move(rFunc), .m_showBtn_Skip = showBtn});
  return true;
}
