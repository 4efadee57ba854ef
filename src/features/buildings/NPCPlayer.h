#pragma once
// A figure of the city scenes that walks along a path, turns back or begins again at its end, and stands still now and
// then. The path is an object of the scene with the points "p1", "p2", ...
#include <string>
#include <vector>

#include "engine/node.h"

enum class PathDir { Foward, Counter };
enum class LooType { Circle, Return };
enum class MoveType { Line, RangeStop };

class NPCPlayer : public Behaviour {
public:
  // --- set by the scene
  int StartPosNum = 1;  // the point that it walks to first
  PathDir gDir = PathDir::Foward;
  float moveSpeed = 1;  // in a second
  LooType loopType = LooType::Return;
  MoveType moveType = MoveType::Line;  // RangeStop: it may stop at a point
  std::string pathName, moveAnimationName = "run";
  int stopLv = 0;  // how often it stops, of a hundred points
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
  glm::vec3 posCache{0};  // where it set out for the point

  void GoRun();
  void GoWait();
  void AddNextPos();
  void setOut();
  void walk();
  void play(const std::string& animation);
};
