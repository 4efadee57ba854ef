/*
 * Turns a tap on the map into a dialog: the camera's component finds the object that was hit and
 * calls its ItemClick(), which opens the page for that kind of object.
 */
#include "features/exile/map_objects.h"

#include "app/prompt.h"
#include "data/lord.h"
#include "engine/world/collider.h"
#include "stores/ExileMarch.h"
#include "stores/ThuntData.h"
#include "ui/OpenUIManager.h"
#include "ui/UCameraTouch.h"
#include "ui/UIManager.h"

namespace {

void openActions(ExileMapObject& tapped) { MainManager::OpenUI().OpenWith("Page_StateInfo", Ref(tapped)); }

}  // namespace

void ExileArmyCityComponent::ItemClick() { openActions(*this); }

// The ray of a tap can hit the army only through a collider.
void ExileArmyArmyBoxComponent::onCreate() { node().add<world::Collider>().size = glm::vec3(5); }

void ExileArmyArmyBoxComponent::ItemClick() {
  if (isMarching(mState) || mState == EExileArmyState::摸金寻宝驻扎中) openActions(*this);
}

void ExileArmyThuntComponent::ItemClick() {
  auto& hunt = ThuntData::Instance();
  // Stored before the test below, so the tapped treasure is remembered even if the hunt is closed.
  hunt.mVectorOpp = mPos();
  hunt.mCurTreasureUid = mThuntData.TreasureUid;
  if (!lordMisc().InfoThunt.InfoTime.IsOpen) return prompt("incident_200311_04");
  MainManager::OpenUI().OpenWith("Page_ThuntInfo", mThuntData.TreasureUid);
}

void ExileArmyRaycastHitComponent::onCreate() {
  if (auto* touches = node().get<UCameraTouch>()) touches->OnPickItem.add(scope(), &OnItemClick);
}

void ExileArmyRaycastHitComponent::OnItemClick(const world::RayHit& hit) {
  // The ray may hit a child node, so the object is searched for among the parents. Other hits are
  // ignored.
  if (auto* object = hit.node->getInParents<ExileMapObject>()) object->ItemClick();
}
