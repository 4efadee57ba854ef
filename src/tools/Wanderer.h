#pragma once
// Simulates a player who taps at random. Prefers the controls that were tapped least, to reach many parts of the game.
#include <deque>
#include <map>
#include <optional>
#include <random>
#include <string>

#include "engine/node.h"

// Returns the controls that the player can touch now, by their paths. If several controls have the same path, adds numbers.
std::map<std::string, Node*> controlsShown();

class Wanderer {
public:
  explicit Wanderer(unsigned seed) : chance_(seed) {}

  void touch();  // taps, drags or presses Back once

  // Returns a problem if the player has been out of the game for two minutes, or had almost nothing to touch in that time.
  std::optional<std::string> stuck() const;

  // Searches the screen for a text with a fault: a text key, or a placeholder such as {0}. Returns the text and its path.
  static std::optional<std::string> rawText();

private:
  std::mt19937 chance_;
  std::map<std::string, int> touched_;                 // number of touches, keyed by the control's path
  std::deque<std::pair<double, std::string>> lately_;  // recent touches: time and path; path "": no control could be touched
  double inGame_ = 0;                                  // time when the player was last in the game

  float share() { return std::uniform_real_distribution<float>()(chance_); }
  glm::vec2 anywhere();
  Node* leastTouched();
  void remember(std::string path);
};
