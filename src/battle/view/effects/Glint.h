#pragma once
// Base class for behaviours that animate effects. The XML file of a model adds such a behaviour to a node and sets its fields:
//
//   <box size="1"> <GlintRotate rotateSpeed="0 90 0"/> </box>
#include "battle/view/Curve.h"
#include "engine/engine.h"
#include "engine/world/authored_fields.h"

template <class Settings>
class Glint : public WithFields<Settings> {
protected:
  static float clock() { return float(engine().time()); }
  static float frameTime() { return float(engine().deltaTime()); }
};

// Reads a curve from text. Each key consists of a time and a value, so "0 0  0.2 1  1 0" has three keys.
inline void readAuthored(std::string_view text, Curve& curve) {
  const auto numbers = markup::numbers(text);
  if (numbers.size() % 2) throw markup::Unusable("a time and a value are needed for each key");
  curve = {};
  for (std::size_t i = 0; i < numbers.size(); i += 2) curve.keys.push_back({numbers[i], numbers[i + 1]});
}
