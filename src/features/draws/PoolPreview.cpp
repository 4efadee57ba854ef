/*
 * Parses a pool's PoolView text into sample generals, sorts them and shows those that fit the
 * chosen tab. open() fills generals_ once per pool; show() copies from it for each tab, so
 * changing tabs parses nothing again.
 */
#include "features/draws/PoolPreview.h"

#include <algorithm>
#include <tuple>

#include "data/ConfigUtil.h"
#include "data/WarriorHelper.h"
#include "data/tables/market.h"
#include "data/tables/warriors.h"
#include "engine/split.h"
#include "ui/Com_WarriorAttributeShow.h"

void PoolPreview::OnLoadedUIObj() {
  node().setActive(false);
  setOnClick([this] { node().setActive(false); }, Btn_ClosePreview);
  // A tab's position is its Filter value: titles_[1] gives Filter(1), which is Legendary.
  for (std::size_t i = 0; i < titles_.size(); ++i)
    titles_[i]->changed.add(scope(), [this, i](bool on) {
      if (on) show(Filter(i));
    });
}

PoolPreview::Filter PoolPreview::filterOf(const CLS_WarriorInfo& general) {
  const auto& row = *ConfigUtil::mConfigWarriorData[general.ConfigId];
  // Checked before the quality, so a material of quality 5 counts as Others and not as Legendary.
  if (row.IsMaterial) return Filter::Others;
  switch (row.Quality) {
    case 5: return Filter::Legendary;
    case 4: return Filter::Epic;
    case 3: return Filter::Rare;
    default: return Filter::Others;
  }
}

void PoolPreview::open(const ConfigDraw& pool) {
  generals_.clear();
  for (const auto entry : split(pool.PoolView, '|')) {
    const auto parts = splitInts(entry, '_');  // award type (EAwardType) and id of the general (ConfigWarrior::Id)
    // Both parts[0] and parts[1] are read below, so shorter entries are skipped.
    if (parts.size() < 2) continue;
    if (auto general = WarriorHelper::GenerateWarriorInfo(parts[1], EAwardType(parts[0])))
      generals_.push_back(std::move(*general));
  }
  // The tuple sorts in ascending order: -5 comes before -4, and materials follow all other
  // generals whatever their quality. Equal generals keep the order of the pool's text.
  std::ranges::stable_sort(generals_, {}, [](const CLS_WarriorInfo& general) {
    const auto& row = *ConfigUtil::mConfigWarriorData[general.ConfigId];
    return std::tuple(row.IsMaterial != 0, -row.Quality, general.MarkName);
  });
  node().setActive(true);
  titles_[0]->setOn(true);
  // Called directly, so that filling the list for the new pool doesn't depend on the toggle's
  // event.
  show(Filter::All);
}

void PoolPreview::show(Filter filter) {
  std::vector<CLS_WarriorInfo> shown;
  std::ranges::copy_if(generals_, std::back_inserter(shown),
                       [filter](const CLS_WarriorInfo& general) { return filter == Filter::All || filterOf(general) == filter; });
  heads_.show(
      shown,
      [this](Com_HeroHeadIconBig& head, const auto& general) {
        head.SetHeroHeadIcon(general,
                             [this, general](const ui::PointerEvent&, Node&) {
                               if (!card_) card_ = MainManager::UI().createUI<Com_WarriorAttributeShow>(*this);
                               card_->SetWarriorInUi(general, *mUIShowObj);
                             },
                             {});
      },
      true);
}
