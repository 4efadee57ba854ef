// Runs scripts/hooks.py on C++ code that a developer might write, and compiles the result.
#include <fmt/format.h>
#include <gtest/gtest.h>
#include <unistd.h>

#include <cstdlib>
#include <filesystem>
#include <fstream>

#include "source_dir.h"

namespace {

// Writes a small project to a folder named after the process, so that parallel runs don't collide,
// lets the script turn src into hooked, and passes the result to clang.
TEST(Hooks, DontBreakUsualCpp) {
  const auto folder = std::filesystem::temp_directory_path() / fmt::format("hooks-test-{}", getpid());
  create_directories(folder / "src/app");
  // The raw string needs a delimiter, because the text contains a raw string itself. The default
  // arguments hold commas, brackets, quotes, comment signs and line breaks, where a script that
  // searches for the end of a parameter could stop too early.
  std::ofstream(folder / "src/app/letters.h") << R"code(#pragma once
#include <string>
#include <vector>

class Letter {
public:
  void open(std::string url = "https://example.org", int times = 1);
  static int greet(std::string name = "lord, (\"hero\"", int times = 1) { return int(name.size()) * times; }
  static int join(std::vector<int> of = {1, 2}, char by = ',', char quote = '"', int limit = 1'000) {
    return int(of.size()) + by + quote + limit;
  }
  static int sort(unsigned flags = 1 << 2, int times = 1) { return int(flags) * times; }
  static int find(std::string pattern = R"(a, "b" // c)", int times = 1) { return int(pattern.size()) * times; }
  static int count(std::string lines = R"(one
"two")", /* the number of
            copies */ int times = 1) { return int(lines.size()) * times; }
  static int seal(int colour /* 0 = red */, int times = 1) { return colour * times; }
};

class Draft {
public:
  int unread() const{ return unread_; }  // has no space before its brace
  int pages() const { return pages_; }

private:
  int pages_ = 0, unread_ = 0;
};

namespace letters::rules {
int cost(int pages, const std::string& place = "a // b");
inline int twice(int pages) { return pages * 2; }
}  // namespace letters::rules
)code";
  std::ofstream(folder / "src/app/letters.cpp") << R"code(#include "app/letters.h"

extern "C" int deliver(int times) { return times; }
extern "C" {
int collect(int times) { return times; }
}

void Letter::open(std::string url, int times) { greet(url, times); }

namespace letters::rules {
int cost(int pages, const std::string& place) { return twice(pages) + int(place.size()); }
}  // namespace letters::rules
)code";
  // The two greps make sure that the script has added its hooks; an unchanged copy would compile
  // as well. -Ihooked comes before the real sources, so the changed headers are found first. In
  // the loop, exit 1 stops at the first file that fails, since otherwise the result of the last
  // one alone would count.
  const auto command = fmt::format(
      "cd '{}' && python3 '{}/scripts/hooks.py' src hooked app && grep -q Draft.unread hooked/app/letters.h && grep -q "
      "Letter.open hooked/app/letters.cpp && "
      "for file in hooked/app/*.cpp; do "
      "clang++-19 -std=c++23 -fsyntax-only -Wall -Wextra -Werror -Wno-undefined-var-template -Wno-missing-field-initializers "
      "-Wno-unused-private-field "
      "$(pkg-config --cflags lua5.4-c++ fmt) -Ihooked -I'{}/src' $file || exit 1; done",
      folder.string(), SOURCE_DIR, SOURCE_DIR);
  // An EXPECT goes on after a failure, so the folder is still removed.
  EXPECT_EQ(std::system(command.c_str()), 0);
  std::filesystem::remove_all(folder);
}

}  // namespace
