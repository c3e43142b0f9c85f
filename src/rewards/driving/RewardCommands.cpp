/*
 * Adds a command that turns words into rewards, queues them and starts their give-out. Give takes
 * a word that names a gift box as the look of the rewards panel, and passes any other to
 * RewardCalled, which makes a reward of the kind it names.
 */
#include "rewards/driving/RewardCommands.hpp"

#include "boot/driving/StartedGame.hpp"
#include "rewards/giveout/IGiveoutRewardsService.hpp"
#include "rewards/model/RewardTypeExtensions.hpp"
#include "rewards/reveal/RewardsPanelPresenter.hpp"
#include "ui/panels/IPanelService.hpp"

namespace Rewards {

using namespace engine;
using Driving::DriveError;
using Global::PanelName;

namespace {

template <class Enum>
Enum Called(const std::string& name) {
    const auto value = TypeOf<Enum>().ValueOf(name);
    if (!value)
        throw DriveError("there is no " + std::string(TypeOf<Enum>().Name) + " called " + name);
    return Enum(*value);
}

// What tables can't name, or only while some event runs, is made all the same.
SharedReward RewardCalled(const std::string& word, const RewardTypeExtensions& rewards) {
    // Money=500 is split into Money and 500. Without a sign the name is the whole word and the
    // value stays empty; the size check keeps substr from starting past the end, which would
    // throw.
    const std::string name = word.substr(0, word.find('='));
    const std::string value = name.size() < word.size() ? word.substr(name.size() + 1) : "";
    const auto kind = Called<MainRewardType>(name);
    if (kind == MainRewardType::Card)
        return std::make_shared<CardReward>();
    if (kind == MainRewardType::EventCurrency)
        return std::make_shared<EventReward>(Driving::NumberIn<std::int64_t>(value));
    // Rests on the order of MainRewardType: what stands before Booster_StampsFestival is left to
    // the extensions, and the rest is taken for boosters.
    if (kind < MainRewardType::Booster_StampsFestival)
        return rewards.CreateReward(kind, value);
    // The type is the distance from the first booster kind, so both enums must keep the same
    // order: the kind two places after it becomes type 2.
    auto booster = std::make_shared<BoosterReward>();
    booster->BoosterType =
        Features::Boosters::BoosterType(int(kind) - int(MainRewardType::Booster_StampsFestival));
    booster->BoosterId = value;
    booster->Time = std::chrono::minutes(30);
    return booster;
}

void Give(Scope& project, Driving::Driver::Words words) {
    auto& giveout = project.Get<IGiveoutRewardsService>();
    RewardsList rewards;
    // A word that can't be read throws before any reward is queued, but a box named earlier has
    // already been set up.
    for (const std::string& word : words)
        if (const auto box = TypeOf<GiftType>().ValueOf(word))
            project.Get<Ui::IPanelService>()
                .GetPanelPresenter<RewardsPanelPresenter>(PanelName::RewardsPanel)
                .SetupGiveout(SpawnType::Chest, GiftType(*box), RewardsPanelCurrencyViewType::Show);
        else
            rewards.push_back(RewardCalled(word, project.Get<RewardTypeExtensions>()));
    giveout.AddReward(rewards, Foundation::MetaDataCreator::Create("Driver"));
    giveout.PlayRewardsGiveout();
}

}

void AddRewardCommands(Driving::Driver& driver, std::function<Scope&()> project) {
    driver.Add(
        "give [BOX] KIND[=VALUE] ...: gives rewards out, such as: give RedBlueGiftBox Money=500 Red_chest",
        [project = std::move(project)](Driving::Driver::Words words) {
            // The scope is asked for at each command, not once when the command is added.
            Give(Boot::StartedGame(project()), words);
            return std::string();
        });
}

}
