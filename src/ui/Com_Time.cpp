#include "ui/Com_Time.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <limits>

#include "app/AppMain.h"
#include "data/LanguageManager.h"
#include "engine/real_time.h"
#include "net/ScreenRequests.h"

namespace {

struct Unit {
  std::int64_t seconds;
  const char* word;
};
constexpr std::array<Unit, 4> Format_Carry{
    {{1, "LangIns_pub_07"}, {60, "LangIns_pub_06"}, {3600, "LangIns_190620_019"}, {86400, "LangIns_190620_018"}}};

}  // namespace

std::string Com_Time::format(std::int64_t seconds, TimeState type, bool showZero, bool words) {
  std::string text;
  if (std::size_t(type) >= Format_Carry.size()) return text;
  for (int at = int(type); at >= 0; --at) {
    const auto& unit = Format_Carry[std::size_t(at)];
    const auto count = seconds / unit.seconds;
    seconds %= unit.seconds;
    if (text.empty() && count == 0 && !showZero) continue;
    if (words) text += fmt::format("{}{}", count, LanguageManager::GetTextByKey(unit.word));
    else text += fmt::format("{}{:02}", text.empty() ? "" : ":", count);
  }
  return text.empty() ? "00" : text;
}

// Updates the time even while it is hidden, so that the callback runs when the countdown ends.
void Com_Time::OnLoadedUIObj() {
  AppMain::Instance().onUpdate.add(scope(), [this] { OnUpdate(); });
}

// Shows a new countdown in the same frame. Otherwise, the text would blink each time the server sends its unchanged data.
void Com_Time::onLateUpdate() {
  if (m_nTime < 0 && m_time > 0) OnUpdate();
}

void Com_Time::SetTime(double timeStamp, CountOptions options) {
  _increase = false;
  arm(timeStamp, std::move(options));
}

void Com_Time::SetIncreaseTime(double timeStamp, CountOptions options) {
  _increase = true;
  arm(timeStamp, std::move(options));
}

void Com_Time::arm(double seconds, CountOptions options) {
  options_ = std::move(options);
  if (!options_.rFunc && seconds > 0 && !_increase) options_.rFunc = [this] { ScreenRequests::Instance().refreshSoon(*this); };
  if (options_.slider) m_slider = *options_.slider;
  start(seconds);
  ClearTimeText();
}

void Com_Time::RestTimeState(double beginTime, double allTime, std::function<void()> rFunc) {
  options_.allTime = allTime;
  options_.rFunc = std::move(rFunc);
  start(beginTime);
}

void Com_Time::FastTimeEnd() {
  start(0);
  m_bIsOver = true;
}

void Com_Time::start(double seconds) {
  m_time = seconds;
  m_beginTime = realTime();
  m_nTime = -1;
  m_bIsOver = false;
}

double Com_Time::value() const {
  const double passed = realTime() - m_beginTime;
  return _increase ? m_time + passed : m_time - passed;
}

bool Com_Time::IsCountOver() {
  if (value() >= -0.1) return false;
  if (m_nTime > 0 && !_increase) showNow(0);  // 0 hasn't been shown yet if the countdown ended while the phone slept
  if (const auto ended = std::exchange(options_.rFunc, {})) ended();  // removes the callback first, because it may set a new one
  return true;
}

void Com_Time::OnUpdate() {
  if (IsCountOver() || m_bIsOver) return;
  const double now = value();
  if (now < 0 && m_nTime < 0) return;  // the countdown began at 0, so there is no time to show
  showNow(now);
}

void Com_Time::showNow(double now) {
  const int whole = int(std::clamp(std::ceil(now), 0., double(std::numeric_limits<int>::max())));
  if (whole == m_nTime) return;
  m_nTime = whole;
  ShowText(whole);
  if (m_slider) m_slider->setValue(options_.allTime > 0 ? float(1 - now / options_.allTime) : 0);
}

void Com_Time::ShowText(std::int64_t seconds) {
  const auto time = format(seconds, options_.type, options_.showZero, options_.Fromt);
  if (time.empty()) return;
  (_outerText ? *_outerText : *Txt_time).setText(_prefixString + time + _suffixString);
}

void Com_Time::SetPrefixString(std::string_view key) { _prefixString = LanguageManager::GetTextByKey(key); }
void Com_Time::SetSuffixString(std::string_view key) { _suffixString = LanguageManager::GetTextByKey(key); }
void Com_Time::ClearOtherString() { _prefixString = _suffixString = ""; }
