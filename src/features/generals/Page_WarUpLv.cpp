/*
 * Lets the player use up generals to raise the level of another one. refresh() takes a copy of
 * that general, then showCandidates() builds the list of possible materials and ends with
 * showPreview(), which works out the level, experience and cost for the current selection. Taps
 * and the quick button change the selection, and send() turns it into a request. From then until
 * showNewData() runs, waiting_ blocks a change of selection or general and a second request. The
 * retUpLvInfo event goes through PlayEffect() first, while a refusal or a reconnect leads straight
 * to showNewData().
 */
#include "features/generals/Page_WarUpLv.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/WarriorHelper.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/tables/warriors.h"
#include "data/warrior_lists.h"
#include "engine/tween.h"
#include "features/generals/Page_UpLvSuccess.h"
#include "features/generals/experience.h"
#include "features/generals/general_looks.h"
#include "handlers/Login.h"
#include "handlers/Warrior.h"
#include "net/Refused.h"
#include "net/send.h"
#include "protocol/economy/Warrior.h"
#include "rules/generals.h"
#include "ui/OpenUIManager.h"
#include "ui/Page_UpLvPrompt.h"
#include "ui/play_effect.h"

static const Screen<Page_WarUpLv> screen{EUIOderType::SupUI};

void Page_WarUpLv::OnLoadedUIObj() {
  // Shows the new data after a reconnect: if an answer was lost, the server may have used up the selected generals already.
  listen(DispatcherName::Net_CameBack, [this] { showNewData(); });
  // Without this, waiting_ would stay true after a refused request and the buttons would no longer
  // react.
  listen([this](const Refused& refused) {
    if (refused.of<G2C_Warrior_UpLevel, G2C_Warrior_UpLevelNew>()) showNewData();
  });
  ShowTitle(Tran_UIHead.node(), "LangIns_261");
  setOnClick([this] { ClickHeroUpLv(); }, Btn_UpLv);
  setOnClick([this] { ClickQuickAdd(); }, Btn_Quick);
  setOnClick([this] { step(-1); }, Btn_LeftExcHero);
  setOnClick([this] { step(1); }, Btn_RightExcHero);
  filters->load(filter_, [this] { showCandidates(true); });
  listen(DispatcherName::retUpLvInfo, [this] { PlayEffect(); });
  // Ignored while waiting, because showNewData() would end the wait early and drop the used up
  // generals from the places where PlayEffect() still needs them.
  listen<GeneralsChanged, LordChanged>([this] {
    if (!waiting_) showNewData();
  });
}

void Page_WarUpLv::refresh(const CLS_WarriorInfo& general) {
  mWariorData = std::make_shared<CLS_WarriorInfo>(general);
  mUpLvListData.clear();
  showCandidates(true);
}

bool Page_WarUpLv::usable(const CLS_WarriorInfo& one) const { return WarriorHelper::isFree(one) && one.Id != mWariorData->Id; }
bool Page_WarUpLv::isChosen(std::int64_t id) const {
  return std::ranges::any_of(mUpLvListData, [id](const Warrior& one) { return one->Id == id; });
}
int Page_WarUpLv::experience() const {
  int sum = mWariorData->Exp;
  for (const auto& one : mUpLvListData) sum += materialExp(*one);
  return sum;
}
int Page_WarUpLv::cost() const {
  int sum = 0;
  for (const auto& one : mUpLvListData) sum += materialCost(mWariorData->Satr, *one);
  return sum;
}
bool Page_WarUpLv::isFull() const {
  // Compares the level that the general would reach with the selection, not his present level.
  return levelWith(mWariorData->Satr, mWariorData->Level, experience()) >= levelLimit(mWariorData->Satr);
}

