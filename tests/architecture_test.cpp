// What must never be included: the layers stay layers.
#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <map>
#include <regex>
#include <string>
#include <vector>

namespace {

namespace fs = std::filesystem;

const std::map<std::string, std::vector<std::string>> forbidden{
    {"engine", {"app", "net", "protocol", "resources", "data", "ui", "handlers", "sdk", "battle", "features", "tools"}},
    {"protocol", {"app", "net", "resources", "data", "ui", "handlers", "sdk", "battle", "features", "tools"}},
    {"data", {"features"}},
    {"handlers", {"features"}},
};

TEST(Architecture, LayersIncludeOnlyWhatTheyMay) {
  const std::regex include(R"(^\s*#include "(\w+)/.*)");
  for (const auto& [layer, others] : forbidden)
    for (const auto& file : fs::recursive_directory_iterator(fs::path(SOURCE_DIR) / "src" / layer)) {
      std::ifstream source(file.path());
      std::smatch match;
      for (std::string line; file.is_regular_file() && std::getline(source, line);)
        if (std::regex_match(line, match, include))
          EXPECT_EQ(std::ranges::count(others, match[1].str()), 0) << file.path() << ": " << line;
    }
}

}  // namespace
