#pragma once
// Switches scenes behind the loading screen: clears the old scene, preloads resources of the new one, then loads the new scene.
#include <functional>
#include <string>

#include "app/ComponentWrapped.h"
#include "engine/task.h"

struct GameSceneName {
  static constexpr char Login[] = "Login", Charactor[] = "Charactor";
  static constexpr char city_fengdi[] = "city_fengdi", city_fucheng[] = "city_fucheng";  // the player's city; a city of his clan
  static constexpr char MapOfTheWorld[] = "MapOfTheWorld", MapOfTheState[] = "MapOfTheState";
  static constexpr char Metro[] = "Metro", MapOfTheKingdomBattle[] = "MapOfTheKingdomBattle";
};

class GameSceneManager : public ComponentWrapped {
public:
  enum class SceneType { None, MainCity, BattleScene, Map, Login, Cha, Metro, ExileArmy, KingdomBattle };

  // Shares of the loading bar: gResScale for preloading, gSceneScale for loading the scene.
  static constexpr float gResScale = 0.8f, gSceneScale = 0.2f;

  SceneType sceneType = SceneType::None;  // type of the current scene, or of the scene that is being loaded
  SceneType mPreSceneType = SceneType::None;

  // Returns false and does nothing if a scene is already being loaded. `baseLoadedCal` runs after the new scene has loaded.
  bool LoadScene(const std::string& scenename, SceneType type, std::function<void()> baseLoadedCal = {});
  bool IsLoadScene(const std::string& scenename) const;
  bool IsCanLoad() const { return isSceneLoadOK; }

  bool IsLogin() const { return sceneType == SceneType::Login; }
  bool IsCreatCharactor() const { return sceneType == SceneType::Cha; }
  bool IsCity() const { return sceneType == SceneType::MainCity; }
  bool IsField() const;  // in the fief, the player's own city
  bool IsHost() const;   // in a city of the player's clan
  bool IsBigMap() const { return sceneType == SceneType::Map; }
  bool IsBattle() const { return sceneType == SceneType::BattleScene; }
  bool IsMetor() const { return sceneType == SceneType::Metro; }
  bool IsExileArmy() const { return sceneType == SceneType::ExileArmy; }
  bool IsKingdomBattle() const { return sceneType == SceneType::KingdomBattle; }

private:
  bool isSceneLoadOK = true;  // false while a scene is being loaded

  Task<> LoadSingleScene(std::string scenename, std::function<void()> baseLoadedCal);
  Task<bool> changeScene(std::string scenename);
  void LoadCommonResources() const;
  void loadOwnResources(const std::string& scenename) const;
  Task<> ClearPreScene();
  Task<bool> AsyncLoadScene(std::string scenename);
  void OnLevelBaseLoaded(const std::function<void()>& baseLoadedCal);
};