// Lists the player's generals, the least valuable first. Generals that can't be used up come last. Leaves out special generals
// that only serve as material for other purposes.
void Page_WarUpLv::showCandidates(bool fromStart) {
  // The filter or a reconnect can call this before refresh() has set a general.
  if (!mWariorData) return;
  mWarriorListData =
      UIDataManager::SetWarriorSort(UserDataManagerClient::GetWarriorData(), true, WarriorMeterialType::Experience);
  std::erase_if(mWarriorListData, [this](const Warrior& one) { return !filter_.admits(*one); });
  std::ranges::reverse(mWarriorListData);
  // The sort is stable, so the reversed order survives within each group: usable generals (0),
  // unusable ones (1), and last the general who is being raised (2).
  std::ranges::stable_sort(mWarriorListData, {}, [this](const Warrior& one) {
    return one->Id == mWariorData->Id ? 2 : usable(*one) ? 0 : 1;
  });
  // Drops selected generals that the player no longer has. Those that the filter merely hides stay
  // selected and still count.
  std::erase_if(mUpLvListData, [](const Warrior& one) { return !UIDataManager::GetAWarriorData(one->Id); });

  Txt_HeroNum.show(packCountText(int(mWarriorListData.size())));
  Txt_Nobody.setActive(mWarriorListData.empty());
  mWarriorList.show(
      int(mWarriorListData.size()),
      [this](Com_HeroHeadIconBig& icon, int index) {
        // The callback reads the member list when it runs, so the index is checked against the
        // list's present size.
        if (index >= int(mWarriorListData.size())) return;
        const auto& one = mWarriorListData[std::size_t(index)];
        icon.SetHeroHeadIcon(*one, [this, one](const auto&, Node&) { ClickWarriorHero(one); },
                             {.openState = true, .taken = one->Id == mWariorData->Id});
        icon.SetChooseFrame(isChosen(one->Id));
      },
      fromStart);
  showPreview();
}

void Page_WarUpLv::showPreview() {
  const auto& general = *mWariorData;
  mWarriorIcon->SetHeroHeadIcon(general, {}, {.openState = true});
  const int level = levelWith(general.Satr, general.Level, experience());
  Txt_Level.say("WarUpLv_level", mUpLvListData.empty() ? "FFFFFF" : "4AE798", level);

  // Total experience at which the given level ends. The key joins stars and level, so 3 stars and
  // level 12 give 312. A missing row counts as 0.
  const auto threshold = [&](int of) {
    const auto* row = ConfigUtil::mConfigWarriorExpData.find(general.Satr * 100LL + of);
    return row ? row->TotalExp : 0;
  };
  const int before = threshold(general.Level - 1);
  // With thresholds 100 and 300, the span is 200. A general with 150 experience and materials
  // worth 90 then shows 140/200, with the bars at 0.25 and 0.7. At the level limit the span is 0,
  // which stands for a full bar.
  const int span = general.Level < levelLimit(general.Satr) ? threshold(general.Level) - before : 0;
  Txt_WarAddExp.show(span < 1 ? LanguageManager::GetTextByKey("满级") : fmt::format("{}/{}", experience() - before, span));
  const auto share = [&](int exp) { return span < 1 ? 1 : std::min(float(exp - before) / float(span), 1.0f); };
  Img_Base->setValue(share(general.Exp));
  Img_Add->setValue(share(experience()));
  Img_Add.setActive(!mUpLvListData.empty());

  const auto silver = lord().Silver;
  Txt_Cost.show(fmt::format("<color=#{}>{}</color>/{}", silver < cost() ? "FE2F2F" : "9CF33F", cost(), silver));
  mUpLvList.show(AddTotal, [this](Com_UpLvIcon& place, int index) {
    const bool filled = index < int(mUpLvListData.size());
    // The tap handler keeps its own pointer, because the tap itself removes this entry from the
    // selection.
    const auto one = filled ? mUpLvListData[std::size_t(index)] : nullptr;
    place.SetHeroHeadIcon(one.get(), [this, one] {
      if (one) ClickWarriorHero(one);
    });
  });
}

// --- selection ----------------------------------------------------------------------------------------------------------

void Page_WarUpLv::ClickWarriorHero(const Warrior& general) {
  if (waiting_) return;
  // A tap on a selected general removes him. The checks below apply to additions, so a selection
  // can be reduced even when it is full.
  if (std::erase_if(mUpLvListData, [&](const Warrior& one) { return one->Id == general->Id; }) == 0) {
    if (mWariorData->Level >= levelLimit(mWariorData->Satr)) return prompt("武将等级达到当前星级的等级上限！");
    if (!usable(*general)) return;
    if (mUpLvListData.size() == AddTotal) return prompt(Util::StringFormat("WarUpLv_mostGenerals", AddTotal));
    // Checked before the addition, so the last general may exceed the need: if 100 is missing, two
    // generals worth 60 each are accepted and a third is refused.
    if (isFull()) return prompt("材料经验总和已经够满级所需。。。");
    mUpLvListData.push_back(general);
  }
  if (mWarriorList) mWarriorList.refill();
  showPreview();
}

