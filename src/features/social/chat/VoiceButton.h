#pragma once
// Held, it records what the player says, up to 20 seconds. Released, it sends it; a finger that slides away drops it.
#include "engine/tween.h"
#include "sdk/IMManager.h"
#include "ui/UIBase.h"

class VoiceButton : public UIBase {
public:
  std::function<IMManager::Sent()> begin;  // starts a recording for whoever is to hear it

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;

private:
  Button Btn_Voice{this, "Btn_Voice"};
  Image Img_VoiceTip{this, "Img_VoiceTip"}, Img_progrs{this, "Img_VoiceTip/Img_progrs"};
  Image Img_VoiceFailed{this, "Img_VoiceFailed"};
  Tran Tran_Cancel{this, "Tran_Cancel"};  // zones around the button, there while it records

  Tween recTweener;
  Scope tooShortTip;
  double voiceRecTime = 0;
  bool recording = false;

  void VoiceBtnDown();
  void VoiceBtnUp();
  void VoiceBtnExit();
  bool endRecording();  // false: there was none
  void showRecording();
};
