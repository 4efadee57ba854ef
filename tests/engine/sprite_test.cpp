// Reads sprites from PNGs, as artists deliver them. The ring of black and transparent pixels around a nine-patch marks its
// border.
#include <fmt/format.h>
#include <gmock/gmock.h>

#include "../scripts/atlases.h"
#include "engine/sprite_file.h"
#include "engine_fixture.h"
#include "resources/AtlasSheet.h"

namespace {

// Supplies small PNGs whose outermost pixels can be marked like those of a nine-patch.
class SpriteFiles : public WithEngine {
protected:
  // Half transparent, so a reader that changes the alpha or multiplies the colors by it is
  // noticed.
  const Color blue{20, 40, 200, 128};

  // Writes an image that is blue except for its outermost pixels. The lists contain the black pixels of the first row and column.
  std::filesystem::path write(const std::string& name, std::vector<int> row, std::vector<int> column) {
    constexpr glm::ivec2 size(12, 9);
    Texture image(size, blue);
    auto& pixels = image.edit();
    const auto at = [&](int x, int y) -> Color& { return pixels[std::size_t(y * size.x + x)]; };
    // The ring is cleared first and marked afterwards; the other order would erase the marks.
    for (int x = 0; x < size.x; ++x) at(x, 0) = at(x, size.y - 1) = Color::clear;
    for (int y = 0; y < size.y; ++y) at(0, y) = at(size.x - 1, y) = Color::clear;
    for (const int x : row) at(x, 0) = Color::black;
    for (const int y : column) at(0, y) = Color::black;
    const auto file = files::at(name);
    EXPECT_TRUE(image.savePng(file));
    return file;
  }
};

TEST_F(SpriteFiles, TheNameAndTheMarksOfANinePatchSayHowItIsDrawn) {
  // The ring is removed, which leaves 10 x 7 pixels. With two pixels per point that makes 5 x 3.5
  // points.
  const auto sprite = readSprite(write("panel@2x.9.png", {4, 5, 6}, {2, 3, 4, 5}), "ui/panel");
  EXPECT_EQ(sprite->name, "ui/panel");
  // The marks name the part that stretches. Columns 4 to 6 become 3 to 5 without the ring, so 3
  // pixels remain on the left and 4 on the right. Rows 2 to 5 become 1 to 4, with 1 above and 2
  // below.
  EXPECT_EQ(sprite->border, (Sprite::Border{.left = 3, .bottom = 2, .right = 4, .top = 1}));
  EXPECT_EQ(sprite->points(), glm::vec2(5, 3.5f));
  EXPECT_THAT(sprite->texture->pixels(), testing::AllOf(testing::SizeIs(10 * 7), testing::Each(blue)));

  // Without ".9" the outermost pixels belong to the picture: 12 x 9 pixels at three per point are
  // 4 x 3 points.
  const auto plain = readSprite(write("panel@3x.png", {}, {}), "panel");
  EXPECT_EQ(plain->points(), glm::vec2(4, 3));
  EXPECT_EQ(plain->border, Sprite::Border{});
}

TEST_F(SpriteFiles, AnInvalidFileIsNamedWithItsFault) {
  const std::vector<int> some{3, 4};
  // Returns the message of the exception, or an empty text if the file is valid.
  const auto fault = [](const std::filesystem::path& file) -> std::string {
    try {
      readSprite(file, spriteNameOf(file));
      return "";
    } catch (const std::exception& error) {
      return error.what();
    }
  };
  const auto tells = [](const std::string& name, const char* text) {
    return testing::AllOf(testing::HasSubstr(name), testing::HasSubstr(text));
  };
  EXPECT_EQ(fault(write("a.9.png", some, some)), "");
  EXPECT_THAT(fault(write("b.9.png", {}, some)), tells("b.9.png", "first row has no black"));
  // Row 3 between the marks isn't black, so they form two separate parts, but only one may
  // stretch.
  EXPECT_THAT(fault(write("c.9.png", some, {2, 4})), tells("c.9.png", "first column marks several"));
  EXPECT_THAT(fault(write("d@0x.png", {}, {})), tells("d@0x.png", "Valid names"));
  EXPECT_THAT(fault(write("e.9@2x.png", some, some)), tells("e.9@2x.png", "Valid names"));
  const auto unmarked = files::at("f.9.png");
  // Its outermost pixels are blue, so they can't be the ring of a nine-patch.
  Texture(glm::ivec2(8), blue).savePng(unmarked);
  EXPECT_THAT(fault(unmarked), tells("f.9.png", "only be black or transparent"));
  files::write("h.svg", "<svg xmlns='http://www.w3.org/2000/svg' width='8' height='8' data-density='@1x'/>");
  EXPECT_THAT(fault(files::at("h.svg")), tells("h.svg", "data-density must be a number"));
  // Fractions and whole numbers are both valid densities.
  for (const char* density : {"0.25", "5"}) {
    files::write("i.svg",
                 fmt::format("<svg xmlns='http://www.w3.org/2000/svg' width='8' height='8' data-density='{}'/>", density));
    EXPECT_EQ(fault(files::at("i.svg")), "");
  }
  files::write("g.png", "no image");
  EXPECT_THAT(fault(files::at("g.png")), tells("g.png", "can't be read"));
}

TEST_F(SpriteFiles, OtherNamesShowTheSpriteUnlessTheyHaveTheirOwnFile) {
  AtlasSheet sheet;
  sheet.sprites = {{"star", {.atlasName = "battle"}}, {"medal", {.atlasName = "common"}}};
  // The comment line must be skipped and the carriage returns removed; otherwise the target would
  // be "star\r", which no sprite is called.
  files::write("names.txt", "# saved on Windows\r\nprize=star\r\nmedal=star\r\n");
  addOtherNames(files::at("names.txt"), sheet);
  // Only "prize" is added. "medal" has its own sprite, which wins over the other name.
  EXPECT_EQ(sheet.sprites.size(), 3u);
  EXPECT_EQ(sheet.GetInfoByPath("prize")->atlasName, "battle");
  EXPECT_EQ(sheet.GetInfoByPath("medal")->atlasName, "common");

  // A target without a sprite is reported together with its line, so that the faulty entry can be
  // found.
  files::write("names.txt", "prize=no_sprite");
  EXPECT_THAT([&] { addOtherNames(files::at("names.txt"), sheet); },
              testing::ThrowsMessage<std::runtime_error>(testing::HasSubstr("prize=no_sprite")));
}

}  // namespace
