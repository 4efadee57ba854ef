/*
 * Opens, stacks and closes the screens below one UI root. OpenUI() passes a new name to LoadUI(),
 * which creates a holder and requests the layout; templateArrived() attaches it and
 * AfterUILoaded() shows it. The layout can arrive at once or much later, so each entry of
 * _mdicUIUnderRoot notes whether its screen is still loading or is to be closed. _StackUIList
 * holds the names of the full screens, including covered ones whose nodes are gone, and
 * showBelow() builds those again. A screen that closes leaves the lists at once, but its nodes are
 * destroyed a moment later.
 */
#include "ui/UIManager.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "battle/view/DisplayActorManager.h"
#include "engine/device.h"
#include "engine/engine.h"
#include "engine/ui/canvas.h"
#include "engine/ui/exit.h"
#include "engine/ui/layouts.h"
#include "features/draws/DrawCardManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "net/ScreenRequests.h"
#include "net/current_request.h"
#include "resources/ObjectPoolManager.h"
#include "resources/ResourceManager.h"
#include "stores/BigMapPvpDataPro.h"
#include "ui/BaseUI.h"
#include "ui/ClickEffect.h"
#include "ui/GlintSortingObject.h"
#include "ui/LuaUIBase.h"
#include "ui/OpenUIManager.h"
#include "ui/UIBase.h"
#include "ui/chosen_tab.h"

namespace {

// Seconds until a closed screen is destroyed. Callbacks may still use the screen during this time.
constexpr double releaseDelay = 0.1;
// Distance between the orders of two screens on a layer. Offsets given to setParticleOrder() must
// stay below it, or the particles reach the order of the next screen.
constexpr int orderStep = 100;

// Returns the lowest canvas order of the layer above `layer`. Only works for StackUI and SupUI, in which each screen has its own
// canvas order.
int nextLayer(EUIOderType layer) { return int(layer == EUIOderType::StackUI ? EUIOderType::SupUI : EUIOderType::MaskUI); }

// Disables a closed screen and its parts, so that their listen() handlers don't run any more.
void silence(UIBase& screen) {
  screen.node().visit([](Node& node) {
    if (auto* part = node.get<UIBase>()) part->setEnabled(false);
  });
}

template <class T>
void eraseScreen(std::vector<Ref<T>>& screens, const T* screen) {
  // Also drops references that have become null, so the lists don't collect screens that were
  // destroyed elsewhere.
  std::erase_if(screens, [screen](const Ref<T>& held) { return !held || held == screen; });
}

}  // namespace

UIManager& MainManager::UI() { return UIManager::Instance(); }

UIManager::UIManager() {
  templates = [](const std::string& name, Node& holder, std::function<void(Node*)> answer) {
    const auto placed = [holder = Ref(holder), answer = std::move(answer)](Node* made) {
      // The holder may be gone when a load ends. The answer is still given, so that
      // templateArrived() can destroy the layout that nobody needs any more.
      if (made && holder) made->setParent(*holder, Keep::LocalPlace);
      answer(made);
    };
    // A pooled layout is answered before this function returns, a loaded one possibly later.
    // Callers must therefore have stored everything that the answer needs before they call.
    if (Node* pooled = MainManager::Pool().GetObjectPoolRes(name)) placed(pooled);
    else ResourceManager::Load(name, BundleType::UI, placed);
  };
}

// --- root ---------------------------------------------------------------------------------------------------------------

void UIManager::init() {
  // root() calls this each time, so the canvases must not be created again while the root exists.
  if (mUIRoot) return;
  Node& root = engine().activeScene().addChild("UIRoot");
  mUIRoot = root;
  root.tag = "GUIRoot";
  engine().keep(root);
  const auto canvas = [&root](const char* name, EUIOderType layer) -> Node& {
    Node& node = root.addChild(name);
    node.setRect(Rect::fill());
    // The value of a layer is also its lowest canvas order. GetCanvasOder() counts up from the
    // same value.
    node.add<ui::Canvas>().setOrder(int(layer));
    return node;
  };
  canvas("PanelWindow", EUIOderType::MaskUI);
  canvas("ClickEffect", EUIOderType::ClickEffectUI).add<ClickEffect>();
  if (device().call("HasNotchScreen") == "1") canvas("BaseUI", EUIOderType::SideBars).add<BaseUI>();
}

