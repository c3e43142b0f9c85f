#pragma once

#include "features/blackjack/DeckLook.hpp"
#include "features/boosters/BoosterDataLoader.hpp"
#include "features/boosters/BoosterService.hpp"
#include "features/boosters/IGoldenMadnessService.hpp"

namespace Features::Boosters {

struct GoldenMadnessConfig {
    static constexpr const char* FileName = "boosters/GoldenMadness";

    BlackJack::DeckLook Deck;
    // On each line of the rules.
    engine::SpriteHandle BlackJackRulesIcon;
};
BOOST_DESCRIBE_STRUCT(GoldenMadnessConfig, (), (Deck, BlackJackRulesIcon))

// More coins, from a golden deck.
class GoldenMadnessService final : public BoosterService, public IGoldenMadnessService {
public:
    GoldenMadnessService() : BoosterService(BoosterType::GoldenMadness) {}

    std::int64_t Multiply(std::int64_t value) const override {
        return std::int64_t(float(value) * _settingsData.RewardMultiplier);
    }

private:
    void Begin(const Rewards::BoosterReward& reward) override;
    void End() override;
    void ShowInRules();

    engine::Config<GoldenMadnessConfig> _goldenMadnessConfig;
    GoldenMadnessSettingsData _settingsData;
    BlackJack::DeckLook _usualDeck;
    engine::Subscription _panelOpened;
    engine::Inject<BoosterDataLoader> _boosterDataLoader;
};

}
