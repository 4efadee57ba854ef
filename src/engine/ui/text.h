#pragma once
// Shows a text, wrapped to the width of its object. Parts can have a colour of their own:
// "<color=#RRGGBB>red</color>", also with an opacity, "<color=#RRGGBBAA>".
#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "engine/ui/graphic.h"

namespace ui {

enum class Align { TopLeft, Top, TopRight, Left, Center, Right, BottomLeft, Bottom, BottomRight };

class Text : public Graphic {
public:
  struct Outline {
    Color color = Color::black;
    float width = 1;  // points
    bool operator==(const Outline&) const = default;
  };
  struct Gradient {
    Color top, bottom;
    bool operator==(const Gradient&) const = default;
  };

  const std::string& text() const { return text_; }
  void setText(std::string text);

  int fontSize() const { return style_.size; }
  void setFontSize(int points);
  bool bold() const { return style_.bold; }
  void setBold(bool bold);
  float lineSpacing() const { return style_.lineSpacing; }
  void setLineSpacing(float factor);
  float letterSpacing() const { return style_.letterSpacing; }
  void setLetterSpacing(float points);
  Align alignment() const { return align_; }
  void setAlignment(Align align);
  const std::optional<Outline>& outline() const { return outline_; }
  void setOutline(std::optional<Outline> outline);
  const std::optional<Gradient>& gradient() const { return gradient_; }
  void setGradient(std::optional<Gradient> gradient);
  void setWrap(bool wrap);      // off: one line for each line of the text
  void setShrink(int minimum);  // too large a text gets smaller, down to this size; 0: it keeps its size

  // --- as laid out now; in points
  float preferredWidth() const;   // of the longest line, unwrapped
  float preferredHeight() const;  // at the present width
  struct Line {
    int first;  // character, without tags
    float top, height;
  };
  const std::vector<Line>& lines() const;
  // Where each character starts, from the object's pivot, at the top of its line; and one more, past the last.
  const std::vector<glm::vec2>& cursors() const;
  int characterCount() const;

  glm::vec2 preferredSize() const override { return {preferredWidth(), preferredHeight()}; }
  void draw(Brush& brush) override;

protected:
  void copyFrom(const Component& other) override;

private:
  struct Style {
    int size = 24;
    bool bold = false;
    float lineSpacing = 1, letterSpacing = 0;
    bool operator==(const Style&) const = default;
  };

  std::string text_;
  Style style_;
  Align align_ = Align::TopLeft;
  std::optional<Outline> outline_;
  std::optional<Gradient> gradient_;
  bool wrap_ = true;
  int shrink_ = 0;
};

}  // namespace ui
