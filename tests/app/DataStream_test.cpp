/*
 * Writes a few values in both byte orders, compares the raw bytes and only then reads the values
 * back, so that equal mistakes in writing and reading can't cancel out. A second test checks that
 * a value that doesn't fit leaves the stream as it was.
 */
#include "app/DataStream.h"

#include <gtest/gtest.h>

namespace {

std::vector<int> bytesOf(const DataStream& stream) {
  std::vector<int> numbers;
  for (const auto byte : stream.ToByteArray()) numbers.push_back(int(byte));
  return numbers;
}

TEST(DataStream, WritesAndReadsInBothByteOrders) {
  for (const bool bigEndian : {false, true}) {
    DataStream stream(bigEndian);
    stream.WriteSInt32(-2);
    stream.WriteInt16(0x1234);
    stream.WriteString16("é");
    stream.WriteByte(7);
    // The length before a text counts bytes: "é" is one character, but two bytes in UTF-8.
    EXPECT_EQ(bytesOf(stream), bigEndian ? (std::vector<int>{0xFF, 0xFF, 0xFF, 0xFE, 0x12, 0x34, 0, 2, 0xC3, 0xA9, 7})
                                         : (std::vector<int>{0xFE, 0xFF, 0xFF, 0xFF, 0x34, 0x12, 2, 0, 0xC3, 0xA9, 7}));
    stream.Position = 0;
    EXPECT_EQ(stream.ReadSInt32(), -2);
    EXPECT_EQ(stream.ReadInt16(), 0x1234);
    EXPECT_EQ(stream.ReadString16(), "é");
    EXPECT_EQ(stream.ReadSByte(), 7);
    EXPECT_THROW(stream.ReadByte(), std::out_of_range);
  }
}

TEST(DataStream, WritesNothingIfAValueDoesntFit) {
  DataStream stream(false);
  stream.WriteString8(std::string(255, 'x'));
  EXPECT_THROW(stream.WriteString8(std::string(256, 'x')), std::length_error);
  EXPECT_THROW(stream.WriteString16(std::string(65'536, 'x')), std::length_error);
  // One length byte and 255 characters make 256. The refused texts haven't even left their length
  // behind.
  EXPECT_EQ(stream.Length(), 256u);

  std::byte buffer[3]{};
  DataStream fixed(buffer, false);
  EXPECT_THROW(fixed.WriteInt32(1), std::out_of_range);
  // The refused four bytes haven't moved the position, so these two still fit and begin at
  // buffer[0].
  fixed.WriteInt16(1);
  EXPECT_EQ(buffer[0], std::byte(1));
}

}  // namespace
