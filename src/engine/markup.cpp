/*
 * Loads XML files with pugixml and splits their attribute texts into words and numbers. Problems
 * with a file or element are logged once with file and line, while an invalid number throws
 * Unusable for the caller to handle.
 */
#include "engine/markup.h"

#include <algorithm>
#include <fstream>

#include "engine/format.h"
#include "engine/log.h"

namespace markup {

namespace {

// Returns the file's path and the line at this offset, such as "/game/content/layouts/Page_Mail.xml:12". A symbolic link is
// replaced by the path of the original file.
std::string placeIn(const std::filesystem::path& file, std::ptrdiff_t offset) {
  std::ifstream stream(file, std::ios::binary);
  int line = 1;
  for (char c; offset-- > 0 && stream.get(c);) line += c == '\n';
  std::error_code unreadable;
  return fmt::format("{}:{}", std::filesystem::weakly_canonical(file, unreadable).string(), line);
}

}  // namespace

std::shared_ptr<const pugi::xml_document> read(const std::filesystem::path& file) {
  auto document = std::make_shared<pugi::xml_document>();
  const auto result = document->load_file(file.c_str(), pugi::parse_default | pugi::parse_trim_pcdata);
  if (result && document->document_element()) return document;
  // A missing file gives null without a log entry, so callers can try files that may not exist.
  if (result.status != pugi::status_file_not_found)
    logs::once(logs::Kind::Error, fmt::format("{}: {}", placeIn(file, result.offset), result.description()));
  return nullptr;
}

void complain(const std::filesystem::path& file, const pugi::xml_node& element, std::string_view problem) {
  logs::once(logs::Kind::Error, fmt::format("{}: <{}>: {}", placeIn(file, element.offset_debug()), element.name(), problem));
}

// The results point into `text`, so its characters must outlive them. Repeated spaces give no
// empty words: in "a  b", the second space is found at position 0 and only skipped.
std::vector<std::string_view> words(std::string_view text) {
  std::vector<std::string_view> words;
  while (!text.empty()) {
    const auto end = std::min(text.find(' '), text.size());
    if (end > 0) words.push_back(text.substr(0, end));
    text.remove_prefix(std::min(end + 1, text.size()));
  }
  return words;
}

float number(std::string_view text) {
  if (const auto value = parseFloat(text)) return *value;
  throw Unusable(fmt::format("\"{}\" isn't a number", text));
}

// An empty text gives an empty list; the first word that isn't a number throws and discards the
// numbers before it.
std::vector<float> numbers(std::string_view text) {
  std::vector<float> numbers;
  for (const auto word : words(text)) numbers.push_back(number(word));
  return numbers;
}

}  // namespace markup
