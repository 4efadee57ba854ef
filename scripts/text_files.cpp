/*
 * Gathers scripts, tables, texts and settings in memory, and checks XML, JSON and SVG files
 * without keeping them. readTextFiles goes through one folder after another; a helper that meets a
 * mistake throws, and the error is collected so that the next file still gets its turn. Texts from
 * texts/ and from an exported table meet in one map, so the Lua table of texts is written only
 * after both were read.
 */
#include "text_files.h"

#include <fmt/format.h>
#include <fmt/ranges.h>

#include <algorithm>
#include <concepts>
#include <fstream>
#include <nlohmann/json.hpp>
#include <pugixml.hpp>
#include <set>
#include <sstream>
#include <stdexcept>
#include <vector>

#include "content_files.h"
#include "engine/log.h"
#include "engine/split.h"
#include "engine/sprite_file.h"
#include "engine/utf8.h"
#include "tables.h"

namespace {

namespace fs = std::filesystem;

// Returns the files with this ending that the game uses.
std::set<fs::path> filesIn(const fs::path& content, const fs::path& folder, std::string_view ending) {
  std::set<fs::path> files;
  for (const auto& entry : fs::recursive_directory_iterator(content / folder))
    if (entry.is_regular_file() && fileTypeOf(entry.path()) == ending && isContent(entry.path().lexically_relative(content)))
      files.insert(entry);
  return files;
}

[[noreturn]] void complain(const fs::path& file, int line, std::string_view problem) {
  throw std::runtime_error(fmt::format("{}:{}: {}", file.string(), line, problem));
}

// Reads a text file. Removes byte order marks and the line endings of Windows.
std::string readText(const fs::path& file) {
  constexpr std::string_view mark = "\xEF\xBB\xBF";
  const auto bytes = readFile(file);
  std::string text;
  int number = 0;
  // Each line gets one \n back, even the last, so later line numbers match the file. An empty file
  // stays empty.
  for (std::string_view rest = bytes; !rest.empty(); text += '\n') {
    auto line = takeLine(rest);
    ++number;
    if (line.starts_with(mark)) line.remove_prefix(mark.size());
    if (line.contains('\0')) complain(file, number, wrongEncoding);  // UTF-16
    text += line;
  }
  return text;
}

// --- texts --------------------------------------------------------------------------------------------------------------

using Texts = std::map<std::string, std::string>;  // by key; "\n" stands for a line break

// Reads a file of texts/. Each line contains a text. Lines that begin with # are comments.
//
//   key=text  // English translation
void addTexts(const fs::path& file, Texts& texts) {
  std::istringstream lines(readText(file));
  std::string line;
  for (int number = 1; std::getline(lines, line); ++number) {
    if (utf8::isBlank(line) || line[0] == '#') continue;
    if (!utf8::valid(line)) complain(file, number, wrongEncoding);
    if (line[0] == '"') complain(file, number, "remove the quotation marks around the line. Spreadsheets add them to CSV files");
    const auto equals = line.find('=');
    if (equals == line.npos) complain(file, number, "no \"=\"");
    const auto key = line.substr(0, equals);
    // In "key=text  // note", the "=" is at 3 and the blanks begin at 8, so 8 - 3 - 1 = 4
    // characters remain. Without a comment, rfind returns npos, the count stays huge, and substr
    // takes the rest of the line.
    const auto text = line.substr(equals + 1, line.rfind("  // ") - equals - 1);
    // The map is shared by the files of texts/, so a key must be unique across them, not only in
    // its file.
    if (!texts.emplace(key, text).second) complain(file, number, fmt::format("the text {} exists already", key));
    // A remaining "//" suggests a comment with wrong blanks, except after a colon, as in a web
    // address. texts/start.txt passes here twice, so a plain warning would be repeated.
    if (const auto comment = text.find("//"); comment != text.npos && !text.substr(0, comment).ends_with(':'))
      logs::once(logs::Kind::Warning,
                 fmt::format("{}:{}: players can read \"{}\". Write two blanks before it and one after \"//\"", file.string(),
                             number, text.substr(comment)));
  }
}

// Adds the texts of an exported table. They replace texts with the same key.
void addExportedTexts(const fs::path& file, Texts& texts) {
  for (const auto& [key, text] : languageRows(file, readText(file))) {
    std::string_view rest = text;
    // A real line break would end the Lua string that luaText writes, so each one is stored as a
    // backslash and an n, as in texts/.
    auto& line = texts[key] = takeLine(rest);
    while (!rest.empty()) line.append("\\n").append(takeLine(rest));
  }
}

std::string luaText(std::string_view text) {
  std::string result = "\"";
  for (std::size_t i = 0; i < text.size(); ++i) {
    // The pair \n stays as it is, because Lua turns it into the line break. Other backslashes and
    // quotes are escaped: a"b becomes "a\"b".
    if (text[i] == '"' || (text[i] == '\\' && text.substr(i, 2) != "\\n")) result += '\\';
    result += text[i];
  }
  return result + '"';
}

std::string languageTable(const Texts& texts) {
  std::string table = "ConfigLanguage = {\n";
  for (const auto& [key, text] : texts) table += fmt::format("  [{}] = {{Lang = {}}},\n", luaText(key), luaText(text));
  return table + "}\n";
}

// --- files that the game reads as they are ------------------------------------------------------------------------------

int lineAt(std::string_view text, std::size_t offset) { return 1 + int(std::ranges::count(text.substr(0, offset), '\n')); }

void checkJson(const fs::path& file) {
  const auto text = readFile(file);
  try {
    (void)nlohmann::json::parse(text);
  } catch (const nlohmann::json::parse_error& mistake) {
    // `byte` counts from 1 and includes the last character read, so if this is a line break, the
    // result is already the next line.
    complain(file, lineAt(text, mistake.byte), "this isn't valid JSON in UTF-8. Correct this line or the one before it");
  }
}

void checkXml(const fs::path& file) {
  const auto bytes = readFile(file);
  pugi::xml_document document;
  const auto result = document.load_buffer(bytes.data(), bytes.size());
  if (!result)
    complain(file, lineAt(bytes, std::size_t(result.offset)), fmt::format("{}. Correct this line", result.description()));
  if (utf8::valid(bytes)) return;
  // pugixml converts UTF-16 while loading, so such a file is saved as valid UTF-8, but invalid
  // bytes in a file read as UTF-8 come out unchanged.
  std::ostringstream text;  // in UTF-8. The game can read UTF-16, too, but no other encoding
  document.save(text);
  if (utf8::valid(text.str())) return;
  int line = 1;
  // The loop needs no check for the end: the bytes as a whole are invalid, so one of the lines is,
  // too.
  for (std::string_view rest = bytes; utf8::valid(takeLine(rest));) ++line;
  complain(file, line, wrongEncoding);
}

void checkSvg(const fs::path& file) {  // the game can't draw UTF-16, but other encodings
  if (readFile(file).contains('\0')) complain(file, 1, wrongEncoding);
}

}  // namespace

