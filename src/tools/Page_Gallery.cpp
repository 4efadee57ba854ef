/*
 * Opens a screen that lists gallery items by name and builds the chosen item's samples on a page
 * of its own. Start loads the asset bundles, then the configuration, and only then opens the named
 * screen. Each click on a row runs choose again, which refreshes the rows and replaces the page.
 */
#include "tools/Page_Gallery.h"

#include "data/UserDataManagerServer.h"
#include "resources/AssetBundleManager.h"
#include "resources/LoadSpriteManager.h"

static const Screen<Page_Gallery> screen;

void Page_Gallery::Start(const char* tool) {
  UserDataManagerServer::SetUserInfoMisc({.DictFlagClient = {{1, -1}}});  // marks the guide for new players as finished
  MainManager::ABSystem().Init(
      [tool] { MainManager::LoadSprite().LoadConfig([tool] { MainManager::UI().OpenUI(tool, EUIOderType::StackUI); }); });
}

void Page_Gallery::OnLoadedUIObj() {
  setOnClick(closer(), Btn_close);
  if (!GalleryItem::all().empty()) choose(0);
}

void Page_Gallery::choose(std::size_t index) {
  const auto& items = GalleryItem::all();
  const bool first = !names_;
  names_.show(
      int(items.size()),
      [this, index, &items](SolGalleryName& row, int entry) {
        row.index = std::size_t(entry);
        row.Txt_name.show(std::string(items[row.index].name));
        row.Img_chosen.setActive(row.index == index);
        setOnClick([this, &row] { choose(row.index); }, row.Btn_name);
      },
      first);

  // The old page goes first, so that samples of two items never share Tran_page. On the first call
  // there is none.
  if (page_) page_->node().destroy();
  Txt_title.show(std::string(items[index].name));
  page_ = MainManager::UI().createUI<GalleryPage>(*this, *Tran_page);
  page_->node().setRect(Rect::fill());
  guarded(items[index].name, [&] { items[index].show(*page_); });
}
