#pragma once
// Runs a Lua script that plays the game as a player would: ./run --play FILE. If a control can't be seen or touched, the script
// fails and saves a screenshot.
//
//   waitFor("Page_LoginNew")              waits until a control is visible; also finds it by its text: waitFor("进入游戏")
//   waitForWords("Txt_story", "黄巾")     waits until the control's text contains these words
//   tap("Page_LoginNew/Btn_enter")        taps a control, by its path or text, as soon as a tap on it counts
//   tap("build_market_PZ")                taps an object in the world
//   look("build_market_PZ")               moves the camera to an object in the world
//   type("刘备")                          types into the field that was tapped last
//   drag("Tran_list", 0, 200)             drags a control 0 points to the right and 200 up
//   wheel("Tran_list", -3)                turns the mouse wheel by 3 notches towards the player
//   press("Back")
//   step("logs in")                       prints a step on the console
//   screenshot("login")                   saves a screenshot in the client's data folder, or at an absolute path
//   seesWhatIs()                          fails if the numbers on the city screen (gold, wood…) differ from the server's data
//   looksRight()                          fails if something is cut or blank, or covers a text: tools/misplaced.h
//   fault("drop G2C_INFO_GETALL")         simulates a fault of the stand-in servers: sandbox/Fault.h
//   sleep(3600)                           simulates that the phone sleeps for an hour
//   gm(1, "10")                           runs a tester's command, here: level 10 (sandbox/gm.cpp)
//   comeBack()                            logs in again with the character of the last run, and closes the notice
//   open("Page_Mail")                     opens any screen by name
//   follow("Function_map_city")           follows any navigation link
//   fight(101)                            starts the battle of story level 101 with all generals
//   wander(30000, 7)                      touches random things for 30000 frames; 7 is the random seed. Fails if the screen
//                                         shows a text key, or if nothing can be touched any more
//   provoke("no connection")              ignores logged errors with this text; any other error fails the script
//   till("connect", function() return not connected() and "no connection" end)   waits until the function returns nil or false
//   wait(0.5)                             waits in game time; with --headless, it runs faster than the servers' clock
//   gone("Page_Loading")  text("Txt_name")  shown("Btn_ok")
//
// Commands that wait for something fail after 15 seconds. Most accept another limit as an additional last argument.
#include <filesystem>
#include <memory>
#include <optional>
#include <string>

#include "engine/scope.h"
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

  bool run();  // runs the script to its end; logs the reason and returns false if it fails

private:
  Window& window_;
  std::string name_;
  std::unique_ptr<script::Environment> environment_;
  std::optional<std::string> logged_;  // first unexpected error in the log
  std::optional<Wanderer> wanderer_;
  Scope scope_, fight_;

  void fight(int station);
  bool failed(const char* problem);
};
