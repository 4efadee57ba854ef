/*
 * Plays tones made in memory and checks how long they last and what is sent to the device. Without
 * a device, time passes through frames(), so the tests step the engine and compare isPlaying()
 * with the clip's length. RecordedSound instead lets SDL write the mixed sound into a file: play()
 * starts sources and sleeps in real time, and played() ends the engine and reads the file.
 * sharpestBend() then looks for clicks in those samples.
 */
#include "engine/sound.h"

#include <SDL_events.h>

#include <algorithm>
#include <functional>
#include <numbers>
#include <span>

#include "engine_fixture.h"
#include "project_files.h"

namespace {

using Sound = WithEngine;

// Returns a mono WAV file with a low tone.
std::string wave(double seconds) {
  // Differs from the 44,100 samples per second of a decoded clip, so each tone also passes through
  // the rate conversion.
  constexpr std::uint32_t rate = 32'000;
  const auto count = std::uint32_t(seconds * rate);
  std::string bytes;
  // Appends the lowest bytes of the value, least significant first, as WAV files need it.
  const auto number = [&](std::uint32_t value, int size) {
    for (int i = 0; i < size; ++i) bytes += char(value >> 8 * i);
  };
  // The size counts what follows this field: 36 bytes of headers and two bytes per sample. One
  // second has 32,000 samples, which gives 64,036.
  bytes += "RIFF", number(36 + count * 2, 4), bytes += "WAVEfmt ";
  // The fields are the chunk's length, uncompressed format, one channel, samples per second, bytes
  // per second, bytes per sample and bits per sample.
  number(16, 4), number(1, 2), number(1, 2), number(rate, 4), number(rate * 2, 4), number(2, 2), number(16, 2);
  bytes += "data", number(count * 2, 4);
  // The detour through a signed integer matters: converting a negative double directly to an
  // unsigned type is undefined. The two lowest bytes then hold the 16-bit sample.
  for (std::uint32_t i = 0; i < count; ++i)
    number(std::uint32_t(std::int32_t(12'000 * std::sin(i * 2 * std::numbers::pi * 220 / rate))), 2);
  return bytes;
}

TEST_F(Sound, EndsOnTimeWithoutADevice) {
  const auto clip = std::make_shared<SoundClip>(wave(1), "tone");
  EXPECT_NEAR(clip->length(), 1, 0.01);
  auto& source = scene.addChild("source").add<SoundSource>();
  // Without a clip there is nothing to play, and the call has no effect.
  source.play();
  EXPECT_FALSE(source.isPlaying());

  source.setClip(clip);
  // Playing must also work when the clip's decoded samples have been dropped before.
  clip->unload();
  source.play();
  engine().timeScale = 0;  // sounds continue while the game is paused
  // The clip lasts one second: after 0.9 seconds it still plays, after 1.1 it has ended.
  frames(9, 0.1);
  EXPECT_TRUE(source.isPlaying());
  frames(2, 0.1);
  EXPECT_FALSE(source.isPlaying());

  source.play();
  // Twice the pitch halves the duration to 0.5 seconds, which lies between the checks at 0.4 and
  // 0.6.
  source.change([](auto& sound) { sound.pitch = 2; });
  frames(4, 0.1);
  EXPECT_TRUE(source.isPlaying());
  frames(2, 0.1);
  EXPECT_FALSE(source.isPlaying());

  source.change([](auto& sound) { sound.loop = true; });
  source.play();
  // Five seconds are ten rounds of the tone, whose pitch is still doubled.
  frames(50, 0.1);
  EXPECT_TRUE(source.isPlaying());
  source.node().setActive(false);
  EXPECT_FALSE(source.isPlaying());

  source.node().setActive(true);
  // These bytes can't be decoded. play() must leave the source stopped instead of throwing.
  source.setClip(std::make_shared<SoundClip>("no sound", "broken"));
  source.change([](auto& sound) { sound.loop = false; });
  source.play();
  EXPECT_FALSE(source.isPlaying());
}

TEST_F(Sound, MpegSoundsPlayAtAnyRateAndWithDamagedTitles) {
  struct Format {
    std::string_view header;
    std::size_t length;  // of a frame, in bytes
    double samples, rate;
  };
  // The title's text claims to be longer than the file.
  const std::string title("ID3\3\0\0\0\0\0\24TIT2\0\4\0\4\0\0\0abc\0\0\0\0\0\0", 30);
  // Starts with the byte 0xff, just as the frames do, so a search for the first frame mustn't stop
  // here.
  const std::string oldTitle("\xff\xfe\0d\0e\0f\0\0", 10);
  for (const auto& [header, length, samples, rate] :
       {Format{{"\xff\xfb\x90\0", 4}, 417, 1152, 44'100},  // MP3
        Format{{"\xff\xf3\x84\0", 4}, 192, 576, 24'000}, Format{{"\xff\xe3\x18\0", 4}, 72, 576, 8'000},
        Format{{"\xff\xfd\x80\0", 4}, 417, 1152, 44'100}}) {  // MP2
    std::string silence;
    // Fills each header up to the frame's length with zeros, which decode to silence.
    for (int i = 0; i < 50; ++i) silence.append(header).append(length - header.size(), '\0');
    for (const auto& start : {std::string(), title, title + oldTitle}) {
      files::write("silence", start + silence);
      const auto clip = SoundClip::read(files::at("silence"));
      ASSERT_TRUE(clip);
      // The expected length follows from the frames: 50 * 1152 / 44,100 is about 1.31 seconds, and
      // 50 * 576 / 8,000 is 3.6.
      EXPECT_NEAR(clip->length(), 50 * samples / rate, 0.05) << rate << " Hz, title: " << start.size();
    }
  }
}

TEST_F(Sound, AnMp3WhoseBitRateFallsIsntCutOff) {
  // The first frame has 1,044 bytes, the others 417. A length estimated from the first frame alone
  // would be 21,894 / 1,044, about 21 frames instead of 51, and the sound would end after 0.55
  // seconds.
  std::string silence = std::string("\xff\xfb\xe0\0", 4) + std::string(1040, '\0');  // 320 kbit/s
  for (int i = 0; i < 50; ++i) silence += std::string("\xff\xfb\x90\0", 4) + std::string(413, '\0');
  EXPECT_NEAR(SoundClip(silence, "silence").length(), 51 * 1152 / 44'100.0, 0.05);
}

// Writes everything that the game plays into a file.
class RecordedSound : public Sound {
protected:
  const std::string file = (folder / "played.raw").string();

  RecordedSound() {
    // SDL reads these variables when it starts its audio, so they must be set before the first
    // sound of a test.
    setenv("SDL_AUDIODRIVER", "disk", 1);
    setenv("SDL_DISKAUDIOFILE", file.c_str(), 1);
  }
  // The variables belong to the whole process. Left in place, they would make later tests record
  // too.
  ~RecordedSound() override { unsetenv("SDL_AUDIODRIVER"), unsetenv("SDL_DISKAUDIOFILE"); }

  static void play(int copies, const std::function<void(SoundSource&)>& then = {}) {
    const auto clip = std::make_shared<SoundClip>(wave(1), "tone");
    std::vector<SoundSource*> sources;
    for (int i = 0; i < copies; ++i) sources.push_back(&engine().activeScene().addChild("source").add<SoundSource>());
    clip->length();  // waits until the clip is decoded
    for (auto* source : sources) source->setClip(clip), source->play();
    // Sleeps instead of calling frames(), because the recording proceeds in real time.
    std::this_thread::sleep_for(std::chrono::milliseconds(150));
    if (then)
      for (auto* source : sources) then(*source);
    std::this_thread::sleep_for(std::chrono::milliseconds(150));
  }

  // Ends the engine and returns the left side of what it played, without the silence before.
  std::vector<int> played() const {
    // The file is complete only after the engine has closed its device.
    restartEngine();
    std::ifstream in(file, std::ios::binary);
    std::vector<int> samples;
    // Each step reads one pair of left and right samples. Zeros are dropped only until the first
    // sound, since a tone also passes through zero.
    for (std::int16_t sides[2]; in.read(reinterpret_cast<char*>(sides), sizeof sides);)
      if (sides[0] != 0 || !samples.empty()) samples.push_back(sides[0]);
    return samples;
  }
  // Returns the largest change of the slope, relative to the loudest sample. It is small for a tone, but large where the tone is
  // cut off.
  static double sharpestBend(const std::vector<int>& samples) {
    // For a 220 Hz tone at 44,100 samples per second the result is about (2 * pi * 220 /
    // 44,100)^2, or 0.001. A drop from the peak to silence gives about 1. The list mustn't be
    // empty or silent, because the result is divided by its maximum.
    int most = 0;
    for (std::size_t i = 2; i < samples.size(); ++i)
      most = std::max(most, std::abs(samples[i] - 2 * samples[i - 1] + samples[i - 2]));
    return double(most) / std::ranges::max(samples);
  }
};

TEST_F(RecordedSound, DoesntClickWhenItStopsOrChangesItsVolume) {
  // The empty function leaves the tone playing until the engine ends, which mustn't click either.
  for (const auto& then : std::initializer_list<std::function<void(SoundSource&)>>{
           {},
           [](auto& source) { source.stop(); },
           [](auto& source) { source.change([](auto& sound) { sound.volume = 0.1f; }); }}) {
    play(1, then);
    const auto samples = played();
    ASSERT_GT(samples.size(), 5000u);
    EXPECT_GT(std::ranges::max(samples), 11'000);
    EXPECT_LT(sharpestBend(samples), 0.02);
    // A tenth of the volume turns the peak of 12,000 into 1,200, and a stopped sound is silent.
    // The first case has no such limit because its tone stays loud.
    if (then) EXPECT_LT(std::ranges::max(std::span(samples).last(2000)), 1300);
  }
}

TEST_F(RecordedSound, DoesntClickWhenItsRateIsConverted) {
  const SoundClip clip(wave(1), "tone");
  const auto& samples = clip.samples().get();
  std::vector<int> left;
  // Left and right samples alternate, so every second one belongs to the left side.
  for (std::size_t i = 0; i < samples.size(); i += 2) left.push_back(samples[i]);
  ASSERT_EQ(left.size(), 44'100u);
  EXPECT_LT(sharpestBend(left), 0.01);
}

TEST_F(RecordedSound, ManyLoudSoundsArentCutOff) {
  // Eight peaks of 12,000 add up to 96,000, far above the 16-bit limit of 32,767. The mix must
  // stay loud but bend smoothly towards the limit instead of being cut flat.
  play(8);
  const auto samples = played();
  ASSERT_GT(samples.size(), 5000u);
  EXPECT_GT(std::ranges::max(samples), 32'000);
  EXPECT_LT(sharpestBend(samples), 0.02);
}

TEST_F(RecordedSound, CopiesThatStopAtOnceArentHeard) {
  play(1, [](auto& source) {
    // Each call replaces the sound started just before. If the replaced copies were still heard,
    // their sum would exceed the limit below.
    for (int i = 0; i < 8; ++i) source.play();
  });
  EXPECT_LT(std::ranges::max(played()), 30'000);
}

TEST_F(RecordedSound, PlaysAgainAfterItsDeviceWasLostSeveralTimes) {
  play(1);
  SDL_Event lost{.adevice = {.type = SDL_AUDIODEVICEREMOVED, .which = 2}};
  // The losses follow one another within a few frames, so new ones arrive while the engine may
  // still be reconnecting.
  for (int i = 0; i < 4; ++i) {
    SDL_PushEvent(&lost);
    engine().step(0.01);
  }
  std::this_thread::sleep_for(std::chrono::seconds(1));  // reconnecting takes some time
  play(1);
  EXPECT_GT(played().size(), 5000u);
}

TEST_F(Sound, ManySoundsAreDecodedAtOnce) {
  std::vector<SoundClipRef> clips;
  // Creates the clips before asking for a length, so that their decoding can overlap. length()
  // waits for the result.
  for (const auto& file : projectFiles("content/sounds", {".ogg"})) clips.push_back(SoundClip::read(file));
  for (const auto& clip : clips) EXPECT_GT(clip->length(), 0) << clip->name();
}

}  // namespace