void Page_WarUpLv::ClickQuickAdd() {
  if (waiting_ || !mWariorData) return;
  if (mWariorData->Level >= levelLimit(mWariorData->Satr)) return prompt("武将等级达到当前星级的等级上限！");
  if (mUpLvListData.size() == AddTotal) return;
  if (isFull()) return prompt("材料经验总和已经够满级所需。。。");
  // The list starts with the least valuable generals, so these go first. Generals hidden by the
  // filter aren't added.
  for (const auto& one : mWarriorListData) {
    if (mUpLvListData.size() == AddTotal || isFull()) break;
    // Generals with a reason to be kept are skipped here, although the player can still select
    // them by a tap.
    if (usable(*one) && rules::reasonToKeep(*one) == EProtocolResult::成功 && !isChosen(one->Id)) mUpLvListData.push_back(one);
  }
  if (mWarriorList) mWarriorList.refill();
  showPreview();
}

void Page_WarUpLv::step(int by) {
  const auto& pack = WarriorData::Instance().WarPackShowWarriorData;
  const int count = int(pack.size()), index = mWariorData ? WarriorData::Instance().indexOf(mWariorData->Id) : -1;
  if (waiting_ || count < 2 || index < 0) return;
  // Adding count keeps the index from becoming negative: with 5 generals, a step of -1 from index
  // 0 gives 4, and a step of 1 from index 4 gives 0. refresh() also clears the selection.
  refresh(*pack[std::size_t((index + by + count) % count)]);
}

// --- raising the level --------------------------------------------------------------------------------------------------

void Page_WarUpLv::ClickHeroUpLv() {
  constexpr int rare = 4;  // a dialog warns the player before he uses up a general of this quality or a better one
  if (waiting_ || !mWariorData) return;
  if (mUpLvListData.empty()) return prompt("Ins_20190829_034");
  if (mWariorData->Level >= levelLimit(mWariorData->Satr)) return prompt("Ins_20190829_035");
  if (lord().Silver < cost()) return prompt("Ins_20190829_033");
  const bool anyRare = std::ranges::any_of(mUpLvListData, [](const Warrior& one) {
    const auto* row = ConfigUtil::mConfigWarriorData[one->ConfigId];
    return row && row->Quality >= rare;
  });
  if (!anyRare || !bRareWarn) return send();
  // The screen may be gone by the time the player answers, so the callback holds a Ref and checks
  // it.
  const auto chosen = [self = Ref(this)](int warnAgain) {
    if (!self) return;
    self->bRareWarn = warnAgain == 1;
    self->send();
  };
  MainManager::OpenUI().OpenWith("Page_UpLvPrompt", PopUpLvData{.ChooseButtonClick = chosen});
}

void Page_WarUpLv::send() {
  C2G_Warrior_UpLevel request{.Id = mWariorData->Id};
  for (const auto& one : mUpLvListData) request.ListWarrior.push_back(one->Id);
  // Stays true through the answer and its effects, until showNewData() resets it.
  waiting_ = true;
  ::send(request);
}

// Plays the effects after generals have been used up, and then shows the new data.
Task<> Page_WarUpLv::PlayEffect() {
  constexpr double burning = 0.7, flight = 0.5, arrival = 1;
  mUpLvList.each([this](Com_UpLvIcon& place) {
    if (place.filled()) playEffect(*this, "eff_ui_wujiang_shengji", place.node(), burning + flight);
  });
  co_await seconds(burning);
  mUpLvList.each([this](Com_UpLvIcon& place) {
    if (!place.filled()) return;
    // The trail hangs below the middle node but starts at the place's world position, so moving it
    // to local position 0 carries it to the general.
    Node& trail = Tran_HeroMiddle->addChild("trail");
    trail.setRect({});
    trail.setWorldPosition(place.node().worldPosition());
    playEffect(*this, "eff_ui_wujiang_sj_tuowei", trail, flight);
    tween::localMove(scope(), trail, glm::vec3(0), flight).onDone([&trail] { trail.destroy(); });
  });
  co_await seconds(flight);
  playEffect(*this, "eff_ui_wujiang_shengji_f", *Tran_HeroMiddle, arrival);
  co_await seconds(arrival);
  mUpLvListData.clear();
  // Keeps the old data alive, since showNewData() replaces the pointer. The success page needs
  // both states.
  const auto before = mWariorData;
  showNewData();
  if (mWariorData->Level > before->Level) Page_UpLvSuccess::Open(*before, *mWariorData);
}

void Page_WarUpLv::showNewData() {
  waiting_ = false;
  if (!mWariorData) return;
  // If the general can't be found, the old data stays, so mWariorData doesn't become null here.
  if (const auto news = UIDataManager::GetAWarriorData(mWariorData->Id)) mWariorData = news;
  showCandidates(false);
}
