/*
 * Opens treasure boxes and animates a result that the server has already decided. refresh() lays
 * out the box's prizes as a ring; RequestRandom() and open() ask for confirmation, check boxes and
 * keys, and send the request. ReceiveRandomMsg() looks up the won prizes on the ring and runs the
 * lights there, or goes straight to the award screen. A prize's index in prizes_ is also its index
 * in cells_ and its position on the ring. While spin_ runs, close() and RequestRandom() do
 * nothing.
 */
#include "features/draws/Page_TreasureBox.h"

#include <algorithm>
#include <cmath>
#include <span>

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/ShopData.h"
#include "data/UserDataManagerClient.h"
#include "data/award_look.h"
#include "data/awards.h"
#include "data/player_news.h"
#include "data/row_name.h"
#include "data/tables/items.h"
#include "handlers/Item.h"
#include "handlers/Shop.h"
#include "resources/LoadSpriteManager.h"
#include "resources/MusicManager.h"
#include "ui/OpenUIManager.h"
#include "ui/Page_help.h"
#include "ui/UIManager.h"
#include "ui/slider_steps.h"

static const Screen<Page_TreasureBox> screen{EUIOderType::SupUI};

namespace {

constexpr int columns = 7, rows = 4, MAX_KEY_NUM = 99;

// If the player opens one box, a light runs around the ring of prizes. It accelerates, runs at full speed, and slows down. For
// each of these phases: number of cells that the light passes, and duration in seconds. In the last phase, the light passes some
// more cells to reach the prize.
constexpr int StartMovingCount = 15, MovingCount = 100, StopMovingCount = 33;
constexpr double StartTime = 1, MovingTime = 2, StopTime = 8;
// The curve is a quarter circle: at half the time, faster() has covered 1 - sqrt(0.75) = 0.13 of
// the way, and slower(), its mirror image, 0.87.
float faster(float part) { return 1 - std::sqrt(1 - part * part); }
float evenly(float part) { return part; }
float slower(float part) { return 1 - faster(1 - part); }

// Returns the column and row of a cell. The cells form a ring that runs clockwise from the upper left corner.
glm::vec2 placeOnRing(int index) {
  // With 7 columns and 4 rows, right is 6 and down is 3. Index 8 is (6, 2) on the right side, 12
  // is (3, 3) on the way back along the bottom, and 17, the last, is (0, 1).
  const int right = columns - 1, down = rows - 1;
  if (index <= right) return {index, 0};
  if (index <= right + down) return {right, index - right};
  if (index <= 2 * right + down) return {2 * right + down - index, down};
  return {0, 2 * (right + down) - index};
}

std::string nameOfItem(std::int32_t id) { return nameOf(ConfigUtil::mConfigItemData[id]); }

}  // namespace

void Page_TreasureBox::OnLoadedUIObj() {
  setOnClick([this] { close(); }, Btn_Close);
  setOnClick([] { Page_help::Open("90102001"); }, Btn_Help);
  setOnClick([this] { RequestRandom(1); }, Btn_SingleOpen);
  setOnClick([this] { RequestRandom(5); }, Btn_MultipleOpen);
  setOnClick([this] { OnBuyBtnClick(); }, Btn_Buy);
  setOnClick([this] { buyKeys(keysChosen()); }, Btn_Confirm);
  for (const auto* button : {&Btn_Cancel, &Btn_CloseBuyKey}) setOnClick([this] { Tran_BuyKey.setActive(false); }, *button);
  Sld_BuyKey->setRange(0, MAX_KEY_NUM);
  bindSteps(*this, Sld_BuyKey, Btn_Decrease, Btn_Increase, [this] { OnSliderValueChange(); });
  Tran_BuyKey.setActive(false);
  Tran_MultipleRandomAward.setActive(false);

  listen(DispatcherName::UI_G2C_TreasureBox_Random,
         [this](const std::vector<CLS_ListAwardItem>& opened) { ReceiveRandomMsg(opened); });
  listen<BelongingsChanged>([this] { LoadChangeableData(); });
  onCarriedOut<G2C_Shop_Buy>([this] { Tran_BuyKey.setActive(false); });
}

void Page_TreasureBox::close() {
  if (!spin_.running()) MainManager::UI().CloseUI(*this);
}

