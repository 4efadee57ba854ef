// Checks rules for the whole source code, for example which folders may include headers of which other folders.
#include <fmt/ranges.h>
#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <map>
#include <regex>
#include <set>
#include <string>
#include <vector>

#include "project_files.h"

namespace {

namespace fs = std::filesystem;

// Headers that `net`, `stores`, `handlers` and `ui` must not include: all headers of `features` and `battle`, except those of
// managers.
const std::string insides = "(features|battle)/(?!.*Manager\\.h$).*";
const std::string top = "(start|tools)/.*";

// Each folder of `src` has a pattern for the headers it must not include. The pattern has to match
// the whole path, hence the `.*` at the ends. The entry for `rules` works the other way round: its
// lookahead names what is allowed, and everything else matches. So "data/tables/buildings.h" is
// fine there, but "data/ConfigUtil.h" is not. A folder without an entry isn't checked, so a new
// layer needs a line here.
const std::map<std::string, std::regex> forbidden{
    {"engine", std::regex("(app|data|resources|protocol|net|sdk|stores|handlers|ui|battle|features|start|tools)/.*")},
    {"protocol", std::regex("(app|data|resources|net|sdk|stores|handlers|ui|battle|features|start|tools)/.*")},
    {"rules", std::regex("(?!rules/|engine/|protocol/|data/tables/|data/EGlobalId).*")},
    {"app",
     std::regex("(resources|protocol|net|sdk|stores|handlers|ui|battle|features|start|tools)/.*|data/(?!LanguageManager).*")},
    {"data", std::regex(top + "|(net|stores|handlers|ui|battle|features)/.*")},
    {"resources", std::regex(top + "|(protocol|net|stores|handlers|battle|features)/.*")},
    {"net", std::regex(top + "|" + insides + "|(sdk|stores)/.*")},
    {"sdk", std::regex(top + "|(net|stores|battle|features)/.*")},
    {"stores", std::regex(top + "|" + insides + "|(net|sdk|resources|ui)/(?!TextColorManager).*")},
    {"handlers", std::regex(top + "|" + insides + "|.*/(Page_|Com_|Sol[A-Z]).*")},
    {"ui", std::regex(top + "|" + insides)},
    {"battle", std::regex(top)},
    {"features", std::regex(top)},
    {"start", std::regex("tools/.*")},
};

TEST(Architecture, FoldersIncludeOnlyAllowedLayers) {
  // Includes in angle brackets don't match, so libraries are free for every layer.
  const std::regex include(R"re(^\s*#include "(.*)".*)re");
  for (const auto& [layer, others] : forbidden)
    for (const auto& file : projectFiles("src/" + layer, {".h", ".cpp"})) {
      std::ifstream source(file);
      std::smatch match;
      for (std::string line; std::getline(source, line);)
        if (std::regex_match(line, match, include))
          EXPECT_FALSE(std::regex_match(match[1].str(), others)) << file << ": " << line;
    }
}

// If two types have the same name, the linker can silently use the functions of one type for both.
TEST(Architecture, TypeNamesAreUnique) {
  // A type counts if its line starts at the left margin and contains the opening brace. Forward
  // declarations and types inside other types therefore don't count. For an unnamed namespace, the
  // first pattern captures an empty name.
  const std::regex opens(R"(^namespace ?([\w:]*) \{$)"), type(R"(^(?:struct|class|enum class) (\w+)(?: final| : .*)? \{.*)");
  std::map<std::string, fs::path> places;
  for (const char* folder : {"src", "sandbox", "tests"})
    for (const auto& file : projectFiles(folder, {".h", ".cpp"})) {
      std::ifstream source(file);
      // Holds the namespaces that are open at the current line, the outermost first. An empty name
      // among them means that the types belong to this file alone, so they may share a name with
      // others. A namespace is only taken off at a closing brace with the usual comment, so
      // without that comment the names after it would be wrong.
      std::vector<std::string> spaces;
      std::smatch match;
      for (std::string line; std::getline(source, line);) {
        // Reads one line more and drops it, because the declaration stands below the template
        // line.
        if (line.starts_with("template") && line.ends_with('>')) std::getline(source, line);  // skips templates
        else if (line.starts_with("namespace") && std::regex_match(line, match, opens)) spaces.push_back(match[1]);
        else if (line.starts_with("}  // namespace") && !spaces.empty()) spaces.pop_back();
        else if (!line.starts_with(' ') && !std::ranges::count(spaces, "") && std::regex_match(line, match, type)) {
          // A type Image in the namespace `ui` becomes "ui::Image", and one outside of all
          // namespaces "::Image". Equal names in different namespaces don't clash.
          const auto name = fmt::format("{}::{}", fmt::join(spaces, "::"), match[1].str());
          // emplace keeps the first entry, so for a second declaration the message can name both
          // files.
          const auto [first, isNew] = places.emplace(name, file);
          EXPECT_TRUE(isNew) << name << " is declared in " << first->second << " and in " << file
                             << ": share one, or put it into an unnamed namespace";
        }
      }
    }
}

// Some text keys are Korean words. If such a key has no text, players see the key itself.
TEST(Texts, KoreanKeysHaveTexts) {
  const auto eachFile = [](const char* folder, const auto& take) {
    for (const auto& file : projectFiles(folder, {".txt", ".xml", ".h", ".cpp"})) {
      std::ifstream lines(file);
      for (std::string line; std::getline(lines, line);) take(file, line);
    }
  };
  std::set<std::string> keys;
  // A key is the text before the first `=`, or the whole line if there is none. The set must be
  // complete before the sources are checked below.
  eachFile("content/texts", [&](const fs::path&, const std::string& line) { keys.insert(line.substr(0, line.find('='))); });
  const auto check = [&](const fs::path& file, const std::string& line) {
    // Static, because building a regex is slow and this function runs for each line.
    static const std::regex quoted(R"re("([^"]*)")re");
    // Texts in the folder of tools don't need an entry.
    if (file.string().find("/tools/") != std::string::npos) return;
    for (std::sregex_iterator text(line.begin(), line.end(), quoted), end; text != end; ++text) {
      const auto key = (*text)[1].str();
      // Korean syllables start with a byte from EA to ED in UTF-8. Common Chinese characters start
      // with E4 to E9, and the following bytes of a character stay below C0, so Chinese texts
      // aren't taken for Korean ones.
      const bool korean = std::ranges::any_of(key, [](char byte) { return byte >= '\xea' && byte <= '\xed'; });
      EXPECT_TRUE(!korean || keys.contains(key)) << file << ": " << key;
    }
  };
  for (const char* folder : {"src", "content/layouts"}) eachFile(folder, check);
}

}  // namespace
