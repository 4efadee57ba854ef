#pragma once
// Locks the UI while the client waits for a server. The waiting sign appears only after a short time.
#include <optional>

#include "layouts/Page_NetWait.h"

class Page_NetWait : public layout::Page_NetWait<UIRefreshed<std::string>> {
public:
  void StopRotate();
  bool back() override;

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override { StopRotate(); }
  void refresh(const std::string& msg) override;  // "show" starts waiting
  void onUpdate() override;

private:
  RawImage Backdrop{this, "RawImage"};

  Scope waiting;
  std::optional<double> begun_;  // start of the wait; empty: not waiting. In unscaled time, which goes on during pauses
  double nextTurn_ = 0;          // next rotation of the icon, in seconds since the start
  float mRotateZ = 0;

  void cover();
  void RotateAction();
};
