/*
 * Lets the player fill the slots of an affair with generals, and then start it, cancel it or claim
 * its award. refreshState takes in each new state of the affair: it stores the affair and its
 * config row, decides whether the player's selection survives, and redraws through refreshItem. A
 * general is either in chosen_ or in mScreeningList, not in both. listFree rebuilds that list from
 * pool, while taps move single generals between the two. act only sends requests, and the state
 * shown here changes when an answer or an update arrives.
 */
#include "features/tasks/Page_MapEvent_Info.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/number_texts.h"
#include "data/player_news.h"
#include "data/tables/tasks.h"
#include "data/tables/warriors.h"
#include "features/tasks/affair_time.h"
#include "handlers/Affairs.h"
#include "handlers/Login.h"
#include "resources/LoadSpriteManager.h"
#include "stores/MapEventData.h"
#include "ui/item_looks.h"

static const Screen<Page_MapEvent_Info> screen;

using enum EAffairsState;

// --- affair -------------------------------------------------------------------------------------------------------------

void Page_MapEvent_Info::OnLoadedUIObj() {
  listen(DispatcherName::UI_MapEvent_Updata, [this] { refreshState(MapEventData::Instance().mCurEvent); });
  listen(DispatcherName::Net_CameBack, [] { MapEventData::SendRequestMapEvent(); });
  listen<G2C_Affairs_Cancel>([this] {  // resets the affair at once, without waiting for the new list of affairs
    // This has to be a copy. If mCurData itself were reset, refreshState would conclude that the
    // player had been selecting all along, and would keep the generals of the cancelled affair in
    // the slots.
    auto affair = mCurData;
    affair.State = int(未激活);
    affair.ListWarrior.clear();
    refreshState(affair);
  });
  listen([](const G2C_Affairs_Begin& answer) { MapEventData::Instance().UpdateEvent(answer.AffairsInfo); });
  listen<GeneralsChanged>([this] { updateFree(); });
  // Sets mDataConfig, which the rest of this method reads.
  refreshState(MapEventData::Instance().mCurEvent);
  const auto* row = mDataConfig;
  if (!row) return;  // the player hasn't opened an affair, so the buttons can't do anything
  setOnClick([this] { act(); }, Btn_begin);
  setOnClick([this] { AutoChoose(); }, Btn_auto);
  setOnClick([this] { Tran_Screening.setActive(true); }, Btn_check);
  setOnClick([this] { Tran_Screening.setActive(false); }, Img_CloseScreening);
  setOnClick([this] { sortByPower(); }, Btn_FigSorting);
  for (int filter = 0; filter < int(std::size(jobs_)); ++filter)
    setOnClick(
        [this, filter] {
          listFree(filter);
          refreshItem(true);
        },
        jobs_[filter]);
  ShowTitle(*Tran_TopBg, row->Name);
  MainManager::LoadSprite().setImageSprite(*Img_icon, row->BigIcon);
  Txt_desc.say(row->Desc);
  Txt_level.show(row->AffairsLevel);
  Txt_awardExp.show(row->WarriorExp);
  Tran_award.show(row->AwardShow);
}

bool Page_MapEvent_Info::canSelectGenerals() const { return stateOf(mCurData) == 未激活; }

void Page_MapEvent_Info::refreshState(const CLS_Affairs& affair) {
  constexpr const char* captions[]{"LangIns_0225_42", "Military_affairs_02", "领取奖励", "已领奖"};
  // Recognises the affair by its configid, because its AffairsIndex can change at midnight.
  const bool couldSelect = mDataConfig && mCurData.configid == affair.configid && canSelectGenerals();
  // couldSelect has to be computed before this line, because it depends on the previous affair and
  // its state.
  mCurData = affair;
  mDataConfig = ConfigUtil::mConfigAffairsData[mCurData.configid];
  if (!mDataConfig) return;
  // Shows the affair's generals in the slots. If the player is still selecting generals, keeps his selection.
  if (!canSelectGenerals() || !couldSelect) {
    chosen_.assign(std::size_t(std::max(mDataConfig->NumNeed, 0)), nullptr);
    // Slots without a general in ListWarrior stay null. With NumNeed 3 and two generals in the
    // affair, the third slot is empty.
    for (std::size_t slot = 0; slot < std::min(chosen_.size(), mCurData.ListWarrior.size()); ++slot)
      chosen_[slot] = UserDataManager::Instance().warriors.get(mCurData.ListWarrior[slot]);
    Tran_Screening.setActive(false);
    listFree();
  }
  Txt_begin.say(captions[std::clamp(mCurData.State, 0, 3)]);
  // The button works in each state but 已领奖, for which act has nothing to do.
  UIDataManager::setButtonEnable(*Btn_begin, stateOf(mCurData) != 已领奖);
  Tran_tools.setActive(canSelectGenerals());
  refreshItem();
}

