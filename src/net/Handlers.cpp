#include "net/Handlers.h"

#include <map>

#include "app/MessageDispatcher.h"
#include "net/NetWrapper.h"

Handler::Handler(EProtocolId id, std::string operation, Parse parse)
    : id_(id), request_(EProtocolId(int(id) - 1)), operation_(std::move(operation)), parse_(std::move(parse)) {}

Handler& Handler::announce(std::string_view event) {
  return add(event, [](const Payload& body) { return body; });
}

Handler& Handler::signal(std::string_view event) {
  return add(event, [](const Payload&) { return Payload(); });
}

Handler& Handler::add(std::string_view event, Select data) {
  events_.emplace_back(event, std::move(data));
  return *this;
}

Handler& Handler::request(EProtocolId id) {
  request_ = id;
  return *this;
}

void Handler::run(const MessageHeader& header, script::Argument body, const Payload& event,
                  const std::function<void()>& builtIn) {
  if (hook_.replaced()) {
    const script::Argument arguments[]{body, script::argument(header)};
    return script::call(hook_.function(), arguments, 2, false);
  }
  builtIn();
  if (!header.Success()) return;
  for (const auto& [name, dataOf] : events_) MessageDispatcher::SendMessage(name, dataOf(event));
}

std::vector<Handler>& Handlers::of(std::string_view owner) {
  static std::map<std::string, std::vector<Handler>, std::less<>> all;
  return all[std::string(owner)];
}

Handlers::Handlers(std::string_view owner, std::initializer_list<Handler> rows) {
  for (auto row : rows) {
    row.operation_ = std::string(owner) + "." + row.operation_;
    of(owner).push_back(std::move(row));
  }
}

void Handlers::install(std::string_view owner) {
  for (auto& row : of(owner)) {
    row.hook_ = script::Hook(row.operation_);
    NetWrapper::RegisterMsgHandler(row.id(), [&row](std::span<const std::byte> body) { row(body); }, row.request());
  }
}
