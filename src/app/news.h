#pragma once
// What a store holds has changed. The store says so wherever it writes, and whoever shows it looks again, whatever has changed
// it:
//
//   notifyChanged<FiefChanged>();
//   listen<FiefChanged>([this] { refresh(); });
//
// An answer is for what has happened (a sound, "+300"), the news for what is. One message changes many things: each kind of
// news is told once, when all of it has been taken in, and before any other event, whose listeners find everything up to date.
#include <initializer_list>
#include <string_view>

#include "engine/type_name.h"

namespace news {

void notify(std::string_view kind);
void flush();

// While one lives, news wait for its end, or for the next other event.
class Batch {
public:
  Batch();
  ~Batch();
  Batch(const Batch&) = delete;
  Batch& operator=(const Batch&) = delete;
};

// Names by which scripts know them:  static const news::Names<FiefChanged> names{DispatcherName::Build_RefreshBuildingData};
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