void Page_TreasureBox::refresh(const std::string& box) {
  _boxConfig = ConfigUtil::mConfigItemData[box];
  if (!_boxConfig) return logs::warning("加载宝箱配置失败,_boxId = {}", box);
  if (const auto* key = ConfigUtil::mConfigItemData[_boxConfig->KeyCost])
    for (const auto& icon : keyIcons_) MainManager::LoadSprite().setImageSprite(*icon, key->Icon);
  Txt_title.say(_boxConfig->Name);
  prizes_ = existingAwards(parseAwards(_boxConfig->BoxRoulette));
  // The ring has 2 * (7 + 4) - 4 = 18 places; placeOnRing() has no free place for a higher index.
  prizes_.resize(std::min(prizes_.size(), std::size_t(2 * (columns + rows) - 4)));
  cells_.clear();
  grid_.show(prizes_, [this](SolTreasureBoxGrid& cell, const auto& entry, int index) {
    // The half puts the position in the middle of a cell. In a 700 x 400 area, cell 0 has its
    // middle at (50, 50) from the upper left, which becomes (-300, 150) from the center with y
    // upward.
    const glm::vec2 step = Tran_BoxList->size() / glm::vec2(columns, rows), place = (placeOnRing(index) + 0.5f) * step;
    cell.node().setPosition({place.x - Tran_BoxList->size().x / 2, Tran_BoxList->size().y / 2 - place.y, 0});
    cell.InitData(entry, *this);
    cell.Select(false);
    cells_.push_back(cell);
  });
  LoadChangeableData();
}

void Page_TreasureBox::LoadChangeableData() {
  if (!_boxConfig) return;
  Txt_CostItemNum.say("BaoXiangDec17", nameOfItem(_boxConfig->KeyCost), UserDataManagerClient::GetItemNumer(_boxConfig->KeyCost));
  Txt_BoxRestNumDes.say("BaoXiangDec2", nameOfItem(_boxConfig->Id), UserDataManagerClient::GetItemNumer(_boxConfig->Id));
}

// --- keys ---------------------------------------------------------------------------------------------------------------

int Page_TreasureBox::price() const { return int(ShopData::getItemSalePriceByShopID(_boxConfig->KeyCost)); }

void Page_TreasureBox::OnBuyBtnClick() {
  if (!_boxConfig) return;
  Tran_BuyKey.setActive(true);
  Sld_BuyKey->setValue(1);
  OnSliderValueChange();
}

void Page_TreasureBox::OnSliderValueChange() {
  const int keys = keysChosen();
  Txt_BuyKeyNum.show(fmt::format("{}/{}", keys, MAX_KEY_NUM));
  Txt_BuyKeyTips.say("BaoXiangDec12", keys * price(), keys, nameOfItem(_boxConfig->KeyCost));
}

void Page_TreasureBox::buyKeys(int count) {
  if (count < 1) return;
  if (UserDataManagerClient::GetUserGem() < std::int64_t(count) * price()) return prompt("元宝不足");
  GameMsgHandler::RequestTreasureBoxBuyKey(_boxConfig->KeyCost, count);
}

// --- opening boxes ------------------------------------------------------------------------------------------------------

void Page_TreasureBox::RequestRandom(int times) {
  if (spin_.running() || !_boxConfig) return;
  MainManager::UI().ShowPopUp(
      Util::StringFormat("BaoXiangDec11", times, nameOfItem(_boxConfig->KeyCost), times, nameOfItem(_boxConfig->Id)),
      ePopUpType::TypeOKCancel, [self = Ref(this), times] {
        // The screen may be gone when the player confirms, so the reference is checked first.
        if (self) self->open(times);
      });
}

void Page_TreasureBox::open(int times) {
  if (UserDataManagerClient::GetItemNumer(_boxConfig->Id) < times) return prompt("BaoXiangDec13");
  // To open 5 boxes with 3 keys, 2 are lacking. Buying them doesn't open the boxes; the player has
  // to ask again.
  const int lacking = times - UserDataManagerClient::GetItemNumer(_boxConfig->KeyCost);
  if (lacking <= 0) return GameMsgHandler::RequestTreasureBoxRandom(_boxConfig->Id, times);
  MainManager::UI().ShowPopUp(Util::StringFormat("BaoXiangDec9", lacking * price(), lacking, nameOfItem(_boxConfig->KeyCost)),
                              ePopUpType::TypeOKCancel, [self = Ref(this), lacking] {
                                if (self) self->buyKeys(lacking);
                              });
}

