/*
 * Stores the latest dot of each button for the current account and tells listeners about it.
 */
#include "data/red_dots.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "data/account.h"

namespace {

struct RedDots {
  OrderedMap<EnumRedDotBtn, CityUIMsg> byButton;
};

}  // namespace

void UIDataManager::RefreshBtnRedDot(EnumRedDotBtn button, int num, bool onoff) {
  // The dot is stored before the event is sent, so listeners that call redDots() already find it.
  const CityUIMsg dot = account<RedDots>().byButton[button] = {button, num, onoff};
  MessageDispatcher::SendMessage(DispatcherName::Page_CityUI_RefreshRedPoint, dot);
}

const OrderedMap<EnumRedDotBtn, CityUIMsg>& UIDataManager::redDots() { return account<RedDots>().byButton; }
