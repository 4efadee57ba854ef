#pragma once
// A countdown beside a running job. It never reads the server's clock: whoever makes it says how many seconds are left.
#include <functional>
#include <string>

#include "data/number_texts.h"
#include "layouts/Com_Time.h"

struct CountOptions {
  double allTime = 0;            // of the whole job: how far the slider has come
  ui::Slider* slider = nullptr;  // none: the one of the last count
  std::function<void()> rFunc;   // runs once at the end. Empty: the screen refreshes (net/ScreenRequests.h)
  TimeState type = TimeState::HH_MM_SS;
  bool showZero = true;  // "00:02:05" rather than "02:05"
  bool Fromt = false;    // units as words rather than colons
};

class Com_Time : public layout::Com_Time<> {
public:
  void SetTime(double timeStamp, CountOptions options = {});                          // down from so many seconds
  void SetIncreaseTime(double timeStamp, CountOptions options = {});                  // up
  void RestTimeState(double beginTime, double allTime, std::function<void()> rFunc);  // the same look, other seconds
  void FastTimeEnd();                                                                 // the job is done already

  bool IsCountOver();                      // and tells whoever waits for that
  int GetTime() const { return m_nTime; }  // as shown; -1: nothing yet
  double GetBeginTime() const { return m_beginTime; }

  void ShowText(std::int64_t seconds);
  void SetPrefixString(std::string_view key);
  void SetSuffixString(std::string_view key);
  void ClearOtherString();
  void SetOuterText(ui::Text& text) { _outerText = text; }  // shows the time in place of its own
  void ClearOuterText() { _outerText = {}; }
  void ClearTimeText() { Txt_time.show(""); }
  void SetFontSize(int size) { Txt_time->setFontSize(size); }

  static std::string format(std::int64_t seconds, TimeState type, bool showZero, bool words);  // empty: no such format

protected:
  void OnLoadedUIObj() override;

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
