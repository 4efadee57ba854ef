#pragma once
// Functions that read XML files, such as layouts and scenes.
#include <fmt/format.h>

#include <filesystem>
#include <initializer_list>
#include <memory>
#include <pugixml.hpp>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

namespace markup {

// Returns null if the file is missing or malformed. A malformed file is logged once, with the line of the error.
std::shared_ptr<const pugi::xml_document> read(const std::filesystem::path& file);

// Logs a problem with an element once, with the element's file and line.
void complain(const std::filesystem::path& file, const pugi::xml_node& element, std::string_view problem);

// Thrown if an XML file contains an invalid name or value. The message tells the file's author what is wrong.
struct Unusable : std::runtime_error {
  using std::runtime_error::runtime_error;
};

std::vector<std::string_view> words(std::string_view text);
float number(std::string_view text);
std::vector<float> numbers(std::string_view text);

template <class T, class Choices = std::initializer_list<std::pair<std::string_view, T>>>
T choice(std::string_view text, const Choices& choices) {
  std::string known;
  for (const auto& [word, value] : choices) {
    if (text == word) return value;
    known += (known.empty() ? "" : ", ") + std::string(word);
  }
  throw Unusable(fmt::format("\"{}\" is none of: {}", text, known));
}

inline bool yes(std::string_view text) { return choice<bool>(text, {{"yes", true}, {"no", false}}); }

}  // namespace markup
