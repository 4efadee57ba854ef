/*
 * Shows two pages of advice in one screen by swapping picture and text. The first tap turns to the
 * second page, and the next one closes the screen.
 */
#include "features/unopened/Page_AfterTheNewbie.h"

#include "resources/LoadSpriteManager.h"
#include "ui/UIManager.h"

static const Screen<Page_AfterTheNewbie> screen;

void Page_AfterTheNewbie::OnLoadedUIObj() {
  setOnClick([this] { end ? MainManager::UI().CloseUI(mPfbName) : showInfo(true); }, Img_next);
  showInfo(false);
}

void Page_AfterTheNewbie::showInfo(bool second) {
  // The tap handler reads this to choose between turning the page and closing.
  end = second;
  MainManager::LoadSprite().setImageSprite(*Img_icon, second ? "ui_xsbg03" : "ui_xsbg02");
  Txt_content.show(second ? "主公，您的终极目标，就是与势力成员一起不断扩大势力所拥有的城池，从而一统天下！"
                          : "剿灭世界地图上的山贼、流寇和对资源点进行争夺，可以获得装备制作材料和封地与城池建设所需的资源。");
}
