/*
 * Requests an exile map, builds it from config tables and server data, and moves the camera over
 * it. A request keeps its follow-up action in mLoadFinishCallback; when the answer arrives, the
 * scene is loaded, or the action runs at once if the scene is ready. InitState() must run before
 * RefreshInfo(), because treasures and fight effects are attached to the tiles and bases that it
 * creates. Listeners for an open scene live in shown_, those for a pending request in entering_.
 */
#include "features/exile/ExileArmyManager.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/GameSceneManager.h"
#include "app/MessageDispatcher.h"
#include "app/UCamera.h"
#include "app/prompt.h"
#include "battle/control/BattleManager.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/building_types.h"
#include "data/tables/lord.h"
#include "data/tables/world.h"
#include "data/unlocks.h"
#include "engine/display.h"
#include "engine/engine.h"
#include "engine/split.h"
#include "engine/world/camera.h"
#include "features/exile/ExileArmyPfb.h"
#include "features/exile/map_objects.h"
#include "handlers/Exile.h"
#include "handlers/Thunt.h"
#include "net/Refused.h"
#include "net/current_request.h"
#include "protocol/EProtocolResult.h"
#include "resources/MusicManager.h"
#include "resources/ResourcesPreload.h"
#include "resources/sound_keys.h"
#include "stores/ExileArmyData.h"
#include "stores/ThuntData.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

using namespace ExileArmyTool;

ExileArmyManager& MainManager::ExileArmy() { return ExileArmyManager::Instance(); }

namespace {

constexpr int MAP_SIDE = 20, MAP_W = 3, MAP_PRE_NUM = 9, MAP_BOUNDARY_PRE_NUM = 26;

ExileArmyData& data() { return ExileArmyData::Instance(); }

// Tiles are numbered row by row, with tile 4 at the origin. Tile 5 gives 5 % 3 - 1 = 1 and 5 / 3 -
// 1 = 0, so its middle is (20, 0, 0).
glm::vec3 middleOfTile(int tile) { return {(tile % MAP_W - 1) * MAP_SIDE, 0, (tile / MAP_W - 1) * MAP_SIDE}; }

// Parses terrain numbers such as "3|7|1". Replaces invalid numbers with 1.
std::vector<int> terrains(std::string_view list) {
  auto kinds = splitInts(list, '|');
  std::ranges::replace_if(kinds, [](int kind) { return kind < 1 || kind > MAP_PRE_NUM; }, 1);
  return kinds;
}

// The result has nine entries in any case: a short list is filled up with terrain 1, a longer one
// is cut. InitState() and placeOf() both use it and therefore count slots over the same tiles.
std::vector<int> tilesOf(const ConfigArmyMap* map) {
  auto tiles = terrains(map ? std::string_view(map->CityArea) : "");
  tiles.resize(MAP_PRE_NUM, 1);
  return tiles;
}

void destroyAll(std::vector<Ref<Node>>& objects) {
  for (const auto& object : std::exchange(objects, {}))
    if (object) object->destroy();
}

}  // namespace

// --- opening the scene --------------------------------------------------------------------------------------------------

bool ExileArmyManager::canEnter() { return UserDataManagerClient::GetBuildingLevel(EBuildingType::要塞) >= 1; }

// If no further army can march, the player learns it now. He can still prepare the line-up, because an army may return meanwhile.
void ExileArmyManager::lineUp(ETeamType march) {
  warnIfNoArmyIsFree();
  MainManager::OpenUI().OpenPreBattle(march);
}

void ExileArmyManager::warnIfNoArmyIsFree() {
  const auto* privileges = UIDataManager::GetVipPrivilege();
  const auto armies = std::ssize(ExileArmyData::Instance().armies());
  // The limit counts as reached at equality: with ArmyAtkNum 3, the message appears once three
  // armies are away.
  if (privileges && armies >= privileges->ArmyAtkNum)
    prompt(LanguageManager::GetResultTextByKey(EProtocolResult::流亡军出征队伍达到上限));
}

