#pragma once
// Locks the UI while the client waits for a server's answer. If the answer takes long, also shows a waiting sign.
#include <optional>

#include "layouts/Page_NetWait.h"

class Page_NetWait : public layout::Page_NetWait<UIRefreshed<std::string>> {
public:
  void StopRotate();
  bool back() override;

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override { StopRotate(); }
  void refresh(const std::string& msg) override;  // "show" locks the UI
  void onUpdate() override;

private:
  RawImage Backdrop{this, "RawImage"};

  Scope waiting;
  std::optional<double> begun_;  // when the client began to wait (engine().unscaledTime()); empty: it isn't waiting
  double nextTurn_ = 0;          // when the icon turns next, in seconds since begun_
  float mRotateZ = 0;

  void blockTaps();
  void cover();
  void RotateAction();
};
