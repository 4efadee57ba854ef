#pragma once
// A screen that is written as a Lua script.
#include "ui/UIBase.h"

class LuaUIBase : public UIBase {
public:
  // `open` runs when the layout has loaded, `close` before the layout is destroyed.
  LuaUIBase& with(std::function<void()> open, std::function<void()> close) {
    luaOpen = std::move(open);
    luaClose = std::move(close);
    return *this;
  }

  // Lets scripts access the nodes of the screen by name, such as page.Txt_title.
  Object* scriptMember(std::string_view name) override { return mUIShowObj->findDeep(name); }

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
