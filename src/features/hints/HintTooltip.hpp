#pragma once

#include "engine/config/Config.hpp"
#include "features/boosters/IBoosterIconsService.hpp"
#include "features/collections/IChestDataService.hpp"
#include "features/globalevents/IGlobalEventsGameContentService.hpp"
#include "features/hints/HintView.hpp"
#include "presentation/sounds/ISoundsService.hpp"
#include "rewards/views/ChestSpritesConfig.hpp"

namespace Features::Hints {

struct HintConfiguration {
    static constexpr const char* FileName = "hints/HintConfiguration";

    engine::TemplateHandle Hint;
    std::map<Rewards::MainRewardType, engine::SpriteHandle> Pictures;
    // What each of them does.
    std::map<Boosters::BoosterType, std::string> BoosterTexts;
};
BOOST_DESCRIBE_STRUCT(HintConfiguration, (), (Hint, Pictures, BoosterTexts))

// Tells in a small window what an icon stands for. There is one at a time; it goes with its icon's panel.
class HintTooltip final : public engine::Object {
public:
    // What a chest can hold that was filled for this kingdom, or for the player's present one.
    void SpawnChestRewardHint(Rewards::MainRewardType chestType, std::optional<int> kingdom,
                              const engine::RectTransform& target);
    void SpawnBundleRewardHint(const Rewards::RewardsList& rewards, const engine::RectTransform& target);
    void SpawnBoosterHint(Boosters::BoosterType boosterType, const engine::RectTransform& target);
    // How much is still needed, such as for a progress reward.
    void SpawnScoreHint(std::int64_t score, const engine::RectTransform& target, engine::SpriteHandle icon,
                        const std::string& hintText);
    engine::Task<> HideHint();
    void ForceHide();

private:
    void Spawn(const std::vector<HintLine>& lines, const engine::RectTransform& target);
    HintLine RangeIn(Rewards::MainRewardType chestType, Rewards::MainRewardType rewardType,
                     std::optional<int> kingdom) const;
    // Raises std::out_of_range for what bundles don't hold.
    HintLine LineOf(const Rewards::SharedReward& reward) const;
    HintLine BoosterLine(Boosters::BoosterType boosterType, std::string text) const;
    bool HasCards(Rewards::MainRewardType chestType) const;

    engine::Ref<HintView> _currentHint;
    engine::Config<HintConfiguration> _configuration;
    engine::Config<Rewards::ChestSpritesConfig> _chestSpritesConfig;
    engine::Inject<Collections::IChestDataService> _chestDataService;
    engine::Inject<Boosters::IBoosterIconsService> _boosterIconsService;
    engine::Inject<GlobalEvents::IGlobalEventsGameContentService> _globalEventsGameContentService;
    engine::Inject<Presentation::ISoundsService> _soundsService;
};

void InstallHints(engine::Scope& scope);
void AddHints();

}
