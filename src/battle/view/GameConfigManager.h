#pragma once
// Reads and writes the config files for models, battlefields and action scripts. Each entry in a file sets one field of a struct:
//
//   attackDistance
//   7.5
//   end
//
// A node is written as its path below `root`, the object that the file describes.
#include <glm/vec3.hpp>
#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "battle/view/Curve.h"
#include "battle/view/FormationType.h"
#include "engine/fields.h"
#include "engine/node.h"
#include "engine/split.h"
#include "resources/BundleType.h"

namespace GameConfigManager {

// Returns the content of the config file with this name, or nothing if there is no such file.
std::optional<std::string> ImportConfig(const std::string& name);

std::vector<AssetInfo> GetAssetFromCfg(const std::string& name);     // effects and sounds that are listed in this config file
std::map<std::string, float> GetAssetConfig(std::string_view text);  // reads text such as "memberConfig,a,1.5,memberConfigEnd"
FormationType GetSoldierType(int soldierType);

// --- reading

// These functions read an entry's value and the "end" after it. They throw std::invalid_argument if a number, bool or point is
// invalid.
void readValue(std::string_view& text, const Node* root, int& value);
void readValue(std::string_view& text, const Node* root, float& value);
void readValue(std::string_view& text, const Node* root, bool& value);
void readValue(std::string_view& text, const Node* root, std::string& value);
void readValue(std::string_view& text, const Node* root, glm::vec3& value);
void readValue(std::string_view& text, const Node* root, std::vector<std::string>& value);
void readValue(std::string_view& text, const Node* root, Curve& value);
void readValue(std::string_view& text, const Node* root, std::vector<Curve>& value);
void readValue(std::string_view& text, const Node* root, Ref<Node>& value);
void readValue(std::string_view& text, const Node* root, std::vector<Ref<Node>>& value);
template <class Choice>
  requires std::is_enum_v<Choice>
void readValue(std::string_view& text, const Node* root, Choice& value) {
  int number = 0;
  readValue(text, root, number);
  value = Choice(number);
}

// Reads the value of the entry `name` into the field with this name. The name itself has already been read. Does nothing if there
// is no such field.
template <class Record>
void AnalysisConfigInfo(std::string_view name, std::string_view& text, Record& record, const Node* root = nullptr) {
  bool found = false;
  fields::eachNamed(record, [&](std::string_view field, auto& value) {
    if constexpr (requires { readValue(text, root, value); })
      if (!found && field == name) found = true, readValue(text, root, value);
  });
}

template <class Record>
void Read(std::string_view text, const Node& root, Record& record) {
  while (!text.empty()) AnalysisConfigInfo(takeLine(text), text, record, &root);
}

// Calls `line` for each line of a block, up to the line "end". The callback may read more lines from `text`.
template <class Line>
void eachLineOfBlock(std::string_view& text, Line line) {
  while (!text.empty()) {
    const auto next = takeLine(text);
    if (next == "end") return;
    line(next);
  }
}

template <class Record>
void ReadBlock(std::string_view& text, Record& record) {
  eachLineOfBlock(text, [&](std::string_view name) { AnalysisConfigInfo(name, text, record); });
}

// --- writing

// Lines between an entry's name and its "end", or std::nullopt if the file shouldn't contain the entry.
using Lines = std::optional<std::string>;
Lines linesOf(int value, const Node* root);
Lines linesOf(float value, const Node* root);
Lines linesOf(bool value, const Node* root);
Lines linesOf(const std::string& value, const Node* root);
Lines linesOf(const glm::vec3& value, const Node* root);
Lines linesOf(const std::vector<std::string>& value, const Node* root);
Lines linesOf(const Curve& value, const Node* root);
Lines linesOf(const std::vector<Curve>& value, const Node* root);
Lines linesOf(const Ref<Node>& value, const Node* root);
Lines linesOf(const std::vector<Ref<Node>>& value, const Node* root);
template <class Choice>
  requires std::is_enum_v<Choice>
Lines linesOf(Choice value, const Node* root) {
  return linesOf(int(value), root);
}

template <class Record>
std::string Write(const Record& record, const Node* root = nullptr) {
  std::string text;
  fields::eachNamed(record, [&](std::string_view field, const auto& value) {
    if constexpr (requires { linesOf(value, root); })
      if (const auto lines = linesOf(value, root)) text.append(field).append("\n").append(*lines).append("end\n");
  });
  return text;
}

}  // namespace GameConfigManager
