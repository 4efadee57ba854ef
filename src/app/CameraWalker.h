#pragma once
// Moves a camera along a path. If the camera isn't at the start of the path, the camera first flies to the start, in half a
// second.
#include <functional>
#include <optional>

#include "app/PathItemConfig.h"
#include "engine/task.h"

class CameraWalker : public Component {
public:
  using CameraAction = std::function<void()>;

  // Calls `execute` during the flight along the path, path.showModelTime seconds after its start. If the flight is shorter,
  // `execute` isn't called.
  void To(PathItemConfig& path, CameraAction execute, CameraAction finished);
  void Back(glm::vec3 end, float stopTime = 0, CameraAction finished = {});  // flies to `end` and turns towards +z
  void Stop();                                                               // stops at once, without running the callbacks

private:
  std::optional<Task<>> flight_;

  Task<> walk(Ref<PathItemConfig> path, CameraAction execute, CameraAction finished);
  Task<> back(glm::vec3 end, float stopTime, CameraAction finished);
  void lookTowards(glm::vec3 direction, float share);
};
