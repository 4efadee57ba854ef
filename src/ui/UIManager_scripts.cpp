// Lets scripts open screens, show prompts and fill lists. Example: MainManager.UI():OpenUI("Page_Mail", 2000). The number is the
// screen's layer (EUIOderType).
#include <algorithm>

#include "engine/script/table.h"
#include "ui/Com_ScrollComponent.h"
#include "ui/UIManager.h"

namespace {

// Scripts call ui:ShowPopUp("text", type, ok, cancel). To set other fields of the prompt, they pass a table:
//   prompt = PopUpData(); prompt.Text = "text"; ui:ShowPopUp(prompt)
int showPopUp(lua_State* state) {
  auto* ui = script::read<UIManager*>(state, 1);
  if (!ui) throw script::ScriptError("call this function on MainManager.UI()");
  if (lua_istable(state, 2)) {
    const auto layer = lua_isnoneornil(state, 3) ? EUIOderType::TopUI : script::read<EUIOderType>(state, 3);
    ui->ShowPopUp(script::read<PopUpData>(state, 2), layer);
  } else {
    ui->ShowPopUp(script::read<std::string>(state, 2), script::read<ePopUpType>(state, 3),
                  script::read<UIManager::Action>(state, 4), script::read<UIManager::Action>(state, 5));
  }
  return 0;
}
const bool prompts = (script::expose("UIManager", typeid(UIManager), nullptr, {"ShowPopUp", showPopUp}), true);

const script::Table<UIManager> exposed{
    "UIManager",
    {{"OpenUI", +[](UIManager& ui, std::string name, EUIOderType layer,
                    UIManager::Action shown) { return ui.OpenUI(name, layer, std::move(shown)); }},
     {"GetTargetUI", +[](UIManager& ui, std::string name) { return ui.GetTargetUI(name, false); }},
     {"CloseUI", +[](UIManager& ui, std::string name) { ui.CloseUI(name); }},
     {"CreateScrollComponent", +[](UIManager& ui, std::string path, UIBase* owner) {
        if (!owner) throw script::ScriptError("a list needs the page that it belongs to");
        return &ui.createUI<Com_ScrollComponent>(path, *owner);
      }}}};

// Scripts can fill a list, here with 100 entries. The first function creates a row. The second function shows the entry with the
// index `entry` in a row.
//   list:SetScroll(area, 100, function(slot) return row end, function(slot, entry) end, width, height, columns)
const script::Table<Com_ScrollComponent> lists{
    "Com_ScrollComponent",
    {{"SetScroll",
      +[](Com_ScrollComponent& list, Node* area, int count, std::function<Node*(int)> create,
          std::function<void(int, int)> refresh, float width, float height, int columns) {
        if (!area || !create || !refresh)
          throw script::ScriptError("a list needs its area, and functions that create and fill rows");
        list.SetScroll(*area, count,
                       [create](int slot) -> Node& {
                         if (auto* row = create(slot)) return *row;
                         throw script::ScriptError("the function that creates rows of a list returned no row");
                       },
                       refresh, {.cellsize = glm::vec2(width, height), .ConstraintCount = std::max(columns, 1)});
      }},
     {"refreshScroll", +[](Com_ScrollComponent& list, int count) { list.refreshScroll(count); }},
     {"MoveIconToIndex", +[](Com_ScrollComponent& list, int index) { list.MoveIconToIndex(index); }}}};

}  // namespace
