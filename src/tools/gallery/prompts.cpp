/*
 * Gallery samples of pop-ups and short messages, each opened by its own button with fixed texts.
 */
#include "app/prompt.h"
#include "tools/GalleryPage.h"

static const GalleryItem prompts{
    "Page_popUp", [](GalleryPage& page) {
      using enum ePopUpType;
      page.button("OK", [] { MainManager::UI().ShowPopUp("征兵需要消耗粮食一万石，是否继续？"); });
      page.button("OK, cancel", [] { MainManager::UI().ShowPopUp("征兵需要消耗粮食一万石，是否继续？", TypeOKCancel); });
      page.button("with a link", [] {
        // Following the link runs this, which shows a short message instead of opening a real
        // screen.
        const auto go = [] { prompt("升级仓库"); };
        MainManager::UI().ShowPopUp("仓库已满，无法领取。", TypeOKCancel, {}, {}, go, "升级仓库");
      });
      page.button("purchase", [] {
        MainManager::UI().ShowPopUpShop({.Text = "花费100元宝购买体力？", .TextTitle = "购买体力", .PopType = TypeOKCancel});
      });
      page.button("short message", [] { prompt("元宝不足"); });
    }};
