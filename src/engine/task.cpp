#include "engine/task.h"

#include "engine/engine.h"
#include "engine/log.h"

namespace detail {

void TaskState::begin(Scope& owner, std::coroutine_handle<> frame) {
  frame_ = frame;
  const std::weak_ptr<TaskState> self = weak_from_this();
  owner.hold(self, [self] {
    if (const auto task = self.lock()) task->end();
  });
}

void TaskState::resume() {
  if (!frame_ || running_) return;
  const auto self = shared_from_this();
  running_ = true;
  frame_.resume();
}

bool TaskState::suspend() {
  running_ = false;
  if (ended_) drop();
  return !ended_;
}

void TaskState::end() {
  if (!frame_) return;
  ended_ = true;
  if (!running_) drop();  // a coroutine that is running is destroyed at its next wait
}

// Destroys the coroutine. A task that awaits it is resumed in the next frame, not at once, because the owner of that task is
// often being destroyed at this moment.
void TaskState::drop() {
  const auto self = shared_from_this();
  std::exchange(frame_, nullptr).destroy();
  if (waiter) resumeNextFrame(std::exchange(waiter, nullptr));
}

void TaskState::finish(std::exception_ptr error) {
  frame_ = nullptr;
  error_ = error;
  if (const auto waiting = std::exchange(waiter, nullptr)) return waiting->resume();
  if (!error) return;
  try {
    std::rethrow_exception(error);
  } catch (const TaskEnded&) {
  } catch (const std::exception& unheard) {
    logs::write(logs::Kind::Exception, std::string("a coroutine failed: ") + unheard.what());
  }
}

void TaskState::rethrow() const {
  if (error_) std::rethrow_exception(error_);
  if (ended_) throw TaskEnded();
}

void resumeNextFrame(std::shared_ptr<TaskState> task, double seconds) {
  engine().scheduler.after(seconds, [task = std::move(task)] { task->resume(); });
}

void resumeAtFrameEnd(std::shared_ptr<TaskState> task) {
  engine().atFrameEnd([task = std::move(task)] { task->resume(); });
}

}  // namespace detail
