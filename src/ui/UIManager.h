#pragma once
// Opens, refreshes and closes screens by name. Full screens (layer StackUI) form a stack of names: only the top one exists,
// and the one below is made anew when it comes back. Dialogs lie over it; every other layer has one order.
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

  void init();  // builds the interface root, once
  Node& root();
  Node& PanelWindow() { return *root().child("PanelWindow"); }  // for what floats over the screens

  // --- opening. `shown` runs when the screen shows, at once if it does already. Background refreshes (net/current_request.h)
  // open nothing.
  UIBase* open(std::string_view name, Action shown = {});
  template <class T>
  UIBase* open(Action shown = {}) {
    return open(typeName<T>(), std::move(shown));
  }
  // On another layer than its own.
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
  // A page whose logic is a script: `open` and `close` run when its template comes and goes.
  UIBase* OpenUIInLua(std::string name, EUIOderType layer, Action open, Action close);
  void SetUIOpenFuntion(std::string_view name, Action init);  // how that page comes back to the top of the stack

  // --- look-ups
  UIBase* GetTargetUI(std::string_view name, bool needLoaded = true) const;
  template <class T>
  T* GetTargetUI() const {
    return dynamic_cast<T*>(GetTargetUI(typeName<T>()));
  }
  bool checkTargetUIActive(std::string_view name) const;
  bool isOpen(std::string_view name) const;  // also below other full screens, and while it loads
  UIBase* GetTopUI() const;                  // the full screen or dialog on top
  std::vector<std::string> GetOpenlist() const;

  // --- whose code runs: the name of a full screen or dialog; empty: the scene's
  std::string screenOf(const UIBase& part) const;
  std::string topScreen() const;
  std::optional<std::string> runningScreen() const;  // none: no screen's code

  // --- data for a screen. It waits while the screen loads, and is lost where the screen isn't open.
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
  void removeUI(UIBase& screen);  // without the rules of the stack
  void closeAllUIInRoot(EUIDestroyType level);

  // --- prompts. Their texts may be keys.
  void ShowPopUp(const PopUpData& data, EUIOderType layer = EUIOderType::TopUI,
                 EUIDestroyType destroy = EUIDestroyType::Destroy_Close);
  void ShowPopUp(std::string text, ePopUpType type = ePopUpType::TypeOK, Action ok = {}, Action cancel = {}, Action go = {},
                 std::string goText = "");
  void ShowNetPopUp(std::string text, ePopUpType type = ePopUpType::TypeOK, Action ok = {}, Action cancel = {});
  void HidePopUp();
  void WithdrawPopUp(std::string_view text);  // whatever it asked has settled itself. It may wait below another one
  void ShowPopUpShop(const PopUpData& data);
  void HidePopUpShop();
  void setHurryPrompt(std::string_view text);
  void setHorseLamp(const HorseLampDATA& line);  // lost in a battle
  void notBuiltYet(const char* operation);       // where the player would wait in vain: tells him, and the log
  // A number keypad beside a field. `callback` hears of each key, `closeCallback` of the end.
  void ShowNumKeyBoard(Node& parent, double min, double max, NumerKeyBoardData::OnRefersh callback = {},
                       NumerKeyBoardData::OnRefersh closeCallback = {}, EnumNumerType type = EnumNumerType::NumerTypeInt);

  // --- exits
  void BackLogin();
  void LogoutUI(bool showPop, bool logOutSdk = true);
  void Logout(bool logOutSdk = true);
  void DoQuitGameCheck();
  void OnDeviceBackClick();

  // --- widgets inside screens
  void AddCommonUI(std::string path, Node& widgetTemplate);  // made ahead by the preloader
  template <class T>
  T& createUI(std::string_view path, UIBase& owner, Node* parent = nullptr) {
    return static_cast<T&>(createWidget(path, owner, parent, [](Node& node) -> UIBase& { return node.add<T>(); }));
  }
  // Puts an effect among the canvases: above the screen, its renderers in their own order.
  static void setParticleOrder(int fixOder, Node& parent, UIBase* screen);

  int GetCanvasOder(EUIOderType layer) const;

  // Where templates come from. Answers at once or later, with none where there is no such template.
  using TemplateSource = std::function<void(const std::string& name, Node& holder, std::function<void(Node*)> answer)>;
  TemplateSource templates;

private:
  friend Singleton;
  UIManager();

  struct Open {  // an entry of the registry: it is there from the request until the screen is closed
    Ref<UIBase> screen;
    bool loading = true, closing = false;
    std::vector<Payload> waitingData;
  };
  struct Script {
    Action open, close, init;
  };

  Ref<Node> mUIRoot;
  std::map<std::string, Open, std::less<>> _mdicUIUnderRoot;
  std::map<std::string, Script, std::less<>> _scrptType;  // pages written as scripts
  std::map<std::string, Ref<Node>, std::less<>> _CommonUIList;
  std::vector<std::string> _StackUIList;
  std::map<std::string, Payload, std::less<>> _stackData;  // what full screens show: they come back with it
  std::vector<Ref<UIBase>> _SuperpositionUIList, _OpenUiList;

  const PopUpData* prompted() const;  // what Page_popUp asks, or will once it has loaded

  UIBase* LoadUI(const std::string& name, EUIOderType layer, Action shown, EUIDestroyType destroy);
  void templateArrived(const std::string& name, Ref<UIBase> screen, Node* instance);
  void AfterUILoaded(const std::string& name, UIBase& screen);
  bool goBack(UIBase& screen);
  void showBelow();
  void forget(UIBase& screen);
  void DesUI(UIBase& screen);
  UIBase& createWidget(std::string_view path, UIBase& owner, Node* parent, UIBase& (*add)(Node&));
};
