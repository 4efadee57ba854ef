/*
 * Tests long scrolling lists: 10,000 numbered rows, once as a grid with three columns and once as
 * a horizontal line. Each sample creates its own Com_Numbers and shows one of its two lists.
 */
#include "tools/GalleryPage.h"
#include "ui/ScrollList.h"

namespace {

class SolNumber : public UIBase {
public:
  Image Img_back{this, "Img_back"};
  Text Txt_number{this, "Img_back/Txt_number"};

private:
  void OnLoadedUIObj() override { Img_back->setSprite("ui/frame"); }
};

class Com_Numbers : public UIBase {
public:
  Tran Tran_list{this, "Tran_list"};
  RowTemplate<SolNumber> Sol_number{this, "Sol_number"};
  // Both lists use the same container and row template, which must be declared before them,
  // because the initialisers take them. So an instance should show just one of the two.
  ScrollList<SolNumber> columns{*this, Tran_list, Sol_number, {.cellsize = glm::vec2(104), .ConstraintCount = 3}};
  ScrollList<SolNumber> line{
      *this, Tran_list, Sol_number, {.scrolltype = Com_ScrollComponent::ScrollType::horizontal, .cellsize = glm::vec2(104)}};

  void show(ScrollList<SolNumber>& list) {
    node().setRect(Rect::fill());
    Tran_list->setRect(Rect::fill());
    list.show(10'000, [](SolNumber& row, int index) { row.Txt_number.show(index); });
  }
};

const GalleryItem lists{"Com_ScrollComponent", [](GalleryPage& page) {
                          auto& columns = page.show<Com_Numbers>("10,000 entries, three in a line", {320, 540});
                          columns.show(columns.columns);
                          auto& line = page.show<Com_Numbers>("sideways", {560, 104});
                          line.show(line.line);
                        }};

}  // namespace
