// Runs the program `pack` with a small folder of content.
#include <fmt/format.h>
#include <gmock/gmock.h>

#include <cstdlib>
#include <set>

#include "../play/client.h"
#include "../scripts/content_files.h"
#include "engine/split.h"
#include "engine_fixture.h"

namespace {

using Pack = WithEngine;

TEST_F(Pack, PlayersDownloadNoFilesOfEditorsAndArtists) {
  const std::set<std::string> used{"config/cfg_hero.txt",   "config/drops.tsv", "config/rules",
                                   "layouts/Page_Shop.xml", "models/hero.xml",  "sounds/march.aif"};
  // These folders stay empty and therefore can't add a name to the list of downloads.
  for (const char* name : {"scripts", "scenes", "tables"}) files::createFolder(fmt::format("content/{}", name));
  for (const auto& name : used) files::write("content/" + name, "<a/>");
  files::write("content/texts/start.txt", "Start=1");
  files::write("content/sprites/ui/icon.SVG", "<svg xmlns='http://www.w3.org/2000/svg' width='8' height='8'/>");
  for (const char* name : {"config/cfg_hero.txt~", "layouts/._Page_Shop.xml", "layouts/#Page_Shop.xml#", "models/hero.blend",
                           "sounds/march.aup3", "sounds/notes.txt", "fonts/.DS_Store", "sprites/Thumbs.db", "sprites/ui/icon.psd",
                           "sprites/ui/.icon.svg.swp", "desktop.ini", "README.md", "config/README.txt", "config/prices.ods"})
    files::write(fmt::format("content/{}", name), "no content");
  // Emacs marks a file that is being edited with such a link. Its target doesn't exist, so
  // whatever follows the link finds no file.
  for (const char* name : {"config/.#cfg_hero.txt", "sprites/ui/.#icon.svg"})
    std::filesystem::create_symlink("user@host.1234", folder / "content" / name);

  const auto run =
      fmt::format("cd '{}' && '{}' content package key.pem 2>warnings", folder.string(), PlayedClient::program("pack"));
  ASSERT_EQ(std::system(run.c_str()), 0);
  std::set<std::string> downloaded;
  const auto list = *files::read("package/AssetBundles/dep.all");
  // A line counts only if a file of that name exists in the content, so the test needn't know what
  // else the list holds.
  for (std::string_view rest = list; !rest.empty();)
    if (const auto line = std::string(takeLine(rest)); files::exists("content/" + line)) downloaded.insert(line);
  // An empty line asks for "content/", which is the folder itself, so it can get into the set.
  downloaded.erase("");
  // Equal sets mean that nothing is missing and nothing is added. The text and the icon aren't in
  // `used` either, so they mustn't be listed under their own names.
  EXPECT_EQ(downloaded, used);

  const auto warnings = *files::read("warnings");
  EXPECT_THAT(warnings, testing::HasSubstr("config/prices.ods"));
  EXPECT_THAT(warnings, testing::Not(testing::HasSubstr("icon.psd"))) << "icon.SVG was exported from this file";
}

// Both folders start with "@", so that character alone can't decide.
TEST(ContentFiles, FoldersNamedAfterTheDensityOfTheirSpritesAreUsed) {
  EXPECT_TRUE(isContent("sprites/ui/@2x/close.png"));
  EXPECT_FALSE(isContent("sprites/ui/@eaDir/close.png")) << "thumbnails of a network drive";
}

}  // namespace
