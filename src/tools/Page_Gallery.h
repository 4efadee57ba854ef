#pragma once
// Every shared widget with sample data, for whoever builds screens: ./run --gallery
#include "tools/GalleryPage.h"
#include "ui/ScrollList.h"

class SolGalleryName : public UIBase {
public:
  Button Btn_name{this, "Btn_name"};
  Text Txt_name{this, "Btn_name/Txt_name"};
  Image Img_chosen{this, "Btn_name/Img_chosen"};
  std::size_t index = 0;
};

class Page_Gallery : public UIBase {
public:
  static void Start(const char* tool = "Page_Gallery");  // in place of the game
  void choose(std::size_t index);

private:
  Tran Tran_names{this, "Tran_names"};
  Tran Tran_page{this, "Tran_page"};
  Text Txt_title{this, "Txt_title"};
  Button Btn_close{this, "Btn_close"};
  RowTemplate<SolGalleryName> Sol_name{this, "Sol_name"};
  ScrollList<SolGalleryName> names_{*this, Tran_names, Sol_name};
  Ref<GalleryPage> page_;

  void OnLoadedUIObj() override;
};
