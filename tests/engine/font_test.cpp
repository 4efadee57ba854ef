// Reads a font file that contains only one font. The font of the system contains several.
#include "engine/font.h"

#include <gmock/gmock.h>

#include "engine_fixture.h"

namespace {

using Fonts = WithEngine;

TEST_F(Fonts, AFileWithASingleFontShowsItsLetters) {
  const auto file = files::at("own.ttc");
  std::filesystem::copy("/usr/share/fonts/opentype/noto/NotoSansCJK-Regular.ttc", file);
  std::fstream(file, std::ios::binary | std::ios::in | std::ios::out).seekp(8).write("\0\0\0\1", 4);  // the number of fonts
  constexpr char32_t unknown = 0xe000;
  EXPECT_EQ(Font::missingLetters(file, {U'汉', U'가', unknown, U'A'}), std::u32string(1, unknown));

  files::write("no.ttf", "no font");
  EXPECT_THAT([] { Font::missingLetters(files::at("no.ttf"), U"A"); },
              testing::ThrowsMessage<std::runtime_error>(testing::HasSubstr("no.ttf")));
}

}  // namespace
