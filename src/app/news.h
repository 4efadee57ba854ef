#pragma once
// Tells listeners that stored data has changed. Stores call notifyChanged() after each change, and screens that listen redraw:
//
//   notifyChanged<FiefChanged>();
//   listen<FiefChanged>([this] { refresh(); });
//
// Use these change events to show the current state. To react to something that has just happened, for example with a sound,
// listen to the server's answer instead.
// While a handler of a server message runs, change events are delayed. They are sent when the handler has finished, or just
// before any event that isn't a change event. If the same change event is delayed several times, it is sent only once.
#include <initializer_list>
#include <string_view>

#include "engine/type_name.h"

namespace news {

void notify(std::string_view kind);
void flush();

// Delays change events while a Batch exists. They are sent when the last Batch is destroyed, or just before any event that
// isn't a change event.
class Batch {
public:
  Batch();
  ~Batch();
  Batch(const Batch&) = delete;
  Batch& operator=(const Batch&) = delete;
};

// Gives a change event additional names. Several events can share a name. Scripts use these names to listen to the event:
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
