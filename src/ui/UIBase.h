#pragma once
// Base class of every screen (Page_<Feature>), shared widget (Com_<Name>) and list row (Sol<Name>).
//
// A screen is a component of a holder node below the UI root. The screen's layout (`mUIShowObj`) becomes a child of the holder.
// The base class finds the controls in the layout. When the screen closes, the base class ends everything that was started with
// scope() or setOnClick(), so OnRelease() is only needed for other things.
#include <functional>
#include <map>
#include <string>
#include <vector>

#include "app/MessageDispatcher.h"
#include "engine/task.h"
#include "engine/type_name.h"
#include "net/AnswerLost.h"
#include "ui/EUI.h"
#include "ui/controls.h"

namespace ui {
class Canvas;
struct PointerEvent;
}  // namespace ui
class Com_UiTitle;
class Com_erjiTitle;

class UIBase : public Behaviour {
public:
  // --- life cycle; UIManager calls these
  bool isShowUILoaded() const { return bool(mUIShowObj); }
  void attach(Node& showObject);  // finds the controls, then calls OnLoadedUIObj and OnInitHotFixUI
  void release();                 // calls OnReleaseHotFixUI and OnRelease, then ends everything in scope()
  // Runs `call` just before OnLoadedUIObj. For members that bind taps to controls, such as RowAction.
  void whenAttached(std::function<void()> call) { bindings_.push_back(std::move(call)); }

  Ref<Node> mUIShowObj;
  std::string mPfbName;
  EUIOderType mUIOderTypeType = EUIOderType::None;
  EUIDestroyType mUIDestroyType = EUIDestroyType::Destroy_Close;
  std::vector<Ref<UIBase>> mCommonUIList;  // widgets that were created for this screen and close with it

  std::function<void()> mShownCallBack;  // runs once, when the screen is shown
  bool isActive = false;
  void SetUIActive(bool active);
  virtual bool back();  // for the device's back key: closes the screen; returns false if it can't be closed
  void ShowUI();        // shows the layout again after HideUI()
  void HideUI();        // hides the layout; the screen stays open

  const UIBase& outermost() const;  // the screen to which this part or widget belongs
  static const UIBase* running();   // the screen or part whose callback is running now; null if none is

  // --- canvas order
  void setCanvasOder();
  void setCanvasOder(int order);
  void recoverOder();
  int GetCurrentCanvasOder();
  int mUIOder = 0;  // 0: not set yet

  // --- taps
  // The handler's parameters can be: none, the event, or the event and the tapped node. If this screen has already set a handler
  // for the node, setOnClick() does nothing: call ReleaseClick() first. If `sound` is empty, a tap plays the usual button sound.
  template <class Handler>
  void setOnClick(Handler handler, const ControlBase& control, std::string sound = "") {
    setOnClick(std::move(handler), control.node(), std::move(sound));
  }
  template <class Handler>
  void setOnClick(Handler handler, Node& node, std::string sound = "") {
    if constexpr (std::invocable<Handler>)
      bindClick([=](const ui::PointerEvent&, Node&) mutable { handler(); }, node, std::move(sound));
    else if constexpr (std::invocable<Handler, const ui::PointerEvent&>)
      bindClick([=](const ui::PointerEvent& event, Node&) mutable { handler(event); }, node, std::move(sound));
    else bindClick(std::move(handler), node, std::move(sound));
  }
  void ReleaseClick(Node& node);
  std::function<void()> closer();  // returns a function that closes this screen: setOnClick(closer(), Btn_close)

  // --- timers; they end with the screen, unlike Util::DelayCall
  void delay(double seconds, std::function<void()> call);
  void everySecond(std::function<void()> call);  // the first call is immediate

  // --- events
  // Calls the handler when an event is sent. Each message from the server is an event: the type of the handler's parameter
  // selects the message. Other events are selected by name.
  //
  //   listen([this](const G2C_Shop_List& list) { show(list); });
  //   listen(&Page_Shop::show);  // the same
  //   listen<G2C_Shop_List, G2C_Shop_Buy>([this] { refresh(); });
  //   listen(DispatcherName::SceneSwitchEvent, [this] { close(); });
  //
  // The handler doesn't run if the event's data has another type than the handler's parameter.
  template <class Handler>
  void listen(Handler handler) {
    listen(MessageDispatcher::EventOf<decltype(parameterOf(std::function(handler)))>(), std::move(handler));
  }
  template <class Screen, class Told>
  void listen(void (Screen::*handler)(const Told&)) {
    listen(MessageDispatcher::EventOf<Told>(), handler);
  }
  template <class Told, class... Others, class Handler>
  void listen(Handler handler) {
    listen(MessageDispatcher::EventOf<Told>(), handler);
    (listen(MessageDispatcher::EventOf<Others>(), handler), ...);
  }
  template <class Handler>
  void listen(std::string_view event, Handler handler) {
    if constexpr (std::invocable<Handler&>) subscribe(event, [=](const Payload&) mutable { handler(); });
    else {
      using Value = decltype(parameterOf(std::function(handler)));
      if constexpr (std::same_as<Value, Payload>) subscribe(event, std::move(handler));
      else
        subscribe(event, [=](const Payload& data) mutable {
          if (const auto* value = data.get<Value>()) handler(*value);
        });
    }
  }
  template <class Screen, class... Value>
  void listen(std::string_view event, void (Screen::*handler)(Value...)) {
    listen(event, [screen = static_cast<Screen*>(this), handler](Value... value) { (screen->*handler)(value...); });
  }

