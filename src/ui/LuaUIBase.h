#pragma once
#include "ui/UIBase.h"

// A page whose logic is a script: the script's own functions run when the template has come and before it goes.
class LuaUIBase : public UIBase {
public:
  LuaUIBase& with(std::function<void()> open, std::function<void()> close) {
    luaOpen = std::move(open);
    luaClose = std::move(close);
    return *this;
  }

  Object* scriptMember(std::string_view name) override { return mUIShowObj->findDeep(name); }  // page.Txt_title

protected:
  void OnInitHotFixUI() override {
    if (luaOpen) luaOpen();
  }
  void OnReleaseHotFixUI() override {
    if (luaClose) luaClose();
  }

private:
  std::function<void()> luaOpen, luaClose;
};
