#pragma once
// Stores login data on this device. The password and the Apple token are encrypted (engine/protected_store.h).
#include <concepts>
#include <string>
#include <string_view>
#include <vector>

enum class ELoginType { None = 0, Apple = 1, Kesto = 2 };

namespace MemoryHelper {

inline constexpr char KEY_FIRST_GAME[] = "KEY_FIRST_GAME";  // 1 if the player has accepted the terms
inline constexpr char KEY_KOREA_SDK_TYPE[] = "korea_sdk_type";
inline constexpr char KEY_ACCOUNT[] = "account";
inline constexpr char KEY_PASSWORD[] = "password";
inline constexpr char LAST_LOGIN_SERVER_CONFIG_ID[] = "lastLoginServer";
inline constexpr char LOGINED_SERVER_LIST[] = "loginedServerList";  // ids of servers: "101|102"
inline constexpr char Login_Timeday[] = "Login_Timeday";
inline constexpr char KEY_LoginType[] = "LoginType";
inline constexpr char LoginApple_uid[] = "LoginApple_uid";
inline constexpr char LoginApple_idToken[] = "LoginApple_idToken";

// T is std::string, int, float or bool. Returns "", 0 or false if the value is missing.
template <class T>
T GetValue(std::string_view key);
template <class T>
void SetValue(std::string_view key, const T& value);

bool HasKey(std::string_view key);
void DeleteKey(std::string_view key);
void DeleteAll();  // deletes all settings and secrets, except those in data/lasting_keys.h

// --- accounts
void SetAccount(const std::string& account);
std::string GetAccount();
bool HasKeyAccount();
void SetPassword(const std::string& password);
std::string GetPassword();
bool HasKeyPassword();
void SetKoreaType(int type);
int GetKoreaType();
void SetLoginType(ELoginType type, const std::string& appleUserId, const std::string& appleIdToken);
ELoginType GetLoginTypet();
std::vector<std::string> GetAppleUidAndToken();

// --- game servers, identified by their ConfigId
void SetLastLoginServerConfigId(int id);  // also adds the server to the list of used servers
int GetLastLoginServerConfigId();
bool HasKeyLastLoginServerConfigId();
void SetLoginedServerList(const std::string& list);
std::string GetLoginedServerListStr();
bool HasKeyLoginedServerList();
std::vector<std::string> GetLoginedServerList();
void AddLoginedServer(int id);
void DeleteLoginedServer(int id);
bool CheckHasLoginedServer(int id);

// --- the day for which the player has hidden the notice of events
void SetLoginDay(const std::string& day);
std::string GetLoginDay();
bool HasKeyLoginDay();

}  // namespace MemoryHelper
