#include "features/social/profile/Settings.h"

#include "app/AppMain.h"
#include "app/DispatcherName.h"
#include "app/MusicManager.h"
#include "app/Util.h"
#include "data/login_state.h"
#include "engine/device.h"
#include "engine/log.h"
#include "engine/script/hook.h"
#include "handlers/Login.h"
#include "handlers/Notice.h"
#include "sdk/KestoSDK.h"
#include "ui/UIManager.h"

void Settings::OnLoadedUIObj() {
  auto& music = MainManager::Music();
  Sld_music->setValue(music.BGMusicVolume);
  Sld_effect->setValue(music.EffectVolume);
  Sld_music->changed.add(scope(), [](float volume) {
    MainManager::Music().SetBGVolume(volume);
    Util::SetFloat(UserDefaultKeys::MusicSwitchBG, volume);
  });
  Sld_effect->changed.add(scope(), [](float volume) {
    MainManager::Music().SetEffectVolume(volume);
    Util::SetFloat(UserDefaultKeys::EffectSwitchES, volume);
  });
  Tog_PhysicalStrength->setOn(KestoSDK::Instance().IsEnablePushService());
  Tog_PhysicalStrength->changed.add(scope(), [](bool on) {
    auto& service = KestoSDK::Instance();
    on ? service.EnablePushService() : service.DisablePushService();
  });

  setOnClick([] { GameMsgHandler::SendSystemNotice(); }, Btn_notice);
  setOnClick([] { FeedbackClick(); }, Btn_feedback);
  setOnClick([] { ChangeAccountClick(); }, Btn_ChangeAccount);
  setOnClick([this] { ConnectAccountClick(); }, Btn_ConnectAccount);
  setOnClick([this] { DeleteAccount(); }, Btn_ArrivalAccount);
  Btn_ChangeAccount.setActive(!UIDataManager::mIsGuest);
  Btn_ConnectAccount.setActive(UIDataManager::mIsGuest);
  listen(DispatcherName::UI_G2C_DeleteAccount, [this](const Payload&) { RefreshDeleteAccount(); });
}

void Settings::FeedbackClick() {
  HOTFIX();
  if (const auto forum = device().call("Forum"); forum && !forum->empty()) device().openUrl(*forum);
}

void Settings::ChangeAccountClick() {
  HOTFIX();
  MainManager::UI().LogoutUI(true, true);
}

void Settings::ConnectAccountClick() {
  HOTFIX(this);
  KestoSDK::Instance().SwitchGuestUserToPassport([] { MainManager::UI().setHurryPrompt("Info_Connected"); },
                                                 [](KestoErrorType type, int code, const std::string& message) {
                                                   logs::warning("the guest stays one: {}, {}, {}", nameOf(type), code, message);
                                                   MainManager::UI().ShowPopUp(Util::StringFormat("Info_NotConnected", code));
                                                 });
}

void Settings::DeleteAccount() {
  HOTFIX(this);
  MainManager::UI().ShowPopUp("Ins_20190909_001", ePopUpType::TypeCancelOK, [] {
    MainManager::UI().ShowPopUp("Ins_20190909_002", ePopUpType::TypeCancelOK, [] { GameMsgHandler::SendDeleteAccount(); });
  });
}

// The publisher forgets the player, too. A guest and an Apple account would come back at once: the login waits for a choice.
void Settings::RefreshDeleteAccount() {
  HOTFIX(this);
  const auto leave = [] { MainManager::UI().LogoutUI(false, false); };
  if (AppMain::Instance().SDKType != ESDKType::Korea) return leave();
  if (UIDataManager::mIsGuest || UIDataManager::mIsAppleLogin) {
    UIDataManager::mIsIgnoreAutoLogin = true;
    KestoSDK::Instance().UnRegister({}, {});
    return leave();
  }
  KestoSDK::Instance().UnRegister(leave, [leave](KestoErrorType type, int code, const std::string& message) {
    logs::warning("the publisher keeps the account: {}, {}, {}", nameOf(type), code, message);
    leave();
  });
}
