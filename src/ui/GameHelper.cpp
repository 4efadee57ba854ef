/*
 * Marks the buttons of features as locked or hidden, shows red dots on them, and holds a few
 * actions that screens share. DoCreateLockLevelTipsCheck() chooses the state from the feature's
 * table row and passes it to ShowLock(), which sets the colours and leaves the lock itself to
 * CreateLockLevelTips(). The lock stays below the button between calls, so a screen can repeat the
 * check at each refresh.
 */
#include "ui/GameHelper.h"

#include "data/tables/functions.h"
#include "engine/device.h"
#include "sdk/SDKManager.h"
#include "ui/Com_LittleRedDot.h"
#include "ui/Com_LockLevelTips.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

void GameHelper::EnableGraphic(bool isTrue, const std::vector<Node*>& objects) {
  for (auto* object : objects) {
    auto* graphic = object ? object->get<ui::Graphic>() : nullptr;
    if (!graphic) continue;
    if (auto* button = object->get<ui::Button>())
      button->setTransition(isTrue ? ui::Button::Transition::Tint : ui::Button::Transition::None);
    UIBase::ChangeSpriteToGray(*graphic, !isTrue);
  }
}

Com_LockLevelTips& GameHelper::CreateLockLevelTips(UIBase& screen, Node& parent, int lockLevel, bool isShowLevelTips,
                                                   bool isShowLockImage) {
  // Reuses the lock from an earlier call, so that refreshing a button doesn't stack a second one
  // on it.
  auto* lock = parent.getBelow<Com_LockLevelTips>();
  if (!lock) {
    lock = &MainManager::UI().createUI<Com_LockLevelTips>(screen, parent);
    lock->node().setSiblingIndex(0);
  }
  lock->ShowTips(true);
  lock->InitData(lockLevel, isShowLevelTips, isShowLockImage);
  return *lock;
}

Com_LockLevelTips* GameHelper::ShowLock(UIBase& screen, Node& parent, std::optional<int> level, const LockOptions& options) {
  EnableGraphic(!level, {&parent});
  EnableGraphic(!level, options.objects);
  if (level) return &CreateLockLevelTips(screen, parent, *level, options.isShowLevelTips, options.isShowLockImage);
  if (auto* lock = parent.getBelow<Com_LockLevelTips>()) lock->ShowTips(false);
  return nullptr;
}

Com_LockLevelTips* GameHelper::DoCreateLockLevelTipsCheck(UIBase& screen, Node& parent, ENameSyOpen sysType,
                                                          const LockOptions& options) {
  // Removes the mark first, because the returns below don't reach the second ShowLock(): a button
  // that was locked at the last call must get its colours back once its feature is open.
  ShowLock(screen, parent, {}, options);
  const auto* row = ConfigUtil::mConfigSyOpenData[sysType];
  if (!row) return nullptr;
  constexpr int hiddenUntilOpen = 2;
  const bool open = CommonCheckIsSystemOpen(sysType);
  // With Type 2, a closed feature's button is hidden here, and shown again by the same line once
  // the feature is open. With other types, a closed button is marked with OpenLevel instead.
  if (open || row->Type == hiddenUntilOpen) {
    if (!options.ignoreShowCheck) parent.setActive(open);
    return nullptr;
  }
  return ShowLock(screen, parent, row->OpenLevel, options);
}

void GameHelper::ShowRedDot(Node& object, UIBase& screen, ENameSyOpen sysType) {
  const bool open = CheckIsSystemOpen(sysType);
  Com_LittleRedDot::Show(screen, object, open && CheckIsShowRedDot(sysType).show);
}

Com_PurchaseWindow& GameHelper::ShowComPurchaseWindow() {
  auto& manager = MainManager::UI();
  auto* owner = manager.GetTopUI();
  // The window needs a screen as its owner, so the city screen is used if there is no top screen.
  if (!owner) owner = manager.GetTargetUI("Page_CityUI");
  if (!owner) throw std::logic_error("can't open the purchase window, because no screen is open");
  auto& window = manager.createUI<Com_PurchaseWindow>(*owner, manager.PanelWindow());
  window.node().setRect(Rect::fill());
  return window;
}

bool GameHelper::DoSpringActivityCheck() {
  if (CheckIsSpringActivity()) return true;
  MainManager::UI().ShowPopUp("LangIns190530_001", ePopUpType::TypeOK, [] {
    MainManager::UI().closeAllUIInRoot(EUIDestroyType::Destroy_Close);
    MainManager::OpenUI().OpenCityUI();
  });
  return false;
}

void GameHelper::QuitGame() {
  SDKManager::Instance().QuitGame();
  device().quit();
}
