#pragma once
// Helpers for the steps of both guides. Each step takes place on a screen, and may point at a control there, such as
// "Page_Mail|Btn_get".
#include <functional>
#include <string_view>
#include <utility>

class Node;
class UIBase;

namespace guides {

std::pair<std::string_view, std::string_view> parts(std::string_view coordinate);  // returns the screen and the control
UIBase* screenOf(std::string_view coordinate);                                     // null if the screen isn't loaded

// Returns a control by its name. Prefers a visible one, because lists also have hidden templates.
const Node* controlOf(const UIBase& screen, std::string_view name);

inline bool leadsNowhere(std::string_view link) { return link.empty() || link == "0"; }

// Calls `call` when the screen shows: immediately, or after the player has left the screen that covers it. Until then, hides
// `page`, the guide's own screen.
void whenShown(UIBase& screen, std::string_view page, std::function<void()> call);
bool isScreenCovered();

// Enters the scene of a step, "1" the fief or "2" the world map, then calls `then`. Returns false if the player is already
// there, or if the step names another place.
bool enterScene(std::string_view position, std::function<void()> then);

}  // namespace guides
