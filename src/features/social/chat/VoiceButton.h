#pragma once
// Button that records a voice message of 1 to 20 seconds while the player holds it. Releasing the button sends the message.
// Sliding the finger away from the button cancels the message.
#include "engine/tween.h"
#include "sdk/IMManager.h"
#include "ui/UIBase.h"

class VoiceButton : public UIBase {
public:
  std::function<IMManager::Sent()> startRecording;  // set by the chat screen, which knows who gets the message

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;

private:
  Button Btn_Voice{this, "Btn_Voice"};
  Image Img_VoiceTip{this, "Img_VoiceTip"}, Img_progrs{this, "Img_VoiceTip/Img_progrs"};
  Image Img_VoiceFailed{this, "Img_VoiceFailed"};
  Tran Tran_Cancel{this, "Tran_Cancel"};  // areas around the button; a finger that slides onto them cancels the recording

  Tween recTweener;
  Scope tooShortTip;
  double voiceRecTime = 0;
  bool recording = false;

  void VoiceBtnDown();
  void VoiceBtnUp();
  void VoiceBtnExit();
  bool endRecording();  // returns false if nothing was being recorded
  void showRecording();
};
