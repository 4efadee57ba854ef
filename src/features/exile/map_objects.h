#pragma once
// What can be tapped on an exile map: the slot of a base, an army of the player's, a treasure.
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
  int mIndex = 0;                                 // its slot
  std::optional<CLS_ExileInfoSimple> mExileInfo;  // who lives there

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

// Beside the camera: hands a tap to the object that it hit.
class ExileArmyRaycastHitComponent : public Component {
protected:
  void onCreate() override;

private:
  static void OnItemClick(const world::RayHit& hit);
};