Node& UIManager::root() {
  init();
  return *mUIRoot;
}

// Returns the canvas order for a new screen on this layer.
int UIManager::GetCanvasOder(EUIOderType layer) const {
  // A full screen's name is already in _StackUIList when this runs, so the first one gets its
  // layer's value plus 100. A dialog joins _SuperpositionUIList only after loading, so the first
  // dialog gets the plain value and the second one 100 more. Covered screens that were destroyed
  // count as 0.
  int highest = int(layer);
  const auto consider = [&highest](const UIBase* screen) { highest = std::max(highest, screen ? screen->mUIOder : 0); };
  if (layer == EUIOderType::StackUI) {
    for (const auto& name : _StackUIList) consider(GetTargetUI(name, false));
    if (!_StackUIList.empty()) highest += orderStep;
  } else if (layer == EUIOderType::SupUI) {
    for (const auto& screen : _SuperpositionUIList) consider(screen.get());
    if (!_SuperpositionUIList.empty()) highest += orderStep;
  } else {
    return highest;
  }
  // Keeps a tall stack below the next layer. Screens that reach this limit get the same order.
  return std::min(highest, nextLayer(layer) - orderStep);
}

// --- opening ------------------------------------------------------------------------------------------------------------

UIBase* UIManager::open(std::string_view name, Action shown) { return OpenUI(name, screens::layerOf(name), std::move(shown)); }

UIBase* UIManager::OpenUI(std::string_view name, EUIOderType layer, Action shown, EUIDestroyType destroy) {
  const auto open = _mdicUIUnderRoot.find(name);
  const bool isNew = open == _mdicUIUnderRoot.end();
  // During a background refresh, a screen on these layers is neither opened nor saved from a
  // requested close. Callers must expect null. A screen that is already open is handled as usual.
  if (isBackgroundRefresh() && (isNew || open->second.closing) && layer >= EUIOderType::StackUI && layer <= EUIOderType::TopUI)
    return nullptr;
  if (isNew) return LoadUI(std::string(name), layer, std::move(shown), destroy);
  auto& screen = *open->second.screen;
  open->second.closing = false;  // cancels a close that was requested while the screen was loading
  // A screen that is already shown gets its callback now. Otherwise the callback waits for
  // AfterUILoaded() and replaces one that was waiting before. Without `shown`, the waiting
  // callback is kept.
  if (!open->second.loading && screen.isActive) {
    if (shown) shown();
  } else if (shown) {
    screen.mShownCallBack = std::move(shown);
  }
  return &screen;
}

UIBase* UIManager::OpenUIInLua(std::string name, EUIOderType layer, Action open, Action close) {
  // Stored before opening, because LoadUI() looks here to decide whether to create a LuaUIBase.
  // This replaces the whole entry, including an earlier `init`, so SetUIOpenFuntion() must be
  // called afterwards.
  _scrptType[name] = {std::move(open), std::move(close), {}};
  return OpenUI(name, layer);
}

void UIManager::SetUIOpenFuntion(std::string_view name, Action init) {
  if (const auto script = _scrptType.find(name); script != _scrptType.end()) script->second.init = std::move(init);
}

