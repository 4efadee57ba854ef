// Button for free gifts. After each gift, the player must wait for the next one. The button shows the remaining time, and wobbles
// when he can claim the gift.
#include <algorithm>

#include "data/lord.h"
#include "data/server_clock.h"
#include "data/tables/events.h"
#include "engine/format.h"
#include "engine/rotation.h"
#include "features/city/Page_CityUI.h"
#include "handlers/Sign.h"
#include "ui/Com_Time.h"
#include "ui/OpenUIManager.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"
#include "ui/wobble.h"

namespace {

constexpr int waits = 1, ready = 10;  // colour ids for TextColorManager

const CLS_OnlineRewardInfo& GiftInfo() { return lordMisc().OnlineRewardInfo; }

const ConfigOnLineReward* nextGift() { return ConfigUtil::mConfigOnLineRewardData.find(GiftInfo().ConfigId + 1); }

bool isDue() { return UIDataManager::ServerDateTime() >= GiftInfo().DtNextGet; }

class OnlineGift : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override {
    onTap([] { ClickGiftOnline(); }, screen.Btn_GiftOnline);
  }
  void refresh() override {
    const std::pair gift{GiftInfo().ConfigId, GiftInfo().DtNextGet.Ticks};
    if (std::exchange(gift_, gift) != gift) CreateGiftOnlineTimeSpan();
  }

private:
  // The id of the last claimed gift, and the time when the next gift is available.
  std::optional<std::pair<std::int32_t, std::int64_t>> gift_;
  Ref<Com_Time> _comTime;
  Tween wobbling_;

  void CreateGiftOnlineTimeSpan();
  void offer(bool claimable);
  static void ClickGiftOnline();
};

const CityPanel::Registration<OnlineGift> registration{CityPanel::Place::OnlineGift};

void OnlineGift::CreateGiftOnlineTimeSpan() {
  const auto* gift = nextGift();
  screen.Tran_GiftOnline.setActive(gift != nullptr);
  if (!gift) return;
  offer(isDue());
  if (isDue()) return;
  if (!_comTime) _comTime = MainManager::UI().createUI<Com_Time>(screen, screen.Btn_GiftOnline.node());
  const int left = std::min(cutToInt(double(UIDataManager::secondsUntil(GiftInfo().DtNextGet))), gift->OnLineTime);
  _comTime->SetOuterText(*screen.Txt_GiftTime);
  _comTime->SetTime(left, {.rFunc = [this] { offer(true); }});
  _comTime->ShowText(left);
}

void OnlineGift::offer(bool claimable) {
  screen.Txt_GiftTime->setColor(TextColorManager::GetColorByIndex(claimable ? ready : waits));
  wobbling_.kill();
  screen.Btn_GiftOnline.node().setRotation(rotation::fromDegrees({0, 0, 0}));
  if (!claimable) return;
  screen.Txt_GiftTime.say("LangIns_190620_043");
  wobbling_ = wobble(screen.scope(), screen.Btn_GiftOnline.node());
}

void OnlineGift::ClickGiftOnline() {
  const auto* gift = nextGift();
  if (!gift) return;
  if (isDue()) GameMsgHandler::SendRequestreceiveGiftOnline(gift->Id);
  else MainManager::OpenUI().OpenAwardBox(gift->Award);
}

}  // namespace
