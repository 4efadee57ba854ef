#pragma once
// Messages of the login server.
#include <string>
#include <vector>

#include "protocol/core/Login.h"

namespace DispatcherName {
inline constexpr char UI_L2C_Login_SDKLogin[] = "UI_L2C_Login_SDKLogin";
}  // namespace DispatcherName

namespace LoginMsgHanler {

inline bool Inited = false;  // true if the handlers are registered for the current connection

void Init();  // registers the handlers; Network calls this before it connects to the login server

void sendUserLogin(const std::string& account, const std::string& password);
void SendSDKLoginMsg(EPlatform platform, std::vector<std::string> args);
void GetNotice_System();

}  // namespace LoginMsgHanler