void Page_TreasureBox::ReceiveRandomMsg(const std::vector<CLS_ListAwardItem>& opened) {
  LoadChangeableData();
  _awardItemList.clear();
  for (const auto& box : opened)
    if (!box.ListAward.empty()) _awardItemList.push_back(box.ListAward.front());

  std::vector<Leg> legs;
  for (const auto& won : _awardItemList) {
    const auto cell = std::ranges::find_if(prizes_, [&](const CLS_AwardItem& prize) {
      // Currencies have no id, so their type must match as well.
      return prize.ConfigId == won.ConfigId && prize.Count == won.Count && (won.ConfigId != 0 || prize.Type == won.Type);
    });
    // A prize that isn't on the ring gets no light, but it stays in _awardItemList and appears on
    // the award screen.
    if (cell != prizes_.end()) legs.push_back({int(cell - prizes_.begin()), won});
  }
  if (Tog_SkipAnimation->on() || legs.empty()) return MainManager::OpenUI().OpenGeneralAward(_awardItemList);
  for (const auto& cell : cells_) cell->Select(false);
  lights_.assign(legs.size(), _startRandomId);
  if (opened.size() == 1) spinOnce(legs.front().cell);
  else spinForEach(legs);
}

// --- lights -------------------------------------------------------------------------------------------------------------

Tween Page_TreasureBox::run(std::size_t light, int from, int to, double seconds, float (*pace)(float part)) {
  // The values from and to count on past the end of the ring, so their difference is the real
  // number of cells to pass, whole rounds included; only the remainder is a cell. On 18 cells, 115
  // means cell 7.
  const auto step = [=, this](float part) {
    shine(light, (from + int(std::lround(float(to - from) * pace(part)))) % int(cells_.size()));
  };
  // The easing is in pace, so the tween itself must run linearly.
  return tween::run(scope(), node(), seconds, step).ease(Ease::Linear);
}

std::vector<Tween> Page_TreasureBox::runUp() {
  const int running = _startRandomId + StartMovingCount;
  return {run(0, _startRandomId, running, StartTime, faster), run(0, running, running + MovingCount, MovingTime, evenly)};
}

void Page_TreasureBox::spinOnce(int target) {
  const int ring = int(cells_.size()), slowing = _startRandomId + StartMovingCount + MovingCount;
  // Adds to the minimum of 33 cells just enough to stop at the target. On 18 cells from start 0,
  // slowing is 115 and earliest is 148. For target 5, -143 % 18 is -17, and adding the ring makes
  // 1, so the end is 149, which is cell 5. The ring must be added because % keeps the sign of a
  // negative number.
  const int earliest = slowing + StopMovingCount, end = earliest + ((target - earliest) % ring + ring) % ring;
  auto steps = runUp();
  steps.push_back(run(0, slowing, end, StopTime, slower));
  spin_ = tween::sequence(scope(), std::move(steps)).onDone([this, target] { OnMovingComplete(target); });
}

// Runs one light per opened box. Each light starts where the previous one has stopped.
void Page_TreasureBox::spinForEach(const std::vector<Leg>& legs) {
  const int ring = int(cells_.size());
  auto steps = runUp();
  int from = (_startRandomId + StartMovingCount + MovingCount) % ring;
  for (std::size_t light = 0; light < legs.size(); ++light) {
    const auto& leg = legs[light];
    // Passes at least one full round and less than two. On 18 cells from cell 7, cell 9 gives 27,
    // which is 20 cells away, and cell 3 gives 39, which is 32 away.
    const int to = leg.cell + (leg.cell >= from ? ring : 2 * ring);
    const auto arrived = [this, last = int(light), prize = leg.prize] {
      won_.show(last + 1, [&](SolTreasureBoxGrid& cell, int index) {
        if (index == last) cell.InitData(prize, *this);
      });
    };
    // The time follows from the distance, so the lights keep the full speed of runUp(), 50 cells
    // per second.
    steps.push_back(run(light, from, to, (to - from) * MovingTime / MovingCount, evenly).onDone(arrived));
    steps.push_back(tween::pause(1));
    from = leg.cell;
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
  // The tween can call this several times for the same cell; without the check, the sound would
  // start again each time.
  if (before == cell) return;
  // Lights with a lower index have already stopped. If one rests on the cell that this light
  // leaves, the cell must stay lit.
  const auto resting = std::span(lights_).first(light);
  if (std::ranges::count(resting, before) == 0) cells_[std::size_t(before)]->Select(false);
  cells_[std::size_t(cell)]->Select(true);
  MainManager::Music().Play("baoxiang_choujiang");
}

void Page_TreasureBox::OnMovingComplete(int nextStart) {
  _startRandomId = nextStart;
  MainManager::OpenUI().OpenGeneralAward(_awardItemList);
}
