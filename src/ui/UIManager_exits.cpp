// Functions of UIManager for prompts, logging out, and the device's back key.
#include <algorithm>
#include <ranges>

#include "app/AppMain.h"
#include "app/GameSceneManager.h"
#include "app/leaving.h"
#include "engine/engine.h"
#include "engine/ui/exit.h"
#include "features/guide/GuideManager.h"
#include "net/AwaitedRequests.h"
#include "ui/Com_UiTitle.h"
#include "ui/GameHelper.h"
#include "ui/HorseLampDATA.h"
#include "ui/Page_HurryTemplate.h"
#include "ui/Page_numerKeyBoard.h"
#include "ui/Page_popUp.h"
#include "ui/UIManager.h"

// --- prompts. An open prompt shows the new content instead of the old. --------------------------------------------------

using Prompt = std::shared_ptr<const PopUpData>;

// Returns the prompt and those that it covers, without the ones for which `closes` returns true.
static Prompt without(const std::function<bool(const PopUpData&)>& closes, const Prompt& prompt) {
  if (!prompt) return {};
  auto kept = *prompt;
  kept.Covered = without(closes, prompt->Covered);
  return closes(kept) ? kept.Covered : std::make_shared<PopUpData>(std::move(kept));
}

static auto withText(std::string_view text) {
  return [text](const PopUpData& prompt) { return prompt.Text == text; };
}

// Shows the prompt on its open page. The page survives a scene change only if the prompt does.
static void show(UIManager& screens, const PopUpData& prompt) {
  if (auto* page = screens.GetTargetUI("Page_popUp", false)) page->mUIDestroyType = prompt.Destroy;
  screens.refreshUI<Page_popUp>(prompt);
}

// If another prompt is open, the new prompt replaces it. The old prompt appears again afterwards, if it needs an answer, handles
// Cancel, or survives a scene change that closes the new one.
void UIManager::ShowPopUp(const PopUpData& data, EUIOderType layer, EUIDestroyType destroy) {
  auto shown = data;
  shown.Destroy = std::max(data.Destroy, destroy);
  if (const auto* below = prompted(); below && !shown.Covered) {
    const bool waits = !below->mCanBack || below->CancelButtonClick || below->Destroy > shown.Destroy;
    shown.Covered = without(withText(data.Text), waits ? std::make_shared<PopUpData>(*below) : below->Covered);
  }
  if (auto* prompt = OpenUI("Page_popUp", layer, {}, shown.Destroy)) {
    if (prompt->mUIOderTypeType < layer) {
      prompt->mUIOderTypeType = layer;
      if (prompt->isShowUILoaded()) prompt->setCanvasOder();
    }
  }
  show(*this, shown);
}

const PopUpData* UIManager::prompted() const {
  const auto open = _mdicUIUnderRoot.find("Page_popUp");
  if (open == _mdicUIUnderRoot.end()) return nullptr;
  if (const auto& waiting = open->second.waitingData; !waiting.empty()) return waiting.back().get<PopUpData>();
  const auto* prompt = GetTargetUI<Page_popUp>();
  return prompt ? &prompt->request() : nullptr;
}

void UIManager::WithdrawPopUp(std::string_view text) {
  const auto* asked = prompted();
  if (!asked) return;
  if (const auto kept = without(withText(text), std::make_shared<PopUpData>(*asked))) show(*this, *kept);
  else HidePopUp();
}

// If some prompts stay open at this level, removes the others. If none does, closeAllUIInRoot() closes the page.
void UIManager::closePrompts(EUIDestroyType level) {
  const auto* asked = prompted();
  if (!asked) return;
  const auto closes = [level](const PopUpData& prompt) { return prompt.Destroy <= level; };
  if (const auto kept = without(closes, std::make_shared<PopUpData>(*asked))) show(*this, *kept);
}

void UIManager::ShowPopUp(std::string text, ePopUpType type, Action ok, Action cancel, Action go, std::string goText) {
  ShowPopUp({.Text = std::move(text),
             .PopType = type,
             .OKButtonClick = std::move(ok),
             .CancelButtonClick = std::move(cancel),
             .GoButtonClick = std::move(go),
             .GoString = std::move(goText)});
}

void UIManager::ShowNetPopUp(std::string text, ePopUpType type, Action ok, Action cancel, Action go, std::string goText) {
  ShowPopUp({.Text = std::move(text),
             .PopType = type,
             .OKButtonClick = std::move(ok),
             .CancelButtonClick = std::move(cancel),
             .GoButtonClick = std::move(go),
             .GoString = std::move(goText)},
            EUIOderType::NetUI);
}

void UIManager::HidePopUp() { CloseUI<Page_popUp>(); }

void UIManager::ShowPopUpShop(const PopUpData& data) {
  open<Page_popUpShop>();
  refreshUI<Page_popUpShop>(data);
}

