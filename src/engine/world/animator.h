#pragma once
// Moves the parts of a model. Its clips stand in the model's file; the first one plays by itself:
//
//   <clip name="walk" seconds="0.9">
//     <swing of="leg_left" turn="28 0 0"/> <swing of="leg_right" turn="-28 0 0"/>
//     <swing of="body" move="0 0.1 0" times="2"/>
//   </clip>
//
// A part swings to both sides of where it stands, once in a clip or several times; half a time brings it out and back.
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "engine/node.h"

namespace world {

class Animator : public Behaviour {
public:
  struct Swing {
    std::string of;              // its path below the model; none is the model itself
    glm::vec3 turn{0}, move{0};  // degrees; how far
    float times = 1, start = 0;  // start: the part of a swing that lies behind it when the clip begins
  };
  struct Clip {
    std::string name;
    float seconds = 1;
    bool repeat = true;
    std::vector<Swing> swings;
  };
  void add(Clip clip);
  const std::vector<Clip>& clips() const { return clips_; }
  float length(std::string_view clip) const;  // 0 for an unknown one

  float speed = 1;                                   // 0: it stands still
  void play(std::string_view clip, float from = 0);  // seconds; an unknown one is logged
  void show();                                       // as it is at this moment, also when it is disabled
  const std::string& playing() const { return playing_; }
  bool ended() const;

protected:
  void onUpdate() override;
  void copyFrom(const Component& other) override { clips_ = static_cast<const Animator&>(other).clips_; }

private:
  struct Part {  // where it stands without any clip
    Ref<Node> node;
    glm::vec3 position;
    glm::quat rotation;
  };
  std::vector<Clip> clips_;
  std::string playing_;
  float passed_ = 0;
  std::map<std::string, Part, std::less<>> parts_;

  const Clip* find(std::string_view name) const;
  Part& part(const std::string& path);
};

}  // namespace world
