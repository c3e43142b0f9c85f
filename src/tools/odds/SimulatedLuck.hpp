/*
 * Tells the rules whether the player is lucky and which event probabilities follow from it. Luck
 * is a yes or no in the record; spending or adding it here changes nothing, since whoever runs the
 * simulation sets HasLucky.
 */
#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "engine/scene/SceneObject.hpp"
#include "features/eventbar/CardEventProbabilitiesDataContainer.hpp"
#include "rewards/lucky/ILuckyService.hpp"
#include "tools/odds/SimulatedService.hpp"

namespace Tools {

class SimulatedLuck final : public SimulatedService, public Rewards::ILuckyService {
public:
    using SimulatedService::SimulatedService;
    engine::Task<> HandleLucky(std::string, Rewards::LuckyTransactionType, int, std::string) override {
        co_return;
    }
    engine::Task<> HandleInAppLucky(std::string, std::string) override { co_return; }
    const std::vector<Features::EventBar::CardEventProbabilitiesData>&
    CardsEventsProbabilities() const override {
        return _probabilities;
    }
    // Must run before CardsEventsProbabilities, whose list is empty until then; SimulatedTable's
    // constructor sees to it. The list keeps the luck of that moment until the next call.
    void SetupCardsProbabilities() override {
        using Features::EventBar::CardEventProbabilitiesDataContainer;
        _probabilities =
            Balance::TableOf<CardEventProbabilitiesDataContainer>(*_balance).Get(_player.HasLucky);
    }
    engine::Task<> IncreaseLuckyFromBag() override { co_return; }
    bool HasLucky() const override { return _player.HasLucky; }
    bool CanSubtractLucky() const override { return true; }
    void SetCanSubtractLucky(bool) override {}
    // At most 1, as the record has no number; FirstWeek keeps the real count itself.
    std::int64_t GetCountLucky() const override { return _player.HasLucky ? 1 : 0; }

private:
    engine::Inject<Balance::IGlobalBalanceService> _balance;
    std::vector<Features::EventBar::CardEventProbabilitiesData> _probabilities;
};

}
