#pragma once
#include "ui/UIBase.h"

// A screen that is written as a Lua script. `open` runs when the layout has loaded, `close` before it is destroyed.
class LuaUIBase : public UIBase {
public:
  LuaUIBase& with(std::function<void()> open, std::function<void()> close) {
    luaOpen = std::move(open);
    luaClose = std::move(close);
    return *this;
  }

  Object* scriptMember(std::string_view name) override { return mUIShowObj->findDeep(name); }  // lets scripts use page.Txt_title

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
