#pragma once
// Scene that shows one exile map at a time, with players' bases, treasures and marching armies.
#include <functional>
#include <optional>
#include <vector>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "engine/node.h"
#include "engine/ordered_map.h"

enum class ETeamType;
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

  // --- opening the scene
  static bool canEnter();                                                         // true if the player has a fort
  void EnterExileAfterMsgRecive(int StateId, int MapIndex, Action entered = {});  // -1, -1: the map with the player's base
  void EnterExileAfterMsgRecive(const CLS_ExileIndex& index, Action entered = {});
  void goToTreasure(std::int64_t TreasureUid);
  void loadResources();
  void LeaveScene();

  static void lineUp(ETeamType march);  // opens the line-up for a march
  static void warnIfNoArmyIsFree();     // shows a message if no further army or scout can march
  static bool checkMove();              // returns true if the player's base can move; otherwise tells him why it can't

  // --- camera
  bool JumpToMyCity();  // returns false if the player's base is on another map
  void JumpToUserCity(const std::string& userName);
  void JumpToThunt(std::int64_t tid);
  // Opens the map where this army of the player is, and moves the camera to the army. If the army defends a clan member's base,
  // opens the map with the player's own base instead. `jumped`: true if the map is already open.
  void JumpToArmyPos(std::int64_t armyUid, bool jumped = false, Action callback = {});
  glm::vec3 GetSelfScreenPos() const;  // position of the player's base in UI coordinates

  // --- objects on the map
  Ref<Node> mInMap, mOutMap;                            // the map's entry gate and exit gate for armies
  std::vector<Ref<ExileArmyCityComponent>> mStateList;  // the map's slots for bases; index: slot number
  std::vector<Ref<ExileArmyThuntComponent>> mListThuntObj;
  OrderedMap<std::int64_t, Ref<ExileArmyMarchLineComponent>> mMarchLine;  // key: army uid
  ExileArmyMarchLineComponent* GetMarchLineComponent(std::int64_t armyUid) const;
  Node* baseObject(int slot) const;
  std::optional<glm::vec3> placeOf(const CLS_ExileIndex& base) const;  // position of the base on its map, in world coordinates

private:
  friend Singleton;
  ExileArmyManager() = default;

  Scope entering_, shown_;
  Action mLoadFinishCallback;
  Ref<Node> mCache, mMapSystemStateParent, mStateBoundaryParent, marchLineParentObj;
  std::vector<Ref<Node>> mStateMap, mBoundaryList;  // the map's nine tiles, and the land around them
  std::vector<Ref<Node>> fires_;                    // effects on attacked bases and treasures
  glm::vec3 mLookAt{0};                             // initial camera target

  template <class Answer>
  void afterAnswer(std::string_view event, Action go);  // calls `go` when the answer arrives, but not if the server refuses
  void EnterExileArmyScene();
  void Init();
  void RefreshInfo();
  void RefreshMap();
  void RefreshThunt(bool open);
  void updateBases();  // replaces only the slots whose owner has changed, so that the menu of another base stays open
  void InitState();
  Node& CreateState(int terrain, glm::vec3 middle);
  ExileArmyCityComponent& createBase(int slot, Node& anchor);  // creates an empty slot if it has no owner
  void CreateThunt();
  void ClearThunt();
  Node& place(const std::string& model, Node& anchor) const;
  Node* tileTemplate(int terrain) const;
  Node* treasureObject(const CLS_ThuntPos& pos) const;
  static void lookAt(glm::vec3 place);

  void DrawMarchLine();
  void watchMarches();  // every second, redraws the marches if an army has passed a gate or arrived
  void draw(const ExileMarch& march);
  void AddAttEffect(Node& target);
};
