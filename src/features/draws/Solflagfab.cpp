#include "features/draws/Solflagfab.h"

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/tables/warriors.h"
#include "resources/LoadSpriteManager.h"
#include "ui/TextColorManager.h"
#include "ui/warrior_looks.h"
#include "ui/world_anchor.h"

void Solflagfab::ShowItem(const CardShowInfo& card, double closeTime) {
  _lookTarget = card.model;
  node().setActive(bool(_lookTarget));
  Txt_Name->setText(LanguageManager::GetTextByKey(card.config->Name));
  Txt_Name->setColor(TextColorManager::GetColorByQuality(card.config->Quality));
  MainManager::LoadSprite().setImageSprite(*Img_profes, soldiersSmallIcon(card.config->Job));
  const auto* stars = closeTime > 0 ? ConfigUtil::mConfigWarriorStarData[card.config->Id] : nullptr;
  stars_.show(stars ? stars->StarLvMax : 0, [&](SolTrivaldWarriorStars& star, int index) { star.Img_star.setActive(index < stars->StarLv); });
  if (closeTime > 0) delay(closeTime, [this] { node().setActive(false); });
  onLateUpdate();
}

void Solflagfab::onLateUpdate() {
  constexpr float overHead = 13;
  if (_lookTarget) placeOver(node(), _lookTarget->worldPosition() + glm::vec3(0, overHead, 0));
}
