#include "tools/Wanderer.h"

#include <fmt/format.h>

#include <algorithm>
#include <regex>
#include <set>

#include "engine/display.h"
#include "engine/engine.h"
#include "engine/input.h"
#include "engine/log.h"
#include "engine/ui/pointer_target.h"
#include "engine/ui/stage.h"
#include "engine/ui/text.h"
#include "net/ReconnetManager.h"
#include "tools/misplaced.h"
#include "ui/Page_popUp.h"
#include "ui/UIManager.h"

namespace {

template <class Visit>
void eachShown(Visit visit) {
  for (const auto& scene : engine().scenes())
    scene->visit([&](Node& node) {
      if (node.active()) visit(node);
    });
}

bool takesTaps(const Node& node) {
  // Skips the buttons for the account, because some of them log out, and the simulated player can't log in again.
  if (node.name.ends_with("Account")) return false;
  return std::ranges::any_of(node.components(), [](const auto& component) {
    const auto* handler = dynamic_cast<const ui::PointerHandler*>(&*component);
    // A PointerTarget says that it handles taps, even if it has no function for them.
    const auto* target = dynamic_cast<const ui::PointerTarget*>(handler);
    return handler && handler->handles(ui::PointerEvent::Kind::Click) && !(target && target->click.empty() && target->up.empty());
  });
}

// Returns true if a prompt asks whether to quit, to log out or to delete the account.
bool isAskedWhetherToQuit() {
  static constexpr std::string_view questions[]{"tips_BackUp_02", "Popup_ChangeAccount", "Ins_20190909_002"};
  const auto* prompt = MainManager::UI().GetTargetUI<Page_popUp>();
  return prompt && std::ranges::count(questions, prompt->request().Text) > 0;
}

constexpr double patience = 120;  // seconds until stuck() reports a problem; long enough for the client to reconnect

}  // namespace

std::map<std::string, Node*> controlsShown() {
  std::map<std::string, Node*> controls;
  eachShown([&](Node& node) {
    if (!takesTaps(node) || input().obstacle(node)) return;
    const auto path = pathOf(node);
    auto name = path;
    for (int number = 2; controls.contains(name); ++number) name = fmt::format("{} {}", path, number);
    controls[name] = &node;
  });
  return controls;
}

void Wanderer::touch() {
  if (inGame_ == 0 || MainManager::Reconnet().session() == ReconnetManager::Session::InGame) inGame_ = engine().unscaledTime();
  const float what = share();
  if (what < 0.03 || isAskedWhetherToQuit()) return input().press(Key::Back);
  const auto from = anywhere(), to = anywhere();
  if (what < 0.1) return input().drag(from, to);
  if (what < 0.25) return input().tap(from);  // the tap can also hit an object in the world
  auto* control = leastTouched();
  if (const auto area = control ? ui::stage().visibleArea(*control) : std::nullopt) input().tap((area->min + area->max) / 2.f);
}

glm::vec2 Wanderer::anywhere() { return glm::vec2{share(), share()} * glm::vec2(display().pixels()); }

Node* Wanderer::leastTouched() {
  std::vector<std::pair<float, Node*>> controls;
  eachShown([&](Node& node) {
    if (takesTaps(node) && ui::stage().visibleArea(node))
      controls.emplace_back(float(touched_[pathOf(node)] + 1) * (0.1f + share()), &node);
  });
  std::ranges::sort(controls, {}, &std::pair<float, Node*>::first);
  const auto free = std::ranges::find_if(controls, [](const auto& control) { return !input().obstacle(*control.second); });
  if (free == controls.end()) return remember(""), nullptr;
  const auto path = pathOf(*free->second);
  logs::info("wandering: {}", path);
  ++touched_[path];
  remember(path);
  return free->second;
}

void Wanderer::remember(std::string path) {
  const double now = engine().unscaledTime();
  lately_.emplace_back(now, std::move(path));
  while (lately_.front().first < now - patience) lately_.pop_front();
}

std::optional<std::string> Wanderer::stuck() const {
  if (engine().unscaledTime() - inGame_ > patience) return "he doesn't come back into the game";
  if (lately_.empty() || lately_.back().first - lately_.front().first < 0.95 * patience) return {};
  std::set<std::string> things;
  for (const auto& [when, path] : lately_) things.insert(path);
  if (things.size() > 3) return {};
  std::string problem = "for two minutes there is nothing to touch but:";
  for (const auto& path : things) problem += " " + path;
  return problem;
}

std::optional<std::string> Wanderer::rawText() {
  static const std::regex raw(R"([A-Za-z]\w*_\w+|\{\d[^}]*\})");
  std::optional<std::string> found;
  eachShown([&](Node& node) {
    const auto* text = node.get<ui::Text>();
    if (!text || text->text().starts_with('/')) return;  // testers' tools show the paths of files that they have saved
    if (text->text().find_first_of("_{") != std::string::npos && std::regex_search(text->text(), raw) &&
        ui::stage().visibleArea(node))
      found = pathOf(node) + " shows " + text->text();
  });
  return found;
}
