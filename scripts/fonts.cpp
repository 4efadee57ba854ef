/*
 * Picks at most one regular and one bold font by file name, compares each with the letters of the
 * scripts, and links it into the package. Two fonts of a kind, or a bold one alone, cause an
 * error, while lacking letters cause only a warning.
 */
#include "fonts.h"

#include <fmt/format.h>

#include <algorithm>
#include <cctype>
#include <set>
#include <stdexcept>
#include <string>

#include "content_files.h"
#include "engine/font.h"
#include "engine/log.h"
#include "engine/utf8.h"

namespace {

namespace fs = std::filesystem;

std::string lowerCase(std::string text) {
  // std::tolower() is undefined for negative values, which the bytes of a UTF-8 name can have as
  // plain char.
  std::ranges::transform(text, text.begin(), [](unsigned char letter) { return char(std::tolower(letter)); });
  return text;
}

// Returns the files of the fonts. The keys are their names in the package: "regular" and "bold".
std::map<std::string, fs::path> fontsIn(const fs::path& folder) {
  std::map<std::string, fs::path> fonts;
  for (const auto& entry : fs::recursive_directory_iterator(folder)) {
    if (!isContent("fonts" / entry.path().lexically_relative(folder))) continue;
    const auto name = lowerCase(entry.path().filename().string());
    // A name such as "Semibold.otf" counts as bold, too. emplace() keeps the first file, so that
    // the error can name both.
    const auto [other, isNew] = fonts.emplace(name.contains("bold") ? "bold" : "regular", entry.path());
    if (!isNew)
      throw std::runtime_error(
          fmt::format("{} and {} are both {} fonts. The game uses one regular font, and one bold font, whose file name contains "
                      "\"Bold\". Delete or rename the others",
                      other->second.string(), entry.path().string(), other->first));
  }
  return fonts;
}

std::u32string lettersIn(const std::map<std::string, std::string>& scripts) {
  // The set keeps one of each letter. The whole text of a script counts, not just what players
  // see.
  std::set<char32_t> letters;
  for (const auto& [name, text] : scripts)
    for (const char32_t letter : utf8::decode(text)) letters.insert(letter);
  std::erase_if(letters, utf8::isUnseen);
  return {letters.begin(), letters.end()};
}

}  // namespace

void packFonts(const fs::path& folder, const std::map<std::string, std::string>& scripts, const fs::path& package) {
  if (!fs::exists(folder) || fs::is_empty(folder)) return;
  const auto fonts = fontsIn(folder);
  if (fonts.empty())
    return logs::warning("{}: the game uses its default font, because there is no .ttf, .otf or .ttc file", folder.string());
  if (!fonts.contains("regular"))
    throw std::runtime_error(folder.string() + " needs a regular font: a .ttf, .otf or .ttc file without \"Bold\" in its name");
  const auto letters = lettersIn(scripts);
  fs::create_directories(package / "fonts");
  for (const auto& [name, file] : fonts) {
    // Each font is checked alone: a letter that only the regular font has is reported for the bold
    // one.
    const auto missing = Font::missingLetters(file, letters);
    if (!missing.empty())
      logs::warning("{}: players see boxes in place of {} letters, such as {}, because the font lacks them", file.string(),
                    missing.size(), utf8::encode(missing.substr(0, 10)));
    // The target must be absolute, because a relative one would be resolved from package/fonts.
    // This fails if the link exists, so the package must be new.
    fs::create_symlink(fs::absolute(file), package / "fonts" / name);
  }
}