// Creates the holder and the screen, then requests the layout. An unknown name returns null before
// any list changes. If a name has both a script and a factory, the script is used.
UIBase* UIManager::LoadUI(const std::string& name, EUIOderType layer, Action shown, EUIDestroyType destroy) {
  const auto script = _scrptType.find(name);
  const auto factory = screens::find(name);
  const bool isForPlayer = layer == EUIOderType::StackUI || layer == EUIOderType::SupUI;
  if (!factory && script == _scrptType.end()) {
    const auto missing = fmt::format("{0}, or its source file lacks the line `static const Screen<{0}> screen;`", name);
    isForPlayer ? notBuiltYet(missing.c_str()) : notBuilt(missing.c_str());
    return nullptr;
  }
  // True if the player returns to this screen from one that covered it. Then the selected tab and the requests for refreshes are
  // kept.
  const bool returns = layer == EUIOderType::StackUI && !_StackUIList.empty() && _StackUIList.back() == name;
  // `returns` is computed before the stack changes below, because afterwards this name is on top
  // in any case.
  if (isForPlayer && !returns) {
    chosenTabs.erase(name);
    ScreenRequests::Instance().forget(name);
  }
  if (layer == EUIOderType::StackUI) {
    // showBelow() has already moved the data out when it calls this function, so nothing that it
    // wants to restore is lost here.
    _stackData.erase(name);
    // Keeps each name in the stack once. If the stack is A, B, C and A is opened, it becomes B, C,
    // A.
    std::erase(_StackUIList, name);
    _StackUIList.push_back(name);
  }
  if (isForPlayer) setCurrentRequestScreen(name);
  Node& holder = root().addChild(name);
  holder.setRect(Rect::fill());
  UIBase& screen =
      script != _scrptType.end() ? holder.add<LuaUIBase>().with(script->second.open, script->second.close) : factory(holder);
  screen.mPfbName = name;
  screen.mUIOderTypeType = layer;
  screen.mUIDestroyType = destroy;
  screen.mShownCallBack = std::move(shown);
  holder.add<ui::Exit>().close = [this, &screen] { return goBack(screen); };
  // Must come before the request for the layout. A pooled layout arrives during that call, and
  // templateArrived() would destroy it if it found no entry for the screen.
  _mdicUIUnderRoot[name] = {.screen = screen};
  templates(name, holder, [this, name, self = Ref(screen)](Node* instance) { templateArrived(name, self, instance); });
  // Looks the screen up again, because the layout may have arrived already and its callbacks may
  // have closed the screen. The result can be null.
  return GetTargetUI(name, false);
}

void UIManager::templateArrived(const std::string& name, Ref<UIBase> screen, Node* instance) {
  const auto open = _mdicUIUnderRoot.find(name);
  // Comparing the name isn't enough: the screen may have been closed and another one opened under
  // the same name. Only the screen that requested the layout may take it.
  if (!screen || open == _mdicUIUnderRoot.end() || open->second.screen != screen) {
    if (instance) instance->destroy();  // the screen was closed while its layout was loading
    return;
  }
  if (!instance) {  // there is no layout, so attach() creates the nodes of the declared controls
    instance = &screen->node().addChild("");
    instance->setRect(Rect::fill());
  }
  instance->name = name + "_pfb";
  instance->getOrAdd<ui::Canvas>().setOverrideSorting(true);
  // setCanvasOder() reaches the canvas through mUIShowObj, so the canvas and this reference must
  // both exist before it is called.
  screen->mUIShowObj = *instance;
  screen->setCanvasOder();
  const bool loaded = guarded("loading " + name, [&] { screen->attach(*instance); });
  // attach() runs the screen's own code, which can close this screen or open others. The entry is
  // therefore looked up again, and nothing more is done if it belongs to another screen.
  if (const auto still = _mdicUIUnderRoot.find(name); still == _mdicUIUnderRoot.end() || still->second.screen != screen) return;
  // Carries out a close that CloseUI() could only note while the layout was missing.
  if (!loaded || _mdicUIUnderRoot.find(name)->second.closing) {
    removeUI(*screen);
    if (!loaded) showBelow();  // the screen failed to load: reopens the full screen below it
    return;
  }
  AfterUILoaded(name, *screen);
}

