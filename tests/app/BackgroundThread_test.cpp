#include "app/BackgroundThread.h"

#include <chrono>

#include "app_fixture.h"

namespace {

struct Squares : BackgroundThread<int> {
  std::vector<int> results;
  int OnWorkerTickInBackground(int item) override {
    if (item == 3) throw std::runtime_error("no threes");
    return item * item;
  }
  void OnResultFromWorker(int result) override { results.push_back(result); }
};

TEST_F(WithApp, ResultsOfBackgroundWorkArriveInOrder) {
  auto& squares = scene.addChild("squares").add<Squares>();
  for (int i = 0; i < 6; ++i) squares.EnqueueItem(i);
  frames(1);
  std::this_thread::sleep_for(std::chrono::milliseconds(50));
  const auto delivered = squares.results.size();
  frames(1);
  EXPECT_EQ(squares.results.size(), delivered + 1);  // each frame delivers one result
  squares.ItemsAmountToProcessAtForground = 0;
  frames(1);
  EXPECT_EQ(squares.results, (std::vector{0, 1, 4, 16, 25}));  // item 3 has failed, so it has no result
}

}  // namespace
