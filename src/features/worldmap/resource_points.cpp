/*
 * Formats texts for resource points, asks the server about a point, and keeps a screen current
 * while it is open. The text helpers only build strings. The refresh works by comparing counts of
 * generals at points, and the holding time runs on the caller's clock.
 */
#include "features/worldmap/resource_points.h"

#include <algorithm>
#include <utility>

#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/player_news.h"
#include "data/server_clock.h"
#include "data/tables/world.h"
#include "engine/ui/plain.h"
#include "handlers/Grab.h"
#include "net/ScreenRequests.h"
#include "net/send.h"

std::string resource_points::yieldOf(const ConfigMapResource& point) {
  // Widens before multiplying, so a large yield can't overflow 32 bits, and divides last to lose
  // less. With ResourceValue 100 and Time 45 the result is 4500 / 30 = 150, while 45 / 30 first
  // would give 100.
  return std::to_string(std::int64_t(point.ResourceValue) * point.Time / 30);
}

std::string resource_points::holderText(const std::string& name, const std::string& clan) {
  return clan.empty() ? ui::plain(name) : "<color=#9CF33F>[" + ui::plain(clan) + "]</color> " + ui::plain(name);
}

std::string resource_points::freePointText(std::string_view key) {
  return "<color=#9CF33F>" + LanguageManager::GetTextByKey(key) + "</color>";
}

void resource_points::requestPoint(std::int32_t point) {
  GameMsgHandler::GetMyCollect();  // updates the list of the player's own points, because other players may have taken some
  send(C2G_Grab_Info{.Id = point});
}

void resource_points::refreshWhenPointIsLost(UIBase& screen) {
  const auto generalsAtPoints = [] {
    return std::ranges::count_if(UserDataManagerClient::GetWarriorData(), [](const auto& general) { return general->InGrab; });
  };
  // Keeps the last count between events, so a change to generals that leaves the count alone
  // causes no refresh.
  screen.listen<GeneralsChanged>([=, &screen, before = generalsAtPoints()]() mutable {
    if (const auto now = generalsAtPoints(); std::exchange(before, now) != now) ScreenRequests::Instance().refreshSoon(screen);
  });
}

bool resource_points::showHoldingTime(Countdown& clock, std::int64_t holder, DateTime end, std::string_view idle,
                                      CountOptions options) {
  const auto left = holder > 0 ? UIDataManager::secondsUntil(end) : 0;
  if (left > 0) clock.start(left, std::move(options));
  else clock.say(idle);
  return left > 0;
}
