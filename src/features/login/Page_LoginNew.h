#pragma once
// The login: terms, account or platform, the choice of a game server. One panel shows at a time.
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
  const ControlBase* shown = nullptr;  // the panel in the middle
  bool typed = false;                  // the player has just typed the account: the list of servers opens after the login
  bool mIsAtuoLogin = false;           // the platform let the player in by itself

  void show(const ControlBase* panel);  // this one alone, or none
  void letChoose(bool choose);          // off while the game is being entered: a server, another account
  template <class Callback>
  auto whileOpen(Callback callback);  // for others to call later: the page may be closed by then
  void InitLoginServerIpAndPort();
  void ConnectLoginServer();
  void ReceiveLoginServerConnectSuccessMsg();
  void BeginLogin();

  // --- by account
  void PCLogin();
  void OnStartGameBtnClick_LoginServer();
  void LoginLoginServer(const std::string& account, const std::string& password);
  void ReceiveLoginSuccessMsg(const L2C_Login_UserLogin& answer);

  // --- by the platform
  static bool isPlatformBuild();
  void showPlatforms();
  void KestoLogin();
  void DoPassportLogin(LoginPassportMode mode);
  KestoSDK::OnFail offerRetry(std::function<void()> retry);
  void OnLogin_Guest();
  void KestoGameLogin(bool isGuest, const std::string& id, const std::string& token);
  void LoginAppleCallBack(const std::string& uid, const std::string& idToken);
  void ReceiveSDKLoginMsg(const L2C_Login_SdkLogin* answer);

  // --- into the game
  void OnStartGameBtnCLick_GameServer();
  void ReceiveNeedCreatePlayerMsg();
  void ReceiveLoginFailedMsg(const Refused& refused);

  void OnSwitchAccountBtnClick();
  void ShowSystemNotice();
  void Notice_System(const L2C_Login_NoticeSystem& notice);
};
