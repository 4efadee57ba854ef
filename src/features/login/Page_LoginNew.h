#pragma once
// Login screen. The player accepts the terms, logs in with an account or through a platform such as Apple, and chooses a game
// server.
#include "features/login/ServerListWindow.h"
#include "features/login/TermsPanel.h"
#include "layouts/Page_LoginNew.h"
#include "net/Refused.h"
#include "protocol/core/Login.h"
#include "sdk/KestoSDK.h"

class Page_LoginNew : public layout::Page_LoginNew<> {
protected:
  void OnLoadedUIObj() override;

private:
  std::string _loginServerIp, _loginServerPort;
  const ControlBase* shown = nullptr;  // the current panel; null for none
  bool hasTypedAccount = false;        // if true, the list of servers opens after the login
  bool mIsAtuoLogin = false;           // true if the publisher's platform has logged the player in without a dialog
  bool mayHaveLord = true;             // false if the account of the platform has no lord, or was deleted

  void show(const ControlBase* panel);   // shows only this panel; null for none
  void setButtonsEnabled(bool enabled);  // start, server, account and notice buttons; disabled while the player enters the game
  template <class Callback>
  auto whileOpen(Callback callback);  // wraps a callback, so that it does nothing once the page is closed
  void InitLoginServerIpAndPort();
  void ConnectLoginServer();
  void ReceiveLoginServerConnectSuccessMsg();
  void BeginLogin();

  // --- login by account
  void PCLogin();
  void OnStartGameBtnClick_LoginServer();
  void LoginLoginServer(const std::string& account, const std::string& password);
  void ReceiveLoginSuccessMsg(const L2C_Login_UserLogin& answer);

  // --- login by platform
  static bool isPlatformBuild();
  void showPlatforms();
  void KestoLogin();
  void DoPassportLogin(LoginPassportMode mode);
  KestoSDK::OnFail offerRetry(std::function<void()> retry);
  void OnLogin_Guest();
  void leaveAccountOfGuest(std::function<void()> leave);
  void KestoGameLogin(bool isGuest, const std::string& id, const std::string& token);
  void LoginAppleCallBack(const std::string& uid, const std::string& idToken);
  void ReceiveSDKLoginMsg(const L2C_Login_SdkLogin* answer);

  // --- entering the game
  void OnStartGameBtnCLick_GameServer();
  void ReceiveNeedCreatePlayerMsg();
  void ReceiveLoginFailedMsg(const Refused& refused);

  void OnSwitchAccountBtnClick();
  void ShowSystemNotice();
  void Notice_System(const L2C_Login_NoticeSystem& notice);
};
