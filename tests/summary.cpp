// Prints a last line with the numbers of passed, failed and skipped tests. The script ./test adds these numbers up.
#include <gtest/gtest.h>

#include <cstdio>

namespace {

class Summary : public testing::EmptyTestEventListener {
  void OnTestProgramEnd(const testing::UnitTest& run) override {
    std::printf("%d passed, %d failed, %d skipped\n", run.successful_test_count(), run.failed_test_count(),
                run.skipped_test_count());
  }
};

const bool appended = [] {
  testing::UnitTest::GetInstance()->listeners().Append(new Summary);  // the list of listeners owns the object
  return true;
}();

}  // namespace
