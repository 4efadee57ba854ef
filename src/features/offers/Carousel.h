#pragma once
// A ring of cards that snap to slots. Positions go from 0 (left end) to 1 (right end). If there are fewer cards than slots, they
// don't rotate beyond the ends.
class Carousel {
public:
  explicit Carousel(int cards = 0) : cards_(cards) {}

  float place(int card) const;
  int middle() const { return cardAtMiddle(offset_); }    // card in the middle now
  int destination() const { return cardAtMiddle(aim_); }  // card in the middle after the movement

  void drag(float distance);  // moves the cards with the finger. Ends a running movement
  void release(bool toTheRight);
  void step(int cards);  // 1 moves the next card to the middle
  void advance(float seconds);

private:
  static constexpr float StartValue = 0.1f, AddValue = 0.2f, _anim_speed = 1;
  static constexpr int slots = 5;

  int cards_;
  float offset_ = 0, aim_ = 0;  // current position of the cards and its target, in slots to the right

  float bounded(float offset) const;
  int cardAtMiddle(float offset) const;
};
