#pragma once
// Shows a text, wrapped to the width of its object. Parts can have a colour of their own:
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
  // Tags are text, too, and lines for which there is no room don't show: players write such texts.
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
  void setWrap(bool wrap) { changeContent(wrap_, wrap); }           // off: one line for each line of the text
  void setShrink(int minimum) { changeContent(shrink_, minimum); }  // too long a text gets smaller, down to this size; 0: never

  // --- as laid out now, in points
  float preferredWidth() const;   // of the longest line, if none is wrapped
  float preferredHeight() const;  // at the present width
  glm::vec2 preferredSize() const override { return {preferredWidth(), preferredHeight()}; }

  int characterCount() const { return int(letters_.size()); }  // without tags
  struct Line {
    int first;  // character
    float width, height;
  };
  std::vector<Line> lines() const;
  // Where each character starts, at the top of its line, from the object's pivot; and one more: the end of the last.
  std::vector<glm::vec2> cursors() const;

  bool spills() const override;
  void draw(const Brush& brush) override;

protected:
  void contentChanged() override;
  void copyFrom(const Component& other) override;

private:
  // What was laid out holds until the text, its style or the object's size changes.
  struct Placed {
    TextStyle style;
    TextLines lines;
    glm::vec2 size{-1};
    std::size_t shown = 0;  // lines
    float height = 0;       // of those
  };
  struct Drawn {  // the letters as drawn last, in pixels from the text's corner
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
  glm::vec2 lineStart(const Placed& placed, std::size_t line) const;  // top left, from the object's lower left corner
  void prepare(float scale);
  void drawParts(const Brush& brush, const std::vector<Drawn::Part>& parts, glm::vec2 corner, const Outline* outline);
};

}  // namespace ui
