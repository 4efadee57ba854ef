/*
 * Reads and writes the list that describes asset bundles. The first four bytes select the text or
 * the binary form; writeBundleList produces only the text form. Both readers pass each finished
 * record to add, which checks its path and fills two maps: short name to full name, and full name
 * to record. A lookup by short name goes through both maps in turn. Broken input ends in a
 * Malformed exception.
 */
#include "resources/AssetBundleData.h"

#include <fmt/format.h>

#include <algorithm>
#include <cstdint>
#include <filesystem>

#include "engine/format.h"
#include "engine/split.h"

namespace {

using Malformed = AssetBundleDataReader::Malformed;

constexpr std::string_view textForm = "ABDT", binaryForm = "ABDB", separator = "<==========>";

// Also advances text past the line, so calls must follow the order of the fields in the list.
int takeNumber(std::string_view& text) {
  if (const auto number = parseInt(takeLine(text))) return *number;
  throw Malformed("a number is missing in the bundle list");
}

// A cursor over the bytes of a binary list: each read removes what it returns from the front. It
// holds only a view, so the bytes must outlive it.
class BinaryList {
public:
  explicit BinaryList(std::string_view bytes) : left_(bytes) {}
  bool ended() const { return left_.empty(); }

  std::string_view take(std::size_t length) {
    // This check must come first, because remove_prefix with more than the remaining length is
    // undefined behavior.
    if (left_.size() < length) throw Malformed("the bundle list ends too early");
    const auto taken = left_.substr(0, length);
    left_.remove_prefix(length);
    return taken;
  }

  std::int32_t number() {
    std::uint32_t number = 0;
    // The lowest byte comes first: 2C 01 00 00 gives 0x2C + (1 << 8) = 300. The cast to uint8_t
    // prevents sign extension of bytes from 0x80 up.
    for (int shift = 0; const char byte : take(4)) number |= std::uint32_t(std::uint8_t(byte)) << std::exchange(shift, shift + 8);
    return std::int32_t(number);
  }

  // Reads the number of elements in a list. Each element needs at least one byte, so a count above the number of remaining bytes
  // is an error.
  std::size_t count() {
    const auto count = number();
    if (count < 0 || std::size_t(count) > left_.size()) throw Malformed("a count in the bundle list is impossible");
    return std::size_t(count);
  }

  std::string text() {  // reads the text's length (a LEB128 number), then the text
    std::size_t length = 0;
    // Each byte adds seven bits, lowest group first, and a set high bit means that another byte
    // follows: AC 02 gives 44 + (2 << 7) = 300. At most five bytes are accepted, since a sixth
    // would have shift 35.
    for (int shift = 0;; shift += 7) {
      const auto byte = std::uint8_t(take(1)[0]);
      if (shift > 28) throw Malformed("a text in the bundle list is too long");
      length |= std::size_t(byte & 0x7F) << shift;
      if (byte < 0x80) return std::string(take(length));
    }
  }

private:
  std::string_view left_;
};

}  // namespace

std::string AssetBundleData::shortNameOf(std::string_view path) {
  std::string name(path);
  // Changes only ASCII letters, independent of the locale, so the bytes of multibyte UTF-8
  // characters stay as they are.
  std::ranges::transform(name, name.begin(),
                         [](char letter) { return letter >= 'A' && letter <= 'Z' ? char(letter + 'a' - 'A') : letter; });
  return name;
}

std::string writeBundleList(const std::vector<AssetBundleData>& bundles) {
  auto list = fmt::format("{}\r\n", textForm);
  for (const auto& bundle : bundles) {
    // One field per line, in the order in which readText takes them. The number of dependencies
    // tells the reader how many lines follow before the separator.
    list += fmt::format("{}\n{}\n{}\n{}\n{}\n{}\n", bundle.debugName, bundle.fullName, bundle.shortName, bundle.hash,
                        int(bundle.compositeType), bundle.dependencies.size());
    for (const auto& dependency : bundle.dependencies) list += dependency + "\n";
    list += fmt::format("{}\n", separator);
  }
  return list;
}