void UIManager::AfterUILoaded(const std::string& name, UIBase& screen) {
  const auto layer = screen.mUIOderTypeType;
  if (layer == EUIOderType::StackUI) {
    MainManager::OpenUI().HideCityUI();
    // This screen stays marked as loading and isn't activated. If it is directly below the top
    // screen, that one closes it when its own layout has loaded.
    if (_StackUIList.empty() || _StackUIList.back() != name) return;  // another full screen was opened in the meantime
  }
  // The callback and the messages below can close the screen, so it is checked through this
  // reference.
  const Ref<UIBase> self = screen;
  _mdicUIUnderRoot.find(name)->second.loading = false;
  if (std::ranges::find(_OpenUiList, self) == _OpenUiList.end()) _OpenUiList.push_back(self);
  if (layer == EUIOderType::SupUI) _SuperpositionUIList.push_back(self);
  screen.SetUIActive(true);
  if (layer == EUIOderType::StackUI && _StackUIList.size() > 1) {  // closes the covered screen, but keeps its name in the stack
    const auto covered = _mdicUIUnderRoot.find(_StackUIList[_StackUIList.size() - 2]);
    // DesUI() leaves the name in _StackUIList, unlike removeUI(). With the stack A, B, the nodes
    // of A go when B is shown, and showBelow() builds A again when B closes.
    if (covered != _mdicUIUnderRoot.end()) DesUI(*covered->second.screen);
  }
  if (const auto shown = std::exchange(screen.mShownCallBack, {})) guarded("showing " + name, shown);

  const auto open = _mdicUIUnderRoot.find(name);  // the callback may have closed the screen
  if (open == _mdicUIUnderRoot.end() || open->second.screen != self) return;
  // Sends the data in the order in which it came. The list is moved out first, because a handler
  // can close the screen and so erase the entry that held it.
  for (const auto& data : std::exchange(open->second.waitingData, {}))
    if (self) MessageDispatcher::SendMessage(DispatcherName::UI_Refresh_Event, data, &self->node());
}

// --- queries and data ---------------------------------------------------------------------------------------------------

UIBase* UIManager::GetTargetUI(std::string_view name, bool needLoaded) const {
  const auto open = _mdicUIUnderRoot.find(name);
  // With `needLoaded` false, this also returns screens that are still loading or that wait to be
  // closed.
  if (open == _mdicUIUnderRoot.end() || (needLoaded && open->second.loading)) return nullptr;
  return open->second.screen.get();
}

bool UIManager::checkTargetUIActive(std::string_view name) const {
  const auto* screen = GetTargetUI(name, false);
  return screen && screen->isActive;
}

bool UIManager::isOpen(std::string_view name) const {
  const auto open = _mdicUIUnderRoot.find(name);
  const bool exists = open != _mdicUIUnderRoot.end() && !open->second.closing;
  // A covered full screen has no nodes, but its name in the stack still makes it count as open.
  return exists || std::ranges::count(_StackUIList, name) > 0;
}

std::string UIManager::topScreen() const {
  const auto* top = GetTopUI();
  return top ? top->mPfbName : "";
}

std::string UIManager::screenOf(const UIBase& part) const {
  const auto& screen = part.outermost();
  const auto layer = screen.mUIOderTypeType;
  if (layer == EUIOderType::None) return topScreen();  // the part belongs to a tooltip or another widget above the screens
  return layer == EUIOderType::StackUI || layer == EUIOderType::SupUI ? screen.mPfbName : "";
}

std::optional<std::string> UIManager::runningScreen() const {
  const auto* part = UIBase::running();
  // No value means that no screen's callback is running. An empty text means that one is running,
  // but belongs to no full screen or dialog.
  return part ? std::optional(screenOf(*part)) : std::nullopt;
}

std::vector<std::string> UIManager::GetOpenlist() const {
  std::vector<std::string> names;
  // Returns copies of the names, so a caller such as closeAllUIInRoot() can close screens while it
  // goes through them.
  for (const auto& [name, open] : _mdicUIUnderRoot) names.push_back(name);
  return names;
}

