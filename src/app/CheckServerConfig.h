#pragma once
// The first screen of the game, with a background, a prompt with one button, and a progress bar. It doesn't use the UIManager,
// which starts only after updates are installed.
#include <functional>
#include <string>

#include "engine/component.h"
#include "engine/node.h"

class CheckServerConfig : public Component {
public:
  static CheckServerConfig& Instance();

  void ShowServerCfgBG();
  void ShowPopUp(const std::string& desc, const std::string& btnString, std::function<void()> callback);
  void HidePopUp();

  void ShowDownLoadPgs();
  void UpdataPgs(float value);  // progress, from 0 to 1
  void HideDownLoadPgs();

protected:
  void onCreate() override;

private:
  Ref<Node> ServerCfg, Tran_PopUp, Tran_DownLoadPgs;
  std::function<void()> mPopBtnClickCallback;
};
