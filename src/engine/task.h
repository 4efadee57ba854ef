#pragma once
// Waiting, written as a coroutine that ends with its owner:
//
//   Task<> Page_Mail::load() {
//     const auto answer = co_await http.get(url);
//     co_await seconds(0.5);
//     show(answer);
//   }
//
// The owner is the object whose member it is (it has a scope()), or a Scope given as the first argument. The first step
// runs inside the call. When the owner ends, the coroutine ends where it waits, and what it holds is released.
// Never make one of a lambda with captures: they are gone at its first wait.
#include <coroutine>
#include <exception>
#include <functional>
#include <memory>
#include <optional>
#include <stdexcept>
#include <utility>

#include "engine/scope.h"

// Thrown into a task whose answer can't come any more. Nobody needs to catch it.
struct TaskEnded : std::runtime_error {
  TaskEnded() : std::runtime_error("what was waited for ended without an answer") {}
};

namespace detail {

class TaskState : public std::enable_shared_from_this<TaskState> {
public:
  void begin(Scope& owner, std::coroutine_handle<> frame);
  void resume();
  void end();  // by its owner, or by whoever started it

  // The coroutine stands still from here on. False: its owner has ended, its frame is gone, nothing will resume it.
  bool suspend();
  void finish(std::exception_ptr error);  // its frame is gone; whoever waits goes on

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
void resumeAtFixedStep(std::shared_ptr<TaskState> task);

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
      frame.destroy();  // its locals go before the waiter goes on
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
  static Task ended() {  // with nothing to wait for
    auto state = std::make_shared<detail::TaskResult<T>>();
    if constexpr (!std::is_void_v<T>) state->value.emplace();
    return Task(std::move(state));
  }

  // It goes on when nobody keeps this object; it ends here, with its owner, or when it is done.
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
inline auto fixedStep() {
  return detail::Wait<[](auto task) { detail::resumeAtFixedStep(task); }>();
}

struct seconds {  // of scaled game time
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

// An answer that a callback brings: keep the Answer in the callback, hand `later()` to whoever waits. It may be given
// before or after somebody waits. When the last Answer goes without one, the wait ends with TaskEnded.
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

  // On the main thread; the first answer holds.
  void operator()(T value) const {
    const auto state = giver_->state;
    if (state->value) return;
    state->value = std::move(value);
    state->wake();
  }

private:
  std::shared_ptr<Giver> giver_ = std::make_shared<Giver>();
};

// Of an operation that tells its end by a callback:
//   co_await endOf([&](auto then) { resources.load(then); });
template <class Begin>
auto endOf(Begin begin) {
  const Answer<bool> answer;
  begin([answer] { answer(true); });
  return answer.later();
}