void UIManager::refreshUI(std::string_view name, const Payload& data, bool clearData) {
  const auto open = _mdicUIUnderRoot.find(name);
  if (open == _mdicUIUnderRoot.end()) return;
  // Remembers the latest data of a full screen, so that showBelow() can pass it on when the screen
  // is built again. Data for a screen without an entry is dropped above.
  if (open->second.screen->mUIOderTypeType == EUIOderType::StackUI) _stackData[open->first] = data.kept();
  if (!open->second.loading)
    return MessageDispatcher::SendMessage(DispatcherName::UI_Refresh_Event, data, &open->second.screen->node());
  // While the screen loads, data is queued for AfterUILoaded(). With `clearData`, only the newest
  // item stays in the queue.
  if (clearData) open->second.waitingData.clear();
  open->second.waitingData.push_back(data.kept());
}

// --- closing ------------------------------------------------------------------------------------------------------------

void UIManager::CloseUI(std::string_view name) {
  if (auto* screen = GetTargetUI(name, false)) CloseUI(*screen);
  else logs::info("closeUI failed! =={}== not found!", name);
}

void UIManager::CloseUI(UIBase& screen) {
  const auto open = _mdicUIUnderRoot.find(screen.mPfbName);
  // Without a layout, the close is only noted. OpenUI() can still cancel it; otherwise
  // templateArrived() carries it out.
  if (open != _mdicUIUnderRoot.end() && open->second.loading && !screen.isShowUILoaded()) {
    open->second.closing = true;
    open->second.waitingData.clear();
    return;
  }
  const Ref<UIBase> self = screen;
  // Read now, because the code called by showBelow() may destroy the screen. `self` is checked for
  // the same reason before removeUI().
  const bool full = screen.mUIOderTypeType == EUIOderType::StackUI, dialog = screen.mUIOderTypeType == EUIOderType::SupUI;
  // Only a real close drops the script. A covered screen goes through DesUI() and keeps it, so
  // that showBelow() can use it.
  _scrptType.erase(screen.mPfbName);
  forget(screen);
  if (full) {
    // Must come before showBelow(), which opens the last name in the stack and would otherwise
    // reopen this screen.
    std::erase(_StackUIList, screen.mPfbName);
    showBelow();
  }
  if (dialog && BigMapPvpDataPro::Instance().EnterBigMapPvp && checkTargetUIActive("Page_CityUI"))
    MainManager::WMap().siegeView.open();
  if (self) removeUI(screen);
}

// Reopens the full screen that the closed screen covered. If it covered none, opens the city screen.
void UIManager::showBelow() {
  if (_StackUIList.empty()) return MainManager::OpenUI().OpenCityUI();
  const auto name = _StackUIList.back();
  const auto script = _scrptType.find(name);
  // A scripted screen with an `init` function is reopened by that function alone, without LoadUI()
  // or the remembered data.
  if (script != _scrptType.end() && script->second.init) script->second.init();
  else {
    // Takes the data out before LoadUI() erases it. refreshUI() then stores it again and either
    // sends it or queues it until the layout has loaded.
    const auto data = std::exchange(_stackData[name], {});
    LoadUI(name, EUIOderType::StackUI, {}, EUIDestroyType::Destroy_Close);
    if (!data.empty()) refreshUI(name, data);
  }
}

// Removes the screen from all lists except _StackUIList, the stack of names.
void UIManager::forget(UIBase& screen) {
  eraseScreen(_SuperpositionUIList, &screen);
  eraseScreen(_OpenUiList, &screen);
  const auto open = _mdicUIUnderRoot.find(screen.mPfbName);
  // Compares the screen as well as the name, so a newer screen that was opened under the same name
  // keeps its entry.
  if (open != _mdicUIUnderRoot.end() && open->second.screen == &screen) _mdicUIUnderRoot.erase(open);
}

void UIManager::removeUI(UIBase& screen) {
  // Without its name in the stack, the screen won't be reopened by showBelow(). Use DesUI() for a
  // screen that should come back.
  std::erase(_StackUIList, screen.mPfbName);
  DesUI(screen);
}

