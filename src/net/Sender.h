#pragma once
// A request that carries what its sender is given, and nothing else. One line in the module's header makes the sender:
//
//   inline const Sender<C2G_Recruit_Start> SendRecruitStart{"SendRecruitStart"};
//
// It is called with the request's fields in the order of the wire, SendRecruitStart(place, count). Scripts call it too, as
// GameMsgHandler.SendRecruitStart, and may replace it. A sender that does more is a function that begins with HOTFIX.
#include <functional>
#include <string>
#include <typeinfo>

#include "engine/fields.h"
#include "engine/script/hook.h"
#include "net/send.h"

namespace detail {

class SenderBase {
public:
  SenderBase(const SenderBase&) = delete;
  SenderBase& operator=(const SenderBase&) = delete;

protected:
  using TakeArgument = std::function<void(void* value, const std::type_info& type)>;  // the next one of the script
  SenderBase(const std::string& name, std::function<void(const TakeArgument&)> callFromScript);

private:
  std::string operation_;

protected:
  mutable script::Hook hook_;
};

struct TypesOf {
  template <class... Field>
  auto operator()(Field&...) const -> void (*)(Field...);
};

}  // namespace detail

template <class Message, class Fields = decltype(fields::with(std::declval<Message&>(), detail::TypesOf{}))>
class Sender;

template <class Message, class... Field>
class Sender<Message, void (*)(Field...)> : detail::SenderBase {
public:
  explicit Sender(const std::string& name)
      : SenderBase(name, [this](const TakeArgument& take) {
          Message message;
          fields::with(message, [&](auto&... field) {
            (take(&field, *script::argument(field).type), ...);
            (*this)(field...);
          });
        }) {}

  void operator()(const Field&... values) const {
    if (hook_.replaced()) script::callReplacement<true>(hook_, values...);
    else send(Message{values...});
  }
  // The last fields may be left out: they keep their initial values. Enumerations go as their numbers.
  template <class... Given>
    requires(sizeof...(Given) <= sizeof...(Field))
  void operator()(const Given&... values) const {
    Message message;
    [&]<std::size_t... I>(std::index_sequence<I...>) { (set(fields::get<I>(message), values), ...); }(
        std::index_sequence_for<Given...>{});
    fields::with(message, [this](auto&... field) { (*this)(field...); });
  }

private:
  template <class To, class From>
  static void set(To& field, const From& value) {
    if constexpr (std::is_enum_v<From> && std::integral<To>) field = To(value);
    else field = value;
  }
};
