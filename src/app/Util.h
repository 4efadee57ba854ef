#pragma once
// Small helpers for the whole game. Scripts call them by the same names.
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

// --- delayed calls

// Calls `rFunc` after `rTime` seconds of game time, even if the scene has changed or the screen has closed by then. To
// cancel the call when a screen closes, use UIBase::delay() instead.
void DelayCall(float rTime, std::function<void()> rFunc, const std::optional<std::string>& tag = {});
void KillTimer(const std::string& timerTag);  // cancels all calls with this tag

// --- settings, stored on this device
std::string GetKey(const std::string& key);  // adds the prefix "Player00_"; the following functions do this themselves
bool HasKey(const std::string& key);
float GetFloat(const std::string& key);
std::string GetString(const std::string& key);
bool GetBool(const std::string& key);
void SetFloat(const std::string& key, float value);
void SetString(const std::string& key, const std::string& value);
void SetBool(const std::string& key, bool value);

// --- texts
template <class... Values>
std::string StringFormat(const std::string& configKey, const Values&... values) {  // inserts values into the text with this key
  return formatText(LanguageManager::GetTextByKey(configKey), values...);
}
// If the text is longer than `length`, cuts it there and appends `replaceString`. `length` is in UTF-16 units.
std::string CutAndReplace(const std::string& text, int length, const std::string& replaceString);
glm::vec3 Parse(const std::string& value);  // reads a point such as "(1.5, 0, -2)"; throws std::invalid_argument for other text

// --- dates
DateTime GetTime(std::uint32_t timeStamp);  // converts Unix time to China's local time
std::int64_t GetTime(DateTime time);        // converts this device's local time to Unix time in seconds
std::int64_t GetTime();                     // current Unix time in milliseconds

// --- only for scripts: C++ code uses the standard library and the engine instead
int CreateTimer(float rTime, std::function<void()> rFunc);  // returns the id of the timer
void KillTimer(int timerID);                                // cancels the timer; its id may be reused for a new timer
int GetInt(const std::string& key);
void SetInt(const std::string& key, int value);
void RemoveData(const std::string& key);
std::string GetReadableByteSize(double size);                    // such as "2KB"
bool IsNumber(const std::string& strNumber);                     // true if the text is empty or contains only digits
std::string Uid(const std::string& uid);                         // returns the part after the last "_"
std::string BytesExceptDiveZero(std::string sBytes);             // removes zero bytes
int GetWeek(DateTime nowTime);                                   // day of the week; 0 is Sunday
std::vector<std::string> RecursiveDir(const std::string& path);  // lists all files except .meta files, also in subfolders
std::string MD5File(const std::string& file);                    // throws std::runtime_error if the file can't be read
std::string MD5String(const std::string& str);                   // digits 9 to 24 of the MD5 hash, in capital letters
std::optional<std::string> DecryptScript(const std::string& Value, const std::string& sKey);  // both arguments are in Base64

}  // namespace Util