AssetBundleDataReader::AssetBundleDataReader(std::string_view list) {
  if (list.starts_with(textForm)) readText(list);
  else if (list.starts_with(binaryForm)) readBinary(list);
  else throw Malformed("this isn't a bundle list");
}

void AssetBundleDataReader::readText(std::string_view list) {
  // Skips the mark and the CR LF after it, 4 + 2 characters. The min is needed for a shorter list:
  // a bare mark leaves nothing and yields no bundles.
  list.remove_prefix(std::min<std::size_t>(6, list.size()));
  while (!list.empty()) {
    auto line = takeLine(list);
    // An empty line where a bundle should start ends the list, even if more text follows.
    if (line.empty()) return;
    // Accepts a separator in front of a bundle too; the one behind it is consumed at the end of
    // the loop.
    if (line == separator) line = takeLine(list);
    AssetBundleData data;
    data.debugName = line;
    data.fullName = takeLine(list);
    data.shortName = takeLine(list);
    data.hash = takeLine(list);
    data.compositeType = AssetBundleExportType(takeNumber(list));
    for (int left = takeNumber(list); left > 0; --left) {
      // Without this check, a count that is too high would add empty dependencies. A count of zero
      // or less adds none.
      if (list.empty()) throw Malformed("the bundle list ends too early");
      data.dependencies.emplace_back(takeLine(list));
    }
    takeLine(list);  // skips the separator line after the bundle
    add(std::move(data));
  }
}

void AssetBundleDataReader::readBinary(std::string_view list) {
  BinaryList bytes(list);
  bytes.take(4);
  // The table of names comes first, because the records refer to full names and dependencies by
  // their index in it.
  std::vector<std::string> names(bytes.count());
  for (auto& name : names) name = bytes.text();
  const auto name = [&] {
    // A negative index becomes a huge value in this cast, so the single comparison below rejects
    // it as well.
    const auto index = std::size_t(bytes.number());
    if (index >= names.size()) throw Malformed("the bundle list refers to a bundle that it doesn't contain");
    return names[index];
  };
  // No number of records is stored; they follow each other until the bytes run out.
  while (!bytes.ended()) {
    AssetBundleData data;
    data.debugName = bytes.text();
    data.fullName = name();
    data.shortName = bytes.text();
    data.hash = bytes.text();
    data.compositeType = AssetBundleExportType(bytes.number());
    data.dependencies.resize(bytes.count());
    for (auto& dependency : data.dependencies) dependency = name();
    add(std::move(data));
  }
}

// Throws Malformed if the full name isn't a path inside the bundle folder, because downloaded files are written to this path. If
// several bundles have the same full name, the last one is used. If several have the same short name, the first one is used.
void AssetBundleDataReader::add(AssetBundleData data) {
  const std::filesystem::path path(data.fullName);
  // The search for ".." compares whole path components, so "a/../b" is refused but "a..b" passes.
  // Backslashes are refused separately, because outside Windows they don't separate components and
  // "a\..\b" would count as one name.
  if (data.fullName.empty() || data.fullName.find('\\') != data.fullName.npos || path.is_absolute() ||
      std::ranges::find(path, "..") != path.end())
    throw Malformed("the bundle list contains an invalid file name: " + data.fullName);
  // Must come before the move below, which takes the strings out of data.
  shortName2FullName_.insert(data.shortName, data.fullName);
  // std::move is only a cast here; the key is read before the assignment empties data.
  infoMap_[data.fullName] = std::move(data);
}

// The name is looked up as given, without a conversion through shortNameOf. The result is a copy,
// or nullopt for an unknown name.
std::optional<std::string> AssetBundleDataReader::GetFullName(std::string_view shortName) const {
  const auto* fullName = shortName2FullName_.find(shortName);
  return fullName ? std::optional(*fullName) : std::nullopt;
}

const AssetBundleData* AssetBundleDataReader::GetAssetBundleInfoByShortName(std::string_view shortName) const {
  const auto* fullName = shortName2FullName_.find(shortName);
  // If two records share a full name but not a short name, both short names lead to the later
  // record.
  return fullName ? GetAssetBundleInfo(*fullName) : nullptr;
}
