#pragma once
// Locks the interface while the game waits for a server. Only a wait that lasts is seen.
#include <optional>

#include "layouts/Page_NetWait.h"

class Page_NetWait : public layout::Page_NetWait<UIRefreshed<std::string>> {
public:
  void StopRotate();
  bool back() override;

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override { StopRotate(); }
  void refresh(const std::string& msg) override;  // "show" begins to wait
  void onUpdate() override;

private:
  RawImage Backdrop{this, "RawImage"};

  Scope waiting;
  std::optional<double> begun_;  // none: nobody waits. In real time, since a paused battle waits as well
  double nextTurn_ = 0;          // of the icon, in seconds from the beginning
  float mRotateZ = 0;

  void cover();
  void RotateAction();
};
