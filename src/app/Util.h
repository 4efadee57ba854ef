#pragma once
// Small helpers that all of the game calls, and scripts by the same names.
#include <cstdint>
#include <functional>
#include <glm/vec3.hpp>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "data/LanguageManager.h"
#include "engine/date_time.h"
#include "engine/format.h"

namespace Util {

// --- later, in scaled game time. These calls outlive scenes, and whoever made them: a screen that wants one to end with
// it uses its scope instead.
void DelayCall(float rTime, std::function<void()> rFunc, const std::optional<std::string>& tag = {});
void KillTimer(const std::string& timerTag);  // all calls under the tag

// --- settings of this device. Each key is stored with the prefix that GetKey puts before it.
std::string GetKey(const std::string& key);
bool HasKey(const std::string& key);
float GetFloat(const std::string& key);
std::string GetString(const std::string& key);
bool GetBool(const std::string& key);
void SetFloat(const std::string& key, float value);
void SetString(const std::string& key, const std::string& value);
void SetBool(const std::string& key, bool value);

// --- texts
template <class... Values>
std::string StringFormat(const std::string& configKey, const Values&... values) {  // of the localised text
  return formatText(LanguageManager::GetTextByKey(configKey), values...);
}
std::string CutAndReplace(const std::string& text, int length, const std::string& replaceString);  // length in UTF-16 units
glm::vec3 Parse(const std::string& value);  // "(1.5, 0, -2)"; throws std::invalid_argument

// --- dates
DateTime GetTime(std::uint32_t timeStamp);  // what clocks in China show at a Unix time
std::int64_t GetTime(DateTime time);        // the Unix time of a date of this device's clock
std::int64_t GetTime();                     // now, in milliseconds

// --- for scripts alone: the game itself takes what the standard library and the engine have
int CreateTimer(float rTime, std::function<void()> rFunc);  // runs under its number as the tag
void KillTimer(int timerID);                                // the number may then be given out again
int GetInt(const std::string& key);
void SetInt(const std::string& key, int value);
void RemoveData(const std::string& key);
std::string GetReadableByteSize(double size);                    // "2KB"
bool IsNumber(const std::string& strNumber);                     // digits only
std::string Uid(const std::string& uid);                         // what follows the last "_"
std::string BytesExceptDiveZero(std::string sBytes);             // without zero bytes
int GetWeek(DateTime nowTime);                                   // 0 is Sunday
std::vector<std::string> RecursiveDir(const std::string& path);  // all files below, those of a folder before its subfolders'
std::string MD5File(const std::string& file);                    // throws std::runtime_error if it can't be read
std::string MD5String(const std::string& str);                   // 16 digits: the middle half, in capitals
std::optional<std::string> DecryptScript(const std::string& Value, const std::string& sKey);  // both in Base64

}  // namespace Util
