/*
 * Shows one job and counts it down. show stores the job and its end, then repeated calls of
 * UpdateCutDownTime move the bar and report once when the caller should ask the server again.
 */
#include "features/city/SolassistantItem.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/number_texts.h"
#include "engine/real_time.h"
#include "resources/LoadSpriteManager.h"
#include "ui/Com_Time.h"

void SolassistantItem::OnLoadedUIObj() {
  // The handlers read job_ at the time of the tap, so they are set once and also serve jobs shown
  // later.
  setOnClick([this] { job_.go(); }, Btn_goto);
  setOnClick([this] { job_.collect(); }, Btn_Complete);
  setOnClick([this] { job_.speedUp(); }, Btn_SpeedUp);
}

void SolassistantItem::show(AssistantJob job) {
  job_ = std::move(job);
  // Keeps a fixed end instead of subtracting per update, so irregular updates cause no drift.
  ends_ = realTime() + std::max(job_.rest, 0.0);
  const auto text = LanguageManager::GetTextByKey(job_.text);
  for (const auto& [state, group, label] : std::initializer_list<std::tuple<AssistantJob::State, const Tran&, const Text*>>{
           {AssistantJob::NotOpen, Tran_NotOpen, &Txt_NotOpenDes},
           {AssistantJob::Free, Tran_free, &Txt_free},
           {AssistantJob::NeedsVip, Tran_VipOpen, &Txt_VipOpenDes},
           {AssistantJob::Working, Tran_work, &Txt_desc},
           {AssistantJob::Complete, Tran_Complete, nullptr}}) {
    group.setActive(job_.state == state);
    if (label) (*label)->setText(text);
  }
  MainManager::LoadSprite().setImageSprite(*Img_icon, job_.icon);
  Btn_goto.setActive(bool(job_.go));
  Txt_goto.say(job_.goLabel);
  Btn_SpeedUp.setActive(bool(job_.speedUp));
  Txt_time.setActive(job_.countsDown);
  working_ = job_.state == AssistantJob::Working;
  // If the server keeps listing an ended job, the waits grow over successive calls: 1, 2, 4, 8,
  // then 10 seconds. A job with time left, or in another state, resets the wait to 0.
  pause_ = working_ && job_.rest <= 0 ? std::clamp(pause_ * 2, 1.0, 10.0) : 0;
  UpdateSlider();
}

bool SolassistantItem::UpdateCutDownTime() {
  if (!working_) return false;
  UpdateSlider();
  if (realTime() < ends_ + pause_) return false;
  // Stops further reports until show is called again.
  working_ = false;
  return job_.refreshesAtEnd;
}

void SolassistantItem::UpdateSlider() {
  const double left = std::max(0.0, ends_ - realTime());
  // With 25 of 100 seconds left the bar is 0.75 full. A total of 0 gives a full bar and avoids a
  // division by zero.
  Img_pro->setFill(job_.total > 0 ? float(std::clamp(1 - left / job_.total, 0.0, 1.0)) : 1);
  Txt_time.show(Com_Time::format(std::int64_t(left), TimeState::HH_MM_SS, true, false));
}
