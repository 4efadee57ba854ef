/*
 * Carries a screen, widget or list row from its layout to its end. attach() stores the layout,
 * binds the declared controls to its nodes and then runs the hooks in which a screen sets up its
 * taps, timers and events. Those callbacks pass through run(), which notes the screen in one
 * shared variable, so that code called from them can ask running() who caused the call. release()
 * undoes all this once. The registry at the end maps screen names to factories and layers, and
 * UIManager reads it to open a screen by name.
 */
#include "ui/UIBase.h"

#include <algorithm>

#include "app/CommonTool.h"
#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "data/LanguageManager.h"
#include "engine/engine.h"
#include "engine/type_name.h"
#include "engine/ui/canvas.h"
#include "engine/ui/layouts.h"
#include "resources/MusicManager.h"
#include "resources/sound_keys.h"
#include "ui/Com_UiTitle.h"
#include "ui/Com_erjiTitle.h"
#include "ui/EventTriggerListener.h"
#include "ui/UIManager.h"

// --- running screen -----------------------------------------------------------------------------------------------------

static Ref<UIBase> runningNow;

const UIBase* UIBase::running() { return runningNow.get(); }

// Puts this screen into `runningNow` for the time of the call. Calls can nest: if a callback of
// screen A leads to one of part B, running() gives B and then A again. The destructor of `restore`
// puts the old value back, so this also happens when `call` throws.
void UIBase::run(const std::function<void()>& call) {
  struct Restore {
    Ref<UIBase> before;
    ~Restore() { runningNow = before; }
  };
  const Restore restore{std::exchange(runningNow, Ref<UIBase>(*this))};
  call();
}

// Walks up to the root without stopping at the first match, so the last UIBase found, the highest
// one, wins. For a row in a widget in a page, this gives the page. Without a UIBase above it, the
// part itself is returned.
const UIBase& UIBase::outermost() const {
  const UIBase* screen = this;
  for (const Node* above = node().parent(); above; above = above->parent())
    if (const auto* outer = above->get<UIBase>()) screen = outer;
  return *screen;
}

// --- life cycle ---------------------------------------------------------------------------------------------------------

void UIBase::attach(Node& showObject) {
  mUIShowObj = showObject;
  run([this] {
    OnAutoLoadedUIObj();
    OnInitHotFixUI();
  });
}

void UIBase::OnAutoLoadedUIObj() {
  MessageDispatcher::AddListener(scope(), node(), DispatcherName::UI_Refresh_Event,
                                 [this](const Message& message) { onRefresh(message.Data); });
  bindControls();
  // Runs after bindControls(), because these functions use the nodes of the controls. They must
  // not call whenAttached() themselves: a push_back could reallocate the vector during this loop.
  for (const auto& bind : bindings_) bind();
  OnLoadedUIObj();
}

void UIBase::bindControls() {
  // Must come first. It creates each declared control that the layout lacks, so the loop below can
  // dereference the result of find() without a check.
  makeTemplate(*mUIShowObj);
  mUIShowObj->visit([](Node& node) {  // texts in a layout can be text keys, which are translated here
    if (auto* text = node.get<ui::Text>(); text && !text->text().empty()) CommonTool::SetString(*text, text->text());
    if (auto* choice = node.get<ui::Dropdown>(); choice && !choice->options().empty()) {
      auto options = choice->options();
      for (auto& option : options) option = LanguageManager::GetTextByKey(option);
      choice->setOptions(std::move(options));
    }
  });
  for (auto* control : controls_) {
    Node& node = *mUIShowObj->find(control->path());
    // The number of components before and after bind() shows whether bind() added one. If an image
    // control is bound to a node that holds only a text, the number goes from 1 to 2 and the last
    // component is a Graphic, which is reported. Groups are exempt, because Widget::bind() adds
    // the widget itself to the node.
    const auto components = node.components().size();
    control->bind(node);
    const bool added = node.components().size() > components && control->kind() != "group";
    // If bind() had to add an image or text, the layout declares this control as another kind. This is an error, because an
    // added image appears as a white box.
    if (added && dynamic_cast<ui::Graphic*>(node.components().back().get()))
      logs::once(logs::Kind::Error, fmt::format("{} declares {} as <{}>, but its layout declares it as something else",
                                                typeName(typeid(*this)), control->path(), control->kind()));
  }
}

void UIBase::release() {
  if (released_ || !mUIShowObj) return;
  // Set before anything else, so that a nested or later call, such as the one from onDestroy(),
  // returns at once and the hooks run a single time.
  released_ = true;
  // Closes the widgets here, because some of them, such as tooltips, aren't below the screen's node.
  for (const auto& widget : std::exchange(mCommonUIList, {}))
    if (widget) {
      widget->release();
      widget->node().destroy();
    }
  // The hooks run before the taps are cleared and the scope ends, so they can still use what the
  // screen started.
  OnReleaseHotFixUI();
  OnAutoRelease();
  clicks_.clear();
  scope().end();
}

