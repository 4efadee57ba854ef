#pragma once
// Figure in a city scene that walks along a path and can stop at the path's points. At the end, the figure turns back or begins
// the path again. The path is an object of the scene with the children "p1", "p2", ...
#include <string>
#include <vector>

#include "engine/node.h"

enum class PathDir { Foward, Counter };
enum class LooType { Circle, Return };
enum class MoveType { Line, RangeStop };

class NPCPlayer : public Behaviour {
public:
  // --- set in the scene's file
  int StartPosNum = 1;  // number of the point to which the figure walks first; 1: "p1"
  PathDir gDir = PathDir::Foward;
  float moveSpeed = 1;  // distance per second
  LooType loopType = LooType::Return;
  MoveType moveType = MoveType::Line;  // RangeStop: the figure sometimes stops at a point
  std::string pathName, moveAnimationName = "run";
  int stopLv = 0;  // chance to stop at a point, in percent
  float stopMinTime = 2, stopMaxTime = 5;

protected:
  void onStart() override;
  void onEnable() override;
  void onUpdate() override;
  void copyFrom(const Component& other) override;

private:
  std::vector<glm::vec3> path;
  int pathIndex = 0;
  PathDir dir = PathDir::Foward;
  bool waiting = false;
  glm::vec3 posCache{0};  // position from which the figure walks to the next point

  void GoRun();
  void GoWait();
  void AddNextPos();
  void setOut();
  void walk();
  void play(const std::string& animation);
};
