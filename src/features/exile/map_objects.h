#pragma once
// Objects on an exile map that can be tapped: slots for bases, the player's armies, and treasures.
#include <optional>

#include "engine/node.h"
#include "engine/world/ray.h"
#include "protocol/world/Exile.h"

class ExileMapObject : public Component {
public:
  virtual void ItemClick() = 0;
  glm::vec3 mPos() const { return node().worldPosition(); }
};

class ExileArmyCityComponent : public ExileMapObject {
public:
  int mIndex = 0;                                 // slot number
  std::optional<CLS_ExileInfoSimple> mExileInfo;  // owner of the base; empty if the slot is free

  void ItemClick() override;
};

class ExileArmyArmyBoxComponent : public ExileMapObject {
public:
  std::int64_t mArmyUid = 0;
  EExileArmyState mState{};

  void ItemClick() override;

protected:
  void onCreate() override;
};

class ExileArmyThuntComponent : public ExileMapObject {
public:
  CLS_ThuntInfoTreasure mThuntData;

  void SetData(const CLS_ThuntInfoTreasure& data) { mThuntData = data; }
  void ItemClick() override;
};

// Component of the camera. Calls ItemClick() of the object that the player has tapped.
class ExileArmyRaycastHitComponent : public Component {
protected:
  void onCreate() override;

private:
  static void OnItemClick(const world::RayHit& hit);
};
