// The screen manager, as scripts know it: MainManager.UI():OpenUI("Page_Mail", 2000).
#include "engine/script/class.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

namespace {

using Action = UIManager::Action;

const script::Class<void> reached{"MainManager", {{"UI", +[] { return &MainManager::UI(); }}}};

const script::Class<UIManager> exposed{
    "UIManager",
    {{"OpenUI",
      +[](UIManager& ui, std::string name, EUIOderType layer, Action shown) { return ui.OpenUI(name, layer, std::move(shown)); }},
     {"OpenUIInLua", &UIManager::OpenUIInLua},
     {"SetUIOpenFuntion", &UIManager::SetUIOpenFuntion},
     {"GetTargetUI", +[](UIManager& ui, std::string name) { return ui.GetTargetUI(name, false); }},
     {"checkTargetUIActive", &UIManager::checkTargetUIActive},
     {"CloseUI", +[](UIManager& ui, std::string name) { ui.CloseUI(name); }},
     {"ShowPopUp", +[](UIManager& ui, std::string text, ePopUpType type, Action ok,
                       Action cancel) { ui.ShowPopUp(std::move(text), type, std::move(ok), std::move(cancel)); }},
     {"HidePopUp", &UIManager::HidePopUp},
     {"setHurryPrompt", &UIManager::setHurryPrompt},
     {"BackLogin", &UIManager::BackLogin}}};

}  // namespace
