#pragma once
// Base class of both guide screens, which lie over all others. Shows a person who speaks, or a frame around a control that
// the player should tap.
#include <glm/vec2.hpp>
#include <string>

#include "layouts/guide_page.h"

class GuidePage : public layout::guide_page<> {
protected:
  enum Tip { Above = 1, Below, Left, Right };  // position of the text beside the frame. The tables use these numbers

  void hideAll();
  void say(const std::string& text, const std::string& voice, const std::string& channel);

  // --- frame. Taps go through it to the control below (ui/STClick.h).
  void frame(const Node& control, glm::vec2 size);
  void frameBuilding(int place);
  void frameMiddle();  // frames the middle of the screen
  // Calls `place` each time the window is resized, as long as this step's frame is visible.
  void whenResized(std::function<void()> place);
  void showTip(int tip, const std::string& text);
  Node& target() const { return Img_Click_GuideNeedCheckThroughUI.node(); }

  static void lookAtBuilding(int place);
  void whenThere(std::function<void()> call);  // calls `call` after a second, when the camera has arrived. Blocks taps until then

  // --- timers of a step. They end with the next step.
  Scope step_;
  void later(double seconds, std::function<void()> call);
};
