/*
 * Turns pointer events into at most one voice recording at a time. A press starts it, and a
 * release, the end of the progress bar or a slide onto the cancel area ends it. Each of these
 * endings goes through endRecording(), so the first one decides what happens and later ones do
 * nothing.
 */
#include "features/social/chat/VoiceButton.h"

#include <utility>

#include "app/prompt.h"
#include "engine/engine.h"
#include "engine/microphone.h"
#include "ui/EventTriggerListener.h"

void VoiceButton::OnLoadedUIObj() {
  showRecording();
  Img_VoiceFailed.setActive(false);
  auto& pointer = EventTriggerListener::Get(Btn_Voice.node());
  pointer.down.add(scope(), [this](const ui::PointerEvent&) { VoiceBtnDown(); });
  pointer.up.add(scope(), [this](const ui::PointerEvent&) { VoiceBtnUp(); });
  EventTriggerListener::Get(Tran_Cancel.node()).enter.add(scope(), [this](const ui::PointerEvent&) { VoiceBtnExit(); });
}

void VoiceButton::OnRelease() {
  tooShortTip.end();
  // Without this, a recording would go on after its button is gone.
  if (recording) MainManager::Im().CancleAudioMessage();
}

void VoiceButton::showRecording() {
  Img_VoiceTip.setActive(recording);
  Tran_Cancel.setActive(recording);
}

void VoiceButton::VoiceBtnDown() {
  if (recording || !startRecording || !startRecording()) return;
  tooShortTip.end();
  Img_VoiceFailed.setActive(false);
  recording = true;
  voiceRecTime = engine().time();
  showRecording();
  // The bar runs from 1 down to 0, and its end counts as a release, so the message is sent even
  // while the finger stays down.
  recTweener = tween::value(scope(), *Img_progrs, 1, 0, Microphone::longest, [this](float left) { Img_progrs->setFill(left); });
  recTweener.ease(Ease::Linear).onDone([this] { VoiceBtnUp(); });
}

bool VoiceButton::endRecording() {
  // The exchange clears the flag at once, so the release after a slide or a timeout gets false and
  // sends nothing.
  if (!std::exchange(recording, false)) return false;
  recTweener.kill();
  showRecording();
  return true;
}

void VoiceButton::VoiceBtnUp() {
  constexpr double shortest = 1, tipShows = 2;
  if (!endRecording()) return;
  // A press of 0.6 s is discarded and shows the failure icon for 2 s. A press of exactly 1 s is
  // sent.
  if (engine().time() - voiceRecTime >= shortest) {
    if (!MainManager::Im().StopVoiceMessage()) prompt("Chat_CantSend");
    return;
  }
  MainManager::Im().CancleAudioMessage();
  Img_VoiceFailed.setActive(true);
  engine().scheduler.after(tooShortTip, tipShows, [this] { Img_VoiceFailed.setActive(false); });
}

void VoiceButton::VoiceBtnExit() {
  if (!endRecording()) return;
  prompt("Ins_20190829_012");
  MainManager::Im().CancleAudioMessage();
}
