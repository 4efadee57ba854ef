/*
 * Feeds taps on the keys and characters from a hardware keyboard into the same entry, and reports
 * its text after each key. Confirming closes the page and reports the text once more through a
 * second callback. After a refresh or a display resize, Loadspace() places the keypad beside the
 * requester's field.
 */
#include "ui/Page_numerKeyBoard.h"

#include "engine/device.h"
#include "engine/display.h"
#include "engine/ui/stage.h"
#include "ui/EventTriggerListener.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"

static const Screen<Page_numerKeyBoard> screen{EUIOderType::SupUI};

void Page_numerKeyBoard::OnLoadedUIObj() {
  const auto bind = [this](const Button& button, char key) {
    EventTriggerListener::Get(button.node()).up.add(scope(), [this, key](const ui::PointerEvent&) { onNumUp(key); });
  };
  for (int digit = 0; digit < 10; ++digit) {
    bind(digits[digit], char('0' + digit));
    if (auto* label = digits[digit].node().child("Text"))
      label->getOrAdd<ui::Text>().setColor(TextColorManager::GetColorByIndex(textColor::sand));
  }
  bind(Btn_cancel, NumberEntry::Backspace);
  bind(Btn_percent, NumberEntry::Point);
  setOnClick([this] { onBgClick(); }, Btn_ok);
  // A tap on the background confirms too. For NumerTypeFloat, Btn_ok is hidden, so the background
  // or Enter ends the entry.
  setOnClick([this] { onBgClick(); }, RImg_bg);
  Txt_showNum.show("0");
  display().resized.add(scope(), [this] { delay(0.1, [this] { (void)Loadspace(); }); });
}

void Page_numerKeyBoard::refresh(const NumerKeyBoardData& request) {
  keyBoardData = request;
  entry.min = request.MinNumer;
  entry.max = request.MaxNumer;
  Btn_ok.setActive(request.NumerType == EnumNumerType::NumerTypeInt);
  Btn_percent.setActive(request.NumerType == EnumNumerType::NumerTypeFloat);
  if (!device().hasScreenKeyboard()) input().textField = ui::areaOf(RecTran_numerpos.node());
  (void)Loadspace();
}

void Page_numerKeyBoard::onUpdate() {
  const auto& keys = input();
  // A typed point counts only while Btn_percent is shown, so a hardware keyboard can't add one to
  // a whole number.
  for (const char key : keys.typed())
    if (key == '\b') onNumUp(NumberEntry::Backspace);
    else if ((key >= '0' && key <= '9') || (key == NumberEntry::Point && Btn_percent.node().activeSelf())) onNumUp(key);
  if (keys.keyDown(Key::Enter)) onBgClick();
}

void Page_numerKeyBoard::onNumUp(char key) {
  entry.press(key);
  Txt_showNum.show(entry.text());
  if (const auto report = keyBoardData.CallBack) report(entry.text());
}

void Page_numerKeyBoard::onBgClick() {
  // Both values are copied before the page closes. The callback runs last, so it can open the
  // keypad again.
  const auto report = keyBoardData.CloseCallBack;
  const auto entered = entry.text();
  MainManager::UI().CloseUI(*this);
  if (report) report(entered);
}

// Shows the keypad above or below the input field, with an arrow that points at the field's middle.
Task<> Page_numerKeyBoard::Loadspace() {
  co_await frameEnd();  // waits until the field has its final position
  if (!keyBoardData.ParentObj) co_return;
  const Node& field = *keyBoardData.ParentObj;
  const glm::vec2 place = RecTran_numerpos->toLocal(field.worldPosition());
  const glm::vec2 pivot = field.rect() ? field.rect()->pivot : glm::vec2(0.5f);
  const float middle = place.x + (0.5f - pivot.x) * field.size().x;
  const float above = place.y + (1 - pivot.y) * field.size().y, below = place.y - pivot.y * field.size().y;
  const float body = Img_keyBoardBg.node().size().y, arrow = Img_arrow_up.node().size().y;
  const glm::vec2 low = -RecTran_numerpos->size() * RecTran_numerpos->rect()->pivot, high = low + RecTran_numerpos->size();

  // Prefers the place above the field: a top edge at 130, an arrow of 20 and a body of 300 need
  // high.y to be at least 450.
  const bool fits = above + arrow + body <= high.y || field.name == "Btn_InputMoney";
  const float start = fits ? above : below, away = fits ? 1 : -1;
  Img_arrow_up.setActive(fits);
  Img_arrow_down.setActive(!fits);
  (fits ? Img_arrow_up : Img_arrow_down).node().setPosition({middle, start + away * arrow / 2, 0});
  // Only the body is clamped to the area, so the arrow keeps pointing at the field near a side
  // edge. The area must be at least as large as the body, or the limits would cross.
  const glm::vec2 half = Img_keyBoardBg.node().size() / 2.0f, wanted{middle, start + away * (arrow + body / 2)};
  Img_keyBoardBg.node().setPosition({glm::clamp(wanted, low + half, high - half), 0});
  Img_keyBoardBg.setActive(true);
}
