#include "features/guide/GuidePage.h"

#include <glm/common.hpp>

#include "app/UCamera.h"
#include "data/LanguageManager.h"
#include "engine/display.h"
#include "engine/engine.h"
#include "engine/ui/second_tap.h"
#include "features/buildings/CityManager.h"
#include "resources/MusicManager.h"
#include "ui/world_anchor.h"

void GuidePage::hideAll() {
  for (const ControlBase* control :
       std::initializer_list<const ControlBase*>{&Img_BGone, &Img_ContentBG, &Tran_Spine, &Img_Click_GuideNeedCheckThroughUI})
    control->setActive(false);
}

void GuidePage::say(const std::string& text, const std::string& voice, const std::string& channel) {
  Txt_GuideContent.say(text);
  Tran_Newbie.node().getOrAdd<ui::TapContext>();  // a quick second tap must not close the next text unread
  saidAt_ = engine().unscaledTime();
  if (!voice.empty()) MainManager::Music().PlayMutexEffect(channel, voice);
  for (const ControlBase* control : std::initializer_list<const ControlBase*>{&Img_BGone, &Img_ContentBG, &Tran_Spine})
    control->setActive(true);
}

bool GuidePage::isSeen() const { return ui::secondTap().pressedAt() > saidAt_; }

void GuidePage::frame(const Node& control, glm::vec2 size) {
  const glm::vec2 middle = control.size() * (glm::vec2(0.5f) - control.rect().value_or(Rect{}).pivot);
  target().changeRect([size](Rect& rect) { rect.sizeDelta = size + 28.f; });  // larger, because some buttons have labels below
  moveTo(target(), control.toWorld() * glm::vec4(middle, 0, 1));
}

void GuidePage::frameBuilding(int place) {
  Img_BGone.setActive(false);
  target().changeRect([](Rect& rect) { rect.sizeDelta = {178, 178}; });  // an earlier step may have used another size
  placeOver(target(), MainManager::City().GetBuildPostionById(place));
}

void GuidePage::frameMiddle() {
  target().changeRect([](Rect& rect) { rect.anchoredPosition = {0, 0}, rect.sizeDelta = {68, 68}; });  // smaller than a city
}

void GuidePage::whenResized(std::function<void()> place) {
  display().resized.add(step_, [this, place = std::move(place)] {
    later(0.1, [this, place] {  // waits until the controls have moved to their new positions
      if (target().activeSelf()) place();
    });
  });
}

void GuidePage::showTip(int tip, const std::string& text) {
  Img_ClicknameUp.setActive(tip == Above);
  Img_ClicknameDown.setActive(tip == Below);
  for (const auto* label : {&Txt_ClickNameUp, &Txt_ClickNameDown}) (*label)->setText(LanguageManager::GetTextByKey(text));

  const float middle = target().worldPosition().x;
  for (Node* box : {&Img_ClicknameUp.node(), &Img_ClicknameDown.node()}) {
    // The text box stays inside the screen if its centre is at most this far from the centre of the screen.
    const float room = (display().size().x - box->size().x) / 2;
    box->changeRect([&](Rect& rect) { rect.anchoredPosition.x = glm::clamp(middle, -room, room) - middle; });
  }
}

void GuidePage::lookAtBuilding(int place) {
  if (auto* camera = UCamera::main()) camera->LookAt = MainManager::City().GetBuildPostionById(place, true);
}

void GuidePage::afterCameraMove(std::function<void()> call) {
  Img_BGone.setActive(true);  // blocks taps: otherwise the player could open another screen before the frame appears
  later(1, std::move(call));
}

void GuidePage::later(double seconds, std::function<void()> call) { engine().scheduler.after(step_, seconds, std::move(call)); }
