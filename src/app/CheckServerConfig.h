#pragma once
// The screen that shows before anything is loaded: a background, a pop-up with one button, and a progress bar.
#include <functional>
#include <string>

#include "engine/component.h"

class CheckServerConfig : public Component {
public:
  static CheckServerConfig& Instance();

  void ShowServerCfgBG();
  void ShowPopUp(const std::string& desc, const std::string& btnString, std::function<void()> callback);
  void HidePopUp();
  void PopBtnClick();

  void ShowDownLoadPgs();
  void UpdataPgs(float value);  // 0 to 1
  void HideDownLoadPgs();

private:
  std::function<void()> mPopBtnClickCallback;
};
