#include "app_fixture.h"
#include "tables_fixture.h"
#include "tools/Page_Gallery.h"

namespace {

using Gallery = WithApp;

// Opens every page of the widget gallery, with the game's real layouts and texts.
TEST_F(Gallery, EveryPageShowsWithoutAnError) {
  std::string errors;
  giveBelongings();
  MainManager::UI().OpenUI<Page_Gallery>(EUIOderType::StackUI);
  frames(3);
  auto* gallery = MainManager::UI().GetTargetUI<Page_Gallery>();
  ASSERT_TRUE(gallery);
  logs::listen([&](const logs::Entry& entry) {
    if (entry.kind >= logs::Kind::Error) errors += entry.text + '\n';
  });
  for (std::size_t i = 0; i < GalleryItem::all().size(); ++i) {
    gallery->choose(i);
    frames(3);
    EXPECT_EQ(std::exchange(errors, ""), "") << GalleryItem::all()[i].name;
  }
  logs::listen({});
}

}  // namespace
