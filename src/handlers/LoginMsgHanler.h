#pragma once
// The exchange with the login server.
#include <string>
#include <vector>

#include "protocol/core/Login.h"

namespace DispatcherName {
inline constexpr char UI_L2C_Login_SDKLogin[] = "UI_L2C_Login_SDKLogin";
}  // namespace DispatcherName

namespace LoginMsgHanler {

inline bool Inited = false;  // its handlers serve the link

void Init();  // for a new link: the network component has taken all handlers away

void sendUserLogin(const std::string& account, const std::string& password);
void SendSDKLoginMsg(EPlatform platform, std::vector<std::string> args);
void GetNotice_System();

}  // namespace LoginMsgHanler
