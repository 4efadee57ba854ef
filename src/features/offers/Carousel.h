#pragma once
// Cards that move sideways in a ring and stop at fixed slots. If there are fewer cards than slots, the cards stop at the ends
// instead of moving in a ring.
class Carousel {
public:
  explicit Carousel(int cards = 0) : cards_(cards) {}

  float positionOf(int card) const;                       // 0: left end, 1: right end; cards at 1 or beyond are hidden
  int middle() const { return cardAtMiddle(offset_); }    // index of the card in the middle
  int destination() const { return cardAtMiddle(aim_); }  // index of the card that will be in the middle after the movement

  void drag(float distance);  // moves the cards with the finger; `distance` is a fraction of the carousel's width
  void release(bool toTheRight);
  void step(int cards);  // 1: moves the next card to the middle; -1: the previous card
  void advance(float seconds);

private:
  static constexpr float StartValue = 0.1f, AddValue = 0.2f, _anim_speed = 1;
  static constexpr int slots = 5;

  int cards_;
  float offset_ = 0, aim_ = 0;  // how many slots the cards have moved to the right: now, and at the end of the movement

  float bounded(float offset) const;
  int cardAtMiddle(float offset) const;
};
