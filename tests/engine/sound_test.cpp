#include "engine/sound.h"

#include <numbers>

#include "engine_fixture.h"
#include "source_dir.h"

namespace {

using Sound = WithEngine;

// Returns a mono WAV file with a low tone.
std::string wave(double seconds) {
  constexpr std::uint32_t rate = 22'050;
  const auto count = std::uint32_t(seconds * rate);
  std::string bytes;
  const auto number = [&](std::uint32_t value, int size) {
    for (int i = 0; i < size; ++i) bytes += char(value >> 8 * i);
  };
  bytes += "RIFF", number(36 + count * 2, 4), bytes += "WAVEfmt ";
  number(16, 4), number(1, 2), number(1, 2), number(rate, 4), number(rate * 2, 4), number(2, 2), number(16, 2);
  bytes += "data", number(count * 2, 4);
  for (std::uint32_t i = 0; i < count; ++i)
    number(std::uint32_t(std::int32_t(12'000 * std::sin(i * 2 * std::numbers::pi * 220 / rate))), 2);
  return bytes;
}

TEST_F(Sound, EndsOnTimeWithoutADevice) {
  const auto clip = std::make_shared<SoundClip>(wave(1), "tone");
  EXPECT_NEAR(clip->length(), 1, 0.01);
  auto& source = scene.addChild("source").add<SoundSource>();
  source.play();
  EXPECT_FALSE(source.isPlaying());

  source.setClip(clip);
  clip->unload();
  source.play();
  engine().timeScale = 0;  // sounds continue while the game is paused
  frames(9, 0.1);
  EXPECT_TRUE(source.isPlaying());
  frames(2, 0.1);
  EXPECT_FALSE(source.isPlaying());

  source.play();
  source.change([](auto& sound) { sound.pitch = 2; });
  frames(4, 0.1);
  EXPECT_TRUE(source.isPlaying());
  frames(2, 0.1);
  EXPECT_FALSE(source.isPlaying());

  source.change([](auto& sound) { sound.loop = true; });
  source.play();
  frames(50, 0.1);
  EXPECT_TRUE(source.isPlaying());
  source.node().setActive(false);
  EXPECT_FALSE(source.isPlaying());

  source.node().setActive(true);
  source.setClip(std::make_shared<SoundClip>("no sound", "broken"));
  source.change([](auto& sound) { sound.loop = false; });
  source.play();
  EXPECT_FALSE(source.isPlaying());
}

TEST_F(Sound, ManySoundsAreDecodedAtOnce) {
  std::vector<SoundClipRef> clips;
  for (const auto& entry : std::filesystem::directory_iterator(std::filesystem::path(SOURCE_DIR) / "content/sounds"))
    clips.push_back(SoundClip::read(entry));
  for (const auto& clip : clips) EXPECT_GT(clip->length(), 0) << clip->name();
}

}  // namespace
