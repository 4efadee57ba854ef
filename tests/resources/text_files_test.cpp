/*
 * Checks how a folder of content is read: which files are taken, how their text is normalised, and
 * which mistakes stop the reading or only cause a warning. Each test writes its files into the
 * folder of the engine fixture and then reads the whole folder with readTextFiles(). Mistakes that
 * stop the reading arrive as the text of one exception, which mistakes() returns, while log
 * entries are gathered in `warnings`. Since that string keeps growing, a test that reads several
 * times has to clear it in between if it expects different warnings.
 */
#include "../scripts/text_files.h"

#include <gmock/gmock.h>

#include "engine/files.h"
#include "engine/log.h"
#include "engine_fixture.h"

namespace {

using testing::HasSubstr;

// Packs a small folder of content, to which each test adds files.
class TextFilesTest : public WithEngine {
protected:
  std::string warnings;

  TextFilesTest() {
    write("texts/start.txt", "Start=开始  // start\nWait=稍候\n");
    for (const auto* folder : {"scripts", "tables", "config", "layouts", "scenes", "models", "sprites"})
      files::createFolder(folder);
    // The listener holds `this`, so the destructor has to remove it before `warnings` is gone.
    logs::listen([this](const logs::Entry& entry) { warnings += entry.text + "\n"; });
  }
  ~TextFilesTest() override { logs::listen({}); }

  static void write(const std::string& name, const std::string& text) { files::write(name, text); }

  // Returns "" if the folder could be read. Warnings don't count here, as they are logged and not
  // thrown.
  static std::string mistakes() {
    try {
      readTextFiles(files::folder());
      return "";
    } catch (const std::runtime_error& mistakes) {
      return mistakes.what();
    }
  }
};

TEST_F(TextFilesTest, FilesFromWindowsAreRead) {
  write("texts/bag.txt", "\xEF\xBB\xBF# The bag\r\nBag=包\r\n\r\nShop=店");
  // The string is split because "C" is a hexadecimal digit, and "\xBFC" would be read as a single
  // escape. The "#" in the text above ends the escape by itself.
  write("tables/ConfigItem.lua",
        "\xEF\xBB\xBF"
        "ConfigItem = {\r\n}\r\n");
  write("config/cfg_lvbu.txt", "mScale\r\n1\r\nend\r\n");
  // The length is given because the text starts with a zero byte, at which a plain string would
  // end.
  write("scripts/._main.lua", std::string("\0\x05\x16\x07", 4));  // macOS adds such files
  write("texts/~$bag.txt", std::string("\3bob\0", 5));            // Word does, while a file is open
  write("tables/.history/ConfigItem_1.lua", "ConfigItem = {");
  write("models/hero.export.json", "{ // a comment\n}");
  // These bytes aren't UTF-8, but nothing uses this file, so it must cause neither a mistake nor a
  // warning.
  write("config/notes.txt", "\xB0\xFC");
  const auto files = readTextFiles(files::folder());
  EXPECT_EQ(files.scripts.at("Data/ConfigItem"), "ConfigItem = {\n}\n");
  EXPECT_EQ(files.others.at("config/cfg_lvbu.txt"), "mScale\n1\nend\n");
  EXPECT_THAT(files.scripts.at("Data/ConfigLanguage"), HasSubstr(R"(["Bag"] = {Lang = "包"},)"));
  EXPECT_THAT(files.scripts.at("Data/ConfigLanguage"), HasSubstr(R"(["Shop"] = {Lang = "店"},)"));
  // One script is ConfigItem and the other is ConfigLanguage, which is made from the texts. The
  // hidden files and the copy in ".history" add none.
  EXPECT_EQ(files.scripts.size(), 2u);
  EXPECT_EQ(warnings, "");
}

TEST_F(TextFilesTest, ExportedTextsReplaceOthers) {
  // The same texts in four forms: rows by key, single assignments, a list with ids, and plain
  // strings. All must give the same result: the number 12 becomes the key "12", "\r\n" and an
  // escaped "\\n" both become a line break, and an empty Lang doesn't replace the text of "Wait".
  for (
      const auto* exported :
      {R"(ConfigLanguage = {Start = {Id = "Start", Lang = "起\r\n\"一\"", English = "go"}, Wait = {Lang = ""}, [12] = {Lang = "十二"}})",
       R"(ConfigLanguage["Start"] = {Lang = "起\n\"一\""} ConfigLanguage["12"] = {Lang = "十二"})",
       R"(return {{Id = "Start", Lang = "起\\n\"一\""}, {Id = 12, Lang = "十二"}})",
       R"(local texts = {Start = "起\n\"一\"", ["12"] = "十二"} return texts)"}) {
    write("tables/ConfigLanguage.lua", exported);
    const auto files = readTextFiles(files::folder());
    EXPECT_EQ(files.scripts.at("Data/ConfigLanguage"),
              "ConfigLanguage = {\n  [\"12\"] = {Lang = \"十二\"},\n  [\"Start\"] = {Lang = \"起\\n\\\"一\\\"\"},\n"
              "  [\"Wait\"] = {Lang = \"稍候\"},\n}\n")
        << exported;
    // Only the keys of start.txt appear here, so "12" is left out, but their texts are the
    // exported ones.
    EXPECT_EQ(files.others.at("config/start_texts.txt"), "Start=起\\n\"一\"\nWait=稍候\n") << exported;
  }
  EXPECT_EQ(warnings, "");
}

