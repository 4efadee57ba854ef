/*
 * Loads an XML layout file with pugixml and turns the parser's byte offset into a line number for
 * the error message.
 */
#include "engine/ui/layout_file.h"

#include <algorithm>
#include <fstream>

#include "engine/log.h"

namespace ui {

int lineOf(const std::filesystem::path& file, std::ptrdiff_t offset) {
  std::ifstream stream(file, std::ios::binary);
  int line = 1;
  for (char c; offset-- > 0 && stream.get(c);) line += c == '\n';
  return line;
}

std::shared_ptr<const pugi::xml_document> readLayoutFile(const std::filesystem::path& file) {
  auto document = std::make_shared<pugi::xml_document>();
  const auto result = document->load_file(file.c_str(), pugi::parse_default | pugi::parse_trim_pcdata);
  if (result && document->document_element()) return document;
  if (result.status != pugi::status_file_not_found)
    logs::once(logs::Kind::Error, fmt::format("{}:{}: {}", file.string(), lineOf(file, result.offset), result.description()));
  return nullptr;
}

}  // namespace ui
