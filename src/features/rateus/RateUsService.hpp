#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/player/IRateUsService.hpp"
#include "publisher/IPublisherSdk.hpp"

namespace Features::RateUs {

// The publisher remembers that the player was asked.
class RateUsService final : public engine::Object, public Player::IRateUsService {
public:
    // From the second kingdom on.
    bool NeedToShowRateUs() const override;
    void ConfirmShowRateUs(int stars) override;
    engine::Task<> AddScenarioToBlackJack(engine::CancellationToken token) override;

private:
    engine::Inject<engine::Scope> _container;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Publisher::IPublisherSdk> _publisherSdk;
};

void InstallRateUs(engine::Scope& scope);
void AddRateUsPanels();

}
