#include "features/social/redpackets/HandOutForm.h"

#include <algorithm>

#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "engine/engine.h"
#include "engine/script/hook.h"
#include "handlers/RedPacket.h"
#include "ui/EventTriggerListener.h"
#include "ui/UIManager.h"

namespace {

int constant(EGlobalId id) { return parseInt(UIDataManager::GetGlobalConfigData(id)).value_or(0); }

}  // namespace

// --- the numbers --------------------------------------------------------------------------------------------------------

void HeldStepper::OnLoadedUIObj() {
  for (const auto& [button, direction] : {std::pair(&Img_Reduce, -1), std::pair(&Img_Add, 1)}) {
    auto& pointer = EventTriggerListener::Get(button->node());
    pointer.down.add(scope(), [this, direction](const ui::PointerEvent&) {
      direction_ = direction;
      change();  // a short tap counts, too
    });
    pointer.up.add(scope(), [this](const ui::PointerEvent&) { direction_ = 0; });
  }
}

void HeldStepper::set(Range range) {
  range_ = range;
  value_ = range.lowest;
  direction_ = 0;
  change();
}

void HeldStepper::change() {
  held_ = 0;
  value_ = std::clamp(value_ + direction_ * range_.step, range_.lowest, std::max(range_.lowest, range_.highest));
  Txt_Value->setText(std::to_string(value_));
}

void HeldStepper::onUpdate() {
  constexpr double pause = 0.1;
  if (direction_ == 0) return;
  held_ += engine().deltaTime();
  if (held_ >= pause) change();
}

// --- the form -----------------------------------------------------------------------------------------------------------

void HandOutForm::OnLoadedUIObj() { setOnClick([this] { send(); }, Btn_SendRedEnvelope); }

void HandOutForm::open() {
  constexpr int step = 100;
  Tran_Money->set({constant(EGlobalId::红包最小元宝), constant(EGlobalId::红包最大元宝), step});
  Tran_Number->set({constant(EGlobalId::红包最小数量), constant(EGlobalId::红包最大数量)});
  Txt_MyMoneyNum->setText(std::to_string(UserDataManagerClient::GetUserGem()));
}

void HandOutForm::send() {
  HOTFIX(this);
  auto& manager = MainManager::UI();
  const int money = Tran_Money->value(), number = Tran_Number->value();
  if (UserDataManagerClient::GetUserGem() < money) return manager.setHurryPrompt("元宝不足");
  const auto& written = Tran_InputBlessing->text();
  const auto greeting = LanguageManager::ReplaceBadwords(written.empty() ? LanguageManager::GetTextByKey("LangIns_190620_034") : written);
  manager.ShowPopUp(Util::StringFormat("LangIns20190521_111", money), ePopUpType::TypeOKCancel,
                    [money, number, greeting] { GameMsgHandler::Send_C2G_Give_Red_Packet(money, number, greeting); });
}
