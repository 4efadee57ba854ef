#pragma once
// Moves the game from one scene to the next, behind the loading screen: the old one is cleared away, what the new one will
// need at once is loaded, then the scene itself.
#include <functional>
#include <string>

#include "app/ComponentWrapped.h"
#include "engine/task.h"

struct GameSceneName {
  static constexpr char Login[] = "Login", Charactor[] = "Charactor";
  static constexpr char city_fengdi[] = "city_fengdi", city_fucheng[] = "city_fucheng";  // the field city, the home city
  static constexpr char MapOfTheWorld[] = "MapOfTheWorld", MapOfTheState[] = "MapOfTheState";
  static constexpr char Metro[] = "Metro", MapOfTheKingdomBattle[] = "MapOfTheKingdomBattle";
};

class GameSceneManager : public ComponentWrapped {
public:
  enum class SceneType { None, MainCity, BattleScene, Map, Login, Cha, Metro, ExileArmy, KingdomBattle };

  // The bar of the loading screen: so much for the preloads, the rest for the scene.
  static constexpr float gResScale = 0.8f, gSceneScale = 0.2f;

  SceneType sceneType = SceneType::None;  // changes as soon as a switch begins
  SceneType mPreSceneType = SceneType::None;

  // False, and nothing happens, while another switch is under way. `baseLoadedCal` runs once the new scene stands.
  bool LoadScene(const std::string& scenename, SceneType type, std::function<void()> baseLoadedCal = {});
  bool IsLoadScene(const std::string& scenename) const;
  bool IsCanLoad() const { return isSceneLoadOK; }

  bool IsLogin() const { return sceneType == SceneType::Login; }
  bool IsCreatCharactor() const { return sceneType == SceneType::Cha; }
  bool IsCity() const { return sceneType == SceneType::MainCity; }
  bool IsField() const;  // the field city
  bool IsHost() const;   // the home city
  bool IsBigMap() const { return sceneType == SceneType::Map; }
  bool IsBattle() const { return sceneType == SceneType::BattleScene; }
  bool IsMetor() const { return sceneType == SceneType::Metro; }
  bool IsExileArmy() const { return sceneType == SceneType::ExileArmy; }
  bool IsKingdomBattle() const { return sceneType == SceneType::KingdomBattle; }

private:
  bool isSceneLoadOK = true;  // no switch is under way

  Task<> LoadSingleScene(std::string scenename, std::function<void()> baseLoadedCal);
  Task<bool> bringIn(std::string scenename);
  void LoadCommonResources() const;
  void loadOwnResources(const std::string& scenename) const;
  Task<> ClearPreScene();
  Task<bool> AsyncLoadScene(std::string scenename);
  void OnLevelBaseLoaded(const std::function<void()>& baseLoadedCal);
};
