/*
 * Moves the cards by changing one offset, measured in slots. Dragging moves offset_ and aim_
 * together; release() and step() set only aim_, and advance() then brings offset_ to it.
 */
#include "features/offers/Carousel.h"

#include <algorithm>
#include <cmath>

// With 5 cards the ring is 1 long. Card 0 at offset -1 would be at -0.1 and comes back in at 0.9.
float Carousel::positionOf(int card) const {
  const float ring = float(std::max(cards_, slots)) * AddValue;
  const float unwound = StartValue + (float(card) + offset_) * AddValue;
  return unwound - std::floor(unwound / ring) * ring;
}

// With 3 cards the offset stays between 0 and 2, so no card leaves the 5 slots.
float Carousel::bounded(float offset) const { return cards_ >= slots ? offset : std::clamp(offset, 0.f, float(slots - cards_)); }

int Carousel::cardAtMiddle(float offset) const {
  if (cards_ == 0) return -1;
  // Slot 2 is the middle. With 5 cards, offset 3 gives -1, which wraps to card 4.
  const int card = slots / 2 - int(std::lround(offset));
  return cards_ >= slots ? (card % cards_ + cards_) % cards_ : std::clamp(card, 0, cards_ - 1);
}

void Carousel::drag(float distance) { aim_ = offset_ = bounded(offset_ + distance / AddValue); }
void Carousel::release(bool toTheRight) { aim_ = toTheRight ? std::ceil(offset_) : std::floor(offset_); }
// Counts from aim_, so quick steps add up during a movement.
void Carousel::step(int cards) { aim_ = bounded(std::round(aim_) - float(cards)); }

void Carousel::advance(float seconds) {
  const float most = seconds * _anim_speed / AddValue;
  // Moves at most 5 slots per second and stops exactly at aim_.
  offset_ = std::clamp(aim_, offset_ - most, offset_ + most);
}
