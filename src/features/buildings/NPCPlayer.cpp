/*
 * Moves a figure from point to point along a path read once at the start. The figure is either
 * walking or waiting: onUpdate() walks until the target is reached, then either waits or picks the
 * next point, and a timer ends the wait through GoRun(). Each new leg calls setOut(), because
 * walk() works out the height from the leg's starting position. Without points, the figure stays
 * where it is.
 */
#include "features/buildings/NPCPlayer.h"

#include <algorithm>
#include <cmath>
#include <glm/geometric.hpp>

#include "app/ground_plane.h"
#include "app/random.h"
#include "engine/engine.h"
#include "engine/world/animator.h"
#include "engine/world/authored.h"

// Links the names in the scene's file to the fields. The strings, including the spelling "Foward",
// must match the file.
static const world::Authored<NPCPlayer> authored{
    "NPCPlayer",
    {{"StartPosNum", &NPCPlayer::StartPosNum},
     {"gDir", &NPCPlayer::gDir, {{"Foward", PathDir::Foward}, {"Counter", PathDir::Counter}}},
     {"moveSpeed", &NPCPlayer::moveSpeed},
     {"loopType", &NPCPlayer::loopType, {{"Circle", LooType::Circle}, {"Return", LooType::Return}}},
     {"moveType", &NPCPlayer::moveType, {{"Line", MoveType::Line}, {"RangeStop", MoveType::RangeStop}}},
     {"pathName", &NPCPlayer::pathName},
     {"moveAnimationName", &NPCPlayer::moveAnimationName},
     {"stopLv", &NPCPlayer::stopLv},
     {"stopMinTime", &NPCPlayer::stopMinTime},
     {"stopMaxTime", &NPCPlayer::stopMaxTime}}};

namespace {

constexpr float reached = 0.2f;  // horizontal distance at which a point counts as reached

}  // namespace

void NPCPlayer::onStart() {
  // The points should be numbered without gaps, because the search stops at the number of
  // children: with "p1", "p3" and "p4", it ends at 3 and "p4" is left out.
  if (const auto* points = engine().activeScene().findDeep(pathName))
    for (std::size_t n = 1; n <= points->children().size(); ++n)
      if (const auto* point = points->child("p" + std::to_string(n))) path.push_back(point->worldPosition());
  if (path.empty()) return;
  dir = gDir;
  // StartPosNum counts from 1 and is limited to the path: with four points, 3 gives index 2, 0
  // gives index 0 and 9 gives index 3.
  pathIndex = std::clamp(StartPosNum - 1, 0, int(path.size()) - 1);
  GoRun();
}

void NPCPlayer::onEnable() {
  // A waiting figure keeps its idle animation; GoRun() starts the walk when the timer ends.
  if (!path.empty() && !waiting) play(moveAnimationName);
}

void NPCPlayer::GoRun() {
  waiting = false;
  play(moveAnimationName);
  setOut();
  // After a wait, the figure still stands at the point it reached. Without this step, onUpdate()
  // would count the point as reached again and could stop there once more.
  if (Util::DistanceNoY(node().worldPosition(), path[std::size_t(pathIndex)]) <= reached) AddNextPos();
}

void NPCPlayer::GoWait() {
  waiting = true;
  play("idle");
  engine().scheduler.after(scope(), Util::Random(stopMinTime, stopMaxTime), [this] { GoRun(); });
}

void NPCPlayer::onUpdate() {
  if (path.empty() || waiting) return;
  if (Util::DistanceNoY(node().worldPosition(), path[std::size_t(pathIndex)]) > reached) return walk();
  // The target stays the same during a wait; GoRun() moves on to the next one.
  if (moveType == MoveType::RangeStop && Util::Random(0, 100) < stopLv) GoWait();
  else AddNextPos();
}

void NPCPlayer::AddNextPos() {
  const int last = int(path.size()) - 1;
  const int end = dir == PathDir::Foward ? last : 0;
  // Example with four points, walking Foward at index 3: Return turns round and goes to index 2,
  // Circle goes to index 0. Walking Counter at index 0, Circle goes to index 3. With a single
  // point, the index stays 0.
  if (pathIndex == end && last > 0) {
    if (loopType == LooType::Return) {
      dir = dir == PathDir::Foward ? PathDir::Counter : PathDir::Foward;
      pathIndex += dir == PathDir::Foward ? 1 : -1;
    } else {
      pathIndex = last - end;
    }
  } else if (pathIndex != end) {
    pathIndex += dir == PathDir::Foward ? 1 : -1;
  }
  setOut();
}

void NPCPlayer::setOut() { posCache = node().worldPosition(); }

// Moves the figure towards the next point of the path. The figure's height changes evenly between two points.
void NPCPlayer::walk() {
  const glm::vec3 target = path[std::size_t(pathIndex)], here = node().worldPosition();
  const float whole = glm::distance(posCache, target), left = glm::distance(here, target),
              level = Util::DistanceNoY(here, target);
  // The target is taken at the figure's own height, so that it turns without tilting.
  Util::LookTarget(node(), {target.x, here.y, target.z});
  float step = moveSpeed * float(engine().deltaTime());
  // Halves a step that would overshoot: a step of 1 with 0.3 left becomes 0.5, then 0.25. Six
  // halvings at most.
  for (int i = 0; i < 6 && step > level; ++i) step /= 2;
  glm::vec3 next = here + node().worldRotation() * glm::vec3(0, 0, step);
  // The height follows the share of the leg already covered: with 4 of 10 left, it is 0.6 of the
  // way from the start's height to the target's. A leg of length 0 takes the target's height.
  next.y = std::lerp(posCache.y, target.y, whole > 0 ? std::clamp((whole - left) / whole, 0.0f, 1.0f) : 1.0f);
  node().setWorldPosition(next);
}

void NPCPlayer::play(const std::string& animation) {
  if (auto* anima = node().get<world::Animator>()) anima->play(animation);
}

// Copies only the fields set in the scene's file; the path and the walking state come from the
// copy's own onStart(). A new scene field must be added here and in `authored`. `other` must be an
// NPCPlayer, because the cast isn't checked.
void NPCPlayer::copyFrom(const Component& other) {
  const auto& from = static_cast<const NPCPlayer&>(other);
  StartPosNum = from.StartPosNum;
  gDir = from.gDir;
  moveSpeed = from.moveSpeed;
  loopType = from.loopType;
  moveType = from.moveType;
  pathName = from.pathName;
  moveAnimationName = from.moveAnimationName;
  stopLv = from.stopLv;
  stopMinTime = from.stopMinTime;
  stopMaxTime = from.stopMaxTime;
}