bool ExileArmyManager::checkMove() {
  using enum EProtocolResult;
  const bool armiesAway = !data().armies().empty();
  if (canEnter() && !armiesAway) return true;
  // If both reasons apply, the player is told about the marching armies and not about the missing
  // fort.
  prompt(LanguageManager::GetResultTextByKey(armiesAway ? 流亡军出征中不能迁移 : 尚未建造要塞));
  return false;
}

// Ending entering_ drops the wait for an earlier request, so only the newest one continues. Then
// either the event runs `go`, or a refusal of this Answer discards mLoadFinishCallback; refusals
// of other requests are ignored.
template <class Answer>
void ExileArmyManager::afterAnswer(std::string_view event, Action go) {
  entering_.end();
  MessageDispatcher::AddListener(entering_, event, [this, go = std::move(go)](const Message&) {
    // Must come before `go`, which may start a new wait in entering_, as the second attempt in
    // goToTreasure() does. Ending the scope afterwards would cancel that wait.
    entering_.end();
    go();
  });
  MessageDispatcher::AddListener(entering_, MessageDispatcher::EventOf<Refused>(), [this](const Message& event) {
    if (!event.get<Refused>()->of<Answer>()) return;
    entering_.end();
    mLoadFinishCallback = {};
  });
}

void ExileArmyManager::EnterExileAfterMsgRecive(int StateId, int MapIndex, Action entered) {
  if (!canEnter()) return prompt("LiuWangJun_tips1");
  // Stored before the request is sent, because EnterExileArmyScene() takes the action from here.
  mLoadFinishCallback = std::move(entered);
  afterAnswer<G2C_Exile_MapInfo>(DispatcherName::Exile_EnterExileAfterMsgRecive, [this] { EnterExileArmyScene(); });
  GameMsgHandler::SendExile_MapInfo(StateId, MapIndex);
}

void ExileArmyManager::EnterExileAfterMsgRecive(const CLS_ExileIndex& index, Action entered) {
  EnterExileAfterMsgRecive(index.StateId, MapNum(index), std::move(entered));
}

void ExileArmyManager::goToTreasure(std::int64_t TreasureUid) {
  // Returns false if the client knows no map for the treasure. It is tried at most twice, with the
  // present list and after the server's answer, so an unknown uid ends in a message and not in
  // endless requests.
  const auto go = [this, TreasureUid] {
    const auto* map = ThuntData::Instance().GetArmyMapCfg(TreasureUid);
    if (map) EnterExileAfterMsgRecive(map->State, map->Num, [this, TreasureUid] { JumpToThunt(TreasureUid); });
    return map != nullptr;
  };
  if (go()) return;
  // the treasure may be newer than the client's list, so request the list again
  afterAnswer<G2C_Thunt_Info>(MessageDispatcher::EventOf<G2C_Thunt_Info>(), [go] {
    if (!go()) prompt("MoJin_newtips1");
  });
  GameMsgHandler::Send_Thunt_Info();
}

void ExileArmyManager::loadResources() {
  using namespace ExileArmyPfb;
  auto& preload = MainManager::ResLoad();
  preload.addSounds(UIResidentSound::all);
  preload.AddLoadFilesList(BundleType::PREFABS, {Arrow_Plane_Red, Arrow_Plane_Blue, Arrow_Plane_Green});
  preload.AddLoadFile(BundleType::ACTOR, Army);
  preload.AddLoadFile(BundleType::EFFECT, Army_Att);
}

void ExileArmyManager::EnterExileArmyScene() {
  // A match has begun since the map was requested.
  if (BattleManager::Instance && MainManager::Scene().IsBattle()) return MainManager::Goto().ResetGoto();
  const auto arrive = [this] {
    MainManager::OpenUI().OpenCityUIAfterCloseAll();
    // The member is emptied before the call, so the action runs once and may itself store a new
    // one for another map.
    if (const auto entered = std::exchange(mLoadFinishCallback, {})) entered();
    MessageDispatcher::SendMessage(DispatcherName::SceneSwitchEvent);
  };
  // Init() sets mCache and LeaveScene() clears it, so it tells whether the scene is ready. During
  // loading nothing is lost by returning: the load's own handler calls `arrive`, which takes the
  // action stored last.
  if (MainManager::Scene().IsExileArmy()) return mCache ? arrive() : void();  // if mCache is null, the scene is still loading
  MainManager::Scene().LoadScene("MapOfTheState", GameSceneManager::SceneType::ExileArmy, [this, arrive] {
    Init();
    // Comes before `arrive`, so that an action such as JumpToThunt() has the last word on the
    // camera.
    JumpToMyCity();
    arrive();
  });
}

