#pragma once
// What the steps of both guides have in common: each plays on a screen, and may point at a control there ("Page_Mail|Btn_get").
#include <functional>
#include <string_view>
#include <utility>

class Node;
class UIBase;

namespace guides {

std::pair<std::string_view, std::string_view> parts(std::string_view coordinate);  // the screen, the control
UIBase* screenOf(std::string_view coordinate);                                     // none unless it is loaded

const Node* controlOf(const UIBase& screen, std::string_view name);  // of several the first that shows: rows have templates

inline bool leadsNowhere(std::string_view link) { return link.empty() || link == "0"; }

// At once where it shows, else as soon as the player has left what lies over it. Meanwhile the guide's own page keeps out of
// his way.
void whenShown(UIBase& screen, std::string_view page, std::function<void()> call);
bool awaitPlayer();

// Enters the scene that a step names, "1" the fief or "2" the world map, and then goes on. False: he is there, or it is another.
bool enterScene(std::string_view position, std::function<void()> then);

}  // namespace guides
