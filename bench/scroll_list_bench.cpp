// Measures the time for a frame with a list: while the list stands still, and while it scrolls. The time must not depend on the
// number of entries.
#include <benchmark/benchmark.h>

#include "engine/engine.h"
#include "ui/ScrollList.h"

namespace {

class SolLine : public UIBase {
public:
  Text Txt_name{this, "Txt_name"};
};

class Page_Lines : public UIBase {
public:
  Tran Tran_list{this, "Tran_list"};
  RowTemplate<SolLine> Sol_line{this, "Sol_line"};
  ScrollList<SolLine> lines{*this, Tran_list, Sol_line, {.cellsize = glm::vec2(600, 50)}};
};
const Screen<Page_Lines> page;

void frame(benchmark::State& state, bool scrolling) {
  engine().openScene("bench");
  MainManager::UI().templates = [](const auto&, Node&, auto answer) { answer(nullptr); };
  auto& page = *static_cast<Page_Lines*>(MainManager::UI().OpenUI<Page_Lines>(EUIOderType::SupUI));
  page.Tran_list->setRect({.sizeDelta = {600, 500}});
  const int count = int(state.range(0));
  page.lines.show(count, [](SolLine& row, int index) { row.Txt_name->setText(std::to_string(index)); });
  float at = 0;
  for (auto _ : state) {
    if (scrolling)
      page.lines->node().get<ui::ScrollView>()->setVerticalPosition(1 - (at = at < 1 ? at + 20.0f / float(count * 50) : 0));
    engine().step(1.0 / 60);
  }
  MainManager::UI().CloseUI(page);
  for (int i = 0; i < 10; ++i) engine().step(1.0 / 60);
}

}  // namespace

BENCHMARK_CAPTURE(frame, still, false)->Arg(100)->Arg(10'000);
BENCHMARK_CAPTURE(frame, scrolling, true)->Arg(100)->Arg(10'000);
