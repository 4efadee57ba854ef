// The client itself, played from outside: from one version of its content to the next.
#include <fmt/format.h>
#include <gtest/gtest.h>

#include <cstdlib>
#include <filesystem>

namespace fs = std::filesystem;

namespace {

TEST(Play, AnUpdateThatWasCutOffComesInAtTheNextStart) {
  const auto build = fs::canonical("/proc/self/exe").parent_path(),
             data = fs::temp_directory_path() / fmt::format("update-{}", getpid());
  const auto play = [&](const char* script) {
    return std::system(
        fmt::format("{0}/client --headless --sandbox --package {0}/update --data {1} --play {2}/tests/play/{3}.lua >{1}.log 2>&1",
                    build.string(), data.string(), SOURCE_DIR, script)
            .c_str());
  };
  EXPECT_EQ(play("update_cut_off"), 0);
  EXPECT_FALSE(fs::exists(data / "AssetBundles/dep.all"));
  EXPECT_EQ(play("update"), 0) << "see " << data << ".log";
  EXPECT_TRUE(fs::exists(data / "AssetBundles/dep.all"));
  fs::remove_all(data);
  fs::remove(data.string() + ".log");
}

}  // namespace
