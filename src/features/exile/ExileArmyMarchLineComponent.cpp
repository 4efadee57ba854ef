/*
 * Draws one march: first its path, then an army that may walk along it. DrawLine must run before
 * DrawArmy, which takes the end points and the rotation from it. While the army walks here,
 * onUpdate moves it by the clock.
 */
#include "features/exile/ExileArmyMarchLineComponent.h"

#include <glm/common.hpp>

#include "engine/world/animator.h"
#include "features/exile/ExileArmyMapLine.h"
#include "features/exile/map_objects.h"
#include "stores/ExileArmyData.h"

void ExileArmyMarchLineComponent::DrawLine(const Node& mapLinePfb, glm::vec3 startPos, glm::vec3 endPos) {
  mStartPos = startPos;
  mEndPos = endPos;
  mMapLine = mapLinePfb.copy(node());
  mMapLine->add<ExileArmyMapLine>().SetLine(startPos, endPos);
}

void ExileArmyMarchLineComponent::DrawArmy(const Node& armyPfb, const ExileMarch& march) {
  using enum EMarchLineType;
  const bool own = march.kind == EMapLineType::队伍出征;
  const auto phase = march.phase();
  mDtStart_Total = march.DtStart;
  mDtEnd_Total = march.DtEnd;

  mArmy = armyPfb.copy(node());
  mArmy->name = "Army_" + std::to_string(march.uid);
  mArmy->setScale(glm::vec3(0.5f));
  mArmy->setRotation(mMapLine->rotation());
  const bool holdsTreasure = own && march.state == EExileArmyState::摸金寻宝驻扎中;
  constexpr glm::vec3 beside{-2.8f, 0, -3.8f};  // beside the treasure, so that the player can tap the army and the treasure
  // Default place for an army that doesn't walk. For a walking one, UpdataArmyPos replaces it at
  // the end of this method.
  mArmy->setPosition(holdsTreasure ? mEndPos + beside : mEndPos);
  // The player's own army is hidden while it fights; another army is hidden while it still waits
  // on its starting map.
  mArmy->setActive(own ? march.state != EExileArmyState::进攻战斗中 : phase != 起点地图等待);
  if (own) {
    mArmyBoxCmp = mArmy->add<ExileArmyArmyBoxComponent>();
    mArmyBoxCmp->mArmyUid = march.uid;
    mArmyBoxCmp->mState = march.state;
  }

  // Calculates when the army walks on the visible map: during the first part of the march if the march starts on this map,
  // otherwise during the last part.
  mNeedUpdateArmyPos = phase == 起点地图行军 || phase == 终点地图行军;
  if (!mNeedUpdateArmyPos) return;
  mArmy->visit([](Node& soldier) {
    if (auto* animator = soldier.get<world::Animator>(); animator && animator->length("run") > 0) animator->play("run");
  });
  using ExileArmyTool::ToCLS_Vector2;
  const int seconds = ExileArmyData::Exile同地图距离所需秒数(ToCLS_Vector2(mStartPos), ToCLS_Vector2(mEndPos));
  // With a share of 0.5 and 60 seconds for the whole path, the leg lasts 30 seconds. On the
  // destination map the walk then starts 30 seconds before DtEnd.
  const auto leg = TimeSpan::FromSeconds(march.timeShare() * float(seconds));
  mDtStart = phase == 起点地图行军 ? march.DtStart : march.DtEnd - leg;
  mDtEnd = mDtStart + leg;
  UpdataArmyPos();
}

void ExileArmyMarchLineComponent::onUpdate() {
  if (mNeedUpdateArmyPos) UpdataArmyPos();
}

void ExileArmyMarchLineComponent::UpdataArmyPos() {
  const double done = shareDone(mDtStart, mDtEnd);
  mArmy->setPosition(glm::mix(mStartPos, mEndPos, float(done)));
  // Cleared after the position is set, so the update that reaches 1 still moves the army.
  mNeedUpdateArmyPos = done < 1;
}