void Page_MapEvent_Info::refreshItem(bool fromStart) {
  slots_.show(int(chosen_.size()), [this](SolMapEventWarriorItem& slot, int index) {
    const auto at = std::size_t(index);
    // ListJob can be shorter than chosen_. A slot without an entry gets 0 instead of a read past
    // the end.
    slot.show(at < mCurData.ListJob.size() ? mCurData.ListJob[at] : 0, chosen_[at], canSelectGenerals() && at == mSelectIndex,
              [this, at] { AffairsItemClick(at); });
  });
  refreshTime();
  Txt_nobody.setActive(mScreeningList.empty());
  freeList_.show(
      mScreeningList,
      [this](Com_HeroHeadIcon& head, const auto& general) {
        // The click carries the general and not his index, because the list changes while the
        // player selects.
        head.SetHeroHeadIcon(*general, false, true, [this, general](const auto&, Node&) { FreeItemClick(general); });
        head.showStars(*general);
      },
      fromStart);
}

// While the affair is running, the bar shows its progress. Before that, it shows how much time the selected generals save.
void Page_MapEvent_Info::refreshTime() {
  // mDataConfig must not be null here; refreshState, updateFree and onUpdate check it first. The
  // minimum of 1 keeps the division below valid if Time is 0.
  const double all = std::max(mDataConfig->Time, 1);
  const bool runs = stateOf(mCurData) == 进行中;
  const double left = runs ? secondsLeft(mCurData)
                      : canSelectGenerals()
                          ? MapEventData::GetMapEvnetTime(chosen_, mCurData.ListJob, mDataConfig->Time, mDataConfig->MinTime)
                          : 0;
  // If an affair of 3600 seconds has 900 left, this gives (3600 - 900) / 3600 = 0.75, shown as
  // 75%. For a finished affair `left` is 0, so the bar is full. The clamp keeps the bar within its
  // range if `left` exceeds the config's time.
  const float done = float(std::clamp((all - left) / all, 0.0, 1.0));
  Txt_time.show(UIDataManager::GetTimeStringBySeconds(cutToInt(left)));
  Img_timePro->setValue(done);
  Txt_pro.show(fmt::format("{}%", int(100 * done)));
}

void Page_MapEvent_Info::onUpdate() {
  if (mDataConfig && stateOf(mCurData) == 进行中) refreshTime();
}

// --- selection of generals ----------------------------------------------------------------------------------------------

std::vector<Warrior> Page_MapEvent_Info::pool() const {
  std::vector<Warrior> generals;
  for (const auto& general : UserDataManagerClient::GetWarriorData()) {
    const auto* row = ConfigUtil::mConfigWarriorData[general->ConfigId];
    // Skips generals without a config row, those marked as material and those who are away on an
    // affair. Generals in chosen_ stay in the result, so that AutoChoose can assign them anew;
    // listFree takes them out itself.
    if (row && row->IsMaterial == 0 && !general->InAffairs) generals.push_back(general);
  }
  return generals;
}

void Page_MapEvent_Info::listFree(std::optional<int> filter) {
  for (int each = 0; each < int(std::size(jobs_)); ++each) jobs_[each]->setOn(each == filter);
  filter_ = filter;
  // The index of a filter is also the troop type: 0 accepts all generals, 1 to 3 only those of
  // that type. Without a filter the list is the same as for 0, but no toggle is on.
  const int job = filter.value_or(0);
  mScreeningList = pool();
  std::erase_if(mScreeningList, [&](const Warrior& general) {
    return (job != 0 && troopTypeOf(general) != job) ||
           std::ranges::any_of(chosen_, [&](const Warrior& one) { return one && one->Id == general->Id; });
  });
}

// Called when the player's generals have changed, for example because some have returned from an affair. Keeps the list's order.
void Page_MapEvent_Info::updateFree() {
  if (!mDataConfig) return;
  // Has to be a copy taken now, because listFree overwrites mScreeningList.
  const auto before = mScreeningList;
  const auto place = [&](const Warrior& general) {
    // A general who wasn't listed before gets before.size(). If there were 5 generals, the old
    // ones get 0 to 4 and a new one gets 5, so he comes last.
    return std::ranges::find(before, general->Id, &CLS_WarriorInfo::Id) - before.begin();
  };
  // Passes the current filter on, since a call without an argument would clear it.
  listFree(filter_);
  std::ranges::stable_sort(mScreeningList, {}, place);
  refreshItem();
}

