// What must never be included: the layers stay layers.
#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <map>
#include <regex>
#include <string>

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

}  // namespace
