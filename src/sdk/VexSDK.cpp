/*
 * Passes account, role and payment events to Android as a method name plus one record. Calls that
 * need only what the caller supplies go straight through. Role reports and payments are first
 * filled in from the player's data and the config tables, and are dropped with a warning if a
 * needed entry is absent. No state is kept between calls, and the OS version is the only value
 * read back.
 */
#include "sdk/VexSDK.h"

#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/lord.h"
#include "data/tables/offers.h"
#include "engine/digest.h"
#include "engine/format.h"
#include "engine/log.h"
#include "sdk/AndroidAPIUtil.h"

using AndroidAPIUtil::CallAndroidMethod;

namespace {

// All fields after `sender` are text, so DoPayment() converts ids, levels and the price with
// std::to_string().
struct VexPayInfo {
  SendInfo sender;
  std::string ServerId, ServerName, PlayerId, PlayerName, PlayerLevel, VipLevel;
  std::string ProductId, ProductName, ProductData, Price, FlowId;
};

struct VexRoleInfo {
  SendInfo sender;
  std::string GameServerId, RoleLevel, RoleName;
};

// CreateRole() and SetRoleInfo() differ only in the method name they pass. Both of the player's
// records are required, because the server's id comes from one and the level and name from the
// other.
void reportRole(const char* method) {
  const auto* lord = UserDataManagerClient::GetUserInfoBase();
  const auto* misc = UserDataManagerClient::GetUserInfoMisc();
  if (!lord || !misc) return logs::warning("{}: the player has no lord yet", method);
  CallAndroidMethod(method, VexRoleInfo{{}, std::to_string(misc->ServerConfigId), std::to_string(lord->Level), lord->Name});
}

}  // namespace

void VexSDK::OnStart(const InitInfo& initInfo) { CallAndroidMethod(InteractName::INIT, initInfo); }
// Text that isn't a number gives 0, which a check for a minimum version treats as too old.
std::int32_t VexSDK::GetOSVer() { return parseInt(AndroidAPIUtil::GetAndroidMethodValue("GetOSVersion")).value_or(0); }
void VexSDK::CreateRole() { reportRole(InteractName::CREATE_ROLE); }
void VexSDK::SetRoleInfo() { reportRole(InteractName::SET_ROLE); }
void VexSDK::Login(const LoginInfo& loginInfo) { CallAndroidMethod(InteractName::LOGIN, loginInfo); }
void VexSDK::Logout(const LogoutInfo& logoutInfo) { CallAndroidMethod(InteractName::LOGOUT, logoutInfo); }
void VexSDK::Quit(const QuitGameInfo& quitGameInfo) { CallAndroidMethod(InteractName::QUIT_GAME, quitGameInfo); }

void VexSDK::DoPayment(int configId) {
  const auto* lord = UserDataManagerClient::GetUserInfoBase();
  const auto* misc = UserDataManagerClient::GetUserInfoMisc();
  // `misc` is tested before it supplies the index. If it is null, `server` is null too, so the
  // condition below covers it without naming it.
  const auto* server = misc ? ConfigUtil::mConfigServerGameData[misc->ServerConfigId] : nullptr;
  const auto* offer = ConfigUtil::mConfigRechargeData[configId];
  if (!lord || !server || !offer)
    return logs::warning("can't pay for offer {}: the offer, the lord or his server is unknown", configId);
  // Designated initializers must follow the order in which VexPayInfo declares its fields. Fields
  // left out here keep their defaults. For configId 7, ProductId is "7", while the name and price
  // come from that offer's row.
  CallAndroidMethod(InteractName::PAY, VexPayInfo{.ServerId = std::to_string(misc->ServerConfigId),
                                                  .ServerName = LanguageManager::GetTextByKey(server->ServerName),
                                                  .PlayerId = std::to_string(lord->Puid),
                                                  .PlayerName = lord->Name,
                                                  .PlayerLevel = std::to_string(lord->Level),
                                                  .VipLevel = std::to_string(lord->VipLevel),
                                                  .ProductId = std::to_string(configId),
                                                  .ProductName = LanguageManager::GetTextByKey(offer->Name),
                                                  .Price = std::to_string(offer->RmbCost),
                                                  .FlowId = digest::uniqueId()});
}