void UIManager::DesUI(UIBase& screen) {
  // The name is free at once, so the screen can be opened again while the old nodes still wait to
  // be destroyed.
  forget(screen);
  screen.SetUIActive(false);
  silence(screen);
  engine().scheduler.after(releaseDelay, [closed = Ref(screen)] {
    if (!closed) return;
    // Releases before destroying, so that the screen's hooks run while its nodes still exist.
    closed->release();
    closed->node().destroy();
  });
}

void UIManager::closeAllUIInRoot(EUIDestroyType level) {
  DrawCardManager::Instance().Clear();
  MainManager::DisplayActor().Clear();
  closePrompts(level);
  for (const auto& name : GetOpenlist()) {
    auto* screen = GetTargetUI(name, false);
    if (!screen) continue;
    if (screen->mUIDestroyType == EUIDestroyType::None) logs::info("EUIDestroyType.None==========>{}", name);
    // Relies on the order of the values in EUIDestroyType: a screen stays open if its type is
    // higher than `level`.
    if (level < screen->mUIDestroyType) continue;
    removeUI(*screen);
  }
  _StackUIList.clear();
}

// --- widgets ------------------------------------------------------------------------------------------------------------

void UIManager::AddCommonUI(std::string path, Node& widgetTemplate) {
  widgetTemplate.setActive(false);
  // Keeps the first template for a path while it exists. The new one has been hidden, but is
  // otherwise left as it is.
  if (const auto known = _CommonUIList.find(path); known != _CommonUIList.end() && known->second) return;
  widgetTemplate.setParent(MainManager::Instance(), Keep::LocalPlace);
  _CommonUIList[std::move(path)] = widgetTemplate;
}

UIBase& UIManager::createWidget(std::string_view path, UIBase& owner, Node* parent, UIBase& (*add)(Node&)) {
  auto known = _CommonUIList.find(path);
  if (known == _CommonUIList.end() || !known->second) {  // the template wasn't preloaded, so it is built now
    Node* made = ui::layouts().build(path, MainManager::Instance());
    // Without a layout, an empty node serves as the template. attach() then creates the declared
    // controls in each copy.
    if (!made) made = &MainManager::Instance().addChild(std::string(path));
    if (!made->rect()) made->setRect({});
    made->setActive(false);
    known = _CommonUIList.insert_or_assign(std::string(path), *made).first;
  }
  Node& instance = known->second->copy(parent ? *parent : *owner.mUIShowObj);
  // With an explicit parent, the copy is moved to the parent's origin. Otherwise it keeps the
  // template's position below the owner's layout, which must be loaded.
  if (parent) instance.setPosition({0, 0, 0});
  instance.setActive(true);
  UIBase& widget = add(instance);
  widget.mPfbName = path;
  // Comes before attach(), so that the owner also closes the widget if attach() throws.
  owner.mCommonUIList.push_back(widget);
  widget.attach(instance);
  return widget;
}

void UIManager::setParticleOrder(int fixOder, Node& parent, UIBase* screen) {
  auto& canvas = parent.getOrAdd<ui::Canvas>();
  canvas.setOverrideSorting(true);
  const auto* own = parent.get<GlintSortingObject>();
  // With a screen order of 200, `fixOder` 5 and an own index of 2, the canvas gets 207, and a
  // picture below it with index 3 gets 210. Without `screen`, the canvas's present order is the
  // base, so a second call adds `fixOder` again.
  canvas.setOrder((screen ? screen->GetCurrentCanvasOder() : canvas.order()) + fixOder + (own ? own->sortIndex : 0));
  parent.visit([&](Node& below) {
    // Skips the parent, because its own index is already part of the canvas order.
    if (auto* picture = &below == &parent ? nullptr : below.get<GlintSortingObject>())
      picture->SetSortIndex(canvas.order() + picture->sortIndex);
  });
}
