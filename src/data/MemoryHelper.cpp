/*
 * Stores login data as key-value pairs in one of two stores: the password and the Apple token go
 * to the protected store, everything else to the preferences. GetValue, SetValue, HasKey and
 * DeleteKey choose the store by isSecret, and the named functions below are built on them. The
 * list of used servers is a single text, which is split, changed and joined again for each update.
 */
#include "data/MemoryHelper.h"

#include <fmt/ranges.h>

#include <algorithm>

#include "app/UTLog.h"
#include "data/lasting_keys.h"
#include "engine/preferences.h"
#include "engine/protected_store.h"
#include "engine/split.h"

namespace {

// Reading, writing and deleting all depend on this test. A key added here is looked up in the
// other store from then on, so a value saved earlier in the preferences is no longer found.
bool isSecret(std::string_view key) { return key == MemoryHelper::KEY_PASSWORD || key == MemoryHelper::LoginApple_idToken; }

}  // namespace

// --- values -------------------------------------------------------------------------------------------------------------

bool MemoryHelper::HasKey(std::string_view key) {
  // An empty secret counts as missing: after SetPassword(""), HasKeyPassword() returns false.
  return isSecret(key) ? !protectedStore().get(key).empty() : preferences().has(key);
}

template <class T>
T MemoryHelper::GetValue(std::string_view key) {
  if (!HasKey(key)) {
    UTLog::Log("Get memory value failed,do not have key : {}", key);
    return T{};
  }
  if constexpr (std::same_as<T, std::string>) {
    // Returns before the log call below, which would write the value to the log.
    if (isSecret(key)) return protectedStore().get(key);
  }
  T value{};
  // A bool is stored as the text "True" or "False". Anything else, such as "true" or "1", reads as
  // false.
  if constexpr (std::same_as<T, std::string>) value = preferences().getText(key);
  else if constexpr (std::same_as<T, bool>) value = preferences().getText(key) == "True";
  else if constexpr (std::same_as<T, int>) value = preferences().getInt(key);
  else value = preferences().getFloat(key);
  UTLog::Log("获取本地缓存值,key:{},valle:{}", key, value);
  return value;
}

template <class T>
void MemoryHelper::SetValue(std::string_view key, const T& value) {
  if constexpr (std::same_as<T, std::string>) {
    // Returns early for the same reason as in GetValue: the last line logs the value.
    if (isSecret(key)) return protectedStore().set(key, value);
    preferences().setText(key, value);
  } else if constexpr (std::same_as<T, bool>) preferences().setText(key, value ? "True" : "False");
  else if constexpr (std::same_as<T, int>) preferences().setInt(key, value);
  else preferences().setFloat(key, value);
  UTLog::Log("设置本地缓存值,key:{},valle:{}", key, value);
}

// The templates are defined in this file, so other files can use only the types instantiated here.
// A further type needs its own branch in both functions, because the final `else` treats it as a
// float, and a line in each group below.
template std::string MemoryHelper::GetValue(std::string_view);
template int MemoryHelper::GetValue(std::string_view);
template float MemoryHelper::GetValue(std::string_view);
template bool MemoryHelper::GetValue(std::string_view);
template void MemoryHelper::SetValue(std::string_view, const std::string&);
template void MemoryHelper::SetValue(std::string_view, const int&);
template void MemoryHelper::SetValue(std::string_view, const float&);
template void MemoryHelper::SetValue(std::string_view, const bool&);

void MemoryHelper::DeleteKey(std::string_view key) {
  if (isSecret(key)) protectedStore().remove(key);
  else preferences().remove(key);
}

void MemoryHelper::DeleteAll() {
  // Both stores get the same list of keys to keep, so a lasting key survives wherever it is
  // stored.
  preferences().clear(LastingKeys::all);
  protectedStore().clear(LastingKeys::all);
  UTLog::Log("移除本地存储!");
}

// --- accounts -----------------------------------------------------------------------------------------------------------

void MemoryHelper::SetAccount(const std::string& account) { SetValue(KEY_ACCOUNT, account); }
std::string MemoryHelper::GetAccount() { return GetValue<std::string>(KEY_ACCOUNT); }
bool MemoryHelper::HasKeyAccount() { return HasKey(KEY_ACCOUNT); }
void MemoryHelper::SetPassword(const std::string& password) { SetValue(KEY_PASSWORD, password); }
std::string MemoryHelper::GetPassword() { return GetValue<std::string>(KEY_PASSWORD); }
bool MemoryHelper::HasKeyPassword() { return HasKey(KEY_PASSWORD); }
void MemoryHelper::SetKoreaType(int type) { SetValue(KEY_KOREA_SDK_TYPE, type); }
int MemoryHelper::GetKoreaType() { return GetValue<int>(KEY_KOREA_SDK_TYPE); }

