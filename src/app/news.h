#pragma once
// Tells listeners that stored data has changed. A store calls it after each write, whatever the cause, and screens redraw:
//
//   notifyChanged<FiefChanged>();
//   listen<FiefChanged>([this] { refresh(); });
//
// Use it to show the current state. To react to what has just happened (a sound, "+300"), listen to the answer instead. While
// a message is handled, changes are collected: each kind is sent once, when the handler is done or before any other event, so
// listeners always find complete data.
#include <initializer_list>
#include <string_view>

#include "engine/type_name.h"

namespace news {

void notify(std::string_view kind);
void flush();

// Collects changes while it exists. They are sent when it ends, or before the next other event.
class Batch {
public:
  Batch();
  ~Batch();
  Batch(const Batch&) = delete;
  Batch& operator=(const Batch&) = delete;
};

// Event names by which scripts know a change:
//
//   static const news::Names<FiefChanged> names{DispatcherName::Build_RefreshBuildingData};
void addAliases(std::string_view kind, std::initializer_list<std::string_view> events);
template <class Kind>
struct Names {
  Names(std::initializer_list<std::string_view> events) { addAliases(typeName<Kind>(), events); }
};

}  // namespace news

template <class Kind>
void notifyChanged() {
  news::notify(typeName<Kind>());
}
