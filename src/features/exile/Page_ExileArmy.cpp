/*
 * Draws labels over the objects of the exile map and an arrow that leads home. onRefresh takes the
 * bases, marches and treasures from ExileArmyManager and builds three lists of labels; later
 * events redraw only names or treasures. Every frame, onLateUpdate moves the labels to their
 * objects on the screen and then places the arrow. Labels of bases and treasures keep a fixed
 * anchor, whereas those of armies read the moving node again.
 */
#include "features/exile/Page_ExileArmy.h"

#include <glm/common.hpp>
#include <glm/geometric.hpp>

#include "app/DispatcherName.h"
#include "app/UCamera.h"
#include "data/lord.h"
#include "data/number_texts.h"
#include "data/player_news.h"
#include "engine/display.h"
#include "engine/rotation.h"
#include "engine/world/camera.h"
#include "features/exile/ExileArmyManager.h"
#include "features/exile/hunt_looks.h"
#include "features/exile/map_objects.h"
#include "handlers/Exile.h"
#include "handlers/Thunt.h"
#include "stores/ExileArmyData.h"
#include "stores/ThuntData.h"
#include "ui/HidesCoveredParts.h"
#include "ui/TextColorManager.h"
#include "ui/world_anchor.h"

static const Screen<Page_ExileArmy> screen;

using namespace huntLooks;

namespace {

// Objects without a "Pos_GUI" node get their label at their own position.
glm::vec3 labelPlace(const Node& object) {
  const auto* anchor = object.child("Pos_GUI");
  return (anchor ? anchor : &object)->worldPosition();
}

void goHome() {
  const ExileMap home = ExileArmyData::Instance().mSelfExileIndex();
  // The jump fails if the base can't be reached on the current map; then the home map is requested
  // instead.
  if (!MainManager::ExileArmy().JumpToMyCity()) GameMsgHandler::SendExile_MapInfo(home.StateId, home.MapIndex);
}

}  // namespace

void SolExileArmyStateName::InitData(const ExileArmyCityComponent& base) {
  const auto& owner = *base.mExileInfo;
  anchor_ = labelPlace(base.node());
  // Bases and treasures share one row template: a base hides the country, a treasure hides the
  // level.
  Img_Country.setActive(false);
  Txt_BuildName->setPlain(owner.Name);
  Txt_BuildName->setColor(TextColorManager::GetColorByIndex(ExileArmyData::IsSelf(owner)        ? textColor::white
                                                            : ExileArmyData::IsSameGuide(owner) ? textColor::green
                                                                                                : textColor::red));
  Txt_BuildLevel.show(owner.Level);
}

void SolExileArmyStateName::InitData(const ExileArmyThuntComponent& object) {
  // uses the latest data, because the treasure may have a new owner
  const auto* latest = ThuntData::Instance().mDictTreasure.find(object.mThuntData.TreasureUid);
  const auto& treasure = latest ? *latest : object.mThuntData;
  anchor_ = labelPlace(object.node());
  Img_LevelBg.setActive(false);
  showCountry(Img_Country, treasure.SeizeCountryId);
  showGrade(Txt_BuildName, treasure.Level);
}

void SolExileArmyStateName::OnLoadedUIObj() { node().add<HidesCoveredParts>(); }

void SolExileArmyStateName::follow() { placeOver(node(), anchor_); }

void SolExileArmyLineInfo::OnLoadedUIObj() { node().add<HidesCoveredParts>(); }

void SolExileArmyLineInfo::follow() {
  // Hides the background and not the row, so that follow() can bring the label back when the army
  // becomes visible again.
  NameBg.setActive(mCmp && mCmp->mArmy->active());
  if (!NameBg->activeSelf()) return;
  placeOver(node(), labelPlace(*mCmp->mArmy));
  // Uses the times of the whole march and not those of the walk on this map, so the bar also
  // counts the part on the other map.
  Img_Progress->setFill(float(shareDone(mCmp->mDtStart_Total, mCmp->mDtEnd_Total)));
  Txt_Time.show(UIDataManager::GetExpendableTime(secondsUntil(mCmp->mDtEnd_Total), false, TimeState::DD_HH_MM_SS, true));
}