void UIBase::OnAutoRelease() { OnRelease(); }

// Switches both the holder and the layout, and records the state in isActive. HideUI() only
// switches the layout, so a hidden screen still counts as active. While the layout is loading,
// there is only the holder to switch.
void UIBase::SetUIActive(bool active) {
  isActive = active;
  if (mUIShowObj) mUIShowObj->setActive(active);
  node().setActive(active);
}

bool UIBase::back() {
  // This range check relies on the order of the values in EUIOderType. Widgets keep the layer None
  // unless it is set, and the manager closes only what lies between the two bounds here.
  const bool closes = mUIOderTypeType >= EUIOderType::StackUI && mUIOderTypeType <= EUIOderType::TopUI;
  if (closes) MainManager::UI().CloseUI(*this);
  return closes;
}

void UIBase::ShowUI() {
  if (mUIShowObj) mUIShowObj->setActive(true);
}

void UIBase::HideUI() {
  if (mUIShowObj) mUIShowObj->setActive(false);
}

// Creates the nodes that the layout lacks, in the order in which the controls are declared. A node is drawn in front of earlier
// nodes, so a background must be declared before the controls in front of it.
void UIBase::makeTemplate(Node& root) const {
  // Read before the loop, because the loop adds children itself. An empty root means that there is
  // no layout: then all controls are created and stay visible. Otherwise a created control is an
  // exception, which is hidden and logged.
  const bool fromLayout = !root.children().empty();
  for (const auto* control : controls_) {
    Node* parent = &root;
    // Handles one parent per round. For "Top/Bar/Btn_a" it enters or creates Top, then Bar, and
    // stops at "Btn_a", which has no slash left and is created below with the control's own kind.
    for (auto path = control->path(); path.find('/') != path.npos; path.remove_prefix(path.find('/') + 1)) {
      const auto name = path.substr(0, path.find('/'));
      Node* next = parent->child(name);
      parent = next ? next : &ui::layouts().add("group", std::string(name), *parent);
    }
    if (parent->child(control->name())) continue;
    Node& made = ui::layouts().add(control->kind(), std::string(control->name()), *parent);
    control->makeTemplate(made);
    if (!fromLayout) continue;
    made.setActive(false);  // hidden, because its position is unknown
    logs::once(logs::Kind::Warning, fmt::format("layout {} has no {}", typeName(typeid(*this)), control->path()));
  }
}

// --- canvas order -------------------------------------------------------------------------------------------------------

ui::Canvas* UIBase::canvas() const { return mUIShowObj ? mUIShowObj->get<ui::Canvas>() : nullptr; }

void UIBase::setCanvasOder() { setCanvasOder(MainManager::UI().GetCanvasOder(mUIOderTypeType)); }

void UIBase::setCanvasOder(int order) {
  mUIOder = order;
  if (auto* own = canvas()) own->setOrder(order);
  else logs::error("{}不存在_mCanvas", node().name);
}

// 0 means "not set", so the next GetCurrentCanvasOder() asks the manager for a new order instead
// of returning the old one.
void UIBase::recoverOder() {
  mUIOder = 0;
  if (auto* own = canvas()) own->setOrder(0);
}

int UIBase::GetCurrentCanvasOder() {
  if (mUIOder == 0) setCanvasOder();
  return mUIOder;
}

// --- taps ---------------------------------------------------------------------------------------------------------------

void UIBase::bindClick(Click handler, Node& target, std::string sound) {
  // For a new node, this creates an empty Connection, which tests as false. A connected one is
  // left alone, so the first handler stays.
  auto& binding = clicks_[target.instanceId()];
  if (binding) return;
  if (sound.empty()) sound = UIResidentSound::notice_ui_button;
  binding = EventTriggerListener::Get(target).click.add(
      scope(), [this, handler = std::move(handler), node = Ref(target), sound = std::move(sound)](const ui::PointerEvent& event) {
        MainManager::Music().Play(sound);
        run([&] { handler(event, *node); });
      });
}

void UIBase::ReleaseClick(Node& target) {
  const auto at = clicks_.find(target.instanceId());
  if (at == clicks_.end()) return;
  at->second.disconnect();
  // The entry must go too. bindClick() looks for it by the node's id, and the node can get a new
  // handler only after that.
  clicks_.erase(at);
}

std::function<void()> UIBase::closer() {
  // The function holds a plain pointer to this screen, so it may only be called while the screen
  // exists.
  return [this] { MainManager::UI().CloseUI(*this); };
}

void UIBase::delay(double seconds, std::function<void()> call) {
  engine().scheduler.after(scope(), seconds, [this, call = std::move(call)] { run(call); });
}

