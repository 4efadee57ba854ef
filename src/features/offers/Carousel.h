#pragma once
// Cards in a ring, which come to rest on slots. Places run from 0 at the left end to 1 at the right one. Too few cards to fill
// the slots don't go round.
class Carousel {
public:
  explicit Carousel(int cards = 0) : cards_(cards) {}

  float place(int card) const;
  int middle() const { return cardAtMiddle(offset_); }    // now
  int destination() const { return cardAtMiddle(aim_); }  // once it rests

  void drag(float distance);  // stops a snap
  void release(bool toTheRight);
  void step(int cards);  // 1: the next one comes to the middle
  void advance(float seconds);

private:
  static constexpr float StartValue = 0.1f, AddValue = 0.2f, _anim_speed = 1;
  static constexpr int slots = 5;

  int cards_;
  float offset_ = 0, aim_ = 0;  // in slots, to the right

  float bounded(float offset) const;
  int cardAtMiddle(float offset) const;
};
