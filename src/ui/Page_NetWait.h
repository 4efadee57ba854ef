#pragma once
// Locks the interface while the game waits for a server. Only a wait that lasts is seen.
#include <optional>

#include "ui/UIBase.h"

class Page_NetWait : public UIRefreshed<std::string> {
public:
  void StopRotate();

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override { StopRotate(); }
  void refresh(const std::string& msg) override;  // "show" begins to wait
  void onUpdate() override;

private:
  RawImage Backdrop{this, "RawImage"};
  Tran Tran_Loading{this, "Tran_Loading"};
  Image Img_Icon1{this, "Tran_Loading/Img_Icon1"}, Img_Icon2{this, "Tran_Loading/Img_Icon2"};
  Text Txt_ShowText{this, "Tran_Loading/Txt_ShowText"};

  Scope waiting;
  std::optional<double> begun_;  // none: nobody waits. In real time, since a paused battle waits as well
  double nextTurn_ = 0;          // of the icon, in seconds from the beginning
  float mRotateZ = 0;

  void cover();
  void RotateAction();
};
