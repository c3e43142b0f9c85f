#pragma once

#include "boot/IGameModesService.hpp"
#include "engine/scopes/Inject.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "publisher/IPublisherSdk.hpp"

namespace Features::RateUs {

// Asks for a rating, at most once: the publisher remembers that the player was asked.
class RateUsService final : public engine::Object {
public:
    // From the second kingdom on.
    bool NeedToShowRateUs() const;
    void ConfirmShowRateUs(int stars);
    engine::Task<> AddScenarioToBlackJack(engine::CancellationToken token);

private:
    engine::Inject<engine::Scope> _container;
    engine::Inject<Kingdom::IBiomeService> _biomeService;
    engine::Inject<Boot::IGameModesService> _gameModesService;
    engine::Inject<Publisher::IPublisherSdk> _publisherSdk;
};

void InstallRateUs(engine::Scope& scope);
void AddRateUsPanels();

}
