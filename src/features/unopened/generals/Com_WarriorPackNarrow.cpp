/*
 * Lists the lord followed by the player's generals and reports a tap by id. SetInitialWarriorPack
 * stores the options and fills the list from the start; a GeneralsChanged event rebuilds it
 * without that request, and choose refills it to move the frame.
 */
#include "features/unopened/generals/Com_WarriorPackNarrow.h"

#include "data/UserDataManagerClient.h"
#include "data/player_news.h"

void Com_WarriorPackNarrow::OnLoadedUIObj() {
  listen<GeneralsChanged>([this] { show(false); });
}

void Com_WarriorPackNarrow::SetInitialWarriorPack(WarriorPackType warPackType, bool openWarriorItemStat, Clicked ClickEvent) {
  UIDataManager::CurrentWarrioDataSyste = warPackType;
  openState = openWarriorItemStat;
  ClickHeroItemEvent = std::move(ClickEvent);
  show(true);
}

void Com_WarriorPackNarrow::choose(std::int64_t id) {
  chosen_ = id;
  // Before the first show there is nothing to refill; chosen_ keeps the id and the row callback
  // applies it later.
  if (mMyWarriorList) mMyWarriorList.refill();
}

void Com_WarriorPackNarrow::show(bool fromStart) {
  static const auto lord = std::make_shared<CLS_WarriorInfo>();
  // The lord takes index 0 and isn't counted below: 5 generals make 6 rows and the text "(数量5)".
  shown_ = {lord};
  for (const auto& one : UserDataManagerClient::GetWarriorData()) shown_.push_back(one);
  Txt_HeroNum.show(fmt::format("(数量{})", shown_.size() - 1));
  mMyWarriorList.show(
      int(shown_.size()),
      [this](Com_HeadIconNarrow& icon, int index) {
        const auto& one = *shown_[std::size_t(index)];
        // Captures the id rather than the index, since shown_ can be rebuilt in another order.
        const auto clicked = [this, id = one.Id](const auto&, Node&) { ClickHeroItemEvent(id); };
        icon.SetHeroHeadIcon(one, openState, true, clicked, index, true);
        icon.SetChooseFrame(one.Id == chosen_);
      },
      fromStart);
}
