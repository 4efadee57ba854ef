/*
 * Prepares the notice while the page loads; its text must have been stored in the user data
 * before. Both buttons and the background close the page.
 */
#include "features/login/Page_Notice.h"

#include "app/GameSceneManager.h"
#include "data/UserDataManagerClient.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"

static const Screen<Page_Notice> screen{EUIOderType::SupUI};

void Page_Notice::OnLoadedUIObj() {
  Txt_Content->setColor(TextColorManager::GetColorByIndex(textColor::gray));
  ShowErjiTitle(*Tran_Notice, "title_Function_info_notice");
  setOnClick(closer(), Btn_Close);
  setOnClick(closer(), Btn_Confirm);
  setOnClick(closer(), Img_BackGround);

  std::string notice = UserDataManagerClient::GetNotice();
  // Turns each written backslash and n, two characters, into one real line break, so the four
  // characters a\nb become three.
  for (std::size_t at = 0; (at = notice.find("\\n", at)) != notice.npos;) notice.replace(at, 2, "\n");
  Txt_Content.show(notice);
  Img_BackGroundB.setActive(MainManager::Scene().IsCity());
}
