#pragma once
// Opens, refreshes and closes screens by name. Full screens (layer StackUI) form a stack of names. Only the top one exists; the
// one below is created again when the player returns to it. Dialogs lie above full screens. Screens of all other layers share
// their layer's canvas order.
#include <functional>
#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "app/MainManager.h"
#include "app/Payload.h"
#include "app/Singleton.h"
#include "engine/node.h"
#include "engine/type_name.h"
#include "ui/EUI.h"
#include "ui/NumerKeyBoardData.h"
#include "ui/PopUpData.h"

class UIBase;
struct HorseLampDATA;

class UIManager : public Singleton<UIManager> {
public:
  using Action = std::function<void()>;

  void init();  // creates the UI root at the first call
  Node& root();
  Node& PanelWindow() { return *root().child("PanelWindow"); }  // for widgets above the screens

  // --- opening. `shown` runs when the screen shows, or at once if it is open already. Background refreshes
  // (net/current_request.h) can't open full screens or dialogs.
  UIBase* open(std::string_view name, Action shown = {});
  template <class T>
  UIBase* open(Action shown = {}) {
    return open(typeName<T>(), std::move(shown));
  }
  // Opens the screen on the given layer instead of the layer with which it was registered.
  UIBase* OpenUI(std::string_view name, EUIOderType layer, Action shown = {},
                 EUIDestroyType destroy = EUIDestroyType::Destroy_Close);
  UIBase* OpenDontDestroyUI(std::string_view name, EUIOderType layer, Action shown = {}) {
    return OpenUI(name, layer, std::move(shown), EUIDestroyType::Destroy_Dont);
  }
  UIBase* OpenSwitchSceneCloseUI(std::string_view name, EUIOderType layer, Action shown = {}) {
    return OpenUI(name, layer, std::move(shown), EUIDestroyType::Destroy_SwitchScene);
  }
  template <class T>
  UIBase* OpenUI(EUIOderType layer, Action shown = {}) {
    return OpenUI(typeName<T>(), layer, std::move(shown));
  }
  // Opens a screen that is written as a script. `open` and `close` run when its layout has loaded and before it closes.
  UIBase* OpenUIInLua(std::string name, EUIOderType layer, Action open, Action close);
  // Only for script screens: when the player returns to the screen, UIManager calls `init` instead of opening the screen.
  void SetUIOpenFuntion(std::string_view name, Action init);

  // --- queries
  UIBase* GetTargetUI(std::string_view name, bool needLoaded = true) const;
  template <class T>
  T* GetTargetUI() const {
    return dynamic_cast<T*>(GetTargetUI(typeName<T>()));
  }
  bool checkTargetUIActive(std::string_view name) const;
  bool isOpen(std::string_view name) const;  // also true below other full screens, and while loading
  UIBase* GetTopUI() const;                  // the topmost full screen or dialog
  std::vector<std::string> GetOpenlist() const;

  // --- screen names for requests: a full screen or dialog; "" means the scene
  std::string screenOf(const UIBase& part) const;
  std::string topScreen() const;
  std::optional<std::string> runningScreen() const;  // empty if no screen's code is running

  // --- passes data to a screen. The data waits while the screen loads. It is dropped if the screen isn't open.
  void refreshUI(std::string_view name, const Payload& data = {}, bool clearData = true);
  template <class T>
  void refreshUI(const Payload& data = {}, bool clearData = true) {
    refreshUI(typeName<T>(), data, clearData);
  }

  // --- closing. A closed screen is released 0.1 seconds later.
  void CloseUI(std::string_view name);
  void CloseUI(UIBase& screen);
  template <class T>
  void CloseUI() {
    CloseUI(typeName<T>());
  }
  void removeUI(UIBase& screen);  // closes the screen, but doesn't reopen the screen below it
  void closeAllUIInRoot(EUIDestroyType level);

  // --- prompts. Texts may be keys.
  void ShowPopUp(const PopUpData& data, EUIOderType layer = EUIOderType::TopUI,
                 EUIDestroyType destroy = EUIDestroyType::Destroy_Close);
  void ShowPopUp(std::string text, ePopUpType type = ePopUpType::TypeOK, Action ok = {}, Action cancel = {}, Action go = {},
                 std::string goText = "");
  void ShowNetPopUp(std::string text, ePopUpType type = ePopUpType::TypeOK, Action ok = {}, Action cancel = {});
  void HidePopUp();
  // Removes the prompt with this text, even if another prompt covers it. Call it when the question no longer matters.
  void WithdrawPopUp(std::string_view text);
  void ShowPopUpShop(const PopUpData& data);
  void HidePopUpShop();
  void setHurryPrompt(std::string_view text);
  void setHorseLamp(const HorseLampDATA& line);  // ignored during a battle
  void notBuiltYet(const char* operation);       // tells the player and the log that a feature is missing
  // Opens a number keypad beside a field. `callback` runs after each key, `closeCallback` at the end.
  void ShowNumKeyBoard(Node& parent, double min, double max, NumerKeyBoardData::OnRefersh callback = {},
                       NumerKeyBoardData::OnRefersh closeCallback = {}, EnumNumerType type = EnumNumerType::NumerTypeInt);

  // --- leaving
  void BackLogin();
  void LogoutUI(bool showPop, bool logOutSdk = true);
  void Logout(bool logOutSdk = true);
  void DoQuitGameCheck();
  void OnDeviceBackClick();

  // --- widgets
  void AddCommonUI(std::string path, Node& widgetTemplate);  // registers a preloaded template
  template <class T>
  T& createUI(std::string_view path, UIBase& owner, Node* parent = nullptr) {
    return static_cast<T&>(createWidget(path, owner, parent, [](Node& node) -> UIBase& { return node.add<T>(); }));
  }
  // Draws an effect above the screen. The order of the effect's parts stays the same.
  static void setParticleOrder(int fixOder, Node& parent, UIBase* screen);

  int GetCanvasOder(EUIOderType layer) const;

  // Loads a layout. `answer` runs at once or later; its argument is null if there is no such layout.
  using TemplateSource = std::function<void(const std::string& name, Node& holder, std::function<void(Node*)> answer)>;
  TemplateSource templates;

private:
  friend Singleton;
  UIManager();

  struct Open {  // an open screen, from the request to open it until it has closed
    Ref<UIBase> screen;
    bool loading = true, closing = false;
    std::vector<Payload> waitingData;
  };
  struct Script {
    Action open, close, init;
  };

  Ref<Node> mUIRoot;
  std::map<std::string, Open, std::less<>> _mdicUIUnderRoot;
  std::map<std::string, Script, std::less<>> _scrptType;  // screens that are written as scripts
  std::map<std::string, Ref<Node>, std::less<>> _CommonUIList;
  std::vector<std::string> _StackUIList;
  // The latest data of each full screen, to show it again when the player returns.
  std::map<std::string, Payload, std::less<>> _stackData;
  std::vector<Ref<UIBase>> _SuperpositionUIList, _OpenUiList;

  const PopUpData* prompted() const;  // the content of Page_popUp, even if it is still loading

  UIBase* LoadUI(const std::string& name, EUIOderType layer, Action shown, EUIDestroyType destroy);
  void templateArrived(const std::string& name, Ref<UIBase> screen, Node* instance);
  void AfterUILoaded(const std::string& name, UIBase& screen);
  bool goBack(UIBase& screen);
  void showBelow();
  void forget(UIBase& screen);
  void DesUI(UIBase& screen);
  UIBase& createWidget(std::string_view path, UIBase& owner, Node* parent, UIBase& (*add)(Node&));
};
