#include "features/draws/Page_TreasureBox.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/MusicManager.h"
#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "data/tables/items.h"
#include "data/tables/market.h"
#include "engine/script/hook.h"
#include "handlers/Item.h"
#include "ui/OpenUIManager.h"
#include "ui/Page_help.h"
#include "ui/UIManager.h"

static const Screen<Page_TreasureBox> screen;

namespace {

constexpr int columns = 7, rows = 4, mostKeys = 99, cellsPerSecond = 50;

// Clockwise from the upper left.
glm::vec2 placeOnRing(int index) {
  const int right = columns - 1, down = rows - 1;
  if (index <= right) return {index, 0};
  if (index <= right + down) return {right, index - right};
  if (index <= 2 * right + down) return {2 * right + down - index, down};
  return {0, 2 * (right + down) - index};
}

std::string nameOf(std::int32_t id) {
  const auto* item = ConfigUtil::mConfigItemData[id];
  return item ? LanguageManager::GetTextByKey(item->Name) : "";
}

}  // namespace

void Page_TreasureBox::OnLoadedUIObj() {
  setOnClick([this] {
    if (!spin_.running()) MainManager::UI().CloseUI(*this);
  }, Btn_Close);
  setOnClick([] { Page_help::Open("90102001"); }, Btn_Help);
  setOnClick([this] { RequestRandom(1); }, Btn_SingleOpen);
  setOnClick([this] { RequestRandom(5); }, Btn_MultipleOpen);
  setOnClick([this] {
    Tran_BuyKey.setActive(true);
    keys_.setRange(1, mostKeys);
    keys_.set(1);
    keys_.onChange();
  }, Btn_Buy);
  setOnClick([this] { buyKeys(int(keys_.value())); }, Btn_Confirm);
  setOnClick([this] { Tran_BuyKey.setActive(false); }, Btn_CloseBuyKey);
  keys_.onChange = [this] {
    Txt_BuyKeyTips->setText(Util::StringFormat("BaoXiangDec12", keys_.value() * price(), keys_.value(), nameOf(_boxConfig->KeyCost)));
  };
  keys_.bind();
  Tran_BuyKey.setActive(false);
  Tran_MultipleRandomAward.setActive(false);

  listen(DispatcherName::UI_G2C_TreasureBox_Random, [this](const Payload& data) {
    if (const auto* opened = data.get<std::vector<CLS_ListAwardItem>>()) ReceiveRandomMsg(*opened);
  });
  for (const auto* event : {DispatcherName::Shop_BuyGoodsReceive, DispatcherName::Bag_GetBagMessge, DispatcherName::GMA_G2C_INFO_PUSHALL})
    listen(event, [this](const Payload&) { LoadChangeableData(); });
}

void Page_TreasureBox::refresh(const std::string& box) {
  HOTFIX(this);
  _boxConfig = ConfigUtil::mConfigItemData[box];
  if (!_boxConfig) return;
  Txt_title->setText(LanguageManager::GetTextByKey(_boxConfig->Name));
  prizes_ = parseAwards(_boxConfig->BoxRoulette);
  prizes_.resize(std::min(prizes_.size(), std::size_t(2 * (columns + rows) - 4)));
  cells_.clear();
  grid_.show(int(prizes_.size()), [this](SolTreasureBoxGrid& cell, int index) {
    const glm::vec2 step = Tran_BoxList->size() / glm::vec2(columns, rows), place = (placeOnRing(index) + 0.5f) * step;
    cell.node().setPosition({place.x - Tran_BoxList->size().x / 2, Tran_BoxList->size().y / 2 - place.y, 0});
    cell.show(prizes_[std::size_t(index)]);
    cell.Select(false);
    cells_.push_back(cell);
  });
  LoadChangeableData();
}

void Page_TreasureBox::LoadChangeableData() {
  if (!_boxConfig) return;
  Txt_CostItemNum->setText(Util::StringFormat("BaoXiangDec17", nameOf(_boxConfig->KeyCost), UserDataManagerClient::GetItemNumer(_boxConfig->KeyCost)));
  Txt_BoxRestNumDes->setText(Util::StringFormat("BaoXiangDec2", nameOf(_boxConfig->Id), UserDataManagerClient::GetItemNumer(_boxConfig->Id)));
}

// --- keys ---------------------------------------------------------------------------------------------------------------

int Page_TreasureBox::price() const {
  const auto* goods = ConfigUtil::mConfigShopGoodsData[_boxConfig->KeyCost];
  return goods ? goods->Price : 0;
}

void Page_TreasureBox::buyKeys(int count) {
  HOTFIX(this, count);
  if (UserDataManagerClient::GetUserGem() < std::int64_t(count) * price()) return MainManager::UI().setHurryPrompt("元宝不足");
  GameMsgHandler::RequestTreasureBoxBuyKey(_boxConfig->KeyCost, count);
  Tran_BuyKey.setActive(false);
}

// --- opening ------------------------------------------------------------------------------------------------------------

