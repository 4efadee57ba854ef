// Tests files, preferences, encrypted settings, digests, number formats, random numbers and device functions.
#include <fcntl.h>
#include <sys/file.h>
#include <sys/stat.h>
#include <unistd.h>

#include <fstream>

#include "engine/device.h"
#include "engine/digest.h"
#include "engine/format.h"
#include "engine/preferences.h"
#include "engine/protected_store.h"
#include "engine/random.h"
#include "engine/saving.h"
#include "engine_fixture.h"

namespace {

using namespace std::string_literals;
using Services = WithEngine;

// Checks which names the file functions accept. A path may go up and down inside the data folder,
// but one that ends outside it must throw before anything is touched.
TEST_F(Services, FilesStayInTheDataFolder) {
  // The suffix s keeps the zero byte in the text. A plain literal would end at "one", and the test
  // couldn't show that binary content survives writing, appending and reading.
  files::write("a/b/file.txt", "one\0two"s);
  files::append("a/b/file.txt", "!");
  EXPECT_EQ(files::read("a/b/file.txt"), "one\0two!"s);
  // The full path that files::at returns is accepted as well as the relative name.
  EXPECT_EQ(files::read(files::at("a/b/file.txt").string()), "one\0two!"s);
  // A missing file is an ordinary result, nullopt, while a folder in the place of a file is an
  // error.
  EXPECT_EQ(files::read("a/none"), std::nullopt);
  EXPECT_THROW(files::read("a"), files::Error);
  EXPECT_THROW(files::write("a", "a folder stands here"), files::Error);
  // The data folder holds just "a". A temporary file left by the failed write would be counted as
  // a second entry.
  EXPECT_EQ(std::distance(std::filesystem::directory_iterator(folder), {}), 1);  // no partly written file remains

  // The longer names climb out step by step: "a/../../x" goes into a, back to the data folder and
  // then above it.
  for (const auto* name : {"../x", "a/../../x", "/etc/passwd", "..", "a/b/../../.."}) {
    EXPECT_THROW(files::write(name, ""), files::Error) << name;
    EXPECT_THROW(files::remove(name), files::Error) << name;
  }
  // Both names mean the data folder itself, and removing that would delete everything the game has
  // saved.
  EXPECT_THROW(files::remove(""), files::Error);
  EXPECT_THROW(files::remove("a/.."), files::Error);
  // Two dots at the start of a longer name don't mean the parent folder, so a check for the prefix
  // ".." would be too strict.
  EXPECT_EQ(files::at("..x/y"), files::folder() / "..x/y");

  // Neither spelling may throw, even if the first call has already removed the folder.
  files::remove("a/");
  files::remove("a");
  EXPECT_FALSE(files::exists("a/b/file.txt"));
}

TEST_F(Services, PreferencesAreKeptAfterARestart) {
  preferences().setInt("age", -7);
  preferences().setFloat("volume", 0.3f);
  preferences().setFloat("whole", 2);
  preferences().setText("name", "刘备");
  // Nothing calls save() here. The changes must reach the file while the engine runs these five
  // frames, one second in all, and finishWriting waits for the writing to end.
  frames(5, 0.2);
  files::finishWriting();
  EXPECT_TRUE(files::exists("preferences.json"));
  preferences().remove("age");  // this change is saved when the engine ends
  restartEngine();
  EXPECT_FALSE(preferences().has("age"));
  EXPECT_EQ(preferences().getFloat("volume"), 0.3f);
  EXPECT_EQ(preferences().getFloat("whole"), 2);
  EXPECT_EQ(preferences().getText("name"), "刘备");
  // Reading a value as another type gives that type's default, as a missing name does: 0 for the
  // text "刘备".
  EXPECT_EQ(preferences().getInt("name"), 0);
  EXPECT_EQ(preferences().getText("none"), "");

  // The restart drops the loaded values. The damaged file is written after it and is still
  // noticed, because preferences are read at their first use and not when the engine starts.
  restartEngine();
  files::write("preferences.json", "{\"name\":");
  EXPECT_EQ(preferences().getText("name"), "");
  // The unreadable file is kept under another name, so its content isn't lost when new preferences
  // are saved.
  EXPECT_EQ(files::read("preferences.json.broken"), "{\"name\":");
}

TEST_F(Services, SettingsAndSecretsThatMetAFullStorageAreSavedLater) {
  {
    // The storage is full only until this block ends. finishWriting must stay inside it: otherwise
    // the writes could happen later, with space available, and the test would prove nothing.
    const FullStorage full;
    preferences().setText("name", "刘备");
    preferences().save();
    protectedStore().set("token", "secret");
    files::finishWriting();
  }
  restartEngine();
  EXPECT_EQ(preferences().getText("name"), "刘备");
  EXPECT_EQ(protectedStore().get("token"), "secret");
}

TEST_F(Services, AFolderInPlaceOfASettingsFileIsRenamed) {
  files::useFolder(files::at("blocked"));
  const auto names = {"preferences.json", "device.id", "secrets.bin", "secrets.key", "run.1"};
  // Writing "preferences.json/inside" creates a folder called preferences.json, so the engine
  // can't open a file of that name.
  for (const std::string name : names) files::write(name + "/inside", "");
  restartEngine();
  preferences().setText("name", "刘备");
  protectedStore().set("token", "secret");
  const auto id = device().uniqueId();
  // The values must come from the new files, not from memory, so the engine restarts once more
  // before they are compared.
  restartEngine();
  EXPECT_EQ(preferences().getText("name"), "刘备");
  EXPECT_EQ(protectedStore().get("token"), "secret");
  EXPECT_EQ(device().uniqueId(), id);
  for (const std::string name : names) EXPECT_TRUE(files::exists(name + ".broken/inside")) << name;
}

TEST_F(Services, GamesThatRunAtTheSameTimeHaveSeparateSettings) {
  files::useFolder(files::at("shared"));
  // Plays the part of another running game. A lock from flock belongs to the opened file, so a
  // second open of run.1 conflicts with it even within one process.
  const int other = open(files::at("run.1").c_str(), O_RDWR | O_CREAT, 0600);
  ASSERT_EQ(flock(other, LOCK_EX), 0);
  // Number 1 is locked, so this run takes number 2.
  EXPECT_EQ(files::nameForThisRun("settings"), "settings.2");
  // Closing the file releases the lock and run.1 is free again. Changing the number now would
  // split one run's settings over two files.
  close(other);
  EXPECT_EQ(files::nameForThisRun("settings"), "settings.2") << "the name stays the same until the game ends";
}

TEST_F(Services, SecretsAreEncryptedInAPrivateFile) {
  // The byte 0xFF never occurs in UTF-8, so this shows that a secret may hold any bytes. The
  // escape ends before the s, which isn't a hexadecimal digit.
  protectedStore().set("token", "top\xFFsecret");
  restartEngine();
  EXPECT_EQ(protectedStore().get("token"), "top\xFFsecret");
  for (const auto* name : {"secrets.bin", "secrets.key"}) {
    EXPECT_EQ(files::read(name)->find("secret"), std::string::npos);
    struct stat info;
    ASSERT_EQ(stat(files::at(name).c_str(), &info), 0);
    // The mask 0777 drops the bits for the file type. What remains must be 0600: the owner may
    // read and write, others may do nothing.
    EXPECT_EQ(info.st_mode & 0777, 0600u);
  }

  auto changed = *files::read("secrets.bin");
  // One flipped bit must be enough for the content to be rejected, rather than decrypted to a
  // wrong secret.
  changed.back() ^= 1;
  files::write("secrets.bin", changed);
  restartEngine();
  EXPECT_EQ(protectedStore().get("token"), "");
  // A damaged file mustn't block the store for good: new secrets are accepted and survive a
  // restart.
  protectedStore().set("token", "new");
  restartEngine();
  EXPECT_EQ(protectedStore().get("token"), "new");
}

TEST(Digest, MatchesThePublishedDigests) {
  EXPECT_EQ(digest::md5("abc"), "900150983cd24fb0d6963f7d28e17f72");
  EXPECT_EQ(digest::sha1("abc"), "a9993e364706816aba3e25717850c26c9cd0d89d");
  EXPECT_EQ(digest::sha256(""), "e3b0c44298fc1c149afbf4c8996fb92427ae41e4649b934ca495991b7852b855");
  EXPECT_NE(digest::uniqueId(), digest::uniqueId());
  EXPECT_EQ(digest::uniqueId().size(), 32u);
}

TEST(Digest, Base64ReadsBackUnchanged) {
  // The lengths 0, 1, 2, 4 and 3 cover each kind of ending: none, two or one padding characters.
  for (const auto& bytes : {""s, "f"s, "fo"s, "foo\0"s, "\xFF\xFE\x00"s})
    EXPECT_EQ(digest::fromBase64(digest::toBase64(bytes)), bytes);
  // Line breaks and spaces between the characters are skipped.
  EXPECT_EQ(digest::fromBase64("Zm9v\r\n YmE="), "fooba");
  // In turn: an incomplete group of four, a character outside the alphabet, padding without data,
  // and a single character, whose 6 bits don't fill a byte.
  for (const auto* wrong : {"Zm9", "Zm9v!mE=", "====", "Z==="}) EXPECT_EQ(digest::fromBase64(wrong), std::nullopt) << wrong;
}

TEST(Digest, DecryptsTripleDes) {
  // These 32 characters without padding give 24 bytes, the length of three DES keys.
  const auto key = *digest::fromBase64("ASNFZ4mrze8jRWeJq83vAUVniavN7wEj");
  // The published example for Triple DES has three blocks. Padding adds a fourth block.
  const auto cipher = *digest::encryptTripleDes("The qufck brown fox jump", key);
  EXPECT_EQ(digest::hex(cipher).substr(0, 48), "a826fd8ce53b855fcce21c8112256fe668d5c05dd9b6b900");
  EXPECT_EQ(digest::decryptTripleDes(cipher, key), "The qufck brown fox jump");
  // Without the fourth block the data ends in text instead of padding, which must give nullopt and
  // not a shortened text.
  EXPECT_EQ(digest::decryptTripleDes(cipher.substr(0, 24), key), std::nullopt);
  EXPECT_EQ(digest::decryptTripleDes(cipher, "short"), std::nullopt);
}

TEST(Digest, ChecksSignatures) {
  const auto secret = digest::newPrivateKey();
  const auto key = digest::publicKeyOf(secret);
  const auto signature = digest::sign("a script", secret);
  // 128 bytes belong to a key of 1024 bits.
  EXPECT_EQ(signature.size(), 128u);
  EXPECT_TRUE(digest::isSigned("a script", signature, key));
  EXPECT_FALSE(digest::isSigned("a Script", signature, key));
  EXPECT_FALSE(digest::isSigned("a script", signature, digest::publicKeyOf(digest::newPrivateKey())));
  // An unreadable key or an empty signature counts as not signed; neither may throw.
  EXPECT_FALSE(digest::isSigned("a script", signature, "no key"));
  EXPECT_FALSE(digest::isSigned("a script", "", key));

  const auto blob = *digest::fromBase64(key);
  // The 20 bytes compared below are followed by 128 more, as many as a signature has.
  EXPECT_EQ(blob.size(), 148u);
  EXPECT_EQ(blob.substr(0, 20), "\x06\x02\0\0\0\x24\0\0RSA1\0\x04\0\0\x01\0\x01\0"s);
}

TEST(Format, FormatsNumbersByPattern) {
  // The double nearest to 1.005 is slightly smaller than 1.005. The result 1.01 therefore needs
  // rounding by decimal digits; rounding the binary value would give 1.00.
  EXPECT_EQ(formatText("{0} of {1:D2}, {2:0.00}", "two", 7, 1.005), "two of 07, 1.01");
  EXPECT_EQ(formatText("{1}{0}{1}", 1, std::int64_t(-5'000'000'000), "spare"), "-50000000001-5000000000");
  // A placeholder that can't be filled stays as it is written. D2 needs a whole number, so 2.5
  // leaves "{1:D2}" in the text.
  EXPECT_EQ(formatText("{0} {1:D2} {2:x} {name} { {} } {0}", 1, 2.5, 3), "1 {1:D2} {2:x} {name} { {} } 1");
  // The same holds for an index that is too high, negative or too large for an integer.
  EXPECT_EQ(formatText("{1} {-1} {99999999999}", 1), "{1} {-1} {99999999999}");

  const auto shown = [](const FormatValue& value, std::string_view format) {
    return formatText("{0:" + std::string(format) + "}", value);
  };
  EXPECT_EQ(shown(-7, "D3"), "-007");
  EXPECT_EQ(shown(100, "D"), "100");
  EXPECT_EQ(shown(5, "0.00"), "5.00");
  EXPECT_EQ(shown(0, "0.0"), "0.0");
  EXPECT_EQ(shown(5, "00"), "05");
  EXPECT_EQ(shown(0.5, "#0.00"), "0.50");
  EXPECT_EQ(shown(0.5, "0.##"), "0.5");
  // Halves are rounded away from zero. Rounding to the even neighbour would give 2.
  EXPECT_EQ(shown(2.5, "0"), "3");
  // A negative number that rounds to zero loses its sign.
  EXPECT_EQ(shown(-0.4, "0"), "0");
  // Rounding 9.96 to one place carries over and adds a digit in front.
  EXPECT_EQ(shown(9.96, "F1"), "10.0");
  EXPECT_EQ(shown(0.05, "0.0"), "0.1");
  EXPECT_EQ(shown(0.004, "0.00"), "0.00");
  EXPECT_EQ(shown(0.125f, "0.00"), "0.13");
  EXPECT_EQ(shown(1.00499999f, "0.00"), "1.01");  // a float is first rounded to seven digits: 1.005
  EXPECT_EQ(shown(123456789.0f, "0"), "123456800");
  EXPECT_EQ(shown(0.0 / 0.0, "0.00"), "NaN");
}

TEST(Format, WritesAndReadsPlainNumbers) {
  // A float shows at most seven significant digits: 1234567 fits, while 12345678 is rounded and
  // gets an exponent. A double shows more, but few enough to hide the error in 0.1 + 0.2.
  const std::pair<FormatValue, const char*> cases[]{{12.5f, "12.5"},
                                                    {0.1f, "0.1"},
                                                    {0.1 + 0.2, "0.3"},
                                                    {1234567.0f, "1234567"},
                                                    {12345678.0f, "1.234568E+07"},
                                                    {0.00001f, "1E-05"},
                                                    {0.0001f, "0.0001"},
                                                    {100.0, "100"},
                                                    {-0.0, "0"},
                                                    {1e15, "1E+15"},
                                                    {-2.25, "-2.25"},
                                                    {0, "0"}};
  for (const auto& [value, text] : cases) EXPECT_EQ(numberText(value), text);

  EXPECT_EQ(parseInt(" -12 "), -12);
  EXPECT_EQ(parseInt("+5"), 5);
  EXPECT_EQ(parseFloat("1E-05"), 1e-5f);
  EXPECT_EQ(parseDouble("2"), 2);
  // 2147483648 is one more than the largest int. It must be refused, not wrapped to a negative
  // number.
  for (const auto* wrong : {"", " ", "12a", "1 2", "2147483648", "+-5", "1.5"}) EXPECT_EQ(parseInt(wrong), std::nullopt) << wrong;
  for (const auto* wrong : {"", "nan", "inf", "1,5", "1e999", "0x10"}) EXPECT_EQ(parseDouble(wrong), std::nullopt) << wrong;

  // Cuts towards zero. A plain cast of NaN or of a number outside the range is undefined in C++,
  // so NaN becomes 0 and the others stop at the nearest limit.
  EXPECT_EQ(cutToInt(-1.9), -1);
  EXPECT_EQ(cutToInt(0.0 / 0.0), 0);
  EXPECT_EQ(cutToInt(1e10), std::numeric_limits<int>::max());
  EXPECT_EQ(cutToInt<std::int64_t>(-1e30), std::numeric_limits<std::int64_t>::min());
}

TEST(Random, KeepsToItsBoundsAndItsSeed) {
  // Both generators have the same seed and must be asked for the same numbers in the same order.
  // An extra call to one of them would shift its sequence and break the comparisons after it.
  Random random(5), same(5);
  bool seen[4]{};
  for (int i = 0; i < 200; ++i) {
    const int number = random.between(-2, 2);
    // The upper bound is excluded for integers, but a float may reach it.
    ASSERT_TRUE(number >= -2 && number < 2);
    // Maps -2 to index 0 and 1 to index 3, to show that each possible number occurs.
    seen[number + 2] = true;
    ASSERT_EQ(number, same.between(-2, 2));
    const float part = random.between(1.0f, 1.5f);
    ASSERT_TRUE(part >= 1 && part <= 1.5f);
    ASSERT_EQ(part, same.between(1.0f, 1.5f));
  }
  EXPECT_TRUE(seen[0] && seen[1] && seen[2] && seen[3]);
  // An empty range returns its lower bound.
  EXPECT_EQ(random.between(5, 5), 5);
}

TEST_F(Services, MissingDeviceFunctionsFailHarmlessly) {
  // This function has an answer even though nobody provided it; an unknown name gives an empty
  // text.
  EXPECT_EQ(device().call("HasNotchScreen"), "0");
  EXPECT_EQ(device().call("none"), "");
  device().provide("echo", [](const std::string& text) { return text; });
  device().provide("fails", [](const std::string&) -> std::string { throw std::runtime_error("no such service"); });
  EXPECT_EQ(device().call("echo", "hello"), "hello");
  // The exception from the provided function ends inside call and becomes an empty text.
  EXPECT_EQ(device().call("fails"), "");
  const auto id = device().uniqueId();
  restartEngine();
  EXPECT_EQ(device().uniqueId(), id);
  // Three kinds of damage: an empty file, an id that is one character short, and one of the right
  // length whose first byte is invalid.
  for (const auto& damaged : {""s, id.substr(1), "\xA2" + id.substr(1)}) {
    files::write("device.id", damaged);
    const auto fresh = device().uniqueId();
    EXPECT_EQ(fresh.size(), id.size());
    EXPECT_NE(fresh, damaged);
    EXPECT_EQ(device().uniqueId(), fresh);
  }
}

}  // namespace
