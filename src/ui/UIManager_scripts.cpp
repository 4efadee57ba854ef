// Lets scripts open screens, show prompts and fill lists. Example: MainManager.UI():OpenUI("Page_Mail", 2000). The number is the
// screen's layer (EUIOderType).
#include <algorithm>

#include "engine/script/table.h"
#include "ui/Com_ScrollComponent.h"
#include "ui/UIManager.h"

namespace {

UIManager& managerOf(lua_State* state) {
  if (auto* ui = script::read<UIManager*>(state, 1)) return *ui;
  throw script::ScriptError("call this function on MainManager.UI()");
}

// Returns the argument at this stack index, or `otherwise` if the script leaves it out.
template <class T>
T argument(lua_State* state, int index, T otherwise) {
  return lua_isnoneornil(state, index) ? otherwise : script::read<T>(state, index);
}

// Scripts call ui:ShowPopUp("text", type, ok, cancel, go, goText). To set other fields of the prompt, they pass a table:
//   prompt = PopUpData(); prompt.Text = "text"; ui:ShowPopUp(prompt)
int showPopUp(lua_State* state) {
  using script::read;
  using Action = UIManager::Action;
  auto& ui = managerOf(state);
  // Only reads the open prompt, because a script can also pass one that has closed, whose content doesn't exist any more.
  if (const auto* prompt = read<PopUpData*>(state, 2); prompt && prompt == ui.prompted())
    ui.ShowPopUp(*prompt, argument(state, 3, EUIOderType::TopUI));
  else if (lua_istable(state, 2)) ui.ShowPopUp(read<PopUpData>(state, 2), argument(state, 3, EUIOderType::TopUI));
  else
    ui.ShowPopUp(read<std::string>(state, 2), argument(state, 3, ePopUpType::TypeOK), read<Action>(state, 4),
                 read<Action>(state, 5), read<Action>(state, 6), read<std::string>(state, 7));
  return 0;
}

// Scripts call ui:ShowPopUpShop("text", type, ok, cancel, title, icon, go), or pass a PopUpData.
int showPopUpShop(lua_State* state) {
  using script::read;
  using Action = UIManager::Action;
  auto& ui = managerOf(state);
  if (const auto* prompt = read<PopUpData*>(state, 2)) ui.ShowPopUpShop(*prompt);  // a copy would lack the covered prompt
  else if (!lua_isstring(state, 2)) ui.ShowPopUpShop(read<PopUpData>(state, 2));
  else
    ui.ShowPopUpShop({.Text = read<std::string>(state, 2),
                      .TextTitle = read<std::string>(state, 6),
                      .commonIcon = argument(state, 7, PopUpData().commonIcon),
                      .PopType = argument(state, 3, ePopUpType::TypeOK),
                      .OKButtonClick = read<Action>(state, 4),
                      .CancelButtonClick = read<Action>(state, 5),
                      .GoButtonClick = read<Action>(state, 8)});
  return 0;
}

const bool prompts = [] {
  script::expose("UIManager", typeid(UIManager), nullptr, {"ShowPopUp", showPopUp});
  script::expose("UIManager", typeid(UIManager), nullptr, {"ShowPopUpShop", showPopUpShop});
  return true;
}();

const script::Table<UIManager> exposed{
    "UIManager",
    {{"OpenUI",
      +[](UIManager& ui, std::string name, EUIOderType layer, UIManager::Action shown, std::optional<EUIDestroyType> destroy) {
        return ui.OpenUI(name, layer, std::move(shown), destroy.value_or(EUIDestroyType::Destroy_Close));
      }},
     {"GetTargetUI", +[](UIManager& ui, std::string name) { return ui.GetTargetUI(name, false); }},
     {"CreateScrollComponent", +[](UIManager& ui, std::string path, UIBase* owner) {
        if (!owner) throw script::ScriptError("a list needs the page that it belongs to");
        return &ui.createUI<Com_ScrollComponent>(path, *owner);
      }}}};

// Scripts can fill a list, here with 100 entries. The first function creates a row. The second function shows the entry with the
// index `entry` in a row.
//   list:SetScroll(area, 100, function(slot) return row end, function(slot, entry) end, width, height, columns)
const script::Table<Com_ScrollComponent> lists{
    "Com_ScrollComponent",
    {{"SetScroll", +[](Com_ScrollComponent& list, Node* area, int count, std::function<Node*(int)> create,
                       std::function<void(int, int)> refresh, float width, float height, int columns) {
        if (!area || !create || !refresh)
          throw script::ScriptError("a list needs its area, and functions that create and fill rows");
        list.SetScroll(*area, count,
                       [create](int slot) -> Node& {
                         if (auto* row = create(slot)) return *row;
                         throw script::ScriptError("the function that creates rows of a list returned no row");
                       },
                       refresh, {.cellsize = glm::vec2(width, height), .ConstraintCount = std::max(columns, 1)});
      }}}};

}  // namespace
