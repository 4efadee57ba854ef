#include "features/social/profile/Settings.h"

#include "app/AppMain.h"
#include "app/prompt.h"
#include "data/login_state.h"
#include "data/lord.h"
#include "engine/clipboard.h"
#include "engine/log.h"
#include "handlers/Login.h"
#include "net/Network.h"
#include "net/ReconnetManager.h"
#include "resources/BGMusicControl.h"
#include "resources/MusicManager.h"
#include "sdk/KestoSDK.h"
#include "ui/UIManager.h"

void Settings::OnLoadedUIObj() {
  auto& music = MainManager::Music();
  Sld_music->setValue(music.BGMusicVolume);
  Sld_effect->setValue(music.EffectVolume);
  Sld_music->changed.add(scope(), BGMusicControl::ChangeBgMusicVolume);
  Sld_effect->changed.add(scope(), BGMusicControl::ChangeEffectVolume);
  Tog_PhysicalStrength->setOn(KestoSDK::Instance().IsEnablePushService());
  Tog_PhysicalStrength->changed.add(scope(), [](bool on) {
    auto& service = KestoSDK::Instance();
    if (on) service.EnablePushService();
    else service.DisablePushService();
  });

  Txt_playerId.show(lord().Puid);
  setOnClick([this] { ClickBtnCopyId(); }, Btn_CopyId);
  setOnClick([this] { DeleteAccount(); }, Btn_ArrivalAccount);
  listen<G2C_Login_PlayerDelete>([this] { RefreshDeleteAccount(); });
}

void Settings::ClickBtnCopyId() {
  setClipboardText(Txt_playerId->text());
  prompt("Info_Copied");
}

void Settings::DeleteAccount() {
  MainManager::UI().ShowPopUp("Ins_20190909_001", ePopUpType::TypeCancelOK, [] {
    MainManager::UI().ShowPopUp("Ins_20190909_002", ePopUpType::TypeCancelOK, [] { GameMsgHandler::SendDeleteAccount(); });
  });
}

// Logs the player out after the server has deleted his account. The Korean edition also deletes the account at the publisher. For
// guests and Apple accounts, it skips the next automatic login, which would immediately log the player in again.
void Settings::RefreshDeleteAccount() {
  const auto leave = [] { MainManager::UI().LogoutUI(false, true); };
  if (AppMain::Instance().SDKType != ESDKType::Korea) return leave();
  if (UIDataManager::mIsGuest || UIDataManager::mIsAppleLogin) {
    UIDataManager::mIsIgnoreAutoLogin = true;
    KestoSDK::Instance().UnRegister({}, {});
    return leave();
  }
  MainManager::Reconnet().OnExitGame();  // otherwise, the next answer of the game server unlocks the UI
  MainManager::Net().OnLock();           // until the publisher answers
  KestoSDK::Instance().UnRegister(leave, [leave](KestoErrorType type, int code, const std::string& message) {
    logs::warning("the publisher hasn't deleted the account: {}, {}, {}", nameOf(type), code, message);
    leave();
  });
}