// Each call schedules the next one after it has finished, so the times are about 0, 1 and 2
// seconds, plus the time that the calls take. The chain ends with scope(), or when `call` throws,
// because then delay() isn't reached.
void UIBase::everySecond(std::function<void()> call) {
  call();
  delay(1, [this, call] { everySecond(call); });
}

void UIBase::subscribe(std::string_view event, std::function<void(const Payload&)> handler) {
  MessageDispatcher::AddListener(scope(), event, [this, handler = std::move(handler)](const Message& message) {
    if (enabled()) run([&] { handler(message.Data); });  // a closed screen is disabled, so its handlers don't run
  });
}

// --- title bars ---------------------------------------------------------------------------------------------------------

Com_UiTitle& UIBase::ShowTitle(Node& parent, std::string_view titelName, std::function<void()> backFunc,
                               std::function<void()> helpFunc, std::function<void()> closeFunc) {
  if (auto* present = parent.getBelow<Com_UiTitle>()) {
    present->ChangeTitleName(titelName);
    return *present;
  }
  auto& title = MainManager::UI().createUI<Com_UiTitle>(*this, parent);
  title.node().setRect(Rect::fill());
  title.SetData(titelName, std::move(backFunc), std::move(helpFunc), std::move(closeFunc));
  title.SetUIBase(*this);
  return title;
}

std::string UIBase::GetTitleName(const Node& parent) {
  const auto* title = parent.getBelow<Com_UiTitle>();
  return title ? title->GetTitleName() : "";
}

Com_erjiTitle& UIBase::ShowErjiTitle(Node& parent, std::string_view titelName, bool fitParentSize) {
  if (auto* present = parent.getBelow<Com_erjiTitle>()) {
    // The bar may have been hidden, so it is activated again. `fitParentSize` only has an effect
    // when the bar is created.
    present->node().setActive(true);
    present->ChangeTitleName(titelName);
    return *present;
  }
  auto& title = MainManager::UI().createUI<Com_erjiTitle>(*this, parent);
  title.SetTitleName(parent, titelName, fitParentSize);
  return title;
}

// --- appearance ---------------------------------------------------------------------------------------------------------

std::string UIBase::getTextColorString(std::string_view text, std::string_view color) {
  // `color` is given without "#", because the format adds it.
  return fmt::format("<color=#{}>{}</color>", color, text);
}

void UIBase::ChangeSpriteToGray(ui::Graphic& graphic, bool gray) {
  // Gray and bright share the one call setEffect(), so switching either of them off sets None,
  // whichever effect was on.
  graphic.setEffect(gray ? ui::Effect::Gray : ui::Effect::None);
}

void UIBase::ChangeSpriteToGray(Node& all, bool gray) {
  all.visit([gray](Node& node) {
    if (auto* image = node.get<ui::Image>()) ChangeSpriteToGray(*image, gray);
  });
}

void UIBase::ChangeSpriteToBright(ui::Graphic& graphic, bool bright, float strength) {
  graphic.setEffect(bright ? ui::Effect::Bright : ui::Effect::None, strength);
}

void UIBase::AdaptationByCom(Node& node, const Node& parent) {
  if (parent.rect()) node.setRect(*parent.rect());
}

Object* UIBase::scriptMember(std::string_view name) {
  // Declared controls come first, and the first one wins if two have the same name. A control that
  // tests as false is skipped, and the name is then searched for among all nodes of the layout.
  const auto control = std::ranges::find(controls_, name, &ControlBase::name);
  if (control != controls_.end() && **control) return (*control)->forScripts();
  return mUIShowObj ? mUIShowObj->findDeep(name) : nullptr;
}

// --- registry of screens ------------------------------------------------------------------------------------------------

namespace {
struct Registered {
  screens::Factory factory;
  EUIOderType layer;
};
std::map<std::string, Registered, std::less<>>& registry() {
  // A static inside the function is created at its first use. Screen objects in other source files
  // register before main() in no fixed order, so a global map might not exist yet.
  static std::map<std::string, Registered, std::less<>> all;
  return all;
}
}  // namespace

void screens::add(std::string_view name, Factory factory, EUIOderType layer) {
  // emplace() keeps an existing entry, so the first registration of a name wins.
  registry().emplace(name, Registered{factory, layer});
}

screens::Factory screens::find(std::string_view name) {
  const auto screen = registry().find(name);
  return screen == registry().end() ? nullptr : screen->second.factory;
}

EUIOderType screens::layerOf(std::string_view name) {
  const auto screen = registry().find(name);
  // An unknown name counts as a full screen. UIManager::LoadUI() then finds neither a factory nor
  // a script and reports it.
  return screen == registry().end() ? EUIOderType::StackUI : screen->second.layer;
}

std::vector<std::string> screens::names() {
  std::vector<std::string> all;
  for (const auto& [name, screen] : registry()) all.push_back(name);
  return all;
}