TEST_F(TextFilesTest, AllFilesThatCantBeReadAreNamed) {
  write("texts/gbk.txt", "# \xB0\xFC\nBag=\xB0\xFC\n");
  write("tables/ConfigGbk.lua", "ConfigGbk = {\n  {Name = '\xB0\xFC'}}");
  write("texts/csv.txt", "\"Bag=a, b\"\n");
  // The length keeps the zero bytes of UTF-16, at which the string would otherwise end after "C".
  write("tables/ConfigUtf16.lua", std::string("C\0o\0", 4));
  // The same comma is allowed within the quotation marks and in the comment. Only the one between
  // the two fields is a mistake.
  write("tables/ConfigComma.lua", "ConfigComma = {\n  {Name = \"a，b\"，Id = 1}, -- ，\n}");
  write("tables/ConfigBrace.lua", "ConfigBrace = {\n  {Id = 1\n  {Id = 2}}");
  write("scripts/mends/prices.lua", "hotfix(“a”)");
  write("layouts/Page_Gbk.xml", "<page>\n<text text='\xB0\xFC'/></page>");
  write("scenes/torn.xml", "<scene>");
  write("sprites/icon.svg", std::string("<\0s\0", 4));
  write("build.json", "{\n\"Platform\": “Android”}");
  const auto text = mistakes();
  // One exception has to name all of these, so reading goes on after a mistake.
  for (const auto* mistake :
       {"gbk.txt:2: this isn't UTF-8", "csv.txt:1: remove the quotation marks", "ConfigUtf16.lua:1: this isn't UTF-8",
        "ConfigGbk.lua:2: this isn't UTF-8", "ConfigComma.lua:2: \"，\" (U+FF0C) is only valid in quotation marks",
        "ConfigBrace.lua:3: '}' expected", "prices.lua:1: \"“\" (U+201C)", "Page_Gbk.xml:2: this isn't UTF-8",
        "torn.xml:1: ", "icon.svg:1: this isn't UTF-8", "build.json:2: "})
    EXPECT_THAT(text, HasSubstr(mistake));
}

TEST_F(TextFilesTest, OtherMistakesInTablesAreWarnings) {
  const std::pair<std::string, std::string> tables[]{
      {"T = {['1'] = {}, ['2'] = {},\n['1'] = {}}", "T.lua:2: the id 1 exists already"},
      {"T = {}\nlocal function add(id) T[id .. ''] = {} end\nadd(1) add(2)\nadd(1)", "T.lua:4: the id 1 exists already"},
      {"T = {}\nT['1'].Price = 3", "T.lua:2: attempt to index a nil value"},
      {"T = {}\nwhile true do end", "T.lua:2: this loop never ends"},
      {"Items = {}", "it doesn't define T"},
      {"T = {\n['1'] = {Icon = icon_ore}}", "T.lua:2: icon_ore is neither a number"},
      {"T = {['1'] = {}, ['2'] = {}} for id in pairs(T) do T[id] = {} end", "T.lua:1: the id"},
      // no mistakes
      {"T = {[''] = {Id = ''},\n[''] = {Id = ''}} T[''] = {}", ""},
      {"T = {} Other = Other or {} if DEBUG then T['1'] = {} end", ""},
      {"--[[\n\xB0\xFC\n]]\nT = {['1'] = {}}  -- \xB0\xFC", ""},
      {"T = {['1'] = {A = {}, B = {}}, ['2'] = {A = {}}} T['1'] = nil T['1'] = {} T['2'].A = {}", ""},
      {"T = {} for id = 1, 3 do T[id .. ''] = {} end for _, row in pairs(T) do row.A = {} end assert(next(T))", ""}};
  for (const auto& [table, warning] : tables) {
    warnings.clear();
    write("tables/T.lua", table);
    // This call does the reading, so it has to come before the warnings are checked. It returns ""
    // for these tables, as their mistakes don't stop the reading.
    EXPECT_EQ(mistakes(), "") << table;
    if (warning.empty()) EXPECT_EQ(warnings, "") << table;
    else EXPECT_THAT(warnings, HasSubstr(warning));
  }
}

}  // namespace
