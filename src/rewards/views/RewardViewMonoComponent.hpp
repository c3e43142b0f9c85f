#pragma once

#include "engine/config/Config.hpp"
#include "engine/drawing/Image.hpp"
#include "engine/drawing/Text.hpp"
#include "features/boosters/IBoosterIconsService.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "presentation/icons/IIconService.hpp"
#include "rewards/views/ChestSpritesConfig.hpp"
#include "rewards/views/IRewardEntity.hpp"

namespace Rewards {

// One reward on the screen: its picture and how much it is. The template brings the picture where all rewards
// of a class look the same.
class RewardViewMonoComponent final : public engine::Component {
public:
    const engine::Ref<engine::Text>& Text() const { return _countText; }
    const engine::Ref<engine::Image>& Icon() const { return _image; }

    void Initialize(SharedReward rewardBase);
    // In a template that serves rewards of every class.
    void InitializeWithIcon(SharedReward rewardBase);
    // The picture of the reward's class, which an event may have changed.
    engine::Task<> SetIcon(SharedReward rewardBase);
    // Of several equal ones, which have no amount of their own.
    void ShowTimes(int count);
    void OnDestroyed() override;

private:
    void SetCount(std::string count);
    void ShowChest(const ChestReward& chest);
    void ShowBooster(const BoosterReward& booster);
    void ShowCard(const SharedReward& card);

    engine::Ref<engine::Text> _countText;
    engine::Ref<engine::Image> _image;
    engine::Inject<Presentation::IIconService> _iconService;
    engine::Config<ChestSpritesConfig> _chestSpritesConfig;
    engine::Inject<Features::Boosters::IBoosterIconsService> _boosterIconsService;
    engine::Inject<Features::GlobalEvents::IGlobalEventsGameContentService> _globalEventsGameContentService;
    engine::Share<IRewardEntity> _rewardEntity;

    BOOST_DESCRIBE_CLASS(RewardViewMonoComponent, (), (), (), (_countText, _image))
};

}
