// What must never be included: the layers stay layers.
#include <fmt/format.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <map>
#include <regex>
#include <string>
#include <vector>

#include "source_dir.h"

namespace {

namespace fs = std::filesystem;

// Screens of features are opened by name: only their managers may be called.
const std::string featureScreens = "(features|battle)/.*/(Page_|Com_|Sol[A-Z]).*";

const std::map<std::string, std::regex> forbidden{
    {"engine", std::regex("(app|net|protocol|resources|data|ui|handlers|sdk|battle|features|tools)/.*")},
    {"protocol", std::regex("(app|net|resources|data|ui|handlers|sdk|battle|features|tools)/.*")},
    {"data", std::regex("(features|handlers|tools)/.*")},
    {"app", std::regex(featureScreens)},
    {"net", std::regex(featureScreens)},
    {"resources", std::regex(featureScreens)},
    {"sdk", std::regex(featureScreens)},
    {"ui", std::regex(featureScreens + "|tools/.*")},
    {"handlers", std::regex(".*/(Page_|Com_|Sol[A-Z]).*")},
};

TEST(Architecture, LayersIncludeOnlyWhatTheyMay) {
  const std::regex include(R"re(^\s*#include "(.*)".*)re");
  for (const auto& [layer, others] : forbidden)
    for (const auto& file : fs::recursive_directory_iterator(fs::path(SOURCE_DIR) / "src" / layer)) {
      std::ifstream source(file.path());
      std::smatch match;
      for (std::string line; file.is_regular_file() && std::getline(source, line);)
        if (std::regex_match(line, match, include))
          EXPECT_FALSE(std::regex_match(match[1].str(), others)) << file.path() << ": " << line;
    }
}

// The linker takes two types of one name for the same, and keeps the functions of whichever it meets first.
TEST(Architecture, NoTwoTypesOfOneProgramShareAName) {
  const std::regex opens(R"(^namespace ?([\w:]*) \{$)"), type(R"(^(?:struct|class|enum class) (\w+)(?: final| : .*)? \{.*)");
  std::map<std::string, fs::path> places;
  for (const char* folder : {"src", "sandbox", "tests"})
    for (const auto& file : fs::recursive_directory_iterator(fs::path(SOURCE_DIR) / folder)) {
      std::ifstream source(file.path());
      std::vector<std::string> spaces;
      std::smatch match;
      for (std::string line; file.is_regular_file() && std::getline(source, line);) {
        if (line.starts_with("template") && line.ends_with('>')) std::getline(source, line);  // its arguments belong to its name
        else if (line.starts_with("namespace") && std::regex_match(line, match, opens)) spaces.push_back(match[1]);
        else if (line.starts_with("}  // namespace") && !spaces.empty()) spaces.pop_back();
        else if (!line.starts_with(' ') && !std::ranges::count(spaces, "") && std::regex_match(line, match, type)) {
          const auto name = fmt::format("{}::{}", fmt::join(spaces, "::"), match[1].str());
          const auto [first, isNew] = places.emplace(name, file.path());
          EXPECT_TRUE(isNew) << name << " stands in " << first->second << " and in " << file.path()
                             << ": share one, or put it into an unnamed namespace";
        }
      }
    }
}

}  // namespace