void Page_TreasureBox::RequestRandom(int times) {
  HOTFIX(this, times);
  if (spin_.running() || !_boxConfig) return;
  MainManager::UI().ShowPopUp(Util::StringFormat("BaoXiangDec11", times, nameOf(_boxConfig->KeyCost), times, nameOf(_boxConfig->Id)),
                              ePopUpType::TypeOKCancel, [self = Ref(this), times] {
                                if (self) self->open(times);
                              });
}

void Page_TreasureBox::open(int times) {
  if (UserDataManagerClient::GetItemNumer(_boxConfig->Id) < times) return MainManager::UI().setHurryPrompt("BaoXiangDec13");
  const int lacking = times - UserDataManagerClient::GetItemNumer(_boxConfig->KeyCost);
  if (lacking <= 0) return GameMsgHandler::RequestTreasureBoxRandom(_boxConfig->Id, times);
  MainManager::UI().ShowPopUp(Util::StringFormat("BaoXiangDec9", lacking * price(), lacking, nameOf(_boxConfig->KeyCost)),
                              ePopUpType::TypeOKCancel, [self = Ref(this), lacking] {
                                if (self) self->buyKeys(lacking);
                              });
}

void Page_TreasureBox::ReceiveRandomMsg(const std::vector<CLS_ListAwardItem>& opened) {
  HOTFIX(this);
  LoadChangeableData();
  _awardItemList.clear();
  for (const auto& box : opened)
    if (!box.ListAward.empty()) _awardItemList.push_back(box.ListAward.front());

  std::vector<int> targets;
  for (const auto& won : _awardItemList) {
    const auto cell = std::ranges::find_if(prizes_, [&](const CLS_AwardItem& prize) {
      return prize.Type == won.Type && prize.ConfigId == won.ConfigId && prize.Count == won.Count;
    });
    if (cell != prizes_.end()) targets.push_back(int(cell - prizes_.begin()));
  }
  if (Tog_SkipAnimation->on() || targets.empty()) return MainManager::OpenUI().OpenGeneralAward(_awardItemList);
  for (const auto& cell : cells_) cell->Select(false);
  lights_.assign(targets.size(), _startRandomId);
  if (opened.size() == 1) spinOnce(targets.front());
  else spinForEach(targets);
}

// --- the lights ---------------------------------------------------------------------------------------------------------

Tween Page_TreasureBox::run(std::size_t light, int from, int to, double seconds, Ease ease) {
  return tween::counter(scope(), node(), from, to, seconds, [this, light](std::int64_t at) { shine(light, int(at % std::int64_t(cells_.size()))); })
      .ease(ease);
}

// It gets faster, runs, and slows down to the prize.
void Page_TreasureBox::spinOnce(int target) {
  const int ring = int(cells_.size()), running = _startRandomId + 15, slowing = running + 100;
  const int end = slowing + 33 + ((target - slowing - 33) % ring + ring) % ring;
  spin_ = tween::sequence(scope(), {run(0, _startRandomId, running, 1, Ease::InCubic), run(0, running, slowing, 2, Ease::Linear),
                                    run(0, slowing, end, 8, Ease::OutCubic)})
              .onDone([this, target] { OnMovingComplete(target); });
}

// A light for each box: it goes on from where the one before has stopped.
void Page_TreasureBox::spinForEach(const std::vector<int>& targets) {
  const int ring = int(cells_.size()), running = _startRandomId + 15, on = running + 100;
  std::vector<Tween> steps{run(0, _startRandomId, running, 1, Ease::InCubic), run(0, running, on, 2, Ease::Linear)};
  int from = on % ring;
  for (std::size_t light = 0; light < targets.size(); ++light) {
    const int to = targets[light] + (targets[light] >= from ? ring : 2 * ring);
    steps.push_back(run(light, from, to, double(to - from) / cellsPerSecond, Ease::Linear).onDone([this, light, targets] {
      won_.show(int(light) + 1, [&](SolTreasureBoxGrid& cell, int index) {
        cell.show(prizes_[std::size_t(targets[std::size_t(index)])]);
        cell.Select(true);
      });
    }));
    steps.push_back(tween::pause(1));
    from = targets[light];
  }
  Tran_Center.setActive(false);
  Tran_MultipleRandomAward.setActive(true);
  won_.show(0, [](SolTreasureBoxGrid&, int) {});
  spin_ = tween::sequence(scope(), std::move(steps)).onDone([this] {
    Tran_Center.setActive(true);
    Tran_MultipleRandomAward.setActive(false);
    OnMovingComplete(0);
  });
}

void Page_TreasureBox::shine(std::size_t light, int cell) {
  const int before = std::exchange(lights_[light], cell);
  if (before == cell) return;
  if (std::ranges::count(lights_, before) == 0) cells_[std::size_t(before)]->Select(false);
  cells_[std::size_t(cell)]->Select(true);
  MainManager::Music().Play("baoxiang_choujiang");
}

void Page_TreasureBox::OnMovingComplete(int nextStart) {
  _startRandomId = nextStart;
  MainManager::OpenUI().OpenGeneralAward(_awardItemList);
}
