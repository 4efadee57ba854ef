#pragma once
// The leg of a march that lies on the shown map, and the army on it.
#include "engine/node.h"
#include "stores/ExileMarch.h"

class ExileArmyArmyBoxComponent;

class ExileArmyMarchLineComponent : public Behaviour {
public:
  void DrawLine(const Node& mapLinePfb, glm::vec3 startPos, glm::vec3 endPos);
  void DrawArmy(const Node& armyPfb, const ExileMarch& march);

  Ref<Node> mArmy;                             // none while it is elsewhere
  Ref<ExileArmyArmyBoxComponent> mArmyBoxCmp;  // of the player's own
  DateTime mDtStart_Total, mDtEnd_Total;       // of the whole march

  void show(const ExileMarch& march) { march_ = march, phase_ = march.phase(); }
  bool shows(const ExileMarch& now) const { return march_ && *march_ == now && phase_ == now.phase(); }

protected:
  void onUpdate() override;

private:
  Ref<Node> mMapLine;
  glm::vec3 mStartPos{0}, mEndPos{0};
  DateTime mDtStart, mDtEnd;  // of this leg
  bool mNeedUpdateArmyPos = false;
  std::optional<ExileMarch> march_;  // as it is drawn,
  EMarchLineType phase_{};           // and in this part of its way

  void UpdataArmyPos();
};
