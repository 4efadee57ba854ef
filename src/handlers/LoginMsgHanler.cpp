/*
 * Carries a player through the login server: sends the account or platform login, then stores what
 * comes back for the game server. Both kinds of login end in keepTicket, which fills the user's
 * data and the server list before an event reaches the screens. Init has to install the handlers
 * before answers can arrive here.
 */
#include "handlers/LoginMsgHanler.h"

#include "app/MessageDispatcher.h"
#include "data/TVCharacterDataPro.h"
#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "data/server_clock.h"
#include "handlers/ServerTime.h"
#include "net/Handlers.h"
#include "net/Network.h"
#include "net/ReconnetManager.h"
#include "net/send.h"
#include "sdk/SDKManager.h"

namespace {

// Stores the result of a successful login, which the game server needs next.
void keepTicket(const auto& login) {
  UserDataManagerServer::SetUserUUID(login.Uuid);
  UserDataManagerServer::SetUserCode(login.Code);
  // Clears the list first, so that a second login doesn't add to the servers of the first. If the
  // answer has two servers with the ConfigId 7 and 9, the list contains just these two afterwards.
  // The keys of DictServer are dropped.
  auto& servers = TVCharacterDataPro::Instance().listedServers;
  servers.clear();
  for (const auto& [id, server] : login.DictServer) servers.push_back(server.ConfigId);
}

// Tells the login screen the result of a login through a platform such as Apple. If the server has refused the login, the event
// contains no data, and the login screen shows the login buttons again.
void sdkLogin(const Received<L2C_Login_SdkLogin>& answer) {
  // A refusal leaves the stored ticket, server list and SDK data as they were.
  if (!answer.header.Success()) return MessageDispatcher::SendMessage(DispatcherName::UI_L2C_Login_SDKLogin);
  const auto& login = answer.body;
  keepTicket(login);
  // Returns an empty string for an absent argument. With one entry in ListArgs, Uid gets that
  // entry and Token becomes empty.
  const auto argument = [&](std::size_t index) { return index < login.ListArgs.size() ? login.ListArgs[index] : std::string(); };
  SDKManager::Instance().SetSdkInfo({.Platform = login.Platform, .Uid = argument(0), .Token = argument(1)});
  MessageDispatcher::SendMessage(DispatcherName::UI_L2C_Login_SDKLogin, login);
}

void greeted(const Received<L2C_Login_Connect>&) {
  MainManager::Reconnet().OnServerWorks();
  MainManager::Net().UnLock();
}

// The group's name must match the text that Init passes to Handlers::install.
const Handlers handlers{
    "LoginMsgHanler",
    {
        on<L2C_Login_Connect>("ReceiveLoginServerConnectMsg", greeted).push().announce("ReceiveLOGIN_CONNECT_Event"),
        on<L2C_Login_UserLogin>("ReceiveLOGIN_USERLOGIN", [](const auto& answer) { keepTicket(answer.body); })
            .logsIn()
            .announce("ReceiveLOGIN_USERLOGIN"),
        on<L2C_Login_NoticeSystem>("Notice_System").logsIn().announce("Notice_System_Event"),
        on<L2C_Login_SdkLogin>("ReceiveSDKLoginMsg", sdkLogin).logsIn(),
    }};

// Sets only the Pin; the other header fields keep their defaults.
MessageHeader identified() { return {.Pin = UserDataManagerClient::GetPin()}; }

}  // namespace

void LoginMsgHanler::Init() {
  Inited = true;
  UIDataManager::requestServerTime = SendSeverTime;
  Handlers::install("LoginMsgHanler");
}

void LoginMsgHanler::sendUserLogin(const std::string& account, const std::string& password) {
  send(C2L_Login_UserLogin{.Account = account, .Password = password}, identified());
}

void LoginMsgHanler::GetNotice_System() { send(C2L_Login_NoticeSystem{}); }

void LoginMsgHanler::SendSDKLoginMsg(EPlatform platform, std::vector<std::string> args) {
  send(C2L_Login_SdkLogin{.Platform = platform, .ListArgs = std::move(args)}, identified());
}
