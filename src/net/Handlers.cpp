/*
 * Builds the rows that connect a received message to its built-in function, its script hook and
 * its events. Each table adds its rows to the list of its owner, and install() later registers
 * this list with NetWrapper. When a message arrives, its row decodes it, then runs either the
 * script's replacement or the built-in function followed by sendEvents().
 */
#include "net/Handlers.h"

#include <deque>
#include <map>

#include "app/MessageDispatcher.h"
#include "app/Util.h"
#include "net/NetWrapper.h"

Handler::Handler(EProtocolId id, std::string_view message, std::string operation, const script::Parameter* parameters,
                 Receive receive, BuiltIn builtIn)
    : id_(id),
      to_{.request = EProtocolId(int(id) - 1)},
      message_(message),
      operation_(std::move(operation)),
      parameters_(parameters),
      receive_(std::move(receive)),
      builtIn_(std::move(builtIn)) {}

Handler& Handler::announce(std::string_view event) {
  if (!named_) MessageDispatcher::Name(message_, event);
  // Once the type's own event is among events_, named_ stays true, and sendEvents() leaves out the
  // extra message under the type's name.
  named_ = named_ || MessageDispatcher::EventOf(message_) == event;
  return add(event, [](const Payload& body) { return body; });
}

Handler& Handler::signal(std::string_view event) {
  return add(event, [](const Payload&) { return Payload(); });
}

Handler& Handler::add(std::string_view event, Select data) {
  events_.emplace_back(event, std::move(data));
  return *this;
}

Handler& Handler::refused(std::function<void()> onFailure) {
  to_.refused = std::move(onFailure);
  return *this;
}

Handler& Handler::lost(std::function<void()> onFailure) {
  to_.lost = std::move(onFailure);
  return *this;
}

Handler& Handler::retryAfter(float pause, std::function<void()> ask) {
  // The tag is copied before Handlers adds the owner: "_receiveList", not
  // "GameMsgHandler._receiveList". A later refused() replaces this callback.
  return refused([pause, ask = std::move(ask), tag = operation_] { Util::DelayCall(pause, ask, tag); });
}

Handler& Handler::request(EProtocolId id) {
  to_.request = id;
  return *this;
}

// If this returns true, the caller skips the built-in function and sendEvents(), so a replaced
// handler sends no events by itself.
bool Handler::runReplacement(const void* body, const MessageHeader& header) const {
  if (!hook_ || !hook_->replaced()) return false;
  void* const arguments[]{const_cast<void*>(body), const_cast<MessageHeader*>(&header), nullptr};
  script::run(*hook_, arguments, nullptr);
  return true;
}

void Handler::sendEvents(const MessageHeader& header, const Payload& body) const {
  // Needed because NetWrapper passes some refused answers to their handlers, too.
  if (!header.Success()) return;
  for (const auto& [name, dataOf] : events_) MessageDispatcher::SendMessage(name, dataOf(body));
  if (!named_ && MessageDispatcher::IsHeard(message_)) MessageDispatcher::SendMessage(message_, body);
}

std::vector<Handler>& Handlers::of(std::string_view owner) {
  static std::map<std::string, std::vector<Handler>, std::less<>> all;
  return all[std::string(owner)];
}

// Stores the handlers and makes them available to scripts. Runs at program start, so that scripts can replace handlers before the
// client connects to a server.
Handlers::Handlers(std::string_view owner, std::initializer_list<Handler> rows) {
  static auto& known = *new std::deque<Handler>;  // never destroyed, because scripts keep pointers to its elements
  const auto call = [](const script::Operation& self, void* const* given) {
    const auto* row = static_cast<const Handler::Hook&>(self).row;
    return row->builtIn_(given, *row), script::Value();
  };
  for (const auto& each : rows) {
    Handler& row = known.emplace_back(each);
    // Must come before the hook is created, because the hook's name points into this string.
    row.operation_ = std::string(owner) + "." + row.operation_;
    row.hook_.reset(new Handler::Hook{
        {.name = row.operation_.c_str(), .declared = "body, header", .parameters = row.parameters_, .call = call}, &row});
    script::add(*row.hook_);
    // The copy shares hook_ with the row in `known`, so it notices when a script replaces the
    // handler.
    of(owner).push_back(row);
  }
}

void Handlers::install(std::string_view owner) {
  // The callbacks refer to elements of this vector, so add no rows for this owner afterwards.
  for (const auto& row : of(owner))
    NetWrapper::RegisterMsgHandler(row.id(), [&row](std::span<const std::byte> body) { row(body); }, row.to_);
}
