#pragma once
// Flies its object along paths. From afar it first gets to the beginning of a path, in half a second.
#include <functional>
#include <optional>

#include "app/PathItemConfig.h"
#include "engine/task.h"

class CameraWalker : public Component {
public:
  using CameraAction = std::function<void()>;

  void To(PathItemConfig& path, CameraAction execute, CameraAction finished);  // `execute`: at its showModelTime
  void Back(glm::vec3 end, float stopTime = 0, CameraAction finished = {});    // to a point, then forward is the world's
  void Stop();                                                                 // at once, and without the actions

private:
  std::optional<Task<>> flight_;

  Task<> walk(Ref<PathItemConfig> path, CameraAction execute, CameraAction finished);
  Task<> back(glm::vec3 end, float stopTime, CameraAction finished);
  void lookTowards(glm::vec3 direction, float share);
};
