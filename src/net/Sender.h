#pragma once
// A function object that sends a request. Its arguments are the fields of the message, in the same order:
//
//   inline const Sender<C2G_Recruit_Start> SendRecruitStart{"SendRecruitStart"};
//   SendRecruitStart(place, count);
//
// Scripts can call and replace it as GameMsgHandler.SendRecruitStart. A second argument in the braces can name a function that
// runs before each request. If a request needs more logic, write a function instead.
#include <string>

#include "engine/fields.h"
#include "engine/script/operation.h"
#include "net/send.h"

namespace detail {
struct TypesOf {
  template <class... Field>
  auto operator()(Field&...) const -> void (*)(Field...);
};
}  // namespace detail

template <class Message, class Fields = decltype(fields::with(std::declval<Message&>(), detail::TypesOf{}))>
class Sender;

template <class Message, class... Field>
class Sender<Message, void (*)(Field...)> {
public:
  explicit Sender(const std::string& name, void (*before)() = nullptr) : name_("GameMsgHandler." + name), before_(before) {
    Message message;
    fields::eachNamed(message, [this](std::string_view field, auto&) {
      declared_.append(declared_.empty() ? "" : ", ").append(field).append(" = {}");
    });
    hook_.declared = declared_.c_str();
    script::add(hook_);
  }

  void operator()(const Field&... values) const {
    void* const arguments[]{const_cast<Field*>(&values)..., nullptr};
    if (hook_.replaced()) return void(script::run(hook_, arguments, nullptr));
    if (before_) before_();
    send(Message{values...});
  }
  // The last arguments can be left out, also in scripts. Their fields then keep the initial values. An integer field also accepts
  // an enumerator.
  template <class... Given>
    requires(sizeof...(Given) <= sizeof...(Field))
  void operator()(const Given&... values) const {
    Message message;
    [&]<std::size_t... I>(std::index_sequence<I...>) {
      (set(fields::get<I>(message), values), ...);
    }(std::index_sequence_for<Given...>{});
    fields::with(message, [this](auto&... field) { (*this)(field...); });
  }

private:
  struct Hook : script::Operation {
    const Sender* sender;
  };
  std::string name_, declared_;
  void (*before_)();
  mutable Hook hook_{{.name = name_.c_str(),
                      .parameters = script::Signature<void, const Field&...>::parameters,
                      .call =
                          [](const script::Operation& self, void* const* given) {
                            Message message;
                            fields::each(message, [&]<class T>(T& field) {
                              if (const void* const value = *given++) field = *static_cast<const T*>(value);
                            });
                            const auto& sender = *static_cast<const Hook&>(self).sender;
                            fields::with(message, [&](auto&... field) { sender(field...); });
                            return script::Value();
                          }},
                     this};

  template <class To, class From>
  static void set(To& field, const From& value) {
    if constexpr (std::is_enum_v<From> && std::integral<To>) field = To(value);
    else field = value;
  }
};
