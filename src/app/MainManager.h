#pragma once
// Access to the long-lived managers. Each accessor is defined in its manager's source file, so this header includes no
// managers. Managers are created at first use.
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
  // A node that survives scene changes. Managers that derive from ComponentWrapped are its components.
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

  // These functions search for a node by its tag. They return null if there is none.
  static Node* EffectCamera();
  static Node* UIRoot();
};
