/*
 * Fills the page once, on loading: it picks the logo by mLanguageType and looks up the six texts
 * by key. It has no buttons and listens to nothing.
 */
#include "features/login/Page_Logo.h"

#include "app/AppMain.h"
#include "data/LanguageManager.h"

static const Screen<Page_Logo> screen;

void Page_Logo::OnLoadedUIObj() {
  const auto language = AppMain::Instance().mLanguageType;
  // With a language other than these two, both logos are hidden, but the texts below are still
  // set.
  Tran_LogoChina.setActive(language == LanguageType::中文);
  Tran_LogoKorea.setActive(language == LanguageType::韩语);
  for (const auto& [text, key] : std::initializer_list<std::pair<const Text*, const char*>>{{&Txt_copyrightOwner, "Login_0311_06"},
                                                                                            {&Txt_publishingUnit, "Login_0311_03"},
                                                                                            {&Txt_approvalNumber, "Login_0311_01"},
                                                                                            {&Txt_publicationNumber, "Login_0311_02"},
                                                                                            {&Txt_peratingUnit, "Login_0311_04"},
                                                                                            {&Txt_registerNumber, "Login_0311_07"}})
    (*text)->setText(LanguageManager::GetTextByKey(key));
}
