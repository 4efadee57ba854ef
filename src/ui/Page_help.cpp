/*
 * Shows help texts from a table as a list of titled entries. Open() creates the page, fills it
 * through refresh() and then stores the callback, which close() runs once the page has been
 * closed.
 */
#include "ui/Page_help.h"

#include "data/LanguageManager.h"
#include "data/tables/texts.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"

static const Screen<Page_help> screen{EUIOderType::SupUI};

void SolhelpItem::show(const std::string& title, const std::string& description) {
  Txt_helpTitle.show(title);
  Txt_helpDesc.show(description);
  Txt_helpTitle->setColor(TextColorManager::GetColorByIndex(textColor::sand));
  Txt_helpDesc->setColor(TextColorManager::GetColorByIndex(textColor::white));
}

void Page_help::Open(const std::string& helpKey, std::function<void()> closed) {
  auto& manager = MainManager::UI();
  manager.open<Page_help>();
  manager.refreshUI<Page_help>(helpKey);
  // Needs the page that open() has just created. An empty callback also replaces an older one.
  static_cast<Page_help*>(manager.GetTargetUI("Page_help", false))->_handleCloseHelpWindow = std::move(closed);
}

void Page_help::OnLoadedUIObj() {
  setOnClick([this] { close(); }, Btn_close);
  ShowErjiTitle(*Tran_ErJi, "LangHelp_01");
  Txt_100.say("LangHelp_02");
}

void Page_help::refresh(const std::string& helpKey) {
  Node& list = *Scrr_helpScroll->content();
  // Removes the entries of an earlier help key if the page is refreshed while open.
  list.removeChildren();
  const auto& texts = ConfigUtil::mConfigHelpData;
  int number = 1;
  // Looks up the key with 01, 02 and so on appended, and stops at the first gap: if 03 is missing,
  // 04 isn't shown.
  for (; const auto* entry = texts.find(fmt::format("{}{:02}", helpKey, number)); ++number)
    Sol_helpItem.make(list).show(fmt::format("{}.{}", number, LanguageManager::GetTextByKey(entry->Title)),
                                 LanguageManager::GetTextByKey(entry->Desc));
  // If number is still 1, no numbered entry exists, so the plain key is tried and its text appears
  // without a number.
  if (const auto* only = number == 1 ? texts[helpKey] : nullptr)
    Sol_helpItem.make(list).show(LanguageManager::GetTextByKey(only->Title), LanguageManager::GetTextByKey(only->Desc));
}

void Page_help::close() {
  const auto closed = _handleCloseHelpWindow;
  MainManager::UI().CloseUI(*this);
  if (closed) closed();
}
