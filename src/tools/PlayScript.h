#pragma once
// Plays the client by a Lua script, as a player would: what can't be seen or touched fails, with a screenshot.
//
//   waitFor("Page_LoginNew")              until it shows; also a text: waitFor("进入游戏")
//   waitForWords("Txt_story", "黄巾")     until its text holds them
//   tap("Page_LoginNew/Btn_enter")        a control by its path or its text, as soon as it can be touched
//   tap("build_market_PZ")                so also what stands in the world
//   look("build_market_PZ")               the camera goes there
//   type("刘备")                          into the field that was tapped last
//   drag("Tran_list", 0, 200)             points to the right and up
//   wheel("Tran_list", -3)                notches of the mouse's wheel, away from the player
//   press("Back")
//   step("logs in")                       tells it on the console
//   screenshot("login")                   saved among the client's data, unless the name is a whole path
//   seesWhatIs()                          the numbers of the city are the server's
//   looksRight()                          nothing is cut, blank, or lies over a text: tools/misplaced.h
//   fault("drop G2C_INFO_GETALL")         for the stand-in servers: sandbox/Fault.h
//   sleep(3600)                           the phone sleeps for an hour: the world goes on, the game doesn't
//   gm(1, "10")                           a command of the developer assistant: level 10
//   comeBack()                            logs the lord of the last run in, and puts the notice aside
//   open("Page_Mail")                     any screen by name
//   follow("Function_map_city")           any navigation link
//   fight(101)                            a station of the story, with all generals, the last in reserve
//   wander(30000, 7)                      touches anything for so many frames, by that seed; a raw key on the screen fails,
//                                         and a place where nothing can be touched
//   provoke("no connection")              errors in the log that say so are meant: any other fails the script
//   till("it rains", function() return dry() and "the sky is blue" end)   any condition: its function tells what is missing
//   wait(0.5)  gone("Page_Loading")  text("Txt_name")  shown("Btn_ok")
//
// Waiting ends after 15 seconds, or those given as the last argument.
#include <filesystem>
#include <memory>
#include <optional>
#include <string>

#include "engine/scope.h"
#include "engine/script/stack.h"
#include "tools/Wanderer.h"

namespace script {
class Environment;
}
class Sandbox;
class Window;

class PlayScript {
public:
  PlayScript(const std::filesystem::path& file, Window& window, Sandbox* servers);
  ~PlayScript();

  bool run();  // frame after frame to its end; false: it failed, and why is logged

private:
  Window& window_;
  std::string name_;
  std::unique_ptr<script::Environment> environment_;
  std::optional<std::string> logged_;  // the first error that wasn't meant
  std::optional<Wanderer> wanderer_;
  Scope scope_, fight_;

  void fight(int station);
  bool failed(const char* problem);
  void give(const char* name, std::function<int(lua_State*)> function);
};
