#pragma once
// Shows the shared widgets with sample data. Open it with ./run --gallery.
#include "layouts/Page_Gallery.h"
#include "tools/GalleryPage.h"
#include "ui/ScrollList.h"

class SolGalleryName : public layout::SolGalleryName<> {
public:
  std::size_t index = 0;
};

class Page_Gallery : public layout::Page_Gallery<> {
public:
  static void Start(const char* tool = "Page_Gallery");  // opens a developer tool instead of the game
  void choose(std::size_t index);

private:
  ScrollList<SolGalleryName> names_{*this, Tran_names, Sol_name};
  Ref<GalleryPage> page_;

  void OnLoadedUIObj() override;
};
