/*
 * Shows the logo for Chinese or Korean; with another language, both stay hidden.
 */
#include "features/unopened/Page_Logo.h"

#include "app/AppMain.h"

static const Screen<Page_Logo> screen;

void Page_Logo::OnLoadedUIObj() {
  const auto language = AppMain::Instance().mLanguageType;
  Tran_LogoChina.setActive(language == LanguageType::中文);
  Tran_LogoKorea.setActive(language == LanguageType::韩语);
}
