/*
 * Reads lists of asset bundles in a binary form, marked ABDB, and a text form, marked ABDT, and
 * checks that they give the same entries. The binary input is put together with number and text,
 * and its entries refer to names by their index in a table at the start. The other tests cover
 * what the text form tolerates and which damaged lists must throw Malformed.
 */
#include "resources/AssetBundleData.h"

#include <gtest/gtest.h>

namespace {

using List = AssetBundleDataReader;

// Lowest byte first: 300 becomes 2C 01 00 00.
std::string number(std::int32_t value) {
  std::string bytes;
  for (int shift = 0; shift < 32; shift += 8) bytes += char(value >> shift);
  return bytes;
}
std::string text(const std::string& text) {  // returns the text's length as a LEB128 number, then the text
  std::string bytes;
  // Seven bits go into each byte, and the top bit says that more follow: the 300 letters of
  // longName give AC 02.
  auto length = text.size();
  for (; length > 127; length >>= 7) bytes += char(length | 128);
  return bytes + char(length) + text;
}

const std::string longName(300, 'n');
const std::string names = "ABDB" + number(2) + text("a.ab") + text(longName);
// The fields are the debug name, index 0 for a.ab, the short name, the hash, the type 3, the
// number of dependencies, and index 1 for longName.
const std::string record = text("A") + number(0) + text("short") + text("hash") + number(3) + number(1) + number(1);

TEST(BundleList, BinaryAndTextListsReadAlike) {
  const AssetBundleData a{"short", "a.ab", "hash", "A", AssetBundleExportType::RootAsset, {longName}};
  for (const auto& bytes : {names + record, writeBundleList({a})}) {
    const List list(bytes);
    const auto* found = list.GetAssetBundleInfoByShortName("short");
    ASSERT_TRUE(found);
    EXPECT_EQ(found, list.GetAssetBundleInfo("a.ab"));
    EXPECT_EQ(found->hash, "hash");
    EXPECT_EQ(found->debugName, "A");
    EXPECT_EQ(found->compositeType, AssetBundleExportType::RootAsset);
    EXPECT_EQ(found->dependencies, std::vector{longName});
    EXPECT_FALSE(list.GetAssetBundleInfo("short"));
  }
  EXPECT_TRUE(List(names).infoMap().empty());
}

TEST(BundleList, TextListsMayHaveAnyLineEndings) {
  const std::string one = "A|a|s|1|1|0|anything|", separated = "<==========>|" + one;
  // If several entries have the same file name, the last one counts. If several have the same short name, the first counts.
  const std::string again = "A2|a|s2|2|1|1|b||", other = "B|b|s|3|1|0||";
  for (const std::string end : {"\n", "\r\n", "\r"}) {
    // The line between two entries is skipped whatever it says. Empty lines where an entry should
    // begin end the list, so c isn't read.
    std::string list = "ABDT\r\n" + separated + again + other + "||" + "C|c|beyond the end|1|1|0||";
    for (std::size_t at; (at = list.find('|')) != list.npos;) list.replace(at, 1, end);
    const List read(list);
    EXPECT_EQ(read.infoMap().size(), 2u);
    EXPECT_EQ(read.GetAssetBundleInfo("a")->hash, "2");
    EXPECT_EQ(read.GetFullName("s"), "a");
  }
}

TEST(BundleList, MalformedListsAreRefused) {
  const auto text = [](const char* name, const char* count) {
    return std::string("ABDT\r\nA\n") + name + "\ns\nh\n1\n" + count + "\n";
  };
  EXPECT_NO_THROW(List(text("a", "0")));
  // The literal after the byte order mark is split because A, B and D are hex digits, which \xBF
  // would take in.
  const std::string lists[]{"",
                            "ABDX",
                            "\xEF\xBB\xBF"
                            "ABDT\r\n",
                            text("a", "many"),
                            text("a", "99999999999"),
                            text("a", "1"),
                            text("", "0"),
                            text("a/../../b", "0"),
                            text("/a", "0"),
                            text("..\\\\a", "0"),
                            "ABDB" + number(-1),
                            "ABDB" + number(1'000'000'000),
                            names.substr(0, names.size() - 1),
                            names + record.substr(0, record.size() - 1),
                            names + ::text("A") + number(2),
                            names + ::text("A") + number(-1)};
  for (const auto& list : lists) EXPECT_THROW(List{list}, List::Malformed) << list;
}

}  // namespace