void Page_ExileArmy::OnLoadedUIObj() {
  Tran_cityLocation.setActive(false);
  setOnClick(goHome, Btn_CityLocation);
  for (const auto* event : {DispatcherName::Exile_Thunt_RemoveThunt, DispatcherName::Exile_Thunt_RefreshThuntInfo})
    listen(event, [this] { showTreasures(); });
  listen<LordChanged>([this] {
    // The colours of the names depend on the clan, so other changes of the player's data need no
    // redraw.
    if (clan_ != lord().GuildUid) showNames();
  });
}

void Page_ExileArmy::showNames() {
  clan_ = lord().GuildUid;
  mSolNameList.show(bases_, [&](SolExileArmyStateName& label, const auto& entry) { label.InitData(*entry); });
}

void Page_ExileArmy::onRefresh(const Payload&) {
  const auto& map = MainManager::ExileArmy();
  bases_ = map.mStateList;
  // InitData dereferences mExileInfo, so bases without an owner must be removed before the names
  // are drawn.
  std::erase_if(bases_, [](const auto& base) { return !base || !base->mExileInfo; });
  showNames();

  std::vector<Ref<ExileArmyMarchLineComponent>> lines;
  for (const auto& [uid, line] : map.mMarchLine)
    if (line && line->mArmy) lines.push_back(line);
  mSolLineInfoList.show(lines, [&](SolExileArmyLineInfo& label, const auto& entry) { label.mCmp = entry; });
  showTreasures();
}

void Page_ExileArmy::showTreasures() {
  const auto& treasures = MainManager::ExileArmy().mListThuntObj;
  mSolThuntList.show(treasures, [&](SolExileArmyStateName& label, const auto& entry) { label.InitData(*entry); });
}

void Page_ExileArmy::onLateUpdate() {
  // showHomeArrow dereferences the main camera and relies on this check.
  if (!isShowUILoaded() || !world::Camera::main()) return;
  const auto follow = [](auto& label) { label.follow(); };
  mSolNameList.each(follow);
  mSolThuntList.each(follow);
  mSolLineInfoList.each(follow);
  showHomeArrow();
}

// Shows an arrow to the player's base or, on other maps, to the entry gate. Hides the arrow while the base is visible.
void Page_ExileArmy::showHomeArrow() {
  const auto& camera = *world::Camera::main();
  const auto* rig = camera.node().get<UCamera>();
  const auto& data = ExileArmyData::Instance();
  const auto target = data.IsSelfMap() ? data.GetSelfPos() : data.mVectorOppEntry - glm::vec3(3, 0, 0);
  const auto seen = camera.worldToViewport(target);
  // Viewport coordinates run from 0 to 1, and z is positive in front of the camera. The limits at
  // the right and top are tighter: a base at x = 0.97 counts as out of sight. On other maps the
  // arrow stays even if the gate is visible.
  const bool inSight = data.IsSelfMap() && seen.z > 0 && seen.x > 0 && seen.x < 0.95f && seen.y > 0 && seen.y < 0.9f;
  // Without a rig the arrow is hidden and the method ends in the next line, so the code below may
  // use rig.
  Tran_cityLocation.setActive(rig && !inSight);
  if (!Tran_cityLocation->activeSelf()) return;

  constexpr float near = 5;
  const auto way = target - rig->LookAt;
  // Turns a direction on the ground into one on the screen: +x gives 0 degrees, +z gives 90.
  Btn_CityLocation.node().setRotation(rotation::fromDegrees({0, 0, glm::degrees(std::atan2(way.z, way.x))}));
  const float distance = glm::length(way);
  // Picks a point on the way to the target. At distance 20 the share is 5 / 20 + 0.2 = 0.45, which
  // is 9 units from LookAt; at distance 6 it would exceed 1 and is capped at the target. Distances
  // up to 5 use the target directly, which also avoids a division by zero.
  const auto place = distance > near ? rig->LookAt + way * std::min(near / distance + 0.2f, 1.f) : target;
  // Keeps the arrow in the middle of the screen: a point at (0.9, 0.5) moves to (0.8, 0.5).
  const auto inView = glm::clamp(glm::vec2(camera.worldToViewport(place)), glm::vec2(0.2f, 0.3f), glm::vec2(0.8f, 0.7f));
  std::vector<glm::vec3> bases;
  for (const auto& base : MainManager::ExileArmy().mStateList)
    if (base && base->mExileInfo) bases.push_back(base->mPos());
  moveTo(*Tran_cityLocation, movedAwayFrom(bases, display().toWorld(camera.viewportToScreen({inView, 0}))));
}
