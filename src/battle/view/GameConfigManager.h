#pragma once
// Figures, battle fields and actions are described by texts that name the fields of a plain struct, an entry each:
//
//   attackDistance
//   7.5
//   end
//
// Nodes are given by their paths below the object that is described.
#include <glm/vec3.hpp>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/fields.h"
#include "engine/node.h"
#include "engine/split.h"

namespace GameConfigManager {

// The text of that name; none where the game ships none.
std::optional<std::string> ImportConfig(const std::string& name);

// A value as its lines tell it, and the "end" behind it. What is none throws std::invalid_argument.
void readValue(std::string_view& text, const Node& root, int& value);
void readValue(std::string_view& text, const Node& root, float& value);
void readValue(std::string_view& text, const Node& root, bool& value);
void readValue(std::string_view& text, const Node& root, std::string& value);
void readValue(std::string_view& text, const Node& root, glm::vec3& value);
void readValue(std::string_view& text, const Node& root, std::vector<std::string>& value);
void readValue(std::string_view& text, const Node& root, Ref<Node>& value);
void readValue(std::string_view& text, const Node& root, std::vector<Ref<Node>>& value);
template <class Choice>
  requires std::is_enum_v<Choice>
void readValue(std::string_view& text, const Node& root, Choice& value) {
  int number = 0;
  readValue(text, root, number);
  value = Choice(number);
}

// One entry, whose name has been read. Unknown names are skipped.
template <class Record>
void ReadEntry(std::string_view name, std::string_view& text, const Node& root, Record& record) {
  bool found = false;
  fields::eachNamed(record, [&](std::string_view field, auto& value) {
    if constexpr (requires { readValue(text, root, value); })
      if (!found && field == name) found = true, readValue(text, root, value);
  });
}

template <class Record>
void Read(std::string_view text, const Node& root, Record& record) {
  while (!text.empty()) ReadEntry(takeLine(text), text, root, record);
}

}  // namespace GameConfigManager