void MemoryHelper::SetLoginType(ELoginType type, const std::string& appleUserId, const std::string& appleIdToken) {
  // None isn't stored and doesn't erase anything: the type saved before stays.
  if (type == ELoginType::None) return;
  const bool apple = type == ELoginType::Apple;
  // The explicit std::string is needed. From the literals, T would be deduced as an array of
  // characters, for which SetValue isn't instantiated.
  SetValue<std::string>(KEY_LoginType, apple ? "LoginType_Apple" : "LoginType_Kesto");
  if (!apple) return;
  SetValue(LoginApple_uid, appleUserId);
  SetValue(LoginApple_idToken, appleIdToken);
}

ELoginType MemoryHelper::GetLoginTypet() {
  // A missing key gives "", which matches neither name and so becomes None.
  const auto type = GetValue<std::string>(KEY_LoginType);
  return type == "LoginType_Apple" ? ELoginType::Apple : type == "LoginType_Kesto" ? ELoginType::Kesto : ELoginType::None;
}

std::vector<std::string> MemoryHelper::GetAppleUidAndToken() {
  // Always two elements, first the user id and then the token. A missing one is "", so check the
  // contents, not the size.
  return {GetValue<std::string>(LoginApple_uid), GetValue<std::string>(LoginApple_idToken)};
}

// --- game servers -------------------------------------------------------------------------------------------------------

void MemoryHelper::SetLastLoginServerConfigId(int id) {
  SetValue(LAST_LOGIN_SERVER_CONFIG_ID, id);
  AddLoginedServer(id);
}

// Returns 0 if no server is stored; HasKeyLastLoginServerConfigId() tells this apart from a stored
// 0.
int MemoryHelper::GetLastLoginServerConfigId() { return GetValue<int>(LAST_LOGIN_SERVER_CONFIG_ID); }
bool MemoryHelper::HasKeyLastLoginServerConfigId() { return HasKey(LAST_LOGIN_SERVER_CONFIG_ID); }
// Replaces the whole list, and expects ids separated by "|", as GetLoginedServerList splits them.
void MemoryHelper::SetLoginedServerList(const std::string& list) { SetValue(LOGINED_SERVER_LIST, list); }
std::string MemoryHelper::GetLoginedServerListStr() { return GetValue<std::string>(LOGINED_SERVER_LIST); }
bool MemoryHelper::HasKeyLoginedServerList() { return HasKey(LOGINED_SERVER_LIST); }

std::vector<std::string> MemoryHelper::GetLoginedServerList() {
  const auto list = GetLoginedServerListStr();
  const auto ids = split(list, '|');
  return {ids.begin(), ids.end()};
}

// Compares whole entries, so 10 isn't found in "101|102".
bool MemoryHelper::CheckHasLoginedServer(int id) { return std::ranges::count(GetLoginedServerList(), std::to_string(id)) > 0; }

void MemoryHelper::AddLoginedServer(int id) {
  auto ids = GetLoginedServerList();
  // Keeps each id from being added twice, and saves a write when the player returns to a known
  // server.
  if (std::ranges::count(ids, std::to_string(id)) > 0) return;
  ids.push_back(std::to_string(id));
  // Adding 103 to "101|102" stores "101|102|103": a new server goes to the end, and a later login
  // doesn't move it.
  SetLoginedServerList(fmt::format("{}", fmt::join(ids, "|")));
}

void MemoryHelper::DeleteLoginedServer(int id) {
  auto ids = GetLoginedServerList();
  // std::erase returns the number of removed entries, so the list is written only if the id was in
  // it.
  if (std::erase(ids, std::to_string(id))) SetLoginedServerList(fmt::format("{}", fmt::join(ids, "|")));
}

// --- the notice of events -----------------------------------------------------------------------------------------------

void MemoryHelper::SetLoginDay(const std::string& day) { SetValue(Login_Timeday, day); }
std::string MemoryHelper::GetLoginDay() { return GetValue<std::string>(Login_Timeday); }
bool MemoryHelper::HasKeyLoginDay() { return HasKey(Login_Timeday); }
