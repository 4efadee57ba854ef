#pragma once
// Shows a time and counts it down or up.
#include <functional>
#include <string>

#include "data/number_texts.h"
#include "layouts/Com_Time.h"

struct CountOptions {
  double allTime = 0;            // whole duration in seconds; the slider shows the part that has passed
  ui::Slider* slider = nullptr;  // null: keeps the previous slider
  std::function<void()> rFunc;   // runs when the countdown ends; null: the screen's data is then requested again
  TimeState type = TimeState::HH_MM_SS;
  bool showZero = true;  // true: "00:02:05", false: "02:05"
  bool Fromt = false;    // true: writes the units as words; false: writes colons between the numbers
};

class Com_Time : public layout::Com_Time<> {
public:
  void SetTime(double timeStamp, CountOptions options = {});                          // counts down from this number of seconds
  void SetIncreaseTime(double timeStamp, CountOptions options = {});                  // counts up from this number of seconds
  void RestTimeState(double beginTime, double allTime, std::function<void()> rFunc);  // starts again with the same format
  void FastTimeEnd();  // ends the countdown; the callback runs a moment later

  bool IsCountOver();                      // if the time is over, runs the callback and returns true
  int GetTime() const { return m_nTime; }  // the seconds that the text shows; -1: none yet
  double GetBeginTime() const { return m_beginTime; }

  void ShowText(std::int64_t seconds);
  void SetPrefixString(std::string_view key);
  void SetSuffixString(std::string_view key);
  void ClearOtherString();
  void SetOuterText(ui::Text& text) { _outerText = text; }  // shows the time in `text` instead of the widget's own text
  void ClearOuterText() { _outerText = {}; }
  void ClearTimeText() { Txt_time.show(""); }
  void SetFontSize(int size) { Txt_time->setFontSize(size); }

  // Returns the duration as text, such as "02:05". TimeState::DD_HH_MM isn't supported: the result is "".
  static std::string format(std::int64_t seconds, TimeState type, bool showZero, bool words);

protected:
  void OnLoadedUIObj() override;
  void onLateUpdate() override;

private:
  CountOptions options_;
  Ref<ui::Slider> m_slider;
  Ref<ui::Text> _outerText;
  std::string _prefixString, _suffixString;
  double m_time = 0, m_beginTime = 0;
  int m_nTime = -1;
  bool _increase = false, m_bIsOver = false;

  void arm(double seconds, CountOptions options);
  void start(double seconds);
  double value() const;
  void OnUpdate();
  void showNow(double now);
};
