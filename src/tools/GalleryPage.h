#pragma once
// A page of the widget gallery (./run --gallery). It shows samples of widgets, each with a caption:
//
//   static const GalleryItem item{"Com_Time", [](GalleryPage& page) {
//     page.show<Com_Time>("one hour", {200, 40}).SetData(3600);
//     page.button("a prompt", [] { MainManager::UI().ShowPopUp("..."); });
//   }};
//
// To add a page, put such an item into a file of src/tools/gallery.
#include <functional>
#include <string_view>
#include <vector>

#include "ui/UIBase.h"
#include "ui/UIManager.h"

class GalleryPage : public UIBase {
public:
  Node& place(std::string_view caption, glm::vec2 size);  // adds a caption and an empty node for a sample
  template <class Widget>
  Widget& show(std::string_view caption, glm::vec2 size) {
    return MainManager::UI().createUI<Widget>(*this, place(caption, size));
  }
  void button(std::string_view caption, std::function<void()> action);  // adds a button that opens a sample, such as a prompt

private:
  glm::vec2 next_{0};  // upper left corner of the next sample's caption
  float lineHeight_ = 0;
};

template <class Table>
int firstId(const Table& table) {
  return table.size() == 0 ? 0 : table.begin()->Id;
}

struct GalleryItem {
  using Show = void (*)(GalleryPage& page);
  std::string_view name;
  Show show;

  GalleryItem(std::string_view name, Show show);
  static const std::vector<GalleryItem>& all();  // sorted by name
};