std::string readFile(const fs::path& path) {
  std::ifstream file(path, std::ios::binary);
  // If the file didn't open, the size 0 avoids an error from file_size, and read then fails with
  // the message below. For an empty file, reading 0 bytes succeeds.
  std::string bytes(file ? fs::file_size(path) : 0, 0);
  if (!file.read(bytes.data(), std::streamsize(bytes.size()))) throw std::runtime_error("can't read " + path.string());
  return bytes;
}

TextFiles readTextFiles(const fs::path& content) {
  std::vector<std::string> mistakes;  // all are listed, because a delivery often repeats a mistake in many files
  const auto each = [&](const fs::path& folder, std::string_view ending, auto read) {
    // The try block is the loop's body, so a mistake skips only its file. An error while listing,
    // such as a missing folder, isn't collected and ends readTextFiles at once.
    for (const auto& file : filesIn(content, folder, ending)) try {
        const auto name = file.lexically_relative(content / folder).replace_extension().generic_string();
        if constexpr (std::invocable<decltype(read), fs::path>) read(file);
        else read(file, name);
      } catch (const std::runtime_error& mistake) {
        mistakes.emplace_back(mistake.what());
      }
  };

  TextFiles files;
  each("scripts", ".lua", [&](const fs::path& file, const std::string& name) {
    const auto& code = files.scripts[name] = readText(file);
    checkSyntax(file, code);
  });
  Texts texts;
  each("texts", ".txt", [&](const fs::path& file) { addTexts(file, texts); });
  each("tables", ".lua", [&](const fs::path& file, const std::string& name) {
    // The rows join the texts, so the file itself isn't kept; the generated table takes its name
    // below.
    if (name == "ConfigLanguage") return addExportedTexts(file, texts);
    const auto& code = files.scripts["Data/" + name] = readText(file);
    checkTable(file, code);
  });
  files.scripts["Data/ConfigLanguage"] = languageTable(texts);
  each("config", ".txt",
       [&](const fs::path& file, const std::string& name) { files.others["config/" + name + ".txt"] = readText(file); });
  for (const auto* folder : {"layouts", "scenes", "models"}) each(folder, ".xml", checkXml);
  each("", ".json", [](const fs::path& file, const std::string& name) {
    if (!name.contains('/') || name.starts_with("Version/")) checkJson(file);  // the game doesn't read others
  });
  each("sprites", ".svg", checkSvg);
  // This comes before start.txt is read again, because an error there would hide the collected
  // ones.
  if (!mistakes.empty())
    throw std::runtime_error(fmt::format("the game couldn't read these files:\n  {}", fmt::join(mistakes, "\n  ")));

  Texts start;  // texts that are needed before scripts are loaded
  addTexts(content / "texts/start.txt", start);
  // `start` only supplies the keys. The values come from `texts`, where the exported table may
  // have replaced them.
  for (const auto& [key, text] : start) files.others["config/start_texts.txt"] += fmt::format("{}={}\n", key, texts.at(key));
  return files;
}
