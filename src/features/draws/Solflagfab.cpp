#include "features/draws/Solflagfab.h"

#include <algorithm>
#include <glm/geometric.hpp>

#include "data/ConfigUtil.h"
#include "data/arms.h"
#include "data/tables/warriors.h"
#include "engine/world/camera.h"
#include "ui/TextColorManager.h"
#include "ui/world_anchor.h"

void Solflagfab::ShowItem(const CardShowInfo& card, double closeTime) {
  _lookTarget = card.model;
  IsNeedPosLerp = closeTime <= 0;
  node().setActive(bool(_lookTarget));
  Txt_Name.say(card.config->Name);
  Txt_Name->setColor(TextColorManager::GetColorByQuality(card.config->Quality));
  Img_profes.show(soldierArm(card.config->Job).icon);
  const auto* stars = closeTime > 0 ? ConfigUtil::mConfigWarriorStarData[card.config->Id] : nullptr;
  stars_.show(stars ? stars->StarLv : 0, stars ? stars->StarLvMax : 0);
  if (closeTime > 0) delay(closeTime, [this] { node().setActive(false); });
  onLateUpdate();
}

// Labels become smaller with the distance from the camera. Temporary labels keep their full size up to a distance of 5 * pace.
void Solflagfab::onLateUpdate() {
  constexpr float pace = 10;  // unit in which the distance to the camera is measured
  const float overHead = IsNeedPosLerp ? 14 : 13;
  const auto* camera = world::Camera::main();
  if (!_lookTarget || !camera) return;
  const auto anchor = _lookTarget->worldPosition() + glm::vec3(0, overHead, 0);
  placeOver(node(), anchor);
  const float paces = glm::distance(camera->node().worldPosition(), anchor) / pace;
  node().setScale(glm::vec3(1 - std::clamp((paces - (IsNeedPosLerp ? 0 : 5)) / 20, 0.f, 1.f)));
}
