/*
 * Announces a rise in level, together with its awards and the features next in line. A further
 * refresh while the screen is open joins the new levels to news_, and everything is drawn from the
 * joined result. The features are chosen by the level before the rise, so those just unlocked come
 * first and locked ones may follow. Both the background and the button that jumps to a feature
 * leave through close, which passes on to any waiting awards.
 */
#include "features/tasks/Page_RoleUpgrade.h"

#include <algorithm>
#include <tuple>

#include "data/LanguageManager.h"
#include "data/UserDataManager.h"
#include "data/lord.h"
#include "data/tables/functions.h"
#include "features/guide/VisitManager.h"
#include "resources/MusicManager.h"
#include "stores/StoryLevelData.h"
#include "ui/GameGotoManager.h"
#include "ui/Page_General_Award.h"
#include "ui/UIManager.h"

static const Screen<Page_RoleUpgrade> screen{EUIOderType::SupUI};

namespace {

// Values of ConfigSyOpen::OpeningHints. WithoutButton: the announcement has no button that opens the feature.
enum Announced { Never = 0, WithoutButton = 2 };

std::vector<const ConfigSyOpen*> featuresAfter(int level) {
  constexpr std::size_t most = 4;
  auto features =
      ConfigUtil::mConfigSyOpenData.rows([=](const auto& row) { return row.OpenLevel > level && row.OpeningHints != Never; });
  // The name decides between features of the same level, so their order doesn't depend on the
  // table.
  std::ranges::sort(features, {}, [](const auto* row) { return std::tuple(row->OpenLevel, row->NameSyOpen); });
  // Without min, resize would fill a shorter list up with null pointers.
  features.resize(std::min(features.size(), most));
  return features;
}

}  // namespace

void Page_RoleUpgrade::OnLoadedUIObj() {
  setOnClick([this] { close(); }, Img_Mask_bg);
  setOnClick(
      [this] {
        // Copied first, because this screen is closed before OnGoTo uses the link.
        const auto link = _gotoConfigId;
        StoryLevelData::Instance().ResetJumpItem();
        MainManager::UI().CloseUI("Page_StoryChapt");  // after a raid, it would cover the feature
        VisitManager::Instance().begin();
        close();
        MainManager::Goto().OnGoTo(link);
      },
      Btn_GotoNewSystem);
  const bool isMale = lord().HeadIndex == 0;
  Tran_MaleRole.setActive(isMale);
  Tran_FemaleRole.setActive(!isMale);
  MainManager::Music().Play("lead_ui_levelup");
}

void Page_RoleUpgrade::refresh(const GeneralAwardData& levels) {
  constexpr std::size_t mostAwards = 4;
  news_.join(levels);
  const auto& news = news_;
  Txt_Lv.show(news.AfterLevel);
  Txt_PhysicalPower.show(fmt::format("+{}", news.SpiritNew - news.SpiritOld));
  const std::span awards = news.Cls_award_List;
  // first must not ask for more than the span holds, hence min: of 6 awards 4 are shown, of 2
  // both.
  Tran_LevelUpAward.show(awards.first(std::min(awards.size(), mostAwards)));
  showFeatures();
}

void Page_RoleUpgrade::showFeatures() {
  const int level = news_.AfterLevel;
  // Starts from BeforeLevel, so a rise over several levels skips nothing. From 9 to 11, a feature
  // of level 10 counts as open and one of level 12 as locked.
  const auto features = featuresAfter(news_.BeforeLevel);
  Img_GotoNewSystem.setActive(!features.empty());
  // The feature at index 0 belongs to next_, so row 0 shows index 1, and 4 features need 3 rows.
  // For an empty list, max turns -1 into 0.
  features_.show(std::max(int(features.size()) - 1, 0), [&](SolFeature& row, int index) {
    const auto& feature = *features[std::size_t(index) + 1];
    row.show(feature, feature.OpenLevel <= level);
  });
  // Returns only now, so that the rows above are emptied too. front below needs at least one
  // feature.
  if (features.empty()) return;
  const auto& next = *features.front();
  const bool isOpen = next.OpenLevel <= level;
  next_->show(next, isOpen);
  Txt_SystemDesc.say(next.Introduction);
  _gotoConfigId = next.InterfaceJump;
  // The button appears only if the feature is already open and its config allows a jump to it.
  Btn_GotoNewSystem.setActive(isOpen && next.OpeningHints != WithoutButton);
}

void Page_RoleUpgrade::SolFeature::show(const ConfigSyOpen& feature, bool isOpen) {
  const auto text = [](std::string_view key) { return LanguageManager::GetTextByKey(key); };
  Txt_SystemName.show(text(feature.ShowName));
  const auto level = getTextColorString(std::to_string(feature.OpenLevel), "FF0000FF") + text("LangIns_0222_16");
  Txt_Open.show(isOpen ? getTextColorString(text("LangIns_190620_010"), "9CF33FFF")
                       : fmt::format("{} ({})", text("LangIns20190521_09"), level));
}

// Closes the screen, then shows the awards that arrived before it or while it was open.
void Page_RoleUpgrade::close() {
  auto& ui = MainManager::UI();
  ui.CloseUI(*this);
  // Has to be a reference, because the exchange below empties the store itself. That way the same
  // awards aren't shown again the next time.
  auto& waiting = UserDataManager::Instance().UpAwardData;
  if (!waiting.Cls_award_List.empty() && waiting.AwardType != AwardType::LevelUp) {
    ui.refreshUI<Page_General_Award>(std::exchange(waiting, {}));
  } else if (auto* awards = ui.GetTargetUI<Page_General_Award>(); awards && !awards->showsAwards()) {
    // The award screen is already open but shows no awards yet, so it is told to hurry.
    awards->acceleratePlay();
  }
}
