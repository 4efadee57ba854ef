#pragma once
// What both guides show over every other screen: someone who speaks, above a curtain, or a frame around what is to be tapped.
#include <glm/vec2.hpp>
#include <string>

#include "layouts/guide_page.h"

class GuidePage : public layout::guide_page<> {
protected:
  enum Tip { Above = 1, Below, Left, Right };  // as the tables number them

  void hideAll();
  void say(const std::string& text, const std::string& voice, const std::string& channel);

  // --- the frame. It lets the tap through to what lies below (ui/STClick.h).
  void frame(const Node& control, glm::vec2 size);
  void frameBuilding(int place);
  void frameMiddle();                             // of the screen
  void whenResized(std::function<void()> place);  // in this step, while the frame shows
  void showTip(int tip, const std::string& text);
  Node& target() const { return Img_Click_GuideNeedCheckThroughUI.node(); }

  static void lookAtBuilding(int place);
  void whenThere(std::function<void()> call);  // the camera, which takes a second

  // --- a step's own time: what it began ends with the next step
  Scope step_;
  void later(double seconds, std::function<void()> call);
};
