#include "features/generals/Com_WarriorFilter.h"

#include "data/LanguageManager.h"

void Com_WarriorFilter::load(WarriorFilter& filter, std::function<void()> changed) {
  filter = {.materialApart = filter.materialApart};
  const auto offer = [&](ui::Dropdown& control, int& choice, const std::vector<const char*>& keys) {
    std::vector<std::string> options;
    for (const auto* key : keys) options.push_back(LanguageManager::GetTextByKey(key));
    control.setOptions(std::move(options));
    control.changed.add(scope(), [&choice, changed](int option) {
      choice = option;
      changed();
    });
  };
  // The first of each lets everybody through.
  std::vector<const char*> arms{"LangWarrior_04", "LangWarrior_07", "LangWarrior_08", "LangWarrior_09"};
  if (filter.materialApart) arms.push_back("LangWarrior_10");
  offer(*Btn_ChooseProfessional, filter.professionalKeyChoose, arms);
  offer(*Btn_ChooseCamp, filter.forcesKeyChoose,
        {"LangWarrior_05", "LangWarrior_11", "LangWarrior_12", "LangWarrior_13", "LangWarrior_14"});
  offer(*Btn_ChooseStarNum, filter.starKeyChoose,
        {"LangWarrior_06", "LangWarrior_15", "LangWarrior_16", "LangWarrior_17", "LangWarrior_18", "LangWarrior_19",
         "LangWarrior_20"});
}
