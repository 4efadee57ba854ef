#pragma once
// Requests to the SDK that handles login and payments, and the SDK's answers. Native SDKs receive and send them as JSON.
#include <cstdint>
#include <string>

#include "sdk/platform/AccountPlatform.h"

namespace InteractName {

// Names of the methods that the game calls on the Android activity.
inline constexpr char INIT[] = "init", LOGIN[] = "login", PAY[] = "pay", SET_ROLE[] = "setRole", LOGOUT[] = "logout",
                      QUIT_GAME[] = "quitGame", CREATE_ROLE[] = "createRole";
// Name of the game object that receives the SDK's answers, and names of the methods that the SDK calls on it.
inline constexpr char GAME_OBJECT_NAME[] = "SDKManager", LOGIN_CALLBACK[] = "LoginCallback", PAY_CALLBACK[] = "PayCallback",
                      LOGOUT_CALLBACK[] = "LogoutCallback", QUIT_GAME_CALLBACK[] = "QuitGameCallback",
                      INIT_CALLBACK[] = "InitCallback";

}  // namespace InteractName

// --- requests
struct SendInfo {
  static std::string confirmedUid();  // id of the player's account, as confirmed by the login server

  std::string Uid = confirmedUid();
  std::string Ip = "0.0.0.0";
};

struct InitInfo {
  SendInfo sender;
  std::string GameObjectName = InteractName::GAME_OBJECT_NAME;
  std::string LoginCallbackMethodName = InteractName::LOGIN_CALLBACK;
  std::string PayCallbackMethodName = InteractName::PAY_CALLBACK;
  std::string LogoutCallbackMethodName = InteractName::LOGOUT_CALLBACK;
  std::string QuitGameCallbackMethodName = InteractName::QUIT_GAME_CALLBACK;
  std::string InitCallbackMethodName = InteractName::INIT_CALLBACK;
};

struct LoginInfo {
  SendInfo sender;
  std::int32_t SDKType = 0;  // 1: log in with a Passport account; other values: log in as a guest
};

using LogoutInfo = SendInfo;
using QuitGameInfo = SendInfo;

// --- answers
struct CallbackInfo {
  std::int32_t Code = 0;  // 1: success; 0 can also be a success, because some answers don't set this field
  std::string ErrorInfo;
  bool IsSDK = false;
};

struct InitCallbackInfo {
  CallbackInfo outcome;
  std::string IsSelfLogin;
  std::int32_t SdkPlatform = 0;
  bool IsAutoLogin = false;
  IDPCode IdpCode = IDPCode::Guest;
};

struct LoginCallbackInfo {
  CallbackInfo outcome;
  std::string Uid, Token;  // the player's id and access token on the platform
};

using PayCallbackInfo = CallbackInfo;
using LogoutCallbackInfo = CallbackInfo;
using QuitGameCallbackInfo = CallbackInfo;
