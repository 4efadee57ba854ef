#include "features/social/chat/VoiceButton.h"

#include <utility>

#include "engine/engine.h"
#include "engine/script/hook.h"
#include "ui/EventTriggerListener.h"
#include "ui/UIManager.h"

void VoiceButton::OnLoadedUIObj() {
  Img_VoiceTip.setActive(false);
  Img_VoiceFailed.setActive(false);
  auto& pointer = EventTriggerListener::Get(Btn_Voice.node());
  pointer.down.add(scope(), [this](const ui::PointerEvent&) { VoiceBtnDown(); });
  pointer.up.add(scope(), [this](const ui::PointerEvent& event) { VoiceBtnUp(event.over && event.over->isBelow(Btn_Voice.node())); });
}

void VoiceButton::OnRelease() {
  if (recording) MainManager::Im().CancleAudioMessage();
}

void VoiceButton::VoiceBtnDown() {
  HOTFIX(this);
  constexpr double longest = 20;
  Img_VoiceFailed.setActive(false);
  if (!begin || !begin()) return;
  recording = true;
  since = engine().time();
  Img_VoiceTip.setActive(true);
  recTweener = tween::value(scope(), *Img_progrs, 1, 0, longest, [this](float left) { Img_progrs->setFill(left); }).onDone([this] { VoiceBtnUp(true); });
}

void VoiceButton::VoiceBtnUp(bool send) {
  HOTFIX(this, send);
  constexpr double shortest = 1, tipShows = 2;
  if (!std::exchange(recording, false)) return;
  recTweener.kill();
  Img_VoiceTip.setActive(false);
  auto& chat = MainManager::Im();
  if (send && engine().time() - since >= shortest) {
    if (!chat.StopVoiceMessage()) MainManager::UI().setHurryPrompt("Chat_CantSend");
    return;
  }
  chat.CancleAudioMessage();
  if (!send) return MainManager::UI().setHurryPrompt("Ins_20190829_012");
  Img_VoiceFailed.setActive(true);
  delay(tipShows, [this] { Img_VoiceFailed.setActive(false); });
}
