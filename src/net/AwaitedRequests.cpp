#include "net/AwaitedRequests.h"

#include <algorithm>
#include <initializer_list>
#include <nlohmann/json.hpp>
#include <string_view>
#include <utility>

#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "engine/engine.h"
#include "engine/protected_store.h"
#include "net/NetWrapper.h"

namespace {

constexpr char keptResult[] = "battleResult";

using Words = std::initializer_list<std::string_view>;

// What a message does is the last word of its name: C2G_GUILD_LISTMBS.
std::string_view deedOf(EProtocolId request) {
  const auto name = nameOf(request);
  return name.substr(name.rfind('_') + 1);
}
bool tells(std::string_view text, Words words) {
  return std::ranges::any_of(words, [&](auto word) { return text.find(word) != text.npos; });
}
bool isOneOf(std::string_view name, Words names) { return std::ranges::count(names, name) > 0; }

bool leavesSearch(EProtocolId request) { return deedOf(request) == "MATCHINGCANCEL"; }

// These have their own way back: the login begins anew, the guides look where they stand, purchases are kept on the device,
// and who is on his way to another player tells it again.
bool careForThemselves(EProtocolId request) {
  const auto name = nameOf(request);
  return name.starts_with("C2G_LOGIN_") || name.starts_with("ALL_") || name.starts_with("C2L_") ||
         name.starts_with("C2G_BATTLE_") ||
         isOneOf(name, {"C2G_INFO_GETALL", "C2G_INFO_CHANGEFLAGCLIENT", "C2G_PURCHASE_COMPLETE"});
}

void repeat(const ShownAnswers::Request& request) {
  NetBitStream message;
  for (const auto byte : request.body) message.Write(byte);
  message.WriteEnd();
  NetWrapper::Send(std::move(message));
}

}  // namespace

bool AwaitedRequests::mayComeBeforeTheLogin(EProtocolId request) { return nameOf(request).starts_with("C2G_LOGIN_"); }

bool AwaitedRequests::endsBattle(EProtocolId message) {
  return tells(deedOf(message), {"BALANCE", "BATTLEEND", "PRELIMEND"}) || nameOf(message).ends_with("_GRAB_FIGHT");
}

void AwaitedRequests::add(const NetBitStream& request, EProtocolId answer) {
  const auto body = request.body();
  const auto id = NetBitReader(body).Read<EProtocolId>();
  if (careForThemselves(id)) std::erase_if(awaited_, [id](const Awaited& each) { return each.request.id == id; });
  const auto* bytes = reinterpret_cast<const std::uint8_t*>(body.data());
  awaited_.push_back({{id, {bytes, bytes + body.size()}, engine().scheduler.now()}, answer});
  if (endsBattle(id) && !careForThemselves(id)) keep(awaited_.back());
}

bool AwaitedRequests::reads(EProtocolId request) {
  if (careForThemselves(request)) return false;
  return (tells(deedOf(request), {"INFO", "LIST", "TOP", "REPORT"}) && !deedOf(request).ends_with("CHANGE")) ||
         isOneOf(nameOf(request),
                 {"C2G_ACITVITY_7DAY",     "C2G_ARENA_DEFENSE",   "C2G_AUCTION_GETLOG",      "C2G_AUCTION_ONSALE",
                  "C2G_AUCTION_SEARCH",    "C2G_BANK_WARZONE",    "C2G_CHAT_GETPRIVATECHAT", "C2G_COUNTRY_CITYCOUNT",
                  "C2G_GODDESS_SENIORITY", "C2G_GRAB_MINE",       "C2G_GUILD_GETACTIVE",     "C2G_GUILD_SEARCHNAME",
                  "C2G_HELP_FAST",         "C2G_INFO_PLAYERDATA", "C2G_MAIL_READ",           "C2G_NOTICE_ACTIVITY",
                  "C2G_NOTICE_SYSTEM",     "C2G_SMITH_START",     "C2G_STATION_SECTION",     "C2G_STRATEGY_MAP",
                  "C2G_TASK_DAILY",        "C2G_THUNT_TREASURE"});
}

bool AwaitedRequests::askAgain(const ShownAnswers::Request& refused) {
  if (refused.isRepeated || careForThemselves(refused.id) || !(reads(refused.id) || endsBattle(refused.id))) return false;
  repeat(refused);
  if (!awaited_.empty()) awaited_.back().request.isRepeated = true;
  return true;
}

std::optional<ShownAnswers::Request> AwaitedRequests::answered(EProtocolId answer) {
  const auto first = std::ranges::find_if(awaited_, [&](const Awaited& each) { return each.answer == answer && !each.lost; });
  if (first == awaited_.end()) return {};
  const auto request = std::move(first->request);
  awaited_.erase(first);
  if (endsBattle(request.id)) protectedStore().remove(keptResult);
  return request;
}

void AwaitedRequests::keep(const Awaited& result) {
  const nlohmann::json stored{{"player", UserDataManagerClient::GetUserUUID()},
                              {"request", int(result.request.id)},
                              {"answer", int(result.answer)},
                              {"body", result.request.body}};
  protectedStore().set(keptResult, stored.dump());
}

// The result of an earlier run.
void AwaitedRequests::recall() {
  if (std::ranges::any_of(awaited_, [](const Awaited& each) { return endsBattle(each.request.id); })) return;
  const auto stored = nlohmann::json::parse(protectedStore().get(keptResult), nullptr, false);
  if (!stored.is_object() || stored.value("player", std::int64_t()) != UserDataManagerClient::GetUserUUID()) return;
  awaited_.push_back({{EProtocolId(stored.value("request", 0)), stored.value("body", std::vector<std::uint8_t>()), 0},
                      EProtocolId(stored.value("answer", 0)),
                      true});
}

void AwaitedRequests::linkIsNew() {
  for (auto& each : awaited_) each.lost = true;
}

void AwaitedRequests::resume() {
  recall();
  const auto onTheirWay = std::ranges::stable_partition(awaited_, &Awaited::lost);
  std::vector<ShownAnswers::Request> again;
  bool mayNotHaveHappened = false;
  for (auto& [request, answer, lost] : std::ranges::subrange(awaited_.begin(), onTheirWay.begin())) {
    if (careForThemselves(request.id)) continue;
    if (reads(request.id) || leavesSearch(request.id) || endsBattle(request.id)) again.push_back(std::move(request));
    else mayNotHaveHappened = true;
  }
  awaited_.erase(awaited_.begin(), onTheirWay.begin());
  if (mayNotHaveHappened) {
    prompt("Net_AnswerLost");
    auto shown = ShownAnswers::Instance().ofOpenScreens();
    std::erase_if(shown,
                  [&](const auto& each) { return std::ranges::count(again, each.body, &ShownAnswers::Request::body) > 0; });
    again.insert(again.begin(), shown.begin(), shown.end());
  }
  for (const auto& request : again) repeat(request);
}
