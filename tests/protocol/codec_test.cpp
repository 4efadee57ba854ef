/*
 * Checks how values and messages are laid out in bytes, in both directions. Values written to a
 * NetBitStream are compared with expected bytes, and hand-made bodies go through a NetBitReader,
 * which must either fill in missing data or throw WireError. The Codec tests add what surrounds a
 * message, its length and its header. bytesOf and body turn bytes into numbers and back, so that
 * expectations can be written as plain numbers.
 */
#include <gtest/gtest.h>

#include "protocol/EProtocolResult.h"
#include "protocol/NetBitStream.h"
#include "protocol/social/Friend.h"

namespace {

// Declared with four bytes, but sent with two: B goes out as FE FF and must come back as -2, so
// reading has to extend the sign.
enum class Wide : std::int32_t { A = 1, B = -2 };

struct Close {
  std::int16_t A{};
  std::uint16_t B{};
};

// In memory, B usually follows three bytes of padding. These must not be sent: {5, 6} becomes 5,
// 6, 0, 0, 0.
struct Gapped {
  std::uint8_t A{};
  std::int32_t B{};
};

struct Every {
  bool Flag{};
  std::uint8_t Byte{};
  std::int32_t Int{};
  Wide Kind{};
  float Share{};
  std::string Text;
  TimeSpan Span;
  std::vector<std::int16_t> List;
  OrderedMap<std::int32_t, std::string> Map;
  std::vector<Close> Closes;
  std::vector<Gapped> Gaps;
};

std::vector<int> bytesOf(std::span<const std::byte> bytes) {
  std::vector<int> numbers;
  for (const auto byte : bytes) numbers.push_back(int(byte));
  return numbers;
}

std::vector<std::byte> body(std::initializer_list<int> numbers) {
  std::vector<std::byte> bytes;
  for (const int number : numbers) bytes.push_back(std::byte(number));
  return bytes;
}

TEST(NetBitStream, WritesEachKindOfValueByteForByte) {
  NetBitStream stream;
  stream.Write(Every{.Flag = true,
                     .Byte = 2,
                     .Int = -2,
                     .Kind = Wide::B,
                     .Share = 1.0f,
                     .Text = "abc",
                     .Span = {256},
                     .List = {1, -1},
                     .Map = {{9, "b"}, {3, ""}},
                     .Closes = {{1, 2}, {3, 4}},
                     .Gaps = {{5, 6}}});
  // Numbers are little-endian. A text starts with two bytes of length, a list or map with four
  // bytes of count. The TimeSpan takes eight bytes, so 256 is 0, 1 and six zeros.
  EXPECT_EQ(
      bytesOf(stream.body()),
      (std::vector<int>{1, 2, 0xFE, 0xFF, 0xFF, 0xFF, 0xFE, 0xFF, 0,    0, 0x80, 0x3F, 3, 0, 'a', 'b', 'c', 0, 1, 0,   0, 0, 0, 0,
                        0, 2, 0,    0,    0,    1,    0,    0xFF, 0xFF, 2, 0,    0,    0, 9, 0,   0,   0,   1, 0, 'b', 3, 0, 0, 0,
                        0, 0, 2,    0,    0,    0,    1,    0,    2,    0, 3,    0,    4, 0, 1,   0,   0,   0, 5, 6,   0, 0, 0}));

  const auto back = NetBitReader(stream.body()).Read<Every>();
  EXPECT_EQ(back.Kind, Wide::B);
  EXPECT_EQ(back.List, (std::vector<std::int16_t>{1, -1}));
  EXPECT_EQ(back.Map.begin()->second, "b");  // entries keep the order in which they were sent
  EXPECT_EQ(back.Closes.at(1).B, 4);
  EXPECT_EQ(back.Gaps.at(0).B, 6);
}

TEST(NetBitStream, RefusesATextTooLongForItsLength) {
  NetBitStream stream;
  stream.Write(std::string(65'535, 'x'));
  EXPECT_THROW(stream.Write(std::string(65'536, 'x')), WireError);
}

TEST(NetBitReader, MissingLastFieldsAreReadAsZero) {
  const auto one = body({5});
  NetBitReader reader(one);
  EXPECT_EQ(reader.Read<std::int32_t>(), 5);  // the body has only one byte; up to 1023 missing bytes are read as 0
  EXPECT_EQ(reader.Read<std::string>(), "");
  // The int took bytes 0 to 3 and the text's length bytes 4 and 5, so 127 reads of eight bytes end
  // at 1022. The next would end at 1030, beyond the one real byte plus 1023 missing ones.
  for (int read = 6; read + 8 <= 1024; read += 8) EXPECT_EQ(reader.Read<std::int64_t>(), 0);
  EXPECT_THROW(reader.Read<std::int64_t>(), WireError);
}

TEST(NetBitReader, InvalidBodiesAreRefused) {
  const auto refuses = [](std::initializer_list<int> numbers, auto sample) {
    const auto bytes = body(numbers);
    NetBitReader reader(bytes);
    EXPECT_THROW(reader.Read(sample), WireError);
  };
  refuses({0xFF, 0xFF, 0xFF, 0x7F}, std::vector<std::int32_t>{});               // a huge number of elements
  refuses({0, 4, 0, 0}, std::vector<std::int32_t>{});                           // 1024 elements, but none follows
  refuses({2, 0, 0, 0, 7, 1, 7, 1}, OrderedMap<std::uint8_t, std::uint8_t>{});  // a map with the key 7 twice
  refuses({0, 0, 0, 0, 0, 0, 0, 0x80}, DateTime{});                             // a date before the year 1
  refuses({0xFF, 0xFF, 1}, std::string{});                                      // a text that is longer than the message

  // A count of -1 gives an empty list, not an error.
  const auto negative = body({0xFF, 0xFF, 0xFF, 0xFF});
  EXPECT_TRUE(NetBitReader(negative).Read<std::vector<std::int32_t>>().empty());
  // C3 starts a two-byte UTF-8 character, but 'a' can't continue it. The broken byte becomes
  // U+FFFD and the 'a' is kept.
  const auto malformed = body({2, 0, 0xC3, 'a', 2});
  NetBitReader reader(malformed);
  EXPECT_EQ(reader.Read<std::string>(), "\uFFFDa");
  EXPECT_FALSE(reader.Read<bool>());  // the byte is 2, and only 1 means true
}

TEST(Codec, WritesLengthHeaderAndMessage) {
  const auto stream = Codec<C2G_Friend_Apply>::encode({.Uid = 3}, {.Pin = 1, .Shuttle = "ab"});
  // The length 32 doesn't count its own four bytes. E2 05 is the id 1506, which encode adds
  // itself. The header ends with the text, and Uid follows in eight bytes.
  EXPECT_EQ(bytesOf(stream.frame()), (std::vector<int>{32, 0, 0, 0, 0xE2, 5, 0, 0, 1,   0,   0, 0, 0, 0, 0, 0, 0, 0,
                                                       0,  0, 0, 0, 0,    0, 2, 0, 'a', 'b', 3, 0, 0, 0, 0, 0, 0, 0}));
  const auto received = Codec<C2G_Friend_Apply>::decode(stream.body());
  EXPECT_EQ(received.header.ProtocolId, C2G_Friend_Apply::ProtocolId);
  EXPECT_EQ(received.header.Shuttle, "ab");
  EXPECT_EQ(received.body.Uid, 3);
}

TEST(Codec, FindsEveryMessageByItsId) {
  EXPECT_EQ(nameOf(C2G_Friend_Apply::ProtocolId), "C2G_FRIEND_APPLY");
  for (const auto& type : messageTypes()) {
    const auto stream = type.encodeEmpty({.Result = EProtocolResult::失败});
    EXPECT_EQ(decodeHeader(stream.body()).ProtocolId, type.id) << type.name;
    EXPECT_NO_THROW(type.check(stream.body())) << type.name;
  }
}

}  // namespace
