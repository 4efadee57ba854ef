#pragma once
// The scene of the exile maps. It shows one map at a time; of the player's armies it draws anew what has changed.
#include <functional>
#include <optional>
#include <vector>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "engine/node.h"
#include "engine/ordered_map.h"

class ExileArmyCityComponent;
class ExileArmyMarchLineComponent;
class ExileArmyThuntComponent;
struct CLS_ExileIndex;
struct CLS_ThuntPos;
struct ConfigArmyMap;
struct ExileMarch;

class ExileArmyManager : public Singleton<ExileArmyManager> {
public:
  using Action = std::function<void()>;

  // --- entering
  static bool mayEnter();                                                         // it takes a fort
  void EnterExileAfterMsgRecive(int StateId, int MapIndex, Action entered = {});  // -1, -1: where the player lives
  void EnterExileAfterMsgRecive(const CLS_ExileIndex& index, Action entered = {});
  void goToTreasure(std::int64_t TreasureUid);
  void loadResources();
  void LeaveScene();

  // --- the camera, on the shown map
  bool JumpToMyCity();  // false: it is on another one
  void JumpToUserCity(const std::string& userName);
  void JumpToThunt(std::int64_t tid);
  void JumpToArmyPos(std::int64_t armyUid, bool jumped = false, Action callback = {});  // enters its map, unless `jumped`
  glm::vec3 GetSelfScreenPos() const;                                                   // in the interface

  // --- what stands there
  Ref<Node> mInMap, mOutMap;                            // the gates
  std::vector<Ref<ExileArmyCityComponent>> mStateList;  // by slot
  std::vector<Ref<ExileArmyThuntComponent>> mListThuntObj;
  OrderedMap<std::int64_t, Ref<ExileArmyMarchLineComponent>> mMarchLine;  // by army
  ExileArmyMarchLineComponent* GetMarchLineComponent(std::int64_t armyUid) const;
  Node* baseObject(int slot) const;
  std::optional<glm::vec3> placeOf(const CLS_ExileIndex& base) const;  // were its map shown

private:
  friend Singleton;
  ExileArmyManager() = default;

  Scope entering_, shown_;
  const ConfigArmyMap* drawn_ = nullptr;
  Action mLoadFinishCallback;
  Ref<Node> mCache, mMapSystemStateParent, mStateBoundaryParent, marchLineParentObj;
  std::vector<Ref<Node>> mStateMap, mBoundaryList;  // the nine tiles; the land around them
  std::vector<Ref<Node>> fires_;                    // where armies fight
  glm::vec3 mLookAt{0};                             // at first

  template <class Answer>
  void whenTold(std::string_view event, Action go);  // dropped if the server refuses
  void EnterExileArmyScene();
  void Init();
  void RefreshInfo();
  void RefreshMap();
  void RefreshThunt(bool open);
  bool updateBases();  // false: the map that was drawn shows other bases
  void InitState();
  Node& CreateState(int terrain, glm::vec3 middle);
  void CreateThunt();
  void ClearThunt();
  Node& place(const std::string& model, Node& anchor) const;
  Node* tileTemplate(int terrain) const;
  Node* treasureObject(const CLS_ThuntPos& pos) const;
  static void lookAt(glm::vec3 place);

  void DrawMarchLine();
  void draw(const ExileMarch& march);
  void AddAttEffect(Node& target);
};
