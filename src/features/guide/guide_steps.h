#pragma once
// Helpers for the steps of GuideManager and SystemGuideManager. The coordinate of a step names the step's screen and a control on
// it, for example "Page_CityUI|Btn_Clan". Some coordinates name only a screen, or a position on a map.
#include <functional>
#include <string_view>
#include <utility>

class Node;
class UIBase;
struct ConfigGuide;

namespace guides {

std::pair<std::string_view, std::string_view> parts(std::string_view coordinate);  // splits "screen|control" into its two parts
UIBase* screenOf(std::string_view coordinate);                                     // null if the screen isn't loaded

// Finds a control by its name. Prefers a visible control, because the hidden template of a list's rows also contains a control
// with this name.
const Node* controlOf(const UIBase& screen, std::string_view name);

inline bool isLink(std::string_view link) { return !link.empty() && link != "0"; }

bool isDone(const ConfigGuide& step);  // true if the player has done what ConfigGuide::Deed names

// Calls `call` when `screen` is visible: immediately, or after the player has closed the screen that covers it. Until then, hides
// the guide's own screen, whose name is `page`.
void whenShown(UIBase& screen, std::string_view page, std::function<void()> call);
bool isScreenCovered();

bool isIn(std::string_view position);  // true in the fief ("1"), on the world map ("2") or on the exile map ("3")

// Enters the fief (`position` is "1") or the world map ("2"), then calls `then`. If the player is already there, or if `position`
// is another text, only returns false.
bool enterScene(std::string_view position, std::function<void()> then);

}  // namespace guides