  // Runs `empty` when the server has carried out the request or when the server's answer was lost, but not after a refusal. Use
  // this for forms with which the player spends something: `empty` must clear or close the form, so that he doesn't pay twice.
  //
  //   onCarriedOut<G2C_Buy_Gold>([this] { Sld_input->setValue(1); });
  template <class... Answers>
  void onCarriedOut(std::function<void()> empty) {
    listen<Answers...>(empty);
    listen([empty](const AnswerLost& lost) {
      if (((lost.answer == Answers::ProtocolId) || ...)) empty();
    });
  }

  // --- title bars

  // Shows a title bar in `parent`. If there is one already, only changes its title. Without a `backFunc`, the back button closes
  // this screen.
  Com_UiTitle& ShowTitle(Node& parent, std::string_view titelName, std::function<void()> backFunc = {},
                         std::function<void()> helpFunc = {}, std::function<void()> closeFunc = {});
  static std::string GetTitleName(const Node& parent);
  Com_erjiTitle& ShowErjiTitle(Node& parent, std::string_view titelName, bool fitParentSize = true);

  // --- appearance
  static std::string getTextColorString(std::string_view text, std::string_view color = "ffffff");
  static void ChangeSpriteToGray(ui::Graphic& graphic, bool gray);
  static void ChangeSpriteToGray(Node& all, bool gray);  // the images of this node and of all nodes below it
  static void ChangeSpriteToBright(ui::Graphic& graphic, bool bright, float strength = 1.5f);
  static void AdaptationByCom(Node& node, const Node& parent);  // copies the parent's rectangle to the node

  Object* scriptMember(std::string_view name) override;  // returns the control or node with this name

  // Creates the controls that the layout `root` lacks.
  void makeTemplate(Node& root) const;

protected:
  virtual void OnLoadedUIObj() {}  // bind taps and events here, and show the first content
  virtual void OnRelease() {}
  virtual void OnInitHotFixUI() {}     // for scripts: runs when the layout has loaded
  virtual void OnReleaseHotFixUI() {}  // for scripts: runs before the layout is destroyed
  virtual void onRefresh(const Payload&) {}

  void onDestroy() override { release(); }

private:
  friend class ControlBase;
  void OnAutoLoadedUIObj();  // finds the controls and calls OnLoadedUIObj
  void OnAutoRelease();
  std::vector<ControlBase*> controls_;
  std::vector<std::function<void()>> bindings_;
  std::map<std::int32_t, Connection> clicks_;
  bool released_ = false;

  void run(const std::function<void()>& call);  // during `call`, running() returns this screen

  using Click = std::function<void(const ui::PointerEvent&, Node&)>;
  void bindClick(Click handler, Node& node, std::string sound);
  void subscribe(std::string_view event, std::function<void(const Payload&)> handler);
  template <class Result, class Value>
  static std::remove_cvref_t<Value> parameterOf(std::function<Result(Value)>);  // the type of a handler's parameter
  void bindControls();
  ui::Canvas* canvas() const;
};

// Base class of screens that receive their content through UIManager::refreshUI. `Request` is the type of that content; other
// types are ignored.
template <class Request>
class UIRefreshed : public UIBase {
protected:
  virtual void refresh(const Request& request) = 0;

private:
  void onRefresh(const Payload& data) final {
    if (const auto* request = data.get<Request>()) refresh(*request);
  }
};

// A control that contains other controls, such as Widget<SolChestBox>.
template <class T>
class Widget : public ControlBase {
public:
  using ControlBase::ControlBase;

  T* operator->() const { return &*widget_; }
  T& operator*() const { return *widget_; }

  Object* forScripts() const override { return widget_.object(); }
  std::string_view kind() const override { return "group"; }
  void makeTemplate(Node& node) const override { T().makeTemplate(node); }
  void bind(Node& node) override {
    ControlBase::bind(node);
    widget_ = node.getOrAdd<T>();
    widget_->attach(node);
  }

private:
  Ref<T> widget_;
};

// The template of a list's rows. It is hidden, and copied for each row.
template <class T>
class RowTemplate : public ControlBase {
public:
  using ControlBase::ControlBase;

  // Creates a row as a child of `parent`. Without `parent`, the row becomes a sibling of the template.
  T& make(Node& parent) const { return Initialization(node(), parent); }
  T& make() const { return make(*node().parent()); }

  static T& Initialization(Node& rowTemplate, Node& parent) {
    Node& copy = rowTemplate.copy(parent);
    T& row = copy.getOrAdd<T>();
    row.attach(copy);
    copy.setActive(true);
    return row;
  }

  std::string_view kind() const override { return "row"; }
  void makeTemplate(Node& node) const override { T().makeTemplate(node); }
  void bind(Node& node) override {
    ControlBase::bind(node);
    node.setActive(false);
  }
};

// Registers a screen, so that UIManager can open it by name. The screen's source file needs a line such as:
//
//   static const Screen<Page_Mail> screen;                      // a full screen
//   static const Screen<Page_Mail> screen{EUIOderType::SupUI};  // a dialog
namespace screens {
using Factory = UIBase& (*)(Node& holder);
void add(std::string_view name, Factory factory, EUIOderType layer = EUIOderType::StackUI);
EUIOderType layerOf(std::string_view name);
Factory find(std::string_view name);
std::vector<std::string> names();
}  // namespace screens

template <class T>
struct Screen {
  explicit Screen(EUIOderType layer = EUIOderType::StackUI) {
    screens::add(typeName<T>(), [](Node& holder) -> UIBase& { return holder.add<T>(); }, layer);
  }
};
