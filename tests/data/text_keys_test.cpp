// Checks that the text keys in layouts and code have texts. If a text is missing, the game shows its key.
#include <fstream>
#include <regex>

#include "app_fixture.h"
#include "data/LanguageManager.h"
#include "project_files.h"

namespace {

class TextKeys : public WithApp {
protected:
  // Finds text keys in the files of a folder, and checks that they have texts. The regex `key` searches the part of a line that
  // begins with one of the `markers`.
  static void expectTexts(const char* folder, const std::vector<std::string>& markers, const std::regex& key) {
    for (const auto& file : projectFiles(folder, {".xml", ".h", ".cpp"})) {
      std::ifstream source(file);
      for (std::string line; std::getline(source, line);)
        for (const auto& marker : markers)
          if (const auto at = line.find(marker); at != line.npos && !line.starts_with("//"))
            for (std::sregex_iterator match(line.begin() + long(at), line.end(), key), end; match != end; ++match)
              EXPECT_TRUE(LanguageManager::Containskey(match->str(1))) << file.filename() << ": " << match->str(1);
    }
  }
};

TEST_F(TextKeys, KeysInLayoutsHaveTexts) {
  expectTexts("content/layouts", {" text="}, std::regex(R"re( text="([A-Za-z]\w*_\w+)")re"));
}

TEST_F(TextKeys, KeysInCodeHaveTexts) {
  const std::vector<std::string> markers{"GetTextByKey(", "StringFormat(",  "setHurryPrompt(", "prompt(", "ShowPopUp(",
                                         "ShowTitle(",    "ShowErjiTitle(", ".LoadTitle(",     ".say("};
  expectTexts("src", markers, std::regex(R"re((?:[(,?:] ?)"((?!Page_|Function_)[A-Za-z]\w*_\w*[A-Za-z0-9])"(?! \+))re"));
  for (const char* folder : {"src/data", "src/handlers", "src/ui", "src/battle", "src/features"})
    expectTexts(folder, markers, std::regex("[(,?:{] ?\"([^\"]*[\xe4-\xe9][\x80-\xbf][^\"]*)\""));  // some keys are Chinese
}

}  // namespace
