#pragma once
// Converts chat messages to JSON for the chat service, and back.
#include <nlohmann/json.hpp>

#include "sdk/chat_records.h"

inline void to_json(nlohmann::json& json, const ChatMessage& message) {
  json = {{"kind", int(message.kind)}, {"body", int(message.body)},   {"sender", message.sender}, {"receiver", message.receiver},
          {"id", message.reqID},       {"time", message.time},        {"read", message.read},     {"text", message.text},
          {"param", message.param},    {"duration", message.duration}};
}
inline void from_json(const nlohmann::json& json, ChatMessage& message) {
  message.kind = ChatMessage::Kind(json.value("kind", 2));
  message.body = ChatMessage::Body(json.value("body", 1));
  message.sender = json.value("sender", "");
  message.receiver = json.value("receiver", "");
  message.reqID = json.value("id", std::uint64_t(0));
  message.time = json.value("time", std::int64_t(0));
  message.read = json.value("read", false);
  message.text = json.value("text", "");
  message.param = json.value("param", "");
  message.duration = json.value("duration", 0);
}

inline std::string write(const ChatParam& param) {
  return nlohmann::ordered_json{{"sendID", param.sendID}, {"name", param.name}, {"headIndex", param.headIndex}}.dump(
      -1, ' ', false, nlohmann::json::error_handler_t::replace);
}
// Reads data about a message's sender. Fields that are missing or invalid keep their default values.
inline ChatParam readChatParam(const std::string& text) {
  const auto json = nlohmann::json::parse(text, nullptr, false);
  const auto read = [&](const char* name, auto& value) {
    const auto member = json.is_object() ? json.find(name) : json.end();
    if (member == json.end()) return;
    if constexpr (std::is_integral_v<std::remove_reference_t<decltype(value)>>) {
      if (member->is_number_integer()) value = member->get<std::int32_t>();
    } else if (member->is_string()) {
      value = member->get<std::string>();
    }
  };
  ChatParam param;
  read("sendID", param.sendID);
  read("name", param.name);
  read("headIndex", param.headIndex);
  return param;
}
