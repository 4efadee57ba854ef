/*
 * Wraps the engine's scheduler, preferences, digests and dates in small functions for game code
 * and scripts. A timer is a delayed call tagged with its id as text, so KillTimer() can find it
 * again. The ids come from a counter and a queue of returned ids, which are plain globals, so the
 * timer functions must all run on one thread. The settings functions pass each key through
 * GetKey() and store truth values as integers.
 */
#include "app/Util.h"

#include <algorithm>
#include <cmath>
#include <ctime>
#include <deque>
#include <filesystem>
#include <fstream>
#include <set>
#include <stdexcept>

#include "app/UTLog.h"
#include "engine/digest.h"
#include "engine/engine.h"
#include "engine/preferences.h"
#include "engine/script/table.h"
#include "engine/utf8.h"

namespace {

// Highest id created so far. The first timer gets 1, so 0 never names a timer.
int lastTimer = 0;
std::set<int> usedTimerIds;  // ids that can't be reused yet, because KillTimer() hasn't been called for them
std::deque<int> freeTimerIds;

}  // namespace

// --- delayed calls ------------------------------------------------------------------------------------------------------

void Util::DelayCall(float rTime, std::function<void()> rFunc, const std::optional<std::string>& tag) {
  // Without a tag, the call can't be cancelled through KillTimer(). A tag that is just a number
  // can coincide with a timer id: KillTimer(3) also cancels calls tagged "3".
  engine().scheduler.after(rTime, std::move(rFunc), tag);
}

// An id stays reserved after its call has run, until KillTimer(int) returns it. If timers 1 to 3
// exist and 2 is killed, the next timer gets 2 and the one after that gets 4.
int Util::CreateTimer(float rTime, std::function<void()> rFunc) {
  int id = 0;
  if (freeTimerIds.empty()) {
    id = ++lastTimer;
  } else {
    id = freeTimerIds.front();
    freeTimerIds.pop_front();
  }
  usedTimerIds.insert(id);
  engine().scheduler.after(rTime, std::move(rFunc), std::to_string(id));
  return id;
}

void Util::KillTimer(int timerID) {
  // Only an id still in use enters the queue, so killing a timer twice in a row can't give two
  // later timers the same id. Forget an id after killing it: once it is reused, it names the newer
  // timer.
  if (usedTimerIds.erase(timerID) > 0) freeTimerIds.push_back(timerID);
  engine().scheduler.cancel(std::to_string(timerID));
}

// Leaves usedTimerIds alone, so a timer from CreateTimer() needs the other overload to make its id
// reusable.
void Util::KillTimer(const std::string& timerTag) { engine().scheduler.cancel(timerTag); }

// --- settings -----------------------------------------------------------------------------------------------------------

std::string Util::GetKey(const std::string& key) { return "Player00_" + key; }
bool Util::HasKey(const std::string& key) { return preferences().has(GetKey(key)); }
int Util::GetInt(const std::string& key) { return preferences().getInt(GetKey(key)); }
float Util::GetFloat(const std::string& key) { return preferences().getFloat(GetKey(key)); }
std::string Util::GetString(const std::string& key) { return preferences().getText(GetKey(key)); }
// Only 1 counts as true; any other stored integer, such as 2, reads as false.
bool Util::GetBool(const std::string& key) { return GetInt(key) == 1; }
void Util::SetInt(const std::string& key, int value) { preferences().setInt(GetKey(key), value); }
void Util::SetFloat(const std::string& key, float value) { preferences().setFloat(GetKey(key), value); }
void Util::SetString(const std::string& key, const std::string& value) { preferences().setText(GetKey(key), value); }
void Util::SetBool(const std::string& key, bool value) { SetInt(key, value ? 1 : 0); }
void Util::RemoveData(const std::string& key) { preferences().remove(GetKey(key)); }

// --- texts --------------------------------------------------------------------------------------------------------------

std::string Util::CutAndReplace(const std::string& text, int length, const std::string& replaceString) {
  std::string_view rest = text;
  int units = 0;
  std::size_t fits = 0;  // position where `text` is cut, in bytes
  while (!rest.empty()) {
    units += utf8::next(rest) > 0xFFFF ? 2 : 1;
    // The cut moves only past whole characters that still fit. For "a" plus an emoji and a length
    // of 2, the units go from 1 to 3, so the cut stays after the "a". The appended text doesn't
    // count towards the length.
    if (units <= length) fits = text.size() - rest.size();
  }
  return units > length ? text.substr(0, fits) + replaceString : text;
}

std::string Util::GetReadableByteSize(double size) {
  constexpr const char* units[]{"B", "KB", "MB", "GB", "TB", "PB"};
  std::size_t unit = 0;
  // Stops at the last unit, so larger sizes stay in PB. Rounding comes after this loop, so 1048575
  // bytes give "1024KB", not "1MB".
  for (; size >= 1024 && unit + 1 < std::size(units); ++unit) size /= 1024;
  // Adding 0.0 turns a negative zero into zero; otherwise -0.4 would print as "-0B".
  return fmt::format("{:.0f}{}", std::nearbyint(size) + 0.0, units[unit]);
}

// A sign or a decimal point also makes the result false, as in "-5" or "1.5".
bool Util::IsNumber(const std::string& strNumber) { return strNumber.find_first_not_of("0123456789") == strNumber.npos; }