void ExileArmyManager::Init() {
  auto& scene = engine().activeScene();
  marchLineParentObj = scene.addChild("marchLineParentObj");
  // place() copies its models from this node, so it must be set before the gates and the map are
  // built.
  mCache = scene.child("Cache");
  mMapSystemStateParent = scene.find("MapOfTheState/MapSystem_State");
  mStateBoundaryParent = scene.find("MapOfTheState/MapSystem_StateBoundary");
  mInMap = scene.find("MapSystem_Pass/Pass1");
  mOutMap = scene.find("MapSystem_Pass/Pass2");
  for (const auto& gate : {mInMap, mOutMap}) place("Pre_GQ", *gate);
  data().InitExitAndEntryPos();

  // These listeners belong to shown_, which LeaveScene() ends, so they don't act on a scene that
  // is gone.
  MessageDispatcher::AddListener(shown_, DispatcherName::Exile_ReciveExile_MapInfo, [this](const Message&) { RefreshMap(); });
  MessageDispatcher::AddListener(shown_, DispatcherName::Exile_PushExileInfoMyRefreshMap,
                                 [this](const Message&) { RefreshInfo(); });
  MessageDispatcher::AddListener(shown_, DispatcherName::Exile_Thunt_InfoNotify,
                                 [this](const Message&) { RefreshThunt(ThuntData::Instance().mThuntInfoTime.IsOpen); });
  MessageDispatcher::AddListener(shown_, MessageDispatcher::EventOf<Refused>(), [](const Message& event) {
    if (event.get<Refused>()->of<G2C_Exile_MapInfo>()) data().mCollectExileIndex.reset();  // this base isn't on the next map
  });
  MainManager::Music().PlayBacksound(BGM::bigMapPvp_bgm);
  InitState();
  RefreshInfo();
  watchMarches();
  // Remembered for RefreshMap(), which returns to this point on maps without the player's base.
  mLookAt = UCamera::main()->LookAt;
  UCamera::main()->node().add<ExileArmyRaycastHitComponent>();
  GameMsgHandler::SendExile_ListMark();
}

// Forgets the objects without destroying them. entering_ isn't ended here, so a request that is
// still waiting for its answer continues.
void ExileArmyManager::LeaveScene() {
  shown_.end();
  mCache = {};
  mStateList.clear();
  mListThuntObj.clear();
  mMarchLine.clear();
  fires_.clear();
}

// --- map ----------------------------------------------------------------------------------------------------------------

// Updates the treasures, marches and labels. The bases stay as they are.
void ExileArmyManager::RefreshInfo() {
  CreateThunt();
  DrawMarchLine();
  MainManager::UI().refreshUI("Page_ExileArmy");
}

void ExileArmyManager::RefreshMap() {
  if (isBackgroundRefresh()) return updateBases(), RefreshInfo();  // keeps the camera and the open menu
  // The lines are children of this node and go with it. mMarchLine is cleared too, so that
  // DrawMarchLine() draws all marches of the new map afresh.
  marchLineParentObj->removeChildren();
  mMarchLine.clear();
  InitState();
  RefreshInfo();
  if (!JumpToMyCity()) lookAt(mLookAt);
  // The bookmark is taken out even if its slot has no object, so it can't move the camera on a
  // later map. It comes last and thus overrides the jump to the player's base.
  if (const auto bookmark = std::exchange(data().mCollectExileIndex, {}))
    if (const auto* base = baseObject(MapIdex(*bookmark))) lookAt(base->worldPosition());
}

