#pragma once
// Places the children of its object in a row, a column or a grid. Hidden children are left out.
#include <vector>

#include "engine/ui/align.h"
#include "engine/ui/arranger.h"

namespace ui {

class Layout : public Arranger {
public:
  enum class Kind { Row, Column, Grid };
  struct Padding {
    float left = 0, right = 0, top = 0, bottom = 0;
    bool operator==(const Padding&) const = default;
  };
  struct Settings {
    Kind kind = Kind::Column;
    glm::vec2 spacing{0};
    Padding padding;
    Align align = Align::TopLeft;
    glm::vec2 cell{100, 100};   // size of a grid's cells
    int constraint = 0;         // number of columns in a grid, or of rows if columnsFirst is true; 0: as many as fit
    bool columnsFirst = false;  // fills a grid column by column
    bool stretch = false;       // gives children the whole height of a row, or the whole width of a column
    // Give the object the size of its content. But a centred or right-aligned row is at least as wide as its scroll view.
    bool fitWidth = false, fitHeight = false;
    bool operator==(const Settings&) const = default;
  };

  const Settings& settings() const { return settings_; }
  void set(const Settings& settings);
  template <class Change>
  void change(Change change) {  // example: layout.change([](auto& settings) { settings.spacing.x = 8; })
    Settings settings = settings_;
    change(settings);
    set(settings);
  }

  void arrange() override;

protected:
  void copyFrom(const Component& other) override;

private:
  struct Child {
    Node* node;
    glm::vec2 size;
    float grow;
  };

  Settings settings_;

  std::vector<Child> shownChildren() const;
  void fit(glm::vec2 content);
  void arrangeLine(int axis);
  void arrangeGrid();
  void place(Node& child, glm::vec2 topLeft, glm::vec2 size) const;
};

}  // namespace ui