// Without a "_", rfind() returns npos, and npos + 1 wraps to 0, so the whole text is returned.
std::string Util::Uid(const std::string& uid) { return uid.substr(uid.rfind('_') + 1); }

glm::vec3 Util::Parse(const std::string& value) {
  std::string numbers = value;
  std::erase_if(numbers, [](char c) { return c == '(' || c == ')'; });
  glm::vec3 point;
  std::size_t from = 0;
  for (int i = 0; i < 3; ++i) {
    const auto comma = numbers.find(',', from);
    // For the last number, `comma` can be npos. The count is then huge, and substr() stops at the
    // end of the text. Anything after a third comma is ignored.
    const auto number = from <= numbers.size() ? parseFloat(std::string_view(numbers).substr(from, comma - from)) : std::nullopt;
    if (!number || (comma == numbers.npos && i < 2)) throw std::invalid_argument("three numbers expected: " + value);
    point[i] = *number;
    from = comma + 1;
  }
  return point;
}

std::string Util::BytesExceptDiveZero(std::string sBytes) {
  std::erase(sBytes, '\0');
  return sBytes;
}

// --- dates --------------------------------------------------------------------------------------------------------------

DateTime Util::GetTime(std::uint32_t timeStamp) { return DateTime(1970, 1, 1, 8).AddTicks(timeStamp * ticksPerSecond); }

std::int64_t Util::GetTime(DateTime time) {
  // std::tm counts months from 0 and years from 1900. The -1 lets mktime() find out whether
  // daylight saving time applies on that date.
  std::tm local{.tm_sec = time.Second(),
                .tm_min = time.Minute(),
                .tm_hour = time.Hour(),
                .tm_mday = time.Day(),
                .tm_mon = time.Month() - 1,
                .tm_year = time.Year() - 1900,
                .tm_isdst = -1};
  return std::mktime(&local);
}

std::int64_t Util::GetTime() { return (DateTime::UtcNow().Ticks - DateTime::unixEpochTicks) / ticksPerMillisecond; }

int Util::GetWeek(DateTime nowTime) { return nowTime.DayOfWeek(); }

// --- files and digests --------------------------------------------------------------------------------------------------

std::vector<std::string> Util::RecursiveDir(const std::string& path) {
  std::vector<std::string> files, folders;
  std::error_code missing;
  // With an error code, a folder that can't be opened gives an empty list instead of an exception.
  for (const auto& entry : std::filesystem::directory_iterator(path, missing))
    if (entry.is_directory()) folders.push_back(entry.path().generic_string());
    else if (entry.path().extension() != ".meta") files.push_back(entry.path().generic_string());
  for (const auto& folder : folders) std::ranges::copy(RecursiveDir(folder), std::back_inserter(files));
  return files;
}

std::string Util::MD5File(const std::string& file) {
  std::ifstream stream(file, std::ios::binary);
  // This iterator reads the buffer directly and doesn't change the stream's state. The check below
  // therefore tells whether the file could be opened, and an empty file is hashed normally.
  const std::string content(std::istreambuf_iterator<char>(stream), {});
  if (!stream) throw std::runtime_error("md5file() fail, error:can't read " + file);
  return digest::md5(content);
}

std::string Util::MD5String(const std::string& str) {
  auto middle = digest::md5(str).substr(8, 16);
  std::ranges::transform(middle, middle.begin(), [](char c) { return c >= 'a' ? char(c - 'a' + 'A') : c; });
  return middle;
}

std::optional<std::string> Util::DecryptScript(const std::string& Value, const std::string& sKey) {
  const auto cipher = digest::fromBase64(Value), key = digest::fromBase64(sKey);
  // Bad Base64 in either argument and failed decryption both end in the same message and an empty
  // result. In release mode, UTLog::Error() writes nothing, so the result is the only sign.
  const auto plain = cipher && key ? digest::decryptTripleDes(*cipher, *key) : std::nullopt;
  if (plain) return utf8::repaired(*plain);
  UTLog::Error("Error in Decrypting: not Base64, or another key");
  return {};
}

// --- functions for scripts ----------------------------------------------------------------------------------------------

namespace {

struct Operations {};

// Implements the script function Util.StringFormat(key, values...).
int formatForScript(lua_State* state) {
  // Integers are tested before other numbers, because Lua gives both the type LUA_TNUMBER. A
  // numeric string such as "5" passes neither test and stays text.
  std::vector<FormatValue> values;
  for (int i = 2; i <= lua_gettop(state); ++i)
    if (lua_isinteger(state, i)) values.emplace_back(lua_tointeger(state, i));
    else if (lua_type(state, i) == LUA_TNUMBER) values.emplace_back(lua_tonumber(state, i));
    else values.emplace_back(script::read<std::string_view>(state, i));
  script::push(state, formatText(LanguageManager::GetTextByKey(script::read<std::string>(state, 1)),
                                 std::span<const FormatValue>(values)));
  return 1;
}

// The constant exists so that its initializer registers the function once.
const bool formatExposed = [] {
  script::expose("Util", typeid(Operations), nullptr, {"StringFormat", formatForScript, true});
  return true;
}();

}  // namespace
