#pragma once
// A coroutine that can wait. It is destroyed together with its owner:
//
//   Task<> Page_Mail::load() {
//     const auto answer = co_await http().get(url);
//     co_await seconds(0.5);
//     show(answer);
//   }
//
// The owner is the object whose member function is called. For other functions, it is the first argument, usually a Scope. A call
// runs the coroutine up to its first wait. Don't use a lambda with captures as a coroutine, because the captures may be destroyed
// while the coroutine waits.
#include <coroutine>
#include <exception>
#include <functional>
#include <memory>
#include <optional>
#include <stdexcept>
#include <utility>

#include "engine/scope.h"

// Thrown in a task if the awaited operation has ended without a result. The exception needn't be caught, because it only ends the
// task.
struct TaskEnded : std::runtime_error {
  TaskEnded() : std::runtime_error("the awaited operation ended without a result") {}
};

namespace detail {

class TaskState : public std::enable_shared_from_this<TaskState> {
public:
  void begin(Scope& owner, std::coroutine_handle<> frame);
  void resume();
  void end();  // called when the owner ends, and by Task::stop()

  // Called when the coroutine begins to wait. Returns false if end() was called before: the coroutine is then destroyed and must
  // not be resumed.
  bool suspend();
  void finish(std::exception_ptr error);  // called when the coroutine has returned or thrown; resumes the task that awaits it

  bool over() const { return !frame_; }
  std::shared_ptr<TaskState> waiter;

protected:
  void rethrow() const;

private:
  std::coroutine_handle<> frame_;
  bool running_ = true, ended_ = false;
  std::exception_ptr error_;

  void drop();
};

template <class T>
struct TaskResult : TaskState {
  std::optional<T> value;
  T take() {
    rethrow();
    return std::move(*value);
  }
};
template <>
struct TaskResult<void> : TaskState {
  void take() const { rethrow(); }
};

inline Scope& scopeOf(Scope& scope) { return scope; }
template <class Owner>
Scope& scopeOf(Owner& owner) {
  return owner.scope();
}

void resumeNextFrame(std::shared_ptr<TaskState> task, double seconds = 0);
void resumeAtFrameEnd(std::shared_ptr<TaskState> task);

}  // namespace detail

template <class T = void>
class Task;

namespace detail {

template <class T>
struct TaskPromiseBase {
  std::shared_ptr<TaskResult<T>> state = std::make_shared<TaskResult<T>>();
  std::exception_ptr error;

  Task<T> get_return_object() { return Task<T>(state); }
  std::suspend_never initial_suspend() noexcept { return {}; }

  struct Last {
    bool await_ready() noexcept { return false; }
    template <class Promise>
    void await_suspend(std::coroutine_handle<Promise> frame) noexcept {
      const auto state = frame.promise().state;
      const auto error = frame.promise().error;
      frame.destroy();  // destroys the coroutine's variables before the waiting task continues
      state->finish(error);
    }
    void await_resume() noexcept {}
  };
  Last final_suspend() noexcept { return {}; }
  void unhandled_exception() { error = std::current_exception(); }
};

template <class T>
struct TaskPromise : TaskPromiseBase<T> {
  template <class Owner, class... Args>
  explicit TaskPromise(Owner& owner, Args&...) {
    this->state->begin(scopeOf(owner), std::coroutine_handle<TaskPromise>::from_promise(*this));
  }
  void return_value(T value) { this->state->value = std::move(value); }
};

template <>
struct TaskPromise<void> : TaskPromiseBase<void> {
  template <class Owner, class... Args>
  explicit TaskPromise(Owner& owner, Args&...) {
    state->begin(scopeOf(owner), std::coroutine_handle<TaskPromise>::from_promise(*this));
  }
  void return_void() {}
};

template <auto Arrange>
struct Wait {
  bool await_ready() const { return false; }
  template <class Promise>
  void await_suspend(std::coroutine_handle<Promise> frame) const {
    const auto state = frame.promise().state;
    if (state->suspend()) Arrange(state);
  }
  void await_resume() const {}
};

}  // namespace detail

template <class T>
class Task {
public:
  using promise_type = detail::TaskPromise<T>;

  explicit Task(std::shared_ptr<detail::TaskResult<T>> state) : state_(std::move(state)) {}
  static Task ended() {  // a task that is already done
    auto state = std::make_shared<detail::TaskResult<T>>();
    if constexpr (!std::is_void_v<T>) state->value.emplace();
    return Task(std::move(state));
  }

  // Ends the coroutine. Destroying the Task object doesn't end it.
  void stop() const { state_->end(); }
  bool done() const { return state_->over(); }

  bool await_ready() const { return done(); }
  template <class Promise>
  void await_suspend(std::coroutine_handle<Promise> frame) const {
    const auto waiter = frame.promise().state;
    if (waiter->suspend()) state_->waiter = waiter;
  }
  T await_resume() const { return state_->take(); }

private:
  std::shared_ptr<detail::TaskResult<T>> state_;
};

inline auto nextFrame() {
  return detail::Wait<[](auto task) { detail::resumeNextFrame(task); }>();
}
inline auto frameEnd() {
  return detail::Wait<[](auto task) { detail::resumeAtFrameEnd(task); }>();
}

// co_await seconds(0.5) waits for half a second of game time, which passes faster or slower if engine().timeScale isn't 1.
struct seconds {
  double length;
  explicit seconds(double length) : length(length) {}

  bool await_ready() const { return false; }
  template <class Promise>
  void await_suspend(std::coroutine_handle<Promise> frame) const {
    const auto state = frame.promise().state;
    const auto time = length;
    if (state->suspend()) detail::resumeNextFrame(state, time);
  }
  void await_resume() const {}
};

// A callback that a coroutine can wait for: pass a copy of the Answer as the callback, then co_await `later()`. This returns the
// value that the callback was called with, or throws TaskEnded if the Answer and all its copies are destroyed without a call.
template <class T>
class Answer {
  struct State {
    std::optional<T> value;
    std::shared_ptr<detail::TaskState> waiter;
    bool hopeless = false;
    void wake() {
      if (const auto waiting = std::exchange(waiter, nullptr)) waiting->resume();
    }
  };
  struct Giver {
    std::shared_ptr<State> state = std::make_shared<State>();
    ~Giver() {
      state->hopeless = true;
      if (state->waiter) detail::resumeNextFrame(std::exchange(state->waiter, nullptr));
    }
  };

public:
  class Later {
  public:
    explicit Later(std::shared_ptr<State> state) : state_(std::move(state)) {}
    bool await_ready() const { return state_->value || state_->hopeless; }
    template <class Promise>
    void await_suspend(std::coroutine_handle<Promise> frame) const {
      const auto waiter = frame.promise().state;
      if (waiter->suspend()) state_->waiter = waiter;
    }
    T await_resume() const {
      if (!state_->value) throw TaskEnded();
      return std::move(*state_->value);
    }

  private:
    std::shared_ptr<State> state_;
  };

  Later later() const { return Later(giver_->state); }

  // Sets the result and continues the waiting coroutine. Must be called on the main thread. Only the first call counts.
  void operator()(T value) const {
    const auto state = giver_->state;
    if (state->value) return;
    state->value = std::move(value);
    state->wake();
  }

private:
  std::shared_ptr<Giver> giver_ = std::make_shared<Giver>();
};

// Waits for an operation that calls a callback at its end:
//   co_await endOf([&](auto then) { resources.load(then); });
template <class Begin>
auto endOf(Begin begin) {
  const Answer<bool> answer;
  begin([answer] { answer(true); });
  return answer.later();
}
