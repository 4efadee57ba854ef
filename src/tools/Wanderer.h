#pragma once
// A player without a plan. He prefers the controls that he has touched least, and so gets to the far ends of the game.
#include <deque>
#include <map>
#include <optional>
#include <random>
#include <string>

#include "engine/node.h"

class Wanderer {
public:
  explicit Wanderer(unsigned seed) : chance_(seed) {}

  void touch();  // the next thing

  // Why he gets no further: for two minutes he has been out of the game, or has found next to nothing to touch.
  std::optional<std::string> stuck() const;

  // A text on the screen that no player should read: a key without its text, a placeholder that wasn't filled.
  static std::optional<std::string> rawText();

private:
  std::mt19937 chance_;
  std::map<std::string, int> touched_;                 // how often, by path
  std::deque<std::pair<double, std::string>> lately_;  // when he touched what; nothing: there was nothing
  double inGame_ = 0;                                  // when he was last

  float share() { return std::uniform_real_distribution<float>()(chance_); }
  glm::vec2 anywhere();
  Node* leastTouched();
  void remember(std::string path);
};
