#pragma once
// Makes a text a link: underlined in its own colour, and to be tapped.
#include <functional>
#include <string>
#include <vector>

#include "engine/color.h"
#include "engine/node.h"

class LinkLine : public Behaviour {
public:
  std::function<void()> ClickEvent;

  void RemoveSelf();  // an ordinary text again

protected:
  void onCreate() override;
  void onLateUpdate() override;

private:
  struct Drawn {  // what the lines were drawn for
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
