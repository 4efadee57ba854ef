#pragma once
// Shows the path of a march on the visible map, and the army if it can be seen there now.
#include "engine/node.h"
#include "stores/ExileMarch.h"

class ExileArmyArmyBoxComponent;

class ExileArmyMarchLineComponent : public Behaviour {
public:
  void DrawLine(const Node& mapLinePfb, glm::vec3 startPos, glm::vec3 endPos);
  void DrawArmy(const Node& armyPfb, const ExileMarch& march);

  Ref<Node> mArmy;                             // null if only the path was drawn
  Ref<ExileArmyArmyBoxComponent> mArmyBoxCmp;  // null if `mArmy` is null, or if the army belongs to another player
  DateTime mDtStart_Total, mDtEnd_Total;       // start and end of the whole march, or of the digging for a treasure

  void show(const ExileMarch& march) { march_ = march, phase_ = march.phase(); }
  bool isOutdated() const { return march_ && march_->phase() != phase_; }
  bool shows(const ExileMarch& now) const { return march_ && *march_ == now && phase_ == now.phase(); }

protected:
  void onUpdate() override;

private:
  Ref<Node> mMapLine;
  glm::vec3 mStartPos{0}, mEndPos{0};
  DateTime mDtStart, mDtEnd;  // start and end of the army's movement on this map
  bool mNeedUpdateArmyPos = false;
  std::optional<ExileMarch> march_;  // the march's data when it was last drawn
  EMarchLineType phase_{};           // the march's phase when it was last drawn

  void UpdataArmyPos();
};