void ExileArmyManager::updateBases() {
  for (int slot = 0; auto& drawn : mStateList) {
    const auto* owner = data().baseAt(slot);
    // An empty slot counts as Puid 0, so a slot that was and is empty compares equal and stays.
    // With the same owner only the data is copied, and the node is kept.
    if ((drawn->mExileInfo ? drawn->mExileInfo->Puid : 0) == (owner ? owner->Puid : 0)) {
      if (owner) drawn->mExileInfo = *owner;
    } else {
      // The anchor must be read before the old node is destroyed, because the new base is attached
      // to it.
      Node &old = drawn->node(), &anchor = *old.parent();
      old.destroy();
      drawn = createBase(slot, anchor);
    }
    ++slot;
  }
}

// Needs mCache, so it can be used only between Init() and LeaveScene(). The model in the cache
// stays unchanged.
Node& ExileArmyManager::place(const std::string& model, Node& anchor) const {
  Node& copy = mCache->child(model)->copy(anchor);
  copy.setActive(true);
  return copy;
}

Node* ExileArmyManager::tileTemplate(int terrain) const {
  return mMapSystemStateParent->child("Pre_State_a" + std::to_string(terrain));
}

void ExileArmyManager::InitState() {
  // CreateState() numbers slots by the size of this list, so it must be empty before the first
  // tile is built.
  mStateList.clear();
  destroyAll(mStateMap);
  destroyAll(mBoundaryList);
  const auto* map = data().GetCurExileArmyMapInfo();
  // The size before the insertion is the tile's number: the fifth terrain is built with size 4 and
  // lands at the origin.
  for (const int terrain : tilesOf(map)) mStateMap.push_back(CreateState(terrain, middleOfTile(int(mStateMap.size()))));
  const auto around = terrains(map ? std::string_view(map->AroundArea) : "");
  // The anchors are numbered from 1, so around[0] goes to Pos_Boundary_a1. Entries beyond the 26
  // anchors are ignored.
  for (std::size_t i = 0; i < std::min<std::size_t>(around.size(), MAP_BOUNDARY_PRE_NUM); ++i) {
    Node& anchor = *mStateBoundaryParent->child("Pos_Boundary_a" + std::to_string(i + 1));
    mBoundaryList.push_back(place("Pre_Model_a" + std::to_string(around[i]), anchor));
  }
}

// Creates one tile of the map with its slots for bases. The slot numbers continue from tile to tile.
Node& ExileArmyManager::CreateState(int terrain, glm::vec3 middle) {
  Node& tile = tileTemplate(terrain)->copy(*mMapSystemStateParent);
  tile.setPosition(middle);
  tile.setActive(true);
  place("Pre_Model_a" + std::to_string(terrain), tile);
  for (const auto& anchor : tile.child("Pos_CC")->children()) {
    const int slot = int(mStateList.size());
    if (slot == ExileMap::slots) break;  // the tiles may have more positions for bases than the map has slots
    mStateList.push_back(createBase(slot, *anchor));
  }
  return tile;
}

ExileArmyCityComponent& ExileArmyManager::createBase(int slot, Node& anchor) {
  const auto* owner = data().baseAt(slot);
  Node& object = place(owner ? "Pre_CC_a" : "Pre_DJ", anchor);
  object.name = "Base_" + std::to_string(slot);
  auto& base = object.add<ExileArmyCityComponent>();
  base.mIndex = slot;
  // Without an owner mExileInfo stays empty, which is how updateBases() and JumpToUserCity()
  // recognise a free slot.
  if (owner) base.mExileInfo = *owner;
  return base;
}

// Returns null for a number outside the list and for a base that no longer exists.
Node* ExileArmyManager::baseObject(int slot) const {
  const bool there = slot >= 0 && slot < std::ssize(mStateList) && mStateList[std::size_t(slot)];
  return there ? &mStateList[std::size_t(slot)]->node() : nullptr;
}

