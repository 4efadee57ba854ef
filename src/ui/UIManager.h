#pragma once
// Opens, refreshes and closes screens by name. Full screens (layer StackUI) form a stack. Only the top screen stays open; the
// screen below is created again when the player returns to it. Dialogs (layer SupUI) appear above full screens.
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
  Node& PanelWindow() { return *root().child("PanelWindow"); }  // parent of tooltips and other widgets in front of dialogs

  // --- opening
  // `shown` runs when the screen appears, or at once if the screen is open already. A background refresh (net/ScreenRequests.h)
  // can't open new screens on the layers StackUI to TopUI.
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
  // Opens a screen that is written as a script. `open` runs when the layout has loaded, `close` before the layout is destroyed.
  UIBase* OpenUIInLua(std::string name, EUIOderType layer, Action open, Action close);
  // For full screens that are written as scripts: `init` runs when the player returns to the screen, and must open it again.
  void SetUIOpenFuntion(std::string_view name, Action init);

  // --- queries
  UIBase* GetTargetUI(std::string_view name, bool needLoaded = true) const;
  template <class T>
  T* GetTargetUI() const {
    return dynamic_cast<T*>(GetTargetUI(typeName<T>()));
  }
  bool checkTargetUIActive(std::string_view name) const;
  bool isOpen(std::string_view name) const;  // also true if the screen is loading or covered by a full screen
  UIBase* GetTopUI() const;                  // the topmost full screen or dialog
  std::vector<std::string> GetOpenlist() const;

  // --- names of full screens and dialogs; "" if there is none
  std::string screenOf(const UIBase& part) const;
  std::string topScreen() const;
  std::optional<std::string> runningScreen() const;  // the screen whose callback is running; std::nullopt: no callback runs

  // --- data for screens
  // Passes data to an open screen. If the screen is still loading, the data is queued; `clearData` removes data that was
  // queued before. Does nothing if the screen isn't open.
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

  // --- prompts. Each text can also be a text key.
  void ShowPopUp(const PopUpData& data, EUIOderType layer = EUIOderType::TopUI,
                 EUIDestroyType destroy = EUIDestroyType::Destroy_Close);
  void ShowPopUp(std::string text, ePopUpType type = ePopUpType::TypeOK, Action ok = {}, Action cancel = {}, Action go = {},
                 std::string goText = "");
  void ShowNetPopUp(std::string text, ePopUpType type = ePopUpType::TypeOK, Action ok = {}, Action cancel = {}, Action go = {},
                    std::string goText = "");
  void HidePopUp();
  // Removes the prompt with this text, even if another prompt covers it. Call it when the question no longer matters.
  void WithdrawPopUp(std::string_view text);
  const PopUpData* prompted() const;  // content of the open prompt, even if the prompt is still loading; null: no prompt
  void ShowPopUpShop(const PopUpData& data);
  void HidePopUpShop();
  void setHurryPrompt(std::string_view text);
  void setHorseLamp(const HorseLampDATA& line);  // shows a text that moves across the screen; ignored during a battle
  void notBuiltYet(const char* operation);       // shows a hint that a feature is missing, and logs `operation`
  // Opens a number keypad above or below the field `parent`. `callback` runs after each key. `closeCallback` runs when the keypad
  // closes, but not if the player closes it with the device's back key.
  void ShowNumKeyBoard(Node& parent, double min, double max, NumerKeyBoardData::OnRefersh callback = {},
                       NumerKeyBoardData::OnRefersh closeCallback = {}, EnumNumerType type = EnumNumerType::NumerTypeInt);

  // --- leaving
  void BackLogin();
  void LogoutUI(bool showPop, bool logOutSdk = true);
  void Logout(bool logOutSdk = true);
  void DoQuitGameCheck();
  void OnDeviceBackClick();

  // --- widgets
  void AddCommonUI(std::string path, Node& widgetTemplate);  // registers the preloaded template of a widget
  // Creates the widget T for the screen `owner`, as a child of `parent` or of the screen's layout. It closes with the screen.
  template <class T>
  T& createUI(UIBase& owner) {
    return createUI<T>(typeName<T>(), owner);
  }
  template <class T>
  T& createUI(UIBase& owner, Node& parent) {
    return createUI<T>(typeName<T>(), owner, &parent);
  }
  template <class T>  // `path`: name of the template, if it isn't that of the class
  T& createUI(std::string_view path, UIBase& owner, Node* parent = nullptr) {
    return static_cast<T&>(createWidget(path, owner, parent, [](Node& node) -> UIBase& { return node.add<T>(); }));
  }
  // Draws the effect `parent` in front of `screen`, or behind it if `fixOder` is negative.
  static void setParticleOrder(int fixOder, Node& parent, UIBase* screen);

  int GetCanvasOder(EUIOderType layer) const;

  // Loads a screen's layout, then calls `answer` with the layout's node, or with null if there is no such layout.
  using TemplateSource = std::function<void(const std::string& name, Node& holder, std::function<void(Node*)> answer)>;
  TemplateSource templates;

private:
  friend Singleton;
  UIManager();

  struct Open {  // state of a screen that is loading or open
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
  // The latest data of each full screen. The screen receives the data again when the player returns to it.
  std::map<std::string, Payload, std::less<>> _stackData;
  std::vector<Ref<UIBase>> _SuperpositionUIList, _OpenUiList;

  void closePrompts(EUIDestroyType level);

  UIBase* LoadUI(const std::string& name, EUIOderType layer, Action shown, EUIDestroyType destroy);
  void templateArrived(const std::string& name, Ref<UIBase> screen, Node* instance);
  void AfterUILoaded(const std::string& name, UIBase& screen);
  bool goBack(UIBase& screen);
  void showBelow();
  void forget(UIBase& screen);
  void DesUI(UIBase& screen);
  UIBase& createWidget(std::string_view path, UIBase& owner, Node* parent, UIBase& (*add)(Node&));
};
