/*
 * Defines the basic messages, each with its own ProtocolId, which Codec writes to the header and
 * uses as the key in the registry.
 */
#pragma once
// Basic messages, such as All_Base_Ping, which requests the server's time.
#include "protocol/message.h"

// The values start at 1, so a default field such as BaseDemo{} holds 0, which is neither
// enumerator.
enum class EnumBaseDemo { demo0 = 1, demo1 = 2 };

// Repeats the field types of All_Base_Demo, which contains it, so the test message also covers a
// nested struct.
struct CLS_BaseDemo {
  std::uint8_t a1{};
  std::int16_t a2{};
  std::int32_t a3{};
  std::int64_t a4{};
  float a5{};
  std::string a6;
  bool a7{};
  DateTime d1;
  TimeSpan d2;
  EnumBaseDemo BaseDemo{};
};

// Test message with fields of different types.
struct All_Base_Demo {
  static constexpr EProtocolId ProtocolId{10};
  std::uint8_t a1{};
  std::int16_t a2{};
  std::int32_t a3{};
  std::int64_t a4{};
  float a5{};
  std::string a6;
  bool a7{};
  DateTime d1;
  TimeSpan d2;
  EnumBaseDemo eBaseDemo{};
  CLS_BaseDemo BaseDemo;
};

struct All_Base_Result {
  static constexpr EProtocolId ProtocolId{20};
  std::int32_t HandleId{};
};

struct All_Base_Ping {
  static constexpr EProtocolId ProtocolId{21};
  DateTime ServerTime;
};

struct All_Base_GameVersion {
  static constexpr EProtocolId ProtocolId{22};
  std::string GameVersion;
};

// EmptyMessage supplies the ProtocolId, which Codec needs even if there are no fields.
struct All_Base_Confirm : EmptyMessage<23> {};