// Works for maps that aren't on display: it walks the tile templates in the order of CreateState()
// and counts positions up to the base's slot. If each tile had five positions, slot 7 would be the
// third position of tile 1, whose middle is (0, 0, -20).
std::optional<glm::vec3> ExileArmyManager::placeOf(const CLS_ExileIndex& base) const {
  const auto* map = GetCfg(base);
  if (!mCache || !map) return {};
  int tile = 0, slot = 0;
  for (const int terrain : tilesOf(map)) {
    for (const auto& anchor : tileTemplate(terrain)->child("Pos_CC")->children())
      if (slot++ == MapIdex(base)) return middleOfTile(tile) + anchor->position();
    ++tile;
  }
  return {};
}

// --- treasures ----------------------------------------------------------------------------------------------------------

void ExileArmyManager::CreateThunt() {
  // Comes before the check, so a refresh after the hunt has closed also removes the treasures.
  ClearThunt();
  if (!ThuntData::Instance().mThuntInfoTime.IsOpen) return;  // the list may still contain the treasures of the last hunt
  for (const auto& [uid, treasure] : ThuntData::Instance().mDictTreasure) {
    const auto tile = std::size_t(treasure.Pos.PosIndex);
    // Skips treasures of other maps and tile numbers beyond the tiles. A negative number becomes
    // huge as std::size_t and is skipped as well.
    if (!data().shows(treasure.Pos) || tile >= mStateMap.size()) continue;
    // Levels other than 1 and 2 share the last colour.
    const std::string color = treasure.Level == 1 ? "hong" : treasure.Level == 2 ? "cheng" : "zi";
    Node& object = place("Pre_lwjBaoZang_" + color, *mStateMap[tile]->child("Pos_BZ")->children().front());
    object.name = "Treasure_" + std::to_string(uid);
    mListThuntObj.push_back(object.add<ExileArmyThuntComponent>());
    mListThuntObj.back()->SetData(treasure);
  }
}

void ExileArmyManager::ClearThunt() {
  for (const auto& treasure : std::exchange(mListThuntObj, {}))
    if (treasure) treasure->node().destroy();
  MessageDispatcher::SendMessage(DispatcherName::Exile_Thunt_RemoveThunt);
}

void ExileArmyManager::RefreshThunt(bool open) {
  // While the hunt is open, RefreshInfo() draws the treasures through CreateThunt(); only the
  // closing needs work here.
  if (open) return;
  ClearThunt();
  for (const auto* screen : {"Page_Thunt", "Page_ThuntDef", "Page_ThuntInfo", "Page_ThuntList"})
    MainManager::UI().CloseUI(screen);
}

// Null if the treasure isn't drawn; DrawMarchLine() then shows no fight effect for it.
Node* ExileArmyManager::treasureObject(const CLS_ThuntPos& pos) const {
  for (const auto& treasure : mListThuntObj)
    if (IsSamePos(treasure->mThuntData.Pos, pos)) return &treasure->node();
  return nullptr;
}

// --- camera -------------------------------------------------------------------------------------------------------------

void ExileArmyManager::lookAt(glm::vec3 place) {
  if (auto* camera = UCamera::main()) camera->JumpTo(place, true);
}

bool ExileArmyManager::JumpToMyCity() {
  if (!data().IsSelfMap()) return false;
  lookAt(data().GetSelfPos());
  return true;
}

// If no base on this map has that name, the camera stays where it is.
void ExileArmyManager::JumpToUserCity(const std::string& userName) {
  for (const auto& base : mStateList)
    if (base->mExileInfo && base->mExileInfo->Name == userName) return lookAt(base->mPos());
}

void ExileArmyManager::JumpToThunt(std::int64_t tid) {
  for (const auto& treasure : mListThuntObj)
    if (treasure->mThuntData.TreasureUid == tid) return lookAt(treasure->node().worldPosition());
  prompt("MoJin_newtips1");  // the treasure is already gone
}

// Converts from the world to the screen and from there to the UI. Without a main camera the result
// is the zero vector.
glm::vec3 ExileArmyManager::GetSelfScreenPos() const {
  const auto* camera = world::Camera::main();
  return camera ? display().toWorld(camera->worldToScreen(data().GetSelfPos())) : glm::vec3(0);
}