void UIManager::HidePopUpShop() { CloseUI<Page_popUpShop>(); }

void UIManager::setHurryPrompt(std::string_view text) {
  open<Page_HurryTemplate>();
  refreshUI<Page_HurryTemplate>(std::string(text), false);
}

void UIManager::setHorseLamp(const HorseLampDATA& line) {
  if (MainManager::Scene().IsBattle()) return;
  if (!checkTargetUIActive("Page_HorseLamp")) OpenSwitchSceneCloseUI("Page_HorseLamp", EUIOderType::TopUI);
  refreshUI("Page_HorseLamp", line, false);  // false: keeps earlier texts, which are queued while the screen is loading
}

void UIManager::notBuiltYet(const char* operation) {
  notBuilt(operation);
  setHurryPrompt("UI_NotBuiltYet");
}

void UIManager::ShowNumKeyBoard(Node& parent, double min, double max, NumerKeyBoardData::OnRefersh callback,
                                NumerKeyBoardData::OnRefersh closeCallback, EnumNumerType type) {
  open<Page_numerKeyBoard>();
  refreshUI<Page_numerKeyBoard>(NumerKeyBoardData{.NumerType = type,
                                                  .MinNumer = min,
                                                  .MaxNumer = max,
                                                  .CallBack = std::move(callback),
                                                  .CloseCallBack = std::move(closeCallback),
                                                  .ParentObj = parent});
}

// --- leaving ------------------------------------------------------------------------------------------------------------

void UIManager::BackLogin() { leaveAccount(); }

void UIManager::LogoutUI(bool showPop, bool logOutSdk) {
  if (showPop) ShowPopUp("Popup_ChangeAccount", ePopUpType::TypeOKCancel, [this, logOutSdk] { Logout(logOutSdk); });
  else Logout(logOutSdk);
}

void UIManager::Logout(bool logOutSdk) { logOut(logOutSdk); }

void UIManager::DoQuitGameCheck() {
  ShowPopUp({.Text = "tips_BackUp_02", .PopType = ePopUpType::TypeOKCancel, .OKButtonClick = [] { GameHelper::QuitGame(); }},
            EUIOderType::NetUI);
}

UIBase* UIManager::GetTopUI() const {
  UIBase* top = nullptr;
  for (const auto& screen : _OpenUiList) {
    if (!screen || !screen->isActive) continue;
    const auto layer = screen->mUIOderTypeType;
    const bool counts = layer == EUIOderType::StackUI || layer == EUIOderType::SupUI;
    if (counts && (!top || screen->mUIOder > top->mUIOder)) top = screen.get();
  }
  return top;
}

// In some scenes, the back key must not close the screens on the lower layers. Returns the highest of these layers, or
// std::nullopt if the scene has no such rule.
static std::optional<EUIOderType> highestLayerThatStays(std::size_t screensInStack) {
  using enum GameSceneManager::SceneType;
  switch (MainManager::Scene().sceneType) {
    case BattleScene:
      if (MainManager::UI().checkTargetUIActive("Page_BattleSettlement")) return {};  // the back key may close the result screen
      [[fallthrough]];
    case Cha: return EUIOderType::SupUI;
    case Login: return EUIOderType::StackUI;
    case Metro:
    case KingdomBattle: return screensInStack > 1 ? EUIOderType::CityUI : EUIOderType::StackUI;  // keeps the last full screen
    default: return {};
  }
}

// Does the same as the back button in the screen's title bar. Without a title bar, closes the screen. Returns false if the screen
// must stay open.
bool UIManager::goBack(UIBase& screen) {
  if (const auto stays = highestLayerThatStays(_StackUIList.size()); stays && screen.mUIOderTypeType <= *stays) return false;
  for (const auto& widget : screen.mCommonUIList | std::views::reverse)
    if (auto* title = dynamic_cast<Com_UiTitle*>(widget.get()); title && title->node().active() && title->back()) return true;
  return screen.back();
}

// Handles the back key: closes the topmost menu, panel or screen. If nothing can be closed, asks whether to quit the game.
void UIManager::OnDeviceBackClick() {
  if (AppMain::Instance().starting) return GameHelper::QuitGame();  // while the game is starting, quits without a prompt
  if (!highestLayerThatStays(_StackUIList.size()) && GuideManager::LeadsPlayer() && !GuideManager::IsStepCovered())
    return setHurryPrompt("tips_BackUp_01");
  if (GetTargetUI("Page_popUp", false) && !GetTargetUI("Page_popUp")) return;  // the prompt is still loading
  const bool hasNewResult = AwaitedRequests::Instance().hasNewResult();
  for (const auto& exit : ui::exits()) {
    if (exit && exit->isNew() && hasNewResult) return;  // otherwise, the player could close his awards unseen
    if (exit && exit->leave()) return;
  }
  DoQuitGameCheck();
}
