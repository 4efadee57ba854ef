#pragma once
// Shows a text, by default wrapped to the width of its object. Parts can have a colour of their own:
// "<color=#RRGGBB>red</color>", also with an opacity, "<color=#RRGGBBAA>".
#include <optional>
#include <string>
#include <vector>

#include "engine/ui/align.h"
#include "engine/ui/graphic.h"
#include "engine/ui/text_layout.h"

struct Glyph;

namespace ui {

class Text : public Graphic {
public:
  struct Outline {
    Color color = Color::black;
    float width = 1;  // points
    bool operator==(const Outline&) const = default;
  };
  struct Gradient {  // multiplies the text's colour
    Color top, bottom;
    bool operator==(const Gradient&) const = default;
  };

  Text() { setHit(false); }

  const std::string& text() const { return text_; }
  void setText(std::string text) { setLetters(std::move(text), true); }
  // Sets a text that a player has written. Tags in it are shown as text. If the text wraps, lines that don't fit are hidden.
  void setPlain(std::string text) { setLetters(std::move(text), false); }

  int fontSize() const { return style_.size; }
  void setFontSize(int points) { changeStyle(&TextStyle::size, points); }
  bool bold() const { return style_.bold; }
  void setBold(bool bold) { changeStyle(&TextStyle::bold, bold); }
  float lineSpacing() const { return style_.lineSpacing; }
  void setLineSpacing(float factor) { changeStyle(&TextStyle::lineSpacing, factor); }
  float letterSpacing() const { return style_.letterSpacing; }
  void setLetterSpacing(float points) { changeStyle(&TextStyle::letterSpacing, points); }
  Align alignment() const { return align_; }
  void setAlignment(Align align) { changeContent(align_, align); }
  const std::optional<Outline>& outline() const { return outline_; }
  void setOutline(std::optional<Outline> outline) { changeContent(outline_, outline); }
  const std::optional<Gradient>& gradient() const { return gradient_; }
  void setGradient(std::optional<Gradient> gradient) { change(gradient_, gradient); }
  bool wraps() const { return wrap_; }
  void setWrap(bool wrap) { changeContent(wrap_, wrap); }  // false: lines end only where the text has a line break
  // If the text doesn't fit, its font shrinks, but not below this size. 0: the font doesn't shrink.
  void setShrink(int minimum) { changeContent(shrink_, minimum); }

  // --- the current layout, in points
  float preferredWidth() const;   // width of the longest line, without wrapping
  float preferredHeight() const;  // height at the current width
  glm::vec2 preferredSize() const override { return {preferredWidth(), preferredHeight()}; }

  int characterCount() const { return int(letters_.size()); }  // without tags
  struct Line {
    int first;  // index of the line's first character
    float width, height;
  };
  std::vector<Line> lines() const;
  // Returns the top left of each character, relative to the object's pivot. The last element is the end of the text.
  std::vector<glm::vec2> cursors() const;

  bool overflows() const override;
  void draw(const Brush& brush) override;

protected:
  void contentChanged() override;
  void copyFrom(const Component& other) override;

private:
  // The layout, which is valid until the text, its style or the object's size changes.
  struct Placed {
    TextStyle style;
    TextLines lines;
    glm::vec2 size{-1};
    std::size_t shown = 0;  // number of visible lines
    float height = 0;       // height of the visible lines
  };
  struct Drawn {  // images of the letters; `at` is in pixels from the object's lower left corner
    struct Part {
      const Glyph* glyph;
      glm::vec2 at;
      int letter;
    };
    float scale = 0, zoom = 1;
    std::vector<Part> outlines, letters;
  };

  std::string text_;
  std::vector<Letter> letters_;
  TextStyle style_;
  Align align_ = Align::TopLeft;
  std::optional<Outline> outline_;
  std::optional<Gradient> gradient_;
  bool tags_ = true, wrap_ = true;
  int shrink_ = 0;
  mutable Placed placed_;
  mutable std::optional<float> width_;
  mutable Drawn drawn_;

  void setLetters(std::string text, bool tags);
  template <class T>
  void changeStyle(T TextStyle::* field, T value) {
    changeContent(style_.*field, value);
  }
  const Placed& placed() const;
  glm::vec2 lineStart(const Placed& placed, std::size_t line) const;  // a line's top left, relative to the object's lower left
  void prepare(float scale);
  void drawParts(const Brush& brush, const std::vector<Drawn::Part>& parts, glm::vec2 corner, const Outline* outline);
};

}  // namespace ui
