#include "features/boosters/driving/BoosterCommands.hpp"

#include "engine/reflection/Reflection.hpp"
#include "features/boosters/IBoosterService.hpp"
#include "features/boosters/IGlobalBoosterService.hpp"
#include "foundation/text/DurationText.hpp"
#include "foundation/values/DateTimeCounter.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"

namespace Features::Boosters {

using namespace engine;
using Driving::DriveError;

namespace {

constexpr BoosterType all[]{BoosterType::StampsFestival, BoosterType::GoldenMadness,
                            BoosterType::BuildersRush, BoosterType::BigDeal};

std::string ListBoosters(const IGlobalBoosterService& boosters) {
    std::string list;
    for (const BoosterType type : all)
        if (const auto booster = boosters.GetService(type))
            list += NameOf(type) + " " +
                    Foundation::DurationText(booster->Container().Get<Foundation::DateTimeCounter>().Time) +
                    "\n";
    return list;
}

BoosterType BoosterCalled(const std::string& name) {
    const auto type = TypeOf<BoosterType>().ValueOf(name);
    if (!type)
        throw DriveError("there is no booster called " + name);
    return BoosterType(*type);
}

}

void AddBoosterCommands(Driving::Driver& driver, std::function<Scope&()> project) {
    driver.Add("booster [KIND ID]: those that run, or gives one, such as: booster GoldenMadness Short",
               [project = std::move(project)](Driving::Driver::Words words) -> std::string {
                   auto& boosters = project().Get<IGlobalBoosterService>();
                   if (words.empty())
                       return ListBoosters(boosters);
                   if (words.size() != 2)
                       throw DriveError("which kind and ID?");
                   boosters.Activate(*project().Get<Rewards::RewardTypeExtensions>().CreateBoosterReward(
                                         BoosterCalled(words[0]), words[1]),
                                     "");
                   return {};
               });
}

}
