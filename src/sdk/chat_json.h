/*
 * Supplies the two functions that nlohmann::json finds by argument-dependent lookup, so that a
 * ChatMessage converts to and from JSON.
 */
#pragma once
// Converts chat messages to JSON for the chat service, and back.
#include <nlohmann/json.hpp>

#include "sdk/chat_records.h"

// Both enums are written as numbers. The keys must match those in from_json().
inline void to_json(nlohmann::json& json, const ChatMessage& message) {
  json = {{"kind", int(message.kind)}, {"body", int(message.body)},   {"sender", message.sender}, {"receiver", message.receiver},
          {"id", message.reqID},       {"time", message.time},        {"read", message.read},     {"text", message.text},
          {"param", message.param},    {"duration", message.duration}};
}
// Fallbacks apply to absent keys only; a value of the wrong type throws. An empty object gives a
// text message for a room.
inline void from_json(const nlohmann::json& json, ChatMessage& message) {
  message.kind = ChatMessage::Kind(json.value("kind", 2));
  message.body = ChatMessage::Body(json.value("body", 1));
  message.sender = json.value("sender", "");
  message.receiver = json.value("receiver", "");
  // The fallback's type decides the type that is read, so a plain 0 would cut a 64-bit id to an
  // int.
  message.reqID = json.value("id", std::uint64_t(0));
  message.time = json.value("time", std::int64_t(0));
  message.read = json.value("read", false);
  message.text = json.value("text", "");
  message.param = json.value("param", "");
  message.duration = json.value("duration", 0);
}
