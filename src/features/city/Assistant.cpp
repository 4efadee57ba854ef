// Panel that slides in from the edge of the screen. It lists jobs: construction, research, recruitment and armies.
#include "data/player_news.h"
#include "engine/real_time.h"
#include "engine/tween.h"
#include "features/city/Page_CityUI.h"
#include "features/city/SolAssistantTitle.h"
#include "features/city/SolassistantItem.h"
#include "handlers/Exile.h"
#include "handlers/Profile.h"

namespace {

// Shows the player's jobs in three tabs and slides in and out when its button is tapped. load()
// creates one title per tab, selects the first tab and requests the job data. The reply arrives
// later as a G2C_Help_Fast message, and ReceiveAssistantInfo() fills all three tabs from it,
// including the two that are hidden. After that, update() runs the countdowns and asks for new
// data when a job has ended. ReceiveAssistantInfo() and select() use the titles, so load() must
// create them first.
class Assistant : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override;
  void shown() override { RequestAssistantInfo(); }
  void update() override;

private:
  RowTemplate<SolassistantItem> Sol_assistantItem{&screen, "Tran_assistant/Tran_parent/Sol_assistantItem"};
  RowTemplate<SolAssistantTitle> Sol_AssistantTitle{&screen, "Tran_assistant/Tran_AssistantTitles/Sol_AssistantTitle"};

  struct Tab {
    const Tran& list;
    Ref<SolAssistantTitle> title = {};
    std::vector<Ref<SolassistantItem>> rows = {};
  };
  // The order must match the values 0 to 2 of EAssistantTitleType, because load() gives tabs_[i]
  // the title with type i.
  Tab tabs_[3]{{screen.Tran_Building}, {screen.Tran_Recruit}, {screen.Tran_Battle}};
  EAssistantTitleType selected_ = EAssistantTitleType::Building;
  // open_ is the state that the panel is moving to, so it changes when a slide starts. moving_ is
  // true until the slide ends.
  bool open_ = false, moving_ = false;
  double lastTick_ = 0;  // time of the last update of the countdowns

  void RequestAssistantInfo();
  void ReceiveAssistantInfo(const G2C_Help_Fast& info);
  void fill(Tab& tab, const std::vector<AssistantJob>& jobs);
  void select(EAssistantTitleType tab);
  void ShowOrHideAssistantWindow(bool isTrue);
};

const CityPanel::Registration<Assistant> registration{CityPanel::Place::Assistant};

void Assistant::load() {
  screen.setOnClick([this] { ShowOrHideAssistantWindow(!open_); }, screen.Btn_OpenAssistant);
  screen.listen([this](const G2C_Help_Fast& info) { ReceiveAssistantInfo(info); });
  screen.listen<FiefChanged, G2C_Exile_PushExileInfoMy>([this] {
    if (screen.isActive) RequestAssistantInfo();  // a hidden screen requests the data when it is shown again
  });

  for (int i = 0; i < 3; ++i) {
    const auto type = EAssistantTitleType(i);
    auto& title = Sol_AssistantTitle.make(*screen.Tran_AssistantTitles);
    title.Type = type;
    title.separate(i < 2);
    screen.setOnClick(
        [this, type] {
          // Ignores taps on a title while the panel slides.
          if (!moving_) select(type);
        },
        title.node());
    tabs_[i].title = title;
  }
  select(selected_);
  // Starts at the closed position to match open_ == false. Only x changes when the panel slides.
  screen.Tran_parent->setPosition({screen.Tran_close->position().x, screen.Tran_parent->position().y, 0});
  RequestAssistantInfo();
}

void Assistant::RequestAssistantInfo() { GameMsgHandler::Send_Help_Fast(); }

void Assistant::ReceiveAssistantInfo(const G2C_Help_Fast& info) {
  for (auto& tab : tabs_) {
    const auto content = assistantTab(tab.title->Type, info);
    tab.title->count(content.busy, content.room);
    fill(tab, content.jobs);
  }
}

void Assistant::fill(Tab& tab, const std::vector<AssistantJob>& jobs) {
  while (tab.rows.size() < jobs.size()) tab.rows.push_back(Sol_assistantItem.make(*tab.list));
  // Reuses the rows and hides those left over. With 5 rows and 3 jobs, rows 3 and 4 become
  // inactive and can be filled again later.
  for (std::size_t i = 0; i < tab.rows.size(); ++i) {
    tab.rows[i]->node().setActive(i < jobs.size());
    if (i < jobs.size()) tab.rows[i]->show(jobs[i]);
  }
}

void Assistant::select(EAssistantTitleType type) {
  selected_ = type;
  for (const auto& tab : tabs_) {
    tab.title->Select(tab.title->Type == type);
    tab.list.setActive(tab.title->Type == type);
  }
  screen.Scrr_Jobs->setVerticalPosition(1);
}

void Assistant::ShowOrHideAssistantWindow(bool isTrue) {
  // A second tap during a slide has no effect, so two animations never move the panel at once.
  if (moving_ || isTrue == open_) return;
  moving_ = true;
  open_ = isTrue;
  const auto& goal = isTrue ? screen.Tran_open : screen.Tran_close;
  tween::localMoveX(screen.scope(), *screen.Tran_parent, goal->position().x, 0.3).onDone([this] {
    moving_ = false;
    screen.Btn_OpenAssistant->node().setScale({open_ ? 1 : -1, 1, 1});
    screen.Btn_OpenAssistant.node().name = open_ ? "Btn_CloseAssistant" : "Btn_OpenAssistant";
  });
}

// Updates the countdowns once per second. If a job with `refreshesAtEnd` has just ended, requests the state of all jobs.
void Assistant::update() {
  if (realTime() < lastTick_ + 1) return;
  lastTick_ = realTime();
  bool ended = false;
  // `|=` calls UpdateCutDownTime() on each row even after one has ended. With `||`, the rows after
  // it would miss this update.
  for (const auto& tab : tabs_)
    for (const auto& row : tab.rows) ended |= row->UpdateCutDownTime();
  // Sends one request even if several jobs end in the same second.
  if (ended) RequestAssistantInfo();
}

}  // namespace
