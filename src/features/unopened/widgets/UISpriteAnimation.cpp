/*
 * Counts the time between updates and moves one frame in the chosen direction once more than 1 /
 * FPS seconds have passed. The play controls only set flags and the frame number, which the next
 * update acts on; Stop also shows frame 0 at once.
 */
#include "features/unopened/widgets/UISpriteAnimation.h"

#include <algorithm>

#include "engine/engine.h"
#include "engine/node.h"
#include "engine/ui/image.h"

void UISpriteAnimation::onStart() {
  if (AutoPlay) Play();
}

void UISpriteAnimation::SetSprite(int frame) {
  auto& image = node().getOrAdd<ui::Image>();
  image.setSprite(SpriteFrames.at(std::size_t(frame)));
  image.setNativeSize();
}

void UISpriteAnimation::run(bool forward) {
  Foward = forward;
  playing_ = true;
}

void UISpriteAnimation::Stop() {
  mCurFrame = 0;
  playing_ = false;
  if (FrameCount() > 0) SetSprite(0);
}

void UISpriteAnimation::Rewind() {
  Stop();
  Play();
}

void UISpriteAnimation::onUpdate() {
  if (!playing_ || SpriteFrames.empty()) return;
  mDelta += engine().deltaTime();
  if (mDelta <= 1 / FPS) return;
  // Drops the surplus: at 5 FPS, an update of 0.5 s still moves one frame.
  mDelta = 0;
  const int last = FrameCount() - 1;
  const int next = mCurFrame + (Foward ? 1 : -1);
  if (next >= 0 && next <= last) {
    mCurFrame = next;
  } else if (Loop) {
    mCurFrame = Foward ? 0 : last;
  } else {
    playing_ = false;  // the current image stays visible
    mCurFrame = std::clamp(next, 0, last);
  }
  SetSprite(mCurFrame);
}