void Page_MapEvent_Info::sortByPower() {
  // The flag starts as false, so the first tap lists the strongest generals first.
  strongestFirst_ = !strongestFirst_;
  Img_FigSorting.node().setScale({1, strongestFirst_ ? 1 : -1, 1});
  // Also clears the filter, so the sorted list contains all free generals.
  listFree();
  std::ranges::stable_sort(mScreeningList, {}, [](const Warrior& general) { return general->CombatPower; });
  if (strongestFirst_) std::ranges::reverse(mScreeningList);
  refreshItem(true);
}

// Removes the general from the selected slot and adds him to the end of the list of free generals.
void Page_MapEvent_Info::emptySlot() {
  // mSelectIndex must be below chosen_.size(). FreeItemClick checks this, and AffairsItemClick
  // gets the index from a slot on the screen. If the slot is already empty, the list stays as it
  // is.
  if (auto general = std::exchange(chosen_[mSelectIndex], nullptr)) mScreeningList.push_back(std::move(general));
}

void Page_MapEvent_Info::AffairsItemClick(std::size_t slot) {
  if (!canSelectGenerals()) return;
  // Has to come before emptySlot, which works on mSelectIndex. A tap on a filled slot thus selects
  // the slot and also frees its general.
  mSelectIndex = slot;
  emptySlot();
  refreshItem();
}

// Takes the general by value, so he stays valid when erase removes his entry from the list.
void Page_MapEvent_Info::FreeItemClick(Warrior general) {
  // mSelectIndex isn't reset with chosen_, so it can lie beyond the slots of an affair that needs
  // fewer generals.
  if (!canSelectGenerals() || mSelectIndex >= chosen_.size()) return;
  emptySlot();
  std::erase(mScreeningList, general);
  // The same slot stays selected, so a tap on another free general replaces this one.
  chosen_[mSelectIndex] = std::move(general);
  refreshItem();
}

void Page_MapEvent_Info::AutoChoose() {
  auto generals = pool();
  bool enough = true;
  for (std::size_t slot = 0; slot < std::min(chosen_.size(), mCurData.ListJob.size()); ++slot) {
    // Takes the first general in the pool's order whose troop type is exactly the slot's, without
    // regard to his power.
    const auto fitting = std::ranges::find(generals, mCurData.ListJob[slot], troopTypeOf);
    enough = enough && fitting != generals.end();
    // Here the slot keeps the general whom the player chose for it, unless another slot takes him.
    if (fitting == generals.end()) continue;
    std::ranges::replace(chosen_, *fitting, nullptr);  // the general leaves his previous slot
    chosen_[slot] = *fitting;
    // Prevents a second slot from taking the same general. It comes last because erase invalidates
    // `fitting`.
    generals.erase(fitting);
  }
  if (!enough) prompt("Affairs_noFitting");
  // Rebuilds the list because the loop changed chosen_ without moving generals to or from it.
  listFree();
  refreshItem();
}

// --- start and end of the affair ----------------------------------------------------------------------------------------

void Page_MapEvent_Info::act() {
  switch (stateOf(mCurData)) {
    case 未激活: return begin();
    case 进行中:
      // Copies the index into the callback, so the confirmation cancels the affair it was asked
      // for even if mCurData has changed by then.
      return MainManager::UI().ShowPopUp("Military_affairs_01", ePopUpType::TypeOKCancel, [affair = mCurData.AffairsIndex] {
        GameMsgHandler::SendRequestCancelMilitaryAffairs(affair);
      });
    case 已完成: MainManager::UI().CloseUI(*this); return GameMsgHandler::Send_C2G_MapEventBalance(mCurData.AffairsIndex);
    case 已领奖: return;
  }
}

void Page_MapEvent_Info::begin() {
  // All slots must be filled. The loop below relies on this when it dereferences each general.
  if (std::ranges::count(chosen_, nullptr) > 0) return prompt("LangIns_0225_38");
  std::vector<std::int64_t> ids;
  for (const auto& general : chosen_) ids.push_back(general->Id);
  GameMsgHandler::Send_C2G_BeginMapEvent(mCurData.AffairsIndex, ids);
}
