#pragma once
// Animates an image frame by frame. Nothing uses it yet.
#include <vector>

#include "engine/component.h"
#include "engine/sprite.h"

namespace ui {
class Image;
}

class UISpriteAnimation : public Behaviour {
public:
  float FPS = 5;
  std::vector<SpriteRef> SpriteFrames;
  bool Foward = true, AutoPlay = false, Loop = false;

  bool IsPlaying() const { return playing_; }
  int FrameCount() const { return int(SpriteFrames.size()); }

  void SetSprite(int frame);
  void Play() { run(true); }
  void PlayReverse() { run(false); }
  void Pause() { playing_ = false; }
  void Resume() { playing_ = true; }
  void Stop();    // returns to the first frame
  void Rewind();  // restarts at the first frame

protected:
  void onStart() override;
  void onUpdate() override;

private:
  int mCurFrame = 0;
  double mDelta = 0;
  bool playing_ = false;

  void run(bool forward);
};
