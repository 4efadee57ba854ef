#pragma once
// Turns a text into a link: underlines it, and calls ClickEvent when the player taps it.
#include <functional>
#include <string>
#include <vector>

#include "engine/color.h"
#include "engine/node.h"

class LinkLine : public Behaviour {
public:
  std::function<void()> ClickEvent;

  void RemoveSelf();  // turns the link back into a normal text

protected:
  void onCreate() override;
  void onLateUpdate() override;

private:
  struct Drawn {  // the text's state when it was last underlined
    std::string text;
    Color color;
    glm::vec2 size{0};
    bool operator==(const Drawn&) const = default;
  };
  Drawn drawn_;
  std::vector<Ref<Node>> lines_;
  bool pressed_ = false, removed_ = false;

  void CreateUnderLines();
  void removeLines();
  void press(bool down);
};
