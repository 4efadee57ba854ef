#pragma once
// Plays the animation clips of a model, which move its parts. When a model is built from its file or copied, the first clip
// starts. The file contains the clips:
//
//   <clip name="walk" seconds="0.9">
//     <swing of="leg_left" turn="28 0 0"/> <swing of="leg_right" turn="-28 0 0"/>
//     <swing of="body" move="0 0.1 0" times="2"/>
//   </clip>
//
// A part swings to both sides of its original position or rotation. `times` is the number of swings per clip, 1 by default. With
// times="0.5", the part moves to one side and back.
//
// The clips of figures have tracks instead of swings.
#include <map>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/node.h"

namespace world {

class Animator : public Behaviour {
public:
  struct Swing {
    std::string of;              // path of the part's node, relative to the model; empty for the model itself
    glm::vec3 turn{0}, move{0};  // largest rotation, in degrees, and largest movement
    float times = 1, start = 0;  // `start`: phase of the swing at the beginning of the clip, 0 to 1
  };
  struct Track {  // moves a node from key to key
    std::string of;
    enum class Change { Position, Rotation, Scale } change;
    bool jumps = false;             // true: keeps the value of each key until the next one, instead of changing evenly
    std::vector<float> times;       // of the keys, in seconds; ascending
    std::vector<glm::vec4> values;  // one for each key; for rotations, a quaternion (x, y, z, w)
  };
  struct Clip {
    std::string name;
    float seconds = 1;
    bool repeat = true;
    std::vector<Swing> swings;
    std::shared_ptr<const std::vector<Track>> tracks;  // shared by all copies of the model; null: none
  };
  void add(Clip clip);
  const std::vector<Clip>& clips() const { return clips_; }
  float length(std::string_view clip) const;  // 0 for an unknown clip

  float speed = 1;  // factor; 0 pauses the clip
  // Starts a clip at the time `from`, in seconds. During the first `fade` seconds of the clip, the parts move from their current
  // positions to those of the clip. If the model has no such clip, only logs a warning.
  void play(std::string_view clip, float from = 0, float fade = 0);
  // Moves the parts to their positions at the clip's current time, even if this component is disabled.
  void show();
  const std::string& playing() const { return playing_; }
  bool ended() const;          // false for clips that repeat
  bool playedThrough() const;  // true once the clip has reached its end, even if it repeats

protected:
  void onUpdate() override;
  void copyFrom(const Component& other) override;

private:
  struct Pose {
    glm::vec3 position, scale;
    glm::quat rotation;
  };
  struct Part : Pose {  // a moved part, with its original position, rotation and scale
    Ref<Node> node;
    Pose atStart;  // when the current clip started
  };
  std::vector<Clip> clips_;
  std::string playing_;
  float passed_ = 0, fade_ = 0;
  std::map<std::string, Part, std::less<>> parts_;
  std::vector<Part*> tracked_;  // the parts of the current clip's tracks; empty until show() has found them

  const Clip* find(std::string_view name) const;
  Part& part(const std::string& path);
  void reset();  // moves all parts to their original positions
  void follow(const std::vector<Track>& tracks, float time);
};

}  // namespace world
