#pragma once
// The registry of the long-lived managers. It only names them: each accessor is defined beside its manager, so that
// including this costs nothing. Nothing is made before it is first asked for.
class AssetBundleManager;
class AttributionSDK;
class CityManager;
class DisplayActorManager;
class ExileArmyManager;
class GameGotoManager;
class GameSceneManager;
class IMManager;
class KingdomBattleManager;
class LoadSpriteManager;
class LuaScriptManager;
class MetroManager;
class MusicManager;
class Network;
class Node;
class ObjectPoolManager;
class OpenUIManager;
class ReconnetManager;
class ResUpdator;
class ResourcesPreload;
class UIManager;
class UTConsole;
class UTLog;
class WorldMapManager;

class MainManager {
public:
  // The node that carries the managers that are components. It survives every scene.
  static Node& Instance();

  static AssetBundleManager& ABSystem();
  static AttributionSDK& Attribution();
  static ResUpdator& BdUpdator();
  static CityManager& City();
  static DisplayActorManager& DisplayActor();
  static ExileArmyManager& ExileArmy();
  static GameGotoManager& Goto();
  static IMManager& Im();
  static KingdomBattleManager& KingdomBattle();
  static LoadSpriteManager& LoadSprite();
  static LuaScriptManager& Lua();
  static MetroManager& Metro();
  static MusicManager& Music();
  static Network& Net();
  static OpenUIManager& OpenUI();
  static ObjectPoolManager& Pool();
  static ReconnetManager& Reconnet();
  static ResourcesPreload& ResLoad();
  static GameSceneManager& Scene();
  static UIManager& UI();
  static ::UTConsole& UTConsole();
  static ::UTLog& UTLog();
  static WorldMapManager& WMap();

  // Looked up by their tags at each call; none where the scene has none.
  static Node* EffectCamera();
  static Node* UIRoot();
};
