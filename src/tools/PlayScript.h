#pragma once
// Plays the client by a Lua script, as a player would: what can't be seen or touched fails, with a screenshot.
//
//   waitFor("Page_LoginNew")              until it shows; also a text: waitFor("进入游戏")
//   tap("Page_LoginNew/Btn_enter")        a control by its path or its text, as soon as it can be touched
//   type("刘备")                          into the field that was tapped last
//   drag("Tran_list", 0, 200)             points to the right and up
//   press("Back")
//   screenshot("login.png")
//   open("Page_Mail")                     any screen by name
//   wait(0.5)  gone("Page_Loading")  text("Txt_name")  shown("Btn_ok")
//
// Waiting ends after 15 seconds, or those given as the last argument.
#include <filesystem>
#include <memory>
#include <string>

#include "engine/script/stack.h"

namespace script {
class Environment;
}
class Window;

class PlayScript {
public:
  PlayScript(const std::filesystem::path& file, Window& window);
  ~PlayScript();

  bool run();  // frame after frame to its end; false: it failed, and why is logged

private:
  Window& window_;
  std::string name_;
  std::unique_ptr<script::Environment> environment_;

  void give(const char* name, std::function<int(lua_State*)> function);
};
