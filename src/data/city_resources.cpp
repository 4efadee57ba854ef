/*
 * Finds a resource by its award type, its items' effect or the building that yields it, with one
 * search over a chosen column.
 */
#include "data/city_resources.h"

#include <algorithm>

#include "data/lord.h"

namespace {

template <class Number>
const CityResource* find(Number number, Number CityResource::* column) {
  const auto* resource = std::ranges::find(cityResources, number, column);
  // Callers must expect null. Otherwise the pointer leads into cityResources itself, so they don't
  // own it.
  return resource == cityResources.end() ? nullptr : resource;
}

}  // namespace

std::int64_t CityResource::owned() const { return lord().*stock; }

const CityResource* cityResource(EAwardType award) { return find(award, &CityResource::award); }
const CityResource* cityResource(EUseEffect items) { return find(items, &CityResource::items); }
const CityResource* cityResource(EBuildingType from) { return find(from, &CityResource::from); }
