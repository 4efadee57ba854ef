#include "app/BackgroundThread.h"

#include <atomic>
#include <chrono>
#include <thread>

#include "app_fixture.h"

namespace {

struct Squares : BackgroundThread<int> {
  std::vector<int> results;
  std::atomic<int> begun = 0;
  int OnWorkerTickInBackground(int item) override {
    ++begun;
    if (item == 3) throw std::runtime_error("no threes");
    return item * item;
  }
  void OnResultFromWorker(int result) override { results.push_back(result); }
};

TEST_F(WithApp, ResultsOfBackgroundWorkArriveInOrder) {
  auto& squares = scene.addChild("squares").add<Squares>();
  for (const int item : {0, 1, 2, 3, 4, 5, 3}) squares.EnqueueItem(item);
  frames(1);
  // The last item has no result, so all results are ready when it begins.
  for (int i = 0; squares.begun < 7 && i < 5000; ++i) std::this_thread::sleep_for(std::chrono::milliseconds(1));
  ASSERT_EQ(squares.begun, 7);
  const auto delivered = squares.results.size();
  frames(1);
  EXPECT_EQ(squares.results.size(), delivered + 1);  // each frame delivers one result
  squares.ItemsAmountToProcessAtForground = 0;
  frames(1);
  EXPECT_EQ(squares.results, (std::vector{0, 1, 4, 16, 25}));  // item 3 has failed each time, so it has no result
}

}  // namespace
