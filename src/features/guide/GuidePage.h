#pragma once
// Base class of Page_NewbieGuide and Page_SystemGuide. Shows an adviser with a text, or a frame around the control or building
// that the player should tap.
#include <glm/vec2.hpp>
#include <string>

#include "layouts/guide_page.h"

class GuidePage : public layout::guide_page<> {
protected:
  enum Tip { Above = 1, Below, Left, Right };  // side of the frame on which the text appears (ConfigGuide::Arrows)

  void hideAll();
  void say(const std::string& text, const std::string& voice, const std::string& channel);
  bool isSeen() const;  // false if a tap that ends now began before the current text appeared

  // --- the frame. Taps pass through it to the control or building behind it (ui/STClick.h).
  void frame(const Node& control, glm::vec2 size);
  void frameBuilding(int place);
  void frameMiddle();  // frames the middle of the screen
  // Calls `place` each time the window is resized, as long as this step's frame is visible.
  void whenResized(std::function<void()> place);
  void showTip(int tip, const std::string& text);
  Node& target() const { return Img_Click_GuideNeedCheckThroughUI.node(); }

  static void lookAtBuilding(int place);
  void afterCameraMove(std::function<void()> call);  // blocks taps, waits one second for the camera to move, then calls `call`

  // --- timers of the current step. They are cancelled when the next step begins.
  Scope step_;
  void later(double seconds, std::function<void()> call);

private:
  double saidAt_ = 0;  // when the current text appeared
};
